import type { SurveyQuestion, TypedTime } from '../../state/chronicPain/surveyRecords';
import { readTyped } from '../../utils/typedNumber';

const LONG_UNITS = ['小时', '分钟'] as const;
const SHORT_UNITS = ['时', '分'] as const;

export const TIME_RULES = { hours: { least: 0, most: 999 }, minutes: { least: 0, most: 59 } };

export const unitsOf = ({ QuestionStyle, QuestionType }: SurveyQuestion) =>
  QuestionStyle === 'HourMinutesChoice' || QuestionType === 'HourMinutesChoice' ? LONG_UNITS : SHORT_UNITS;

export const isTime = (text: string | null | undefined) => /时/.test(text ?? '');

/** An answer such as "7小时30分钟" in its two numbers; one that names no hours reads as none. */
export function readTime(text: string | null | undefined): TypedTime {
  const [hours, minutes = ''] = isTime(text) ? text!.split(/小?时(.*)/s) : [''];
  return { hours: hours.trim() || '0', minutes: minutes.replace(/分钟?/, '').trim() || '0' };
}

/**
 * Writes typed hours and minutes as an answer. Texts that are no numbers give no answer, nor does a zero beside an
 * emptied box.
 */
export function writeTime(question: SurveyQuestion, typed: TypedTime) {
  const hours = readTyped(typed.hours.trim() || '0', TIME_RULES.hours);
  const minutes = readTyped(typed.minutes.trim() || '0', TIME_RULES.minutes);
  const isEmptied = !typed.hours.trim() || !typed.minutes.trim();
  if (hours === undefined || minutes === undefined || (isEmptied && hours + minutes === 0)) return '';
  const [hourUnit, minuteUnit] = unitsOf(question);
  return `${hours}${hourUnit}${minutes}${minuteUnit}`;
}
