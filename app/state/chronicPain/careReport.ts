/** The figures of a doctor's studio. */
interface CareFigures {
  NewPatients?: number;
  PictureTextConsultations?: number;
  PhoneConsultations?: number;
}

/** The figures of a period, and how they differ from those of the period before. */
export type CareComparison = CareFigures & { [Figure in keyof CareFigures as `${Figure}Change`]?: number };

export interface CareDaySummary extends CareFigures {
  /** "2026-5-3" */
  DateBucket: string;
}

/** A doctor's patients; all shares are from 0 to 1. */
export interface PatientStats {
  GenderRatio?: { MalePercentage?: number; FemalePercentage?: number };
  AgeBuckets?: { Label?: string; AgePercentage?: number }[];
  DiseaseBuckets?: { Label?: string; DiseasePercentage?: number }[];
}
