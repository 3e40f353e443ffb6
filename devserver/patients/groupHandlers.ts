/*
 * Counts a doctor's patients by type and by disease group, and changes the type, groups, clinic
 * hours and study number of a single patient. The two counts start from the same selection, so
 * their totals agree for the same query. The changes take the patient from patientFor, on behalf
 * of the acting account, and write only the fields concerned.
 */
import type { PatientCountQuery } from '../../app/services/api/endpoints/patients';
import { PATIENT_TYPE_MAP } from '../../app/state/patientCare/careEnums';
import type { CountByTypes, JoinGroupNumber, PatientType, TagCount } from '../../app/state/patientCare/patientRecords';
import type { Account } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import { isSet } from '../paging';
import { runningPlanOf } from './followUpPlans';
import { patientsOf } from './patientLists';
import { patientFor, patients } from './patients';

const MOST_GROUPS = 5;

/** The patients that a count is about. */
const counted = (account: Account, { filterInPlanPts, fptId, ...filter }: PatientCountQuery) =>
  patientsOf(account, filter).filter(
    ({ PatientId }) => !isSet(filterInPlanPts) || !fptId || runningPlanOf(PatientId)?.templateId !== fptId,
  );

/** The numbers that the studies have free for a patient: several, one on its own, or none. */
const studyNumbers: Record<string, JoinGroupNumber[] | JoinGroupNumber> = {
  'wang-xiuying': [
    { No: 'A-1027', Study: 'studyA' },
    { No: 'B-0316', Study: 'studyB' },
    { No: 'R-5540', Study: 'registry' },
    { No: '', Study: 'studyA' },
  ],
  'li-min': { No: 'A-1044', Study: 'studyA' },
};

/** What a doctor sorts patients by: their types, disease groups and numbers in studies. */
export const groupHandlers: Handlers = {
  countMyPatientsByTypes(query, { account }) {
    // With filterInPlanPts set and an fptId given, counted leaves out patients whose running plan
    // is already on that template. If either is missing, nobody is left out.
    const found = counted(account, query);
    const counts: CountByTypes = { Total: found.length };
    // Patients without a type count in Total only, so the types may add up to less than Total.
    for (const { PatientType } of found) if (PatientType) counts[PatientType] = (counts[PatientType] ?? 0) + 1;
    return counts;
  },
  countMyPatientsByTags(query, { account }) {
    const found = counted(account, query);
    // A patient in two groups is counted in both, so these counts can add up to more than Total.
    const groups = new Map<string, TagCount>();
    for (const tag of found.flatMap(({ DiseaseTags = [] }) => DiseaseTags)) {
      groups.set(tag.TagId, { ...tag, Count: (groups.get(tag.TagId)?.Count ?? 0) + 1 });
    }
    return {
      Total: found.length,
      UnTagged: found.filter(({ DiseaseTags }) => !DiseaseTags?.length).length,
      CountByTags: [...groups.values()].sort((one, other) => (other.Count ?? 0) - (one.Count ?? 0)),
    };
  },

  setMyPatientType({ PatientId, PatientType: type }, asker) {
    // Total is the key of the sum in countMyPatientsByTypes, so a patient of that type would
    // distort it. hasOwn also refuses inherited names such as toString.
    if (type === 'Total' || !Object.hasOwn(PATIENT_TYPE_MAP, type))
      throw new Refusal('There is no such type of patients.', '没有这种患者类型。');
    patients.change(patientFor(acting(asker), PatientId).PatientId, { PatientType: type as PatientType });
  },
  setMyPatientDiseaseTags({ PatientId, Tags }, asker) {
    // Five groups pass and six are refused.
    if (Tags.length > MOST_GROUPS)
      throw new Refusal('A patient can be in five groups at most.', '每位患者最多可加入五个分组。');
    // The new list replaces the old one, so an empty list takes the patient out of all groups.
    // Only the id and the name are kept, not a Count that came along.
    const DiseaseTags = Tags.map(({ TagId, TagName }) => ({ TagId, TagName }));
    patients.change(patientFor(acting(asker), PatientId).PatientId, { DiseaseTags });
  },

  getCdssJoinGroupNos: ({ pId }, { account }) => studyNumbers[patientFor(account, pId).PatientId] ?? null,
  EditJoinGroupNo({ pId, clinicHours, joinGroupNo }, asker) {
    // A field that is undefined is not passed on, so saving the clinic hours alone does not touch
    // the study number.
    patients.change(patientFor(acting(asker), pId).PatientId, {
      ...(clinicHours !== undefined && { ClinicHours: clinicHours }),
      ...(joinGroupNo !== undefined && { JoinGroupNo: joinGroupNo }),
    });
    // The message is about the number, so a change without one is answered with null although it
    // has been stored.
    if (!joinGroupNo) return null;
    return { data: asker.language === 'zh' ? '入组编号已保存' : 'The enrolment number is saved' };
  },
};
