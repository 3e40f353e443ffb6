import type { PatientQuery } from '../../app/services/api/endpoints/patients';
import type { Paging } from '../../app/state/paging';
import { REGISTRATION_STATUS } from '../../app/state/patientCare/careEnums';
import { MessageType } from '../../app/state/messages/messageTypes';
import type { PatientRecord } from '../../app/state/patientCare/patientRecords';
import type { Account } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { makesForChats } from '../chat/templates';
import type { Handlers, MemberAsker } from '../handlers';
import { isSet, pageOf } from '../paging';
import { matcher } from '../search/matching';
import * as followUp from './followUpPlans';
import { patientFor, patients, type StoredPatient } from './patients';
import { servicePackages, thePackage } from './servicePackages';

const timeOf = ({ AddedDate }: StoredPatient) => Number(AddedDate ?? 0);

/** The doctor's patients whom a list asks for, the newest first. */
export function patientsOf({ id }: Account, { status, patientType, tId, unTagged, st }: PatientQuery = {}) {
  const matches = matcher(st ?? '');
  return patients
    .filter(
      ({ doctorId, RegistrationStatus, PatientType, DiseaseTags = [], Name }) =>
        doctorId === id &&
        RegistrationStatus === (status || REGISTRATION_STATUS.Active) &&
        (!patientType || PatientType === patientType) &&
        (!tId || DiseaseTags.some(({ TagId }) => TagId === tId)) &&
        (!isSet(unTagged) || !DiseaseTags.length) &&
        (!st || matches(Name)),
    )
    .sort((one, other) => timeOf(other) - timeOf(one));
}

/** A patient as lists show one: without anything of the patient's health but the doctor's own groups. */
export const patientRow = (patient: StoredPatient): PatientRecord => ({
  PatientId: patient.PatientId,
  Name: patient.Name,
  Gender: patient.Gender,
  Birthdate: patient.Birthdate,
  City: patient.City,
  State: patient.State,
  PatientType: patient.PatientType,
  DiseaseTags: patient.DiseaseTags,
  AddedDate: patient.AddedDate,
  RegisterDate: patient.RegisterDate,
  AcquireChannel: patient.AcquireChannel,
  Status: patient.Status,
});

const registeredToday = (account: Account) =>
  patientsOf(account).filter(
    ({ RegisterDate = 0 }) => new Date(RegisterDate).toDateString() === new Date().toDateString(),
  );

const listTemplates = (paging: Paging, { account }: MemberAsker) => ({
  Templates: pageOf(followUp.planTemplates.all(), paging).map((one) => followUp.templateRecord(account.id, one)),
});

makesForChats(MessageType.FollowUpPlan, (doctor, patientId, templateId) => {
  const { id } = followUp.startPlan(doctor.id, patientId, templateId);
  return { content: { entityId: id, FollowUpPlanTitle: followUp.theTemplate(templateId).Title } };
});
makesForChats(MessageType.PainManagement, (_doctor, _patientId, templateId) => {
  const { Title, Price, OriginalPrice, Duration } = thePackage(templateId);
  return { content: { entityId: templateId, Title, Price, OriginalPrice, duration: Duration } };
});

export const patientsHandlers: Handlers = {
  getMyPatients(query, { account }) {
    const found = patientsOf(account, query);
    return { Patients: pageOf(found, query).map(patientRow), Total: found.length };
  },
  getTodayNewPatientsByDoctorId: (paging, { account }) => ({
    Patients: pageOf(registeredToday(account), paging).map(patientRow),
  }),
  countTodayNewPatientsByDoctorId: (_query, { account }) => ({ Number: registeredToday(account).length }),
  /** Patients become active by themselves: nobody waits for the doctor. */
  getPendingPatientNumber: () => ({ Number: 0 }),
  getPatientDetails({ pId }, { account }) {
    const { doctorId: _doctor, ...patient } = patientFor(account, pId);
    return patient;
  },

  getDoctorRecommendedManagementTemplates: (paging) => ({ Templates: pageOf(servicePackages, paging) }),

  getTemplates: listTemplates,
  getTemplatesForPatient: listTemplates,
  getTemplateById: ({ tId }, { account }) => followUp.templateRecord(account.id, followUp.theTemplate(tId)),
  getPlanById: ({ pId }, { account }) => followUp.planRecord(followUp.planFor(account, pId)),
  getPlanByPatientId({ pId }, { account }) {
    const plan = followUp.runningPlanOf(patientFor(account, pId).PatientId);
    return plan ? followUp.planRecord(plan) : null;
  },
  stopPlan: ({ PlanId }, asker) => void followUp.stopPlan(followUp.planFor(acting(asker), PlanId)),
};
