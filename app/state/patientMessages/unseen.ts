import { api } from '../../services/api';
import { CONSULTATION_STATUS } from '../patientCare/careEnums';
import { onSignOut } from '../signOut';
import type { CareChatSession } from './careChat';

const { InProgress } = CONSULTATION_STATUS;

type Chat = Pick<CareChatSession, 'SessionId' | 'Consultation'>;
/** Where the server counts the unread messages of a chat. */
const counterOf = ({ Consultation }: Chat) => {
  if (!Consultation) return 'NewFollowUpMessageCount';
  const { ConsultationStatus = InProgress } = Consultation;
  return ConsultationStatus === InProgress ? 'InProgressNewMessageCount' : 'CompleteNewMessageCount';
};
const idOf = ({ SessionId, Consultation }: Chat) => Consultation?.ConsultationId ?? SessionId;

/**
 * The server takes messages for read once they are asked for. When the doctor has left a slow chat before they came,
 * nobody has seen them: they count here until that chat shows. By the id of a session or, in consultations, of that.
 */
const unseen = new Map<string, { counter: ReturnType<typeof counterOf>; count: number }>();
onSignOut(() => unseen.clear());

const countIn = (id: string) => unseen.get(id)?.count ?? 0;

export const noteSeen = (chat: Chat) => void unseen.delete(idOf(chat));
export function noteUnseen(chat: Chat, count: number) {
  const id = idOf(chat);
  unseen.set(id, { counter: counterOf(chat), count: countIn(id) + count });
}

// What the server tells of unread messages, with these.

export async function readSessions(query: Parameters<typeof api.getPatientSessions>[0]) {
  const page = await api.getPatientSessions(query);
  const Sessions = page?.Sessions?.map((entry) => ({
    ...entry,
    NewMessageCounts: (entry.NewMessageCounts ?? 0) + countIn(entry.SessionId),
  }));
  return { ...page, Sessions };
}

export async function readConsultations(query: Parameters<typeof api.getMyConsultations>[0]) {
  const page = await api.getMyConsultations(query);
  const Consultations = page?.Consultations?.map((consultation) => ({
    ...consultation,
    UnReadMessagCount: (consultation.UnReadMessagCount ?? 0) + countIn(consultation.kqvId),
  }));
  return { ...page, Consultations };
}

export async function readUnreadCounts() {
  const counts = { ...(await api.getCountConsultationMessages()) };
  for (const { counter, count } of unseen.values()) counts[counter] = (counts[counter] ?? 0) + count;
  return counts;
}
