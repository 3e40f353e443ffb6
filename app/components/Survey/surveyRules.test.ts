import type { SurveyAnswer, SurveyQuestion } from '../../state/chronicPain/surveyRecords';
import {
  answersToSend,
  canSubmit,
  type Cards,
  chooseOption,
  enterText,
  fillIn,
  isPainInOrder,
  readCards,
  storeAnswer,
} from './surveyRules';

const options = (...labels: (string | number)[]) => labels.map((Label) => ({ Label }));
const single = (Code: string, more: SurveyQuestion = {}): SurveyQuestion => ({
  Code,
  QuestionStyle: 'SingleChoice',
  Choices: options('A', 'B'),
  ...more,
});
const multiple = (Code: string, more: SurveyQuestion = {}): SurveyQuestion => ({
  Code,
  QuestionStyle: 'MultipleChoice',
  Choices: options('A', 'B', 'C', 'E'),
  ...more,
});
const scale = (Code: string, more: SurveyQuestion = {}): SurveyQuestion => ({
  Code,
  QuestionStyle: 'PainScale',
  AnswerType: 'SingleChoice',
  Choices: options(0, 1, 2, 3),
  ...more,
});
const text = (Code: string, more: SurveyQuestion = {}): SurveyQuestion => ({ Code, QuestionType: 'Text', ...more });
const number = (Code: string, more: SurveyQuestion = {}): SurveyQuestion => ({
  Code,
  QuestionStyle: 'FillInBlank',
  AnswerType: 'Number',
  ...more,
});
const time = (Code: string, more: SurveyQuestion = {}): SurveyQuestion =>
  text(Code, { QuestionStyle: 'HourMinutesChoice', ...more });
const below = (code: string, option: string | number, more: SurveyQuestion = {}): SurveyQuestion => ({
  QuestionPosition: 'option',
  RefQuestionCode: code,
  RefOptionLabel: option,
  ...more,
});
const when = (code: string, option: string | number, more: SurveyQuestion = {}): SurveyQuestion => ({
  ...below(code, option, more),
  QuestionPosition: 'question',
});

const cardsOf = (...cards: SurveyQuestion[][]) =>
  readCards({ kqvId: 'template', Cards: cards.map((Questions) => ({ Questions })) });
const sent = (cards: Cards) => JSON.parse(JSON.stringify(answersToSend(cards)));
const numbers = (cards: Cards) => cards.map(({ Questions }) => Questions.map(({ Serial }) => Serial ?? null));

test('questions that stand in no card are added in one of their own, unless they depend on another one', () => {
  const inCard = single('1');
  const template = { kqvId: 'template', Questions: [inCard, text('2'), text('3', when('1', 'A')), text('')] };
  const codes = (cards: Cards) => cards.map(({ Questions }) => Questions.map(({ Code }) => Code));
  expect(codes(readCards({ ...template, Cards: [{ Questions: [inCard] }] }))).toEqual([['1'], ['2']]);
  expect(codes(readCards(template))).toEqual([['1', '2']]);
  expect(codes(readCards({ kqvId: 'empty' }))).toEqual([]);
});

test('sections and the questions outside them share one numbering, and each section has its own', () => {
  const section = { Code: 's', QuestionType: 'Section', Level: 1 };
  const inner = { Level: '2' };
  const cards = cardsOf([
    section,
    single('a', inner),
    text('b', inner),
    text('c', when('a', 'A')),
    text('d', below('a', 'A')),
    text('e', { Level: 1 }),
  ]);
  expect(numbers(cards)).toEqual([[1, 1, 2, null, null, 2]]);
  expect(numbers(storeAnswer(cards, { card: 0, question: 1 }, { AnswerChoice: 'A' }))).toEqual([[1, 1, 2, 3, null, 2]]);
});

test.each<[what: string, question: SurveyQuestion, isComplete: boolean]>([
  ['a scale without an answer', scale('q'), false],
  ['a scale at 0', scale('q', { AnswerChoice: 0 }), true],
  ['a text', text('q', { AnswerText: 'no' }), true],
  ['an emptied text', text('q', { AnswerText: '' }), false],
  ['a number at 0', number('q', { AnswerNum: 0 }), true],
  ['no number', number('q', { AnswerNum: null }), false],
  ['a server text without a number', number('q', { AnswerNum: '' }), false],
  ['an empty list of choices', multiple('q', { AnswerChoices: [] }), false],
  ['an emptied number', number('q', { AnswerNum: ' ' }), false],
  ['emptied hours', time('q', { typedTime: { hours: '', minutes: '0' } }), false],
  ['pictures, which only the patient can add', { Code: 'q', AnswerType: 'ImageUpload' }, true],
  ['the same by its style alone', { Code: 'q', QuestionStyle: 'ImageUpload', AnswerFills: {} }, true],
  ['what only the system can answer', number('q', { AutoAnswer: true }), true],
  ['several options, which can be chosen all the same', multiple('q', { AutoAnswer: true }), false],
  ['a choice without its text', single('q', { AllowEnterTextLabel: 'why', AnswerChoice: 'A' }), false],
  ['a choice with its text', single('q', { AllowEnterTextLabel: 'why', AnswerChoice: 'A', AnswerText: 'so' }), true],
  ['a heading', { Code: 'q', QuestionType: 'Section' }, true],
  ['a question of no known kind', { Code: 'q', QuestionType: 'Hologram' }, true],
  ['a hidden question', text('q', when('other', 'A')), true],
  ['a question below an option', text('q', below('other', 'A')), true],
])('whether a survey can be confirmed with this in a required question: %s', (_what, question, isComplete) => {
  expect(canSubmit(cardsOf([{ ...question, Required: true }]))).toBe(isComplete);
  expect(canSubmit(cardsOf([question]))).toBe(true);
});

test.each<[what: string, question: SurveyQuestion, typed: SurveyAnswer, sentAs: SurveyAnswer | undefined]>([
  ['a number', number('q'), { AnswerNum: '６４。5' }, { AnswerNum: 64.5 }],
  ['a number as a German phone writes it', number('q'), { AnswerNum: '7,5' }, { AnswerNum: 7.5 }],
  ['a number with its unit', number('q'), { AnswerNum: '64.5 kg' }, undefined],
  ['a thousand or one', number('q'), { AnswerNum: '1,000' }, undefined],
  ['hours and minutes', time('q'), { typedTime: { hours: '7', minutes: '' } }, { AnswerText: '7小时0分钟' }],
  ['half an hour as a decimal', time('q'), { typedTime: { hours: '7.5', minutes: '0' } }, undefined],
  ['more than an hour in minutes', time('q'), { typedTime: { hours: '0', minutes: '75' } }, undefined],
])(
  'a survey is sent with what its typed numbers mean, and waits for sound ones: %s',
  (_what, question, typed, sentAs) => {
    const cards = storeAnswer(cardsOf([question]), { card: 0, question: 0 }, typed);
    expect(canSubmit(cards)).toBe(sentAs !== undefined);
    if (sentAs) expect(sent(cards)).toEqual([{ Code: 'q', ...sentAs }]);
    // A question whose condition is not met is no longer checked.
    expect(canSubmit(cardsOf([{ ...when('other', 'A'), ...question, ...typed }]))).toBe(true);
  },
);

test('a required choice waits for the text that its option asks for', () => {
  const other = { Label: 'B', WhetherToFillInTheBlank: true, FillInTheBlanksIsRequired: true };
  const question = single('q', { Required: true, Choices: [{ Label: 'A' }, other] });
  const place = { card: 0, question: 0 };
  const chosen = storeAnswer(cardsOf([question]), place, chooseOption(question, other));
  expect(canSubmit(chosen)).toBe(false);
  const filled = storeAnswer(chosen, place, fillIn(chosen[0].Questions[0], other, 'cats'));
  expect(canSubmit(filled)).toBe(true);
  expect(sent(filled)).toEqual([{ Code: 'q', AnswerChoice: 'B', AnswerFills: { B: 'cats' } }]);
});

test('an option that excludes the others is never chosen beside them', () => {
  let question = multiple('q', { Exclusive: 'E,9', Choices: options('A', 'B', 'E', 9), AnswerChoices: ['A'] });
  const chosenAfter = (Label: string | number) => {
    question = { ...question, ...chooseOption(question, { Label }) };
    return question.AnswerChoices;
  };
  expect(['B', 'E', 'A', 9, '9', 'B', 'B'].map(chosenAfter)).toEqual([['A', 'B'], ['E'], ['A'], [9], [], ['B'], []]);
});

test('what the doctor changes takes the place of that answer alone, and the rest is sent as the patient gave it', () => {
  const cards = cardsOf(
    [scale('pain', { AnswerChoice: 0 }), scale('skipped'), number('dose', { AnswerNum: 0.25 })],
    [
      single('smoker', { AllowEnterTextLabel: 'since', AnswerChoice: 'A', AnswerText: 'ten years' }),
      text('hidden', { ...when('smoker', 'B'), AnswerText: 'old' }),
      text('below', { ...below('smoker', 'A'), AnswerText: 'a pack a day' }),
      text('belowOther', { ...below('smoker', 'B'), AnswerText: 'old' }),
      { Code: 'heading', QuestionType: 'Section' },
    ],
  );
  const smoker = { Code: 'smoker', AnswerChoice: 'A', AnswerText: 'ten years', AnswerFills: {} };
  const given = [
    { Code: 'pain', AnswerChoice: 0 },
    { Code: 'skipped' },
    { Code: 'dose', AnswerNum: 0.25 },
    smoker,
    { Code: 'below', AnswerText: 'a pack a day' },
  ];
  expect(sent(cards)).toEqual(given);

  const typed = storeAnswer(cards, { card: 0, question: 2 }, { AnswerNum: '3.14159' });
  expect(sent(typed)[2]).toEqual({ Code: 'dose', AnswerNum: 3.14159 });
  expect(sent(storeAnswer(cards, { card: 0, question: 2 }, { AnswerNum: '' }))[2]).toEqual({ Code: 'dose' });

  const place = { card: 1, question: 0 };
  const changed = storeAnswer(cards, place, chooseOption(cards[1].Questions[0], { Label: 'B' }));
  expect(sent(changed).slice(3)).toEqual([
    { ...smoker, AnswerChoice: 'B' },
    { Code: 'hidden', AnswerText: 'old' },
    { Code: 'belowOther', AnswerText: 'old' },
  ]);
  const reworded = storeAnswer(cards, place, enterText(cards[1].Questions[0], 'two years'));
  expect(sent(reworded)[3]).toEqual({ ...smoker, AnswerText: 'two years' });
});

test('a question can depend on the point 0 of a scale, and on the very label alone', () => {
  const shown = (answer: string | number, wanted: string | number) =>
    !cardsOf([scale('pain', { AnswerChoice: answer }), text('more', when('pain', wanted))])[0].Questions[1]
      .QuestionHidden;
  expect([shown(0, 0), shown('1', 1), shown('1', '1')]).toEqual([true, false, true]);
});

test('texts filled in under sub-options and in questions of other styles are sent, too', () => {
  const Choices = [{ Label: 1, SubChoices: options('1a', '1b') }];
  const question: SurveyQuestion = { Code: 'q', QuestionType: 'MultipleSubChoice', Choices };
  const answered = { ...question, AnswerChoices: ['1a'], AnswerFills: { '1a': 'left knee', '1b': 'not chosen' } };
  expect(sent(cardsOf([answered]))).toEqual([{ Code: 'q', AnswerChoices: ['1a'], AnswerFills: { '1a': 'left knee' } }]);
});

test.each<[worst: number | undefined, lightest: number | undefined, code: number, isInOrder: boolean]>([
  [3, 5, 61, false],
  [5, 5, 61, true],
  [undefined, 1, 61, false],
  [3, undefined, 61, true],
  [3, 5, 60, true],
])('worst pain %s and lightest %s in template %s are in order: %s', (worst, lightest, TemplateCode, isInOrder) => {
  const cards = cardsOf([], [], [scale('w', { AnswerChoice: worst })], [scale('l', { AnswerChoice: lightest })]);
  expect(isPainInOrder({ kqvId: 'template', TemplateCode }, cards)).toBe(isInOrder);
});
