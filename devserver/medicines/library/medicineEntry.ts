/** A medicine in short. Without an English name it is known in Chinese only. */
export type MedicineEntry = readonly [
  id: string,
  english: string | undefined,
  chinese: string,
  indications?: string,
  dosage?: string,
];
