import type { DiseaseTag } from '../../app/state/patientCare/patientRecords';
import { collection } from '../records';

interface StoredDisease extends DiseaseTag {
  /** Of the international classification. */
  code: string;
}

export const diseases = collection<StoredDisease>('disease');

/** A disease by its code. */
export function diseaseTag(code: string): DiseaseTag {
  const { TagId, TagName } = diseases.get(`icd-${code.toLowerCase()}`)!;
  return { TagId, TagName };
}
