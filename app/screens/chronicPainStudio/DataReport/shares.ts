import type { PatientStats } from '../../../state/chronicPain/careReport';

/** A share from 0 to 1 in whole percent. Something is never shown as nothing. */
export const percentOf = (share: number | undefined) => (share ? Math.max(1, Math.round(share * 100)) : 0);

/** Men and women in whole percent, which come to the whole together; nothing where no patient is known. */
export function genderRatio(ratio: PatientStats['GenderRatio'] | null) {
  const [men, women] = [ratio?.MalePercentage ?? 0, ratio?.FemalePercentage ?? 0];
  if (!(men + women)) return undefined;
  const smaller = percentOf(Math.min(men, women));
  const larger = Math.round((men + women) * 100) - smaller;
  return men < women ? { male: smaller, female: larger } : { male: larger, female: smaller };
}
