/*
 * Joins the handlers for plans, education and groups with those for lists and details of patients.
 * Loading it also registers how a chat message for pain management is made from a service package.
 * Lists are cut to a page first and only then turned into rows, while the numbers beside them
 * count everything found.
 */
import { MessageType } from '../../app/state/messages/messageTypes';
import type { Account } from '../accounts/accounts';
import { makesForChats } from '../chat/templates';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { educationHandlers } from './educationHandlers';
import { groupHandlers } from './groupHandlers';
import { patientRow, patientsOf } from './patientLists';
import { patientFor } from './patients';
import { planHandlers } from './planHandlers';
import { servicePackages, thePackage } from './servicePackages';

/**
 * The day is that of the server's time zone. A missing RegisterDate becomes 0, a day in 1970 or
 * just before it, so such patients do not count as new.
 */
const registeredToday = (account: Account) =>
  patientsOf(account).filter(
    ({ RegisterDate = 0 }) => new Date(RegisterDate).toDateString() === new Date().toDateString(),
  );

makesForChats(MessageType.PainManagement, (_doctor, _patientId, templateId) => {
  const { Title, Price, OriginalPrice, Duration } = thePackage(templateId);
  return { content: { entityId: templateId, Title, Price, OriginalPrice, duration: Duration } };
});

/**
 * With spreads, a later handler of the same name replaces an earlier one, so names must differ
 * between these groups.
 */
export const patientsHandlers: Handlers = {
  ...planHandlers,
  ...educationHandlers,
  ...groupHandlers,

  // The same query holds the filter for patientsOf and the skip and take for pageOf.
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
    // The id of the doctor is taken out here, so it does not go to the client with the rest.
    const { doctorId: _doctor, ...patient } = patientFor(account, pId);
    return patient;
  },

  getDoctorRecommendedManagementTemplates: (paging) => ({ Templates: pageOf(servicePackages, paging) }),
};
