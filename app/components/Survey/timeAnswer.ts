import type { SurveyQuestion } from '../../state/chronicPain/surveyRecords';

const LONG_UNITS = ['小时', '分钟'] as const;
const SHORT_UNITS = ['时', '分'] as const;
const MOST_MINUTES = 59;

export const unitsOf = ({ QuestionStyle, QuestionType }: SurveyQuestion) =>
  QuestionStyle === 'HourMinutesChoice' || QuestionType === 'HourMinutesChoice' ? LONG_UNITS : SHORT_UNITS;

const wholeNumber = (text: string) => String(Number(text.replace(/\D/g, '')));

export const isTime = (text: string | null | undefined) => /时/.test(text ?? '');

/** An answer such as "7小时30分钟" in its two numbers; one that names no hours reads as none. */
export function readTime(text: string | null | undefined) {
  const [hours, minutes = ''] = isTime(text) ? text!.split(/小?时(.*)/s) : [''];
  return { hours: wholeNumber(hours), minutes: wholeNumber(minutes) };
}

/** Zeros that stand there because a box was emptied are no answer. */
export function writeTime(question: SurveyQuestion, { hours, minutes }: ReturnType<typeof readTime>) {
  const isEmptied = !/\d/.test(hours) || !/\d/.test(minutes);
  if (isEmptied && !/[1-9]/.test(hours + minutes)) return '';
  const [hourUnit, minuteUnit] = unitsOf(question);
  return `${wholeNumber(hours)}${hourUnit}${Math.min(Number(wholeNumber(minutes)), MOST_MINUTES)}${minuteUnit}`;
}
