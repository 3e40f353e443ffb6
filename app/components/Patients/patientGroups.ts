import type { NameByLanguage } from '../../services/translations/byLanguage';
import { PATIENT_FILTER_TYPE } from '../../state/patientCare/careEnums';
import type { TagCount, TypeCount } from '../../state/patientCare/patientRecords';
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

/** What the doctor can choose from: all patients, and each type or group that has some. */
export function patientGroups(kind: FilterKind, types: readonly TypeCount[], tags: readonly TagCount[]) {
  const groups: PatientGroup[] =
    kind === PATIENT_FILTER_TYPE.PatientType
      ? types.map(({ TypeId, TypeName, Count }) => ({ id: TypeId, name: TypeName, count: Count }))
      : tags.map(({ TagId, TagName, Count }) => ({ id: TagId, name: TagName, count: Count }));
  return groups.filter(({ id, count }) => id === TOTAL || count);
}
