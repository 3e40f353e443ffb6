import type { NameByLanguage } from '../../services/translations/byLanguage';
import { DISEASE_TYPE_MAP, PATIENT_FILTER_TYPE, PATIENT_TYPE_MAP } from '../../state/patientCare/careEnums';
import type { CountByTags, CountByTypes } from '../../state/patientCare/patientRecords';
import type { ValueOf } from '../../utils/valueOf';

export type FilterKind = ValueOf<typeof PATIENT_FILTER_TYPE>;

/** The patients of one type or disease group. */
export interface PatientGroup {
  /** `TOTAL`, `UNTAGGED`, a type or the id of a disease. */
  id: string;
  name?: NameByLanguage;
  /** Missing until the server has told it. */
  count?: number;
}

export const TOTAL = 'Total';
export const UNTAGGED = 'UnTagged';

const groupsOf = (names: Record<string, NameByLanguage>, counts: object): PatientGroup[] =>
  Object.entries(names).map(([id, name]) => ({ id, name, count: (counts as Record<string, number>)[id] }));

/** What the doctor can choose from: all patients, and each type or group that has some. */
export function patientGroups(kind: FilterKind, types: CountByTypes, tags: CountByTags) {
  const groups =
    kind === PATIENT_FILTER_TYPE.PatientType
      ? groupsOf(PATIENT_TYPE_MAP, types)
      : [
          ...groupsOf(DISEASE_TYPE_MAP, tags),
          ...(tags.CountByTags ?? []).map(({ TagId, TagName, Count }) => ({ id: TagId, name: TagName, count: Count })),
        ];
  return groups.filter(({ id, count }) => id === TOTAL || count);
}
