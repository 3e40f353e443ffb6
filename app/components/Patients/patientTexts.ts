import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { getAgeByTime } from '../../utils/dataFetch';

const LONGEST_NAME = 6;

/** A patient's name as the rows have room for it. */
export function shortName(name: NameByLanguage | undefined, language: Language) {
  const letters = [...inEitherLanguage(name, language)];
  return letters.length > LONGEST_NAME ? `${letters.slice(0, LONGEST_NAME).join('')}...` : letters.join('');
}

/** The age with its unit; nothing when it is not known. */
export function ageText(birthdate: unknown) {
  const age = getAgeByTime(birthdate);
  return age === null ? '' : `${age}${strings('patient.age')}`;
}

/** A place as `getAddress` writes it, its parts divided by lines. */
export const withLines = (address: string) => address.replace(/ /g, ' | ');
