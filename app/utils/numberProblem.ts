import { strings } from '../services/translations';
import { type NumberRule, readTyped } from './typedNumber';

/** Why a text is not taken as a number; an empty field has nothing wrong with it. */
export function numberProblem(typed: string, rule: NumberRule) {
  if (!typed.trim() || readTyped(typed, rule) !== undefined) return undefined;
  const { decimals, least, most } = rule;
  return decimals ? strings('common.enter_number') : strings('common.enter_whole_number', { least, most });
}
