import { api } from '../../services/api';
import { session } from '../../services/session';
import { keptTexts } from '../../utils/keptTexts';
import { CONSULTATION_STATUS } from '../patientCare/careEnums';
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
 * nobody has seen them: they count here until that chat shows, also after a restart. By the id of a session or, in
 * consultations, of that.
 */
type Unseen = Record<string, { counter: ReturnType<typeof counterOf>; count: number } | undefined>;

const entryNow = () => keptTexts.entryOf(session.auth.currentUserId ?? null, 'unseen');
async function read(entry = entryNow()) {
  const text = await keptTexts.load(entry);
  return (text ? JSON.parse(text) : {}) as Unseen;
}

async function note(chat: Chat, count?: number) {
  const entry = entryNow();
  const unseen = await read(entry);
  const id = idOf(chat);
  const left = unseen[id];
  if (!left && !count) return;
  unseen[id] = count ? { counter: counterOf(chat), count: count + (left?.count ?? 0) } : undefined;
  keptTexts.keep(entry, JSON.stringify(unseen));
}
export const noteSeen = (chat: Chat) => note(chat);
export const noteUnseen = (chat: Chat, count: number) => note(chat, count);

// What the server tells of unread messages, with these.

export async function readSessions(query: Parameters<typeof api.getPatientSessions>[0]) {
  const page = await api.getPatientSessions(query);
  const unseen = await read();
  const Sessions = page?.Sessions?.map((entry) => ({
    ...entry,
    NewMessageCounts: (entry.NewMessageCounts ?? 0) + (unseen[entry.SessionId]?.count ?? 0),
  }));
  return { ...page, Sessions };
}

export async function readConsultations(query: Parameters<typeof api.getMyConsultations>[0]) {
  const page = await api.getMyConsultations(query);
  const unseen = await read();
  const Consultations = page?.Consultations?.map((consultation) => ({
    ...consultation,
    UnReadMessagCount: (consultation.UnReadMessagCount ?? 0) + (unseen[consultation.kqvId]?.count ?? 0),
  }));
  return { ...page, Consultations };
}

export async function readUnreadCounts() {
  const counts = { ...(await api.getCountConsultationMessages()) };
  for (const left of Object.values(await read()))
    if (left) counts[left.counter] = (counts[left.counter] ?? 0) + left.count;
  return counts;
}
