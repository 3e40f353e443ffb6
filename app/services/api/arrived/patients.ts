import { api } from '..';
import { DefaultTakeMsg } from '../../../state/chat/chatConstants';
import { FOLLOW_UP_STATUS, REGISTRATION_STATUS } from '../../../state/patientCare/careEnums';
import { PATIENTTYPE } from '../../constants/content';
import type { AllPatients, ChosenPatients } from '../endpoints/patients';
import { type Card, isOwn, messageIn, surveyCard } from './careChats';
import { isSince } from './compare';
import { holds } from './holds';

export type Receivers = ChosenPatients | AllPatients;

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

/** Those who have got the message since then. One of them may have been sent the same alone, so every chat is checked. */
async function having(ids: string[], since: number, card?: Card) {
  const query = { sType: PATIENTTYPE.FOLLOWUP, skip: 0, take: ids.length + DefaultTakeMsg };
  const sessions = (await api.getPatientSessions(query)).Sessions ?? [];
  const chats = new Map(sessions.map((chat) => [chat.patient?.pid, chat]));
  const hasIt = async (id: string) => {
    const { SessionId, last = {} } = chats.get(id) ?? {};
    if (!SessionId || !isSince(last.createdAt, since)) return [];
    return (isOwn(last) && holds(last, card)) || (await messageIn(SessionId, since, card)) ? [id] : [];
  };
  return (await Promise.all(ids.map(hasIt))).flat();
}

const RUNNING: unknown[] = [FOLLOW_UP_STATUS.InProgress, FOLLOW_UP_STATUS.Pending];

async function following(tId: string) {
  const reply = await api.getPatientsByTemplateId({ tId, skip: 0, take: MANY });
  const running = reply?.Patients?.filter(({ PlanStatus }) => RUNNING.includes(PlanStatus));
  return running?.map(({ PatientId }) => PatientId) ?? [];
}

/** Something for patients: an article, a course, a survey or a follow-up plan. */
export interface ForPatients {
  FeedItemId?: string;
  CourseId?: string;
  SurveyTemplateId?: string;
  /** Only patients without a plan are put on one, so it does not matter when they were. */
  TemplateId?: string;
}

/** Tells which of the receivers have got it since then, and which have not. */
export async function divide({ FeedItemId, CourseId, SurveyTemplateId, TemplateId, ...to }: Sent, since: number) {
  const ids = await idsOf(to as Receivers);
  const card = SurveyTemplateId ? await surveyCard(SurveyTemplateId) : { entityId: FeedItemId ?? CourseId };
  const reached = new Set(TemplateId ? await following(TemplateId) : await having(ids, since, card));
  return { reached: ids.filter((id) => reached.has(id)), others: ids.filter((id) => !reached.has(id)) };
}
type Sent = ForPatients & Receivers;

export async function received(sent: Sent, since: number): Promise<boolean> {
  const { reached, others } = await divide(sent, since);
  return reached.length > 0 && !others.length;
}

export async function surveyVerified({ SurveyId }: { SurveyId: string }): Promise<object | undefined> {
  const survey = await api.getSurveyById({ sId: SurveyId });
  return survey && survey.DoctorVerifyStatus !== 'Pending' ? {} : undefined;
}
