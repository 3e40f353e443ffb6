/*
 * Serves follow-up plans to doctors: templates, the plans of patients, and the ways to start or
 * stop them. Loading the module also registers how a chat message with a plan is made. Handlers
 * that read take the account as it comes, while those that change something first pass the asker
 * through `acting` or `practising`. Listing candidates and adding by filter share the test from
 * `whoFollows`, and both ways of adding end in `addToPlan`.
 */
import type { FollowUpPlanPatient } from '../../app/state/patientCare/followUpPlan';
import { MessageType } from '../../app/state/messages/messageTypes';
import type { Paging } from '../../app/state/paging';
import type { Account } from '../accounts/accounts';
import { acting, practising } from '../accounts/acting';
import { makesForChats } from '../chat/templates';
import type { Handlers, MemberAsker } from '../handlers';
import { pageOf } from '../paging';
import * as followUp from './followUpPlans';
import { allPatientsOf, patientRow, patientsOf } from './patientLists';
import { patientFor, patients, presentPatientFor } from './patients';

// Making the message starts the plan as well: the plan has to exist first, because the message
// carries its id.
makesForChats(MessageType.FollowUpPlan, (doctor, patientId, templateId) => {
  const { id } = followUp.startPlan(doctor.id, patientId, templateId);
  return { content: { entityId: id, FollowUpPlanTitle: followUp.theTemplate(templateId).Title } };
});

const listTemplates = (paging: Paging, { account }: MemberAsker) => ({
  Templates: pageOf(followUp.planTemplates.all(), paging).map((one) => followUp.templateRecord(account.id, one)),
});

function planPatient({ patientId, status, at, completion }: followUp.StoredPlan): FollowUpPlanPatient {
  // A plan whose patient cannot be found still gives a row, only without name, gender and
  // birthdate.
  const { Name, Gender, Birthdate } = patients.get(patientId) ?? {};
  return {
    PatientId: patientId,
    Name,
    Gender,
    Birthdate,
    PlanStatus: status,
    PlanCreatedDate: at,
    PlanCompletion: completion,
  };
}

/** Whether a patient follows that plan at present. */
function whoFollows(doctor: Account, templateId: string | undefined) {
  // The plans are fetched once, and the returned test then needs a single map lookup for each
  // patient. A plan that is no longer running does not count, so its patient can be put on the
  // template again.
  const known = followUp.patientsOn(doctor.id, templateId);
  return (patientId: string) => {
    const plan = known.get(patientId);
    return Boolean(plan && followUp.isRunning(plan));
  };
}

/** Puts patients on a plan. For those who follow it already it begins anew. */
function addToPlan(doctor: Account, templateId: string, patientIds: string[]) {
  // The set drops repeated ids, which would otherwise start the same plan twice.
  // `presentPatientFor` refuses patients of other doctors and those who are no longer registered.
  for (const id of new Set(patientIds))
    followUp.startPlan(doctor.id, presentPatientFor(doctor, id).PatientId, templateId);
}

export const planHandlers: Handlers = {
  getTemplates: listTemplates,
  getTemplatesForPatient: listTemplates,
  getTemplateById: ({ tId }, { account }) => followUp.templateRecord(account.id, followUp.theTemplate(tId)),
  getPlanById: ({ pId }, { account }) => followUp.planRecord(followUp.planFor(account, pId)),
  getPlanByPatientId({ pId }, { account }) {
    // `patientFor` throws for a patient of another doctor, so `null` only means that the doctor's
    // own patient has no running plan.
    const plan = followUp.runningPlanOf(patientFor(account, pId).PatientId);
    return plan ? followUp.planRecord(plan) : null;
  },
  stopPlan: ({ PlanId }, asker) => void followUp.stopPlan(followUp.planFor(acting(asker), PlanId)),

  getPatientsByTemplateId: ({ tId, ...paging }, { account }) => ({
    Patients: pageOf([...followUp.patientsOn(account.id, tId).values()], paging).map(planPatient),
  }),
  /** Who can still be put on a plan. */
  getPatientCandidates({ templateId, ...query }, { account }) {
    const follows = whoFollows(account, templateId);
    // Those who follow the plan are taken out before paging, so that pages are full and `Total`
    // counts candidates only.
    const found = patientsOf(account, query).filter(({ PatientId }) => !follows(PatientId));
    return { Patients: pageOf(found, query).map(patientRow), Total: found.length };
  },
  addPatients: ({ TemplateId, PatientIds }, asker) => addToPlan(practising(asker), TemplateId, PatientIds),
  /** Adds everybody who can still be put on the plan. The doctor was shown their number. */
  addPatientsByFilter({ TemplateId, ...filter }, asker) {
    const doctor = practising(asker);
    const follows = whoFollows(doctor, TemplateId);
    const candidates = allPatientsOf(doctor, filter).filter((id) => !follows(id));
    addToPlan(doctor, TemplateId, candidates);
  },
};
