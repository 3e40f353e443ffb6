import type { NameByLanguage } from '../../services/translations/byLanguage';
import { DISEASE_TYPE_MAP, PATIENT_TYPE_MAP } from './careEnums';
import type { CountByTags, CountByTypes, TagCount, TypeCount } from './patientRecords';

const rowsOf = (names: Record<string, NameByLanguage>, counts: object) =>
  Object.entries(names).map(([id, name]) => ({ id, name, Count: (counts as Record<string, number>)[id] }));

/** All patients, and then those of each type. */
export const typeRows = (counts: CountByTypes): TypeCount[] =>
  rowsOf(PATIENT_TYPE_MAP, counts).map(({ id, name, Count }) => ({ TypeId: id, TypeName: name, Count }));

/** All patients, those in no disease group, and then those of each of the doctor's groups. */
export const tagRows = (counts: CountByTags): TagCount[] => [
  ...rowsOf(DISEASE_TYPE_MAP, counts).map(({ id, name, Count }) => ({ TagId: id, TagName: name, Count })),
  ...(counts.CountByTags ?? []),
];
