import type { PatientStats } from '../../../state/chronicPain/careReport';

/** A share from 0 to 1 in whole percent. Something is never shown as nothing. */
export const percentOf = (share: number | undefined) => (share ? Math.max(1, Math.round(share * 100)) : 0);

interface Ratio {
  male: number;
  female: number;
  /** Where one part of the bar ends and the other begins, from 0 to 1. */
  middle: number;
}

/** Without any known patient both halves are alike. */
export function genderRatio(ratio: PatientStats['GenderRatio'] | null): Ratio {
  const male = ratio?.MalePercentage ?? 0;
  const female = ratio?.FemalePercentage ?? 0;
  const known = male + female;
  if (!known) return { male: 50, female: 50, middle: 0.5 };
  return { male: Math.round(male * 100), female: Math.round(female * 100), middle: male / known };
}
