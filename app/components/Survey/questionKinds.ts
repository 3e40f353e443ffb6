import type { SurveyAnswer, SurveyQuestion } from '../../state/chronicPain/surveyRecords';

interface QuestionKindEntry {
  /** The field that holds the answer; a heading has none. */
  field?: keyof SurveyAnswer;
  isChoice?: boolean;
  isMultiple?: boolean;
}

const single: QuestionKindEntry = { field: 'AnswerChoice', isChoice: true };
const multiple: QuestionKindEntry = { field: 'AnswerChoices', isChoice: true, isMultiple: true };
const scale: QuestionKindEntry = { field: 'AnswerChoice' };
const text: QuestionKindEntry = { field: 'AnswerText' };

export const QUESTION_KIND_MAP = {
  SingleChoice: single,
  MultipleChoice: multiple,
  MultipleSubChoice: multiple,
  MultipleChoiceFill: multiple,
  SingleSubChoice: single,
  GeneralScale: scale,
  PainScale: scale,
  Text: text,
  HourMinutesChoice: text,
  MinHourMinutesChoice: text,
  FillInBlank: { field: 'AnswerNum' },
  ImageUpload: { field: 'AnswerFills' },
  Section: {},
} satisfies Record<string, QuestionKindEntry>;
export type QuestionKind = keyof typeof QUESTION_KIND_MAP;

const isKind = (name: string | undefined): name is QuestionKind =>
  name !== undefined && Object.hasOwn(QUESTION_KIND_MAP, name);
export const isChoiceKind = (name: string | undefined) => isKind(name) && entryOf(name).isChoice === true;

export const entryOf = (kind: QuestionKind): QuestionKindEntry => QUESTION_KIND_MAP[kind];

/** The kind by which a question is checked and sent. */
export function kindOf({ AnswerType, QuestionStyle, QuestionType }: SurveyQuestion) {
  if (AnswerType === 'ImageUpload') return AnswerType;
  return [QuestionStyle, AnswerType, QuestionType].find(isKind);
}

const STYLES_FIRST = ['GeneralScale', 'PainScale', 'HourMinutesChoice', 'MinHourMinutesChoice'];

/** The kind as which a question of a card is drawn. */
export function drawnKindOf({ AnswerType, QuestionStyle = '', QuestionType }: SurveyQuestion) {
  if (STYLES_FIRST.includes(QuestionStyle)) return QuestionStyle as QuestionKind;
  return [AnswerType, QuestionStyle, QuestionType].find(isKind);
}

export const namesMultipleChoice = ({ AnswerType, QuestionStyle, QuestionType }: SurveyQuestion) =>
  [AnswerType, QuestionStyle, QuestionType].some((name) => isKind(name) && entryOf(name).isMultiple);

/**
 * Only the system answers this question. Questions with several choices are an exception: people can always answer
 * them.
 */
export const isAutomatic = (question: SurveyQuestion) => Boolean(question.AutoAnswer) && !namesMultipleChoice(question);

/** The kind as which a question below an option is drawn. */
export function drawnKindBelowOption(question: SurveyQuestion) {
  const { AnswerType, QuestionStyle, QuestionType, AnswerFills } = question;
  const isChoice = isChoiceKind(AnswerType) || isChoiceKind(QuestionStyle);
  const hasPictures = !isChoice && Object.keys(AnswerFills ?? {}).length > 0;
  if (AnswerType === 'ImageUpload' || QuestionStyle === 'ImageUpload' || hasPictures) return 'ImageUpload';
  const isScale = QuestionStyle === 'GeneralScale' || QuestionStyle === 'PainScale';
  if (isScale && isChoiceKind(AnswerType)) return QuestionStyle;
  const named = [AnswerType, QuestionStyle, QuestionType].find(isKind);
  return named ?? (AnswerType === 'Number' ? 'FillInBlank' : undefined);
}

/** The kind of a question that is drawn with options to choose from. */
export const choiceKindOf = ({ AnswerType, QuestionStyle, QuestionType }: SurveyQuestion) =>
  [QuestionStyle, QuestionType, AnswerType].find(isChoiceKind) as QuestionKind | undefined;

export const isMultiple = (question: SurveyQuestion) => {
  const kind = choiceKindOf(question);
  return kind !== undefined && entryOf(kind).isMultiple === true;
};
