/*
 * Builds survey question records from a code, an English and Chinese text pair, and optional extra
 * fields. `question` works in two calls: the first fixes the fields of a kind, the second returns
 * a finished record. The choice and scale builders put their options on top of that. `when` and
 * `below` return only fields, meant to be handed over as `more`.
 */
import type { ChoiceLabel, SurveyChoice, SurveyQuestion } from '../../app/state/chronicPain/surveyRecords';
import { both, type Texts } from '../texts';

/** Short ways to write the questions of the sample surveys. */

type More = Partial<SurveyQuestion>;

/**
 * There are eight letters, so a ninth text passed to `options` would get an undefined Label.
 */
const LETTERS = 'ABCDEFGH';
/** Options lettered in their order. */
export const options = (...texts: Texts[]): SurveyChoice[] =>
  texts.map((text, index) => ({ Label: LETTERS[index], Text: both(text) }));

/**
 * `more` is spread last and wins over the defaults: `{ Required: false }` makes a question
 * optional.
 */
const question =
  (kind: More) =>
  (Code: string, text: Texts, more?: More): SurveyQuestion => ({
    Code,
    ...kind,
    QuestionText: both(text),
    Required: true,
    ...more,
  });
const choice = (kind: string) => {
  const ask = question({ QuestionType: kind, QuestionStyle: kind, AnswerType: kind });
  return (Code: string, text: Texts, Choices: SurveyChoice[], more?: More) => ask(Code, text, { Choices, ...more });
};
export const one = choice('SingleChoice');
export const several = choice('MultipleChoice');
export const severalWithText = choice('MultipleChoiceFill');
export const oneBelow = choice('SingleSubChoice');
export const severalBelow = choice('MultipleSubChoice');

export const text = question({ QuestionType: 'Text', AnswerType: 'Text' });
export const longText = question({ QuestionType: 'Text', AnswerType: 'Text2000' });
export const day = question({ QuestionType: 'Text', AnswerType: 'YmdLineChoice' });
export const number = question({ QuestionType: 'FillInBlank', QuestionStyle: 'FillInBlank', AnswerType: 'Number' });
/** How long something took. */
export const hours = question({ QuestionType: 'Text', QuestionStyle: 'HourMinutesChoice', AnswerType: 'Text' });
/** A time of the day. */
export const clock = question({ QuestionType: 'Text', QuestionStyle: 'MinHourMinutesChoice', AnswerType: 'Text' });
export const pictures = question({ QuestionType: 'ImageUpload', AnswerType: 'ImageUpload' });
export const section = question({ QuestionType: 'Section', Level: 1 });

/**
 * The position is the score: eleven entries give the labels 0 to 10, so inserting or moving one
 * changes what stored answers mean.
 */
const PAIN_WORDS: Texts[] = [
  ['No pain', '完全不痛'],
  ['Hardly any pain', '几乎不痛'],
  ['Slight pain', '轻微疼痛'],
  ['Mild pain', '轻度疼痛'],
  ['Moderate pain, sleep suffers', '中度疼痛，影响睡眠'],
  ['Moderate pain', '中度疼痛'],
  ['Strong pain', '较重疼痛'],
  ['Severe pain, hard to fall asleep', '重度疼痛，难以入睡'],
  ['Very severe pain', '非常严重的疼痛'],
  ['Hardly bearable pain', '几乎无法忍受的疼痛'],
  ['The worst pain', '最剧烈的疼痛'],
];
const scale = (QuestionStyle: string) =>
  question({ QuestionType: 'SingleChoice', QuestionStyle, AnswerType: 'SingleChoice' });
/**
 * Labels are numbers here, not letters. An AnswerChoice of 7 is the eighth entry, 'Severe pain,
 * hard to fall asleep'.
 */
export const painScale = (Code: string, asked: Texts, more?: More) =>
  scale('PainScale')(Code, asked, {
    Choices: PAIN_WORDS.map((word, Label) => ({ Label, Text: both(word) })),
    ...more,
  });
/**
 * The caller's words are numbered from 0 in their order, so five words give the labels 0 to 4.
 */
export const generalScale = (Code: string, asked: Texts, words: Texts[], more?: More) =>
  scale('GeneralScale')(Code, asked, { Choices: words.map((word, Label) => ({ Label, Text: both(word) })), ...more });

/** Asked only when another question has been answered so. */
export const when = (code: string, RefOptionLabel: ChoiceLabel): More => ({
  QuestionPosition: 'question',
  RefQuestionCode: code,
  RefOptionLabel,
});
/** Asked below an option of another question. */
export const below = (code: string, RefOptionLabel: ChoiceLabel): More => ({
  ...when(code, RefOptionLabel),
  QuestionPosition: 'option',
  Required: false,
});
