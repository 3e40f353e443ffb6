import type {
  ChoiceLabel,
  SurveyAnswer,
  SurveyAnswerItem,
  SurveyChoice,
  SurveyQuestion,
  SurveyTemplate,
} from '../../state/chronicPain/surveyRecords';
import { numberProblem } from '../../utils/numberProblem';
import { type NumberRule, readTyped } from '../../utils/typedNumber';
import {
  choiceKindOf,
  drawnKindBelowOption,
  drawnKindOf,
  entryOf,
  isAutomatic,
  isChoiceKind,
  isMultiple,
  kindOf,
} from './questionKinds';
import { TIME_RULES, writeTime } from './timeAnswer';

/** A question with what the application works out for it; none of that is sent. */
export interface ShownQuestion extends SurveyQuestion {
  QuestionHidden?: boolean;
  /** It is neither checked nor sent. */
  SkipValidate?: boolean;
  /** The number before it. */
  Serial?: number;
}
export interface ShownCard {
  Questions: readonly ShownQuestion[];
}
export type Cards = readonly ShownCard[];

/** Where a question stands: its card, and its place among all questions of that card. */
export interface QuestionPlace {
  card: number;
  question: number;
}

/** 0 is an answer like any other. */
const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '' && value !== false;
const isSame = (one: unknown, other: unknown) => String(one) === String(other);

const isConditional = ({ QuestionPosition }: SurveyQuestion) => Boolean(QuestionPosition);
const isBelowOption = ({ QuestionPosition }: SurveyQuestion) => QuestionPosition === 'option';

function readNumber(text: string) {
  const number = text.trim() ? Number(text) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

export const ANSWER_NUMBER: NumberRule = { decimals: Infinity };

/** The answer as it is sent. Typed texts become the numbers and times that they mean. */
function answerIn(question: SurveyQuestion, field: keyof SurveyAnswer) {
  const { AnswerNum, typedTime } = question;
  if (field === 'AnswerNum' && typeof AnswerNum === 'string') return readTyped(AnswerNum, ANSWER_NUMBER);
  if (field === 'AnswerText' && typedTime) return writeTime(question, typedTime);
  return question[field] ?? undefined;
}

const hasSoundNumbers = ({ AnswerNum, typedTime = { hours: '', minutes: '' } }: SurveyQuestion) =>
  !numberProblem(String(AnswerNum ?? ''), ANSWER_NUMBER) &&
  !numberProblem(typedTime.hours, TIME_RULES.hours) &&
  !numberProblem(typedTime.minutes, TIME_RULES.minutes);

/** Turns a stored number that came as a text into a number. From then on, only what the doctor types is a text. */
const withNumber = (question: SurveyQuestion): SurveyQuestion =>
  typeof question.AnswerNum === 'string' ? { ...question, AnswerNum: readNumber(question.AnswerNum) } : question;

/** The cards of a template, and one more for the questions that stand in none. */
export function readCards({ Cards, Questions }: SurveyTemplate): Cards {
  const cards = (Cards ?? []).map((card) => card?.Questions?.filter(Boolean) ?? []);
  const known = new Set(cards.flatMap((questions) => questions.map(({ Code }) => String(Code))));
  const others = (Questions ?? []).filter(
    (question) => isGiven(question?.Code) && !known.has(String(question.Code)) && !isConditional(question),
  );
  if (others.length) cards.push(others);
  return arrange(cards.map((questions) => ({ Questions: questions.map(withNumber) })));
}

/** The chosen labels of each question. Conditional questions compare them strictly. */
function chosenLabels(cards: Cards) {
  const chosen = new Map<string, readonly ChoiceLabel[]>();
  for (const { Questions } of cards) {
    for (const { Code, AnswerChoice, AnswerChoices } of Questions) {
      chosen.set(String(Code), isGiven(AnswerChoice) ? [AnswerChoice!] : (AnswerChoices ?? []));
    }
  }
  return chosen;
}

/** Shows the questions whose condition is met, and numbers them: inside a section anew from 1. */
function arrange(cards: Cards): Cards {
  const chosen = chosenLabels(cards);
  let next = 1;
  let nextInSection: number | undefined;

  const isHidden = (question: ShownQuestion) =>
    isConditional(question) &&
    (isBelowOption(question) || !chosen.get(String(question.RefQuestionCode))?.includes(question.RefOptionLabel!));
  const numberOf = (question: ShownQuestion) => {
    const isSection = question.QuestionType === 'Section';
    const isInner = Number(question.Level) > 1 || isConditional(question);
    if (isSection || !isInner) nextInSection = undefined;
    if (nextInSection !== undefined) return nextInSection++;
    if (isSection) nextInSection = 1;
    return next++;
  };
  // What stays as it was stays the same record, so that it need not be drawn again.
  return cards.map((card) => {
    const Questions = card.Questions.map((question) => {
      const hidden = isHidden(question);
      const Serial = hidden ? undefined : numberOf(question);
      const isArranged = question.QuestionHidden === hidden && question.Serial === Serial;
      return isArranged ? question : { ...question, QuestionHidden: hidden, SkipValidate: hidden, Serial };
    });
    return Questions.every((question, index) => question === card.Questions[index]) ? card : { Questions };
  });
}

/** All options that can be chosen, those of the second level included. */
const optionsOf = ({ Choices }: SurveyQuestion) =>
  (Choices ?? []).flatMap((choice) => [choice, ...(choice.SubChoices ?? [])]);

/** An option also counts as chosen with one of its sub-options. */
export function isChosen(question: SurveyQuestion, { Label, SubChoices = [] }: SurveyChoice): boolean {
  const held = isMultiple(question) ? question.AnswerChoices : [question.AnswerChoice].flat().slice(0, 1);
  return (
    (held ?? []).some((label) => isGiven(label) && isSame(label, Label)) ||
    (SubChoices ?? []).some((choice) => isChosen(question, choice))
  );
}

interface SubQuestion extends QuestionPlace {
  /** Found by a label that is written in another way: such a question can only be read. */
  isLoose: boolean;
}

/** The questions that belong below an option. */
export function subQuestionsOf(cards: Cards, { Code }: SurveyQuestion, { Label }: SurveyChoice) {
  const found: SubQuestion[] = [];
  cards.forEach(({ Questions }, card) =>
    Questions.forEach((question, place) => {
      const { RefQuestionCode, RefOptionLabel } = question;
      if (!isBelowOption(question) || !isGiven(RefOptionLabel) || !isGiven(Code) || !isSame(RefQuestionCode, Code))
        return;
      const isExact = isSame(RefOptionLabel, Label);
      const wanted = String(RefOptionLabel).trim();
      const isAlike = wanted !== '' && (wanted === String(Label).trim() || Number(wanted) === Number(Label));
      if (isExact || isAlike) found.push({ card, question: place, isLoose: !isExact });
    }),
  );
  const exact = found.filter(({ isLoose }) => !isLoose);
  return exact.length ? exact : found;
}

/** The sub-questions that stand below a chosen option of a question that is shown itself. */
function shownSubQuestions(cards: Cards) {
  const owners = cards
    .flatMap(({ Questions }) => Questions)
    .filter((question) => !question.QuestionHidden && isChoiceKind(drawnKindOf(question)));
  const places = owners.flatMap((owner) =>
    optionsOf(owner)
      .filter((option) => isChosen(owner, option))
      .flatMap((option) => subQuestionsOf(cards, owner, option)),
  );
  return new Set(places.map(({ card, question }) => cards[card].Questions[question]));
}

const FILLED_STYLES = ['SingleChoice', 'MultipleChoice', 'MultipleChoiceFill'];

function isAnswered(question: SurveyQuestion) {
  const { AnswerFills, AnswerText, AllowEnterTextLabel, QuestionStyle = '' } = question;
  const kind = kindOf(question)!;
  const { field, isChoice, isMultiple: hasList } = entryOf(kind);
  const answer = answerIn(question, field!);
  if (hasList ? !(answer as ChoiceLabel[] | null)?.length : !isGiven(answer)) return false;
  const lacksText = ({ Label, WhetherToFillInTheBlank, FillInTheBlanksIsRequired }: SurveyChoice) =>
    WhetherToFillInTheBlank && FillInTheBlanksIsRequired && !AnswerFills?.[Label];
  if (
    FILLED_STYLES.includes(QuestionStyle) &&
    optionsOf(question).some((option) => isChosen(question, option) && lacksText(option))
  )
    return false;
  return !(isChoice && AllowEnterTextLabel && !AnswerText);
}

/** Pictures come from the patient, and some answers from the system. */
const isLeftToOthers = (question: SurveyQuestion) => kindOf(question) === 'ImageUpload' || isAutomatic(question);

/** Every question that can be seen. */
function shownQuestions(cards: Cards) {
  const below = shownSubQuestions(cards);
  return cards.flatMap(({ Questions }) => Questions).filter((one) => !one.SkipValidate || below.has(one));
}

/** Nothing that is required is missing, as far as the doctor can fill it in, and what is typed as a number is one. */
export const canSubmit = (cards: Cards) =>
  shownQuestions(cards).every((question) => {
    if (!hasSoundNumbers(question)) return false;
    const kind = kindOf(question);
    if (!question.Required || question.SkipValidate || !kind || kind === 'Section') return true;
    return isLeftToOthers(question) || isAnswered(question);
  });

const EMPTY: SurveyAnswer = {
  AnswerChoice: undefined,
  AnswerChoices: undefined,
  AnswerFills: undefined,
  AnswerText: undefined,
  AnswerNum: undefined,
  typedTime: undefined,
};

/** Puts an answer in the place of the whole former one. */
export const storeAnswer = (cards: Cards, place: QuestionPlace, answer: SurveyAnswer) =>
  arrange(
    cards.map((card, index) =>
      index === place.card
        ? {
            Questions: card.Questions.map((held, at) =>
              at === place.question ? { ...held, ...EMPTY, ...answer } : held,
            ),
          }
        : card,
    ),
  );

/** New answers, by the places of their questions. */
export type Corrections = Record<string, SurveyAnswer>;

export const keyOf = ({ card, question }: QuestionPlace) => `${card}.${question}`;

export const correct = (cards: Cards, corrections: Corrections) =>
  Object.entries(corrections).reduce((held, [key, answer]) => {
    const [card, question] = key.split('.').map(Number);
    return storeAnswer(held, { card, question }, answer);
  }, cards);

/** What a choice question holds, for answers that change a part of it. */
const heldChoice = (question: SurveyQuestion): SurveyAnswer => ({
  ...(isMultiple(question)
    ? { AnswerChoices: question.AnswerChoices ?? [] }
    : { AnswerChoice: question.AnswerChoice ?? undefined }),
  AnswerFills: question.AnswerFills ?? {},
  AnswerText: question.AnswerText ?? undefined,
});

/** The answer after a tap on an option. A second tap takes an option back only where several can be chosen. */
export function chooseOption(question: SurveyQuestion, { Label }: SurveyChoice): SurveyAnswer {
  const held = heldChoice(question);
  if (!isMultiple(question)) return { ...held, AnswerChoice: Label };
  const exclusive = String(question.Exclusive ?? '').split(',');
  const isExclusive = exclusive.includes(String(Label));
  const others = held.AnswerChoices!.filter(
    (one) => !isSame(one, Label) && !isExclusive && !exclusive.includes(String(one)),
  );
  const wasChosen = held.AnswerChoices!.some((one) => isSame(one, Label));
  return { ...held, AnswerChoices: wasChosen ? others : [...others, Label] };
}

/** The answer with a text that belongs to one option. */
export function fillIn(question: SurveyQuestion, { Label }: SurveyChoice, text: string): SurveyAnswer {
  const held = heldChoice(question);
  return { ...held, AnswerFills: { ...held.AnswerFills, [Label]: text } };
}

/** The answer with the text that belongs to the whole question. */
export const enterText = (question: SurveyQuestion, AnswerText: string): SurveyAnswer => ({
  ...heldChoice(question),
  AnswerText,
});

function answerItem(question: SurveyQuestion, drawnAs: ReturnType<typeof drawnKindOf>): SurveyAnswerItem[] {
  const kind = kindOf(question) ?? drawnAs;
  if (!kind || kind === 'Section') return [];
  const { Code, AnswerFills, AnswerText, AllowEnterTextLabel, QuestionStyle = '' } = question;
  const item: Record<string, unknown> = { Code };
  // The parts of a question do not always agree on its kind. So the doctor may have answered in another field, which is
  // sent as well.
  const input = isChoiceKind(drawnAs) ? choiceKindOf(question) : drawnAs;
  for (const field of [entryOf(kind).field, input && entryOf(input).field]) {
    if (field) item[field] = answerIn(question, field);
  }
  if (isChoiceKind(kind)) {
    if (AllowEnterTextLabel || AnswerText) item.AnswerText = AnswerText ?? undefined;
    const texts = optionsOf(question).flatMap((option) => {
      const text = isChosen(question, option) && AnswerFills?.[option.Label];
      return text ? [[option.Label, text]] : [];
    });
    if (texts.length || FILLED_STYLES.includes(QuestionStyle)) item.AnswerFills = Object.fromEntries(texts);
  }
  return [item];
}

/** Every answer that can be seen. */
export const answersToSend = (cards: Cards): SurveyAnswerItem[] =>
  shownQuestions(cards).flatMap((question) =>
    answerItem(question, isBelowOption(question) ? drawnKindBelowOption(question) : drawnKindOf(question)),
  );

const BRIEF_PAIN_TEMPLATE = 61;

/** One template asks for the worst pain in its third card and for the lightest in its fourth. */
export function isPainInOrder({ TemplateCode }: SurveyTemplate, cards: Cards) {
  if (Number(TemplateCode) !== BRIEF_PAIN_TEMPLATE) return true;
  const painOf = (card: number) => Number(cards[card]?.Questions[0]?.AnswerChoice) || 0;
  return painOf(3) <= painOf(2);
}
