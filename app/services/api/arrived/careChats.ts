import { api } from '..';
import { DefaultTakeMsg, REVOKED } from '../../../state/chat/chatConstants';
import type { OfSession, SessionMessage } from '../../../state/chat/chatRecords';
import type {
  NewPharmacyPrescription,
  NewPrescription,
  Prescription,
} from '../../../state/medicine/prescriptionRecords';
import { readAdvice } from '../../../state/medicine/readAdvice';
import { MessageType } from '../../../state/messages/messageTypes';
import { FOLLOW_UP_STATUS, PRESCRIPTION_STATUS } from '../../../state/patientCare/careEnums';
import type { CareChatMessage } from '../../../state/patientMessages/careChat';
import type { NewCareMessage } from '../../../state/patientMessages/serverRequests';
import { session } from '../../session';
import { isSince } from './compare';
import { holds } from './holds';

/** Finds in the chats with patients what they have been sent. */

export type Card = Partial<CareChatMessage>;

export const isOwn = ({ user, Status }: Card) => user?._id === session.auth.currentUserId && Status !== REVOKED;

/** The doctor's messages in a chat since then, the newest first. */
async function ownMessages(sId: string, since: number) {
  const read: CareChatMessage[] = [];
  const isSent = ({ createdAt }: CareChatMessage) => isSince(createdAt, since);
  let page;
  do {
    page = (await api.getCareChatMessages({ sId, skip: read.length, take: DefaultTakeMsg }))?.Messages ?? [];
    read.push(...page);
  } while (page.length === DefaultTakeMsg && page.every(isSent));
  return read.filter((message) => isSent(message) && isOwn(message));
}

export async function messageIn(SessionId: string, since: number, card?: Card) {
  const found = (await ownMessages(SessionId, since)).find((message) => holds(message, card));
  return found && { Message: { ...found, SessionId } };
}

/** The card of a survey tells its title only. */
export async function surveyCard(tId: string): Promise<Card | undefined> {
  const SurveyTitle = (await api.getSurveyTemplateById({ tId })).Title;
  return SurveyTitle && { MessageType: MessageType.SurveyRequest, SurveyTitle };
}

/** A plan that has been stopped since counts as taken back. */
async function planMessage(SessionId: string, since: number, templateId: string) {
  const newest = await messageIn(SessionId, since, { MessageType: MessageType.FollowUpPlan });
  const plan = newest && (await api.getPlanById({ pId: newest.Message.entityId ?? '' }));
  return plan?.Template?.kqvId === templateId && plan.Status !== FOLLOW_UP_STATUS.Stopped ? newest : undefined;
}

type Arrived = { Message: SessionMessage } | undefined;

export async function message(sent: NewCareMessage, since: number): Promise<Arrived> {
  const { SessionId } = sent;
  switch (sent.Type) {
    case MessageType.SurveyRequest:
      return messageIn(SessionId, since, await surveyCard(sent.EntityId));
    case MessageType.FollowUpPlan:
      return planMessage(SessionId, since, sent.EntityId);
    case MessageType.PainManagement:
      return messageIn(SessionId, since, { entityId: sent.EntityId });
    // For texts and voice messages, the chats look themselves.
    default:
      return undefined;
  }
}

export const coupon = ({ SessionId, Value }: OfSession & { Value: string }, since: number): Promise<Arrived> =>
  messageIn(SessionId, since, { MessageType: MessageType.ConsultationCouponGift, Value: Number(Value) });

/** Only what was sent within the last minutes can be taken back, so it is among the newest messages. */
export async function revoked({
  SessionId,
  MessageId,
}: OfSession & { MessageId: string }): Promise<boolean | undefined> {
  const page = await api.getCareChatMessages({ sId: SessionId, skip: 0, take: DefaultTakeMsg });
  return page?.Messages?.some(({ _id, Status }) => _id === MessageId && Status === REVOKED);
}

export const article = (
  { FeedItemId, SessionId }: OfSession & { FeedItemId: string },
  since: number,
): Promise<Arrived> => messageIn(SessionId, since, { entityId: FeedItemId });
export const course = ({ CourseId, SessionId }: OfSession & { CourseId: string }, since: number): Promise<Arrived> =>
  messageIn(SessionId, since, { entityId: CourseId });

/** The cards of prescriptions, or of medication advices, but for those that the pharmacist has refused. */
export const prescribedIn = async (SessionId: string, since: number, kind: MessageType) =>
  (await ownMessages(SessionId, since)).filter(
    (card) => card.MessageType === kind && card.PrescriptionStatus !== PRESCRIPTION_STATUS.FailedVerify,
  );

/** The card lacks how the drugs are to be taken, so the prescription itself is read. */
const prescriptionOf =
  (kind: MessageType, read: (pId: string) => Promise<Prescription | null | undefined>) =>
  async (
    { SessionId, Diagnosis, Medicines, Supplement }: NewPrescription,
    since: number,
  ): Promise<{ PrescriptionId: string } | undefined> => {
    const sent = { Diagnosis: Diagnosis.map(({ TagId }) => ({ TagId })), Medicines, Supplement };
    for (const { entityId = '' } of await prescribedIn(SessionId, since, kind))
      if (holds(await read(entityId), sent)) return { PrescriptionId: entityId };
    return undefined;
  };
export const prescription = prescriptionOf(MessageType.Prescription, (pId) => api.getPrescriptionDetail({ pId }));
export const advice: (sent: NewPharmacyPrescription, since: number) => Promise<{ PrescriptionId: string } | undefined> =
  prescriptionOf(MessageType.Pharmacy, readAdvice);
