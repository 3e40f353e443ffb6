import { api } from '..';
import { DefaultTakeMsg } from '../../../state/chat/chatConstants';
import { FOLLOW_UP_STATUS, REGISTRATION_STATUS } from '../../../state/patientCare/careEnums';
import { PATIENTTYPE } from '../../constants/content';
import type { AllPatients, ChosenPatients } from '../endpoints/patients';
import { type Card, isOwn, messageIn, surveyCard } from './careChats';
import { isSince } from './compare';
import { holds } from './holds';

type Receivers = ChosenPatients | AllPatients;

/** As many as the server gives at a time. */
const MANY = 1000;

/** The ids of the receivers. Empty when the server has more patients than it returns: then nothing can be found out. */
async function idsOf(receivers: Receivers) {
  if ('PatientIds' in receivers) return receivers.PatientIds;
  const { PatientType: patientType, TagId: tId, DiseaseUnTaged } = receivers;
  const query = { patientType, tId, unTagged: DiseaseUnTaged ? true : undefined, status: REGISTRATION_STATUS.Active };
  const { Patients = [], Total } = await api.getMyPatients({ ...query, skip: 0, take: MANY });
  return Patients.length === Total ? Patients.map(({ PatientId }) => PatientId) : [];
}

/**
 * Whether all receivers have got the message. One of them may have been sent the same alone, so every chat is checked.
 */
async function haveAll(receivers: Receivers, since: number, card?: Card) {
  const ids = await idsOf(receivers);
  const query = { sType: PATIENTTYPE.FOLLOWUP, skip: 0, take: ids.length + DefaultTakeMsg };
  const sessions = (await api.getPatientSessions(query)).Sessions ?? [];
  const chats = new Map(sessions.map((chat) => [chat.patient?.pid, chat]));
  const changed = ids.flatMap((id) => chats.get(id) ?? []).filter(({ last = {} }) => isSince(last.createdAt, since));
  if (!ids.length || changed.length < ids.length) return false;
  const found = changed.map(
    ({ SessionId, last = {} }) => (isOwn(last) && holds(last, card)) || messageIn(SessionId, since, card),
  );
  return (await Promise.all(found)).every(Boolean);
}

export const articles = (sent: Receivers & { FeedItemId: string }, since: number): Promise<boolean> =>
  haveAll(sent, since, { entityId: sent.FeedItemId });
export const courses = (sent: Receivers & { CourseId: string }, since: number): Promise<boolean> =>
  haveAll(sent, since, { entityId: sent.CourseId });
export const surveys = async (sent: Receivers & { SurveyTemplateId: string }, since: number): Promise<boolean> =>
  haveAll(sent, since, await surveyCard(sent.SurveyTemplateId));

const RUNNING: unknown[] = [FOLLOW_UP_STATUS.InProgress, FOLLOW_UP_STATUS.Pending];

/** Only patients without a plan are put on one, so it does not matter when they were. */
export async function planned(sent: Receivers & { TemplateId: string }): Promise<boolean> {
  const [ids, reply] = await Promise.all([
    idsOf(sent),
    api.getPatientsByTemplateId({ tId: sent.TemplateId, skip: 0, take: MANY }),
  ]);
  const running = reply?.Patients?.filter(({ PlanStatus }) => RUNNING.includes(PlanStatus));
  const following = new Set(running?.map(({ PatientId }) => PatientId));
  return ids.length > 0 && ids.every((id) => following.has(id));
}

export async function surveyVerified({ SurveyId }: { SurveyId: string }): Promise<object | undefined> {
  const survey = await api.getSurveyById({ sId: SurveyId });
  return survey && survey.DoctorVerifyStatus !== 'Pending' ? {} : undefined;
}
