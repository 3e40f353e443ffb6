import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { getAgeByTime } from '../../utils/ages';
import { isChineseCharacter } from '../../utils/texts';

const LONGEST_CHINESE = 6;

/**
 * A patient's name in a row. Only long Chinese names are shortened here. The row cuts other names only where it ends,
 * so that no two patients read alike.
 */
export function shortName(names: NameByLanguage | undefined, language: Language) {
  const name = inEitherLanguage(names, language);
  const letters = [...name];
  if (letters.length <= LONGEST_CHINESE || !isChineseCharacter(name)) return name;
  return `${letters.slice(0, LONGEST_CHINESE).join('')}...`;
}

/** The age with its unit; nothing when it is not known. */
export function ageText(birthdate: unknown) {
  const age = getAgeByTime(birthdate);
  return age === null ? '' : `${age}${strings('patient.age')}`;
}

/** A place as `getAddress` writes it, its parts divided by lines. */
export const withLines = (address: string) => address.replace(/ /g, ' | ');
