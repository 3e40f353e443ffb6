import { api } from '../../services/api';
import { session } from '../../services/session';
import { keptTexts } from '../../utils/keptTexts';
import { CONSULTATION_STATUS } from '../patientCare/careEnums';
import type { CareChatSession } from '../patientMessages/careChat';
import type { ChatSession, EnteredSession } from './chatRecords';

const { InProgress } = CONSULTATION_STATUS;

/** A session of either chat. */
type Entered = EnteredSession & Pick<CareChatSession, 'SessionType' | 'Consultation'>;

/** The server's counter that includes the unread messages of a session. */
function counterOf({ SessionType, Consultation }: Entered) {
  if (!SessionType) return 'NewChatNumber';
  if (!Consultation) return 'NewFollowUpMessageCount';
  const { ConsultationStatus = InProgress } = Consultation;
  return ConsultationStatus === InProgress ? 'InProgressNewMessageCount' : 'CompleteNewMessageCount';
}
type Counter = ReturnType<typeof counterOf>;

/**
 * Messages that the server takes for read although nobody has seen them, by the id of their session. The server marks
 * messages as read as soon as they are asked for, even if the room is out of sight by the time they arrive. They are
 * counted here until their session shows, also after a restart.
 */
type Unseen = Record<string, { counter: Counter; count: number; consultationId?: string } | undefined>;

const entryNow = () => keptTexts.entryOf(session.auth.currentUserId ?? null, 'unseenMessages');
const unseenIn = (entry: string): Unseen => JSON.parse(keptTexts.textOf(entry) ?? '{}');
async function read() {
  const entry = entryNow();
  await keptTexts.load(entry);
  return unseenIn(entry);
}

async function note(id: string, describe: (count: number) => Unseen[string]) {
  const entry = entryNow();
  await keptTexts.load(entry);
  const unseen = unseenIn(entry);
  const count = unseen[id]?.count ?? 0;
  const noted = describe(count);
  if (count || noted) keptTexts.keep(entry, JSON.stringify({ ...unseen, [id]: noted }));
  return count;
}

/** The session shows now. Returns how many unseen messages it had. */
export const noteSeen = (id: string) => note(id, () => undefined);
/** Counts messages as unseen that were read by entering a session out of sight. */
export const noteUnseen = (entered: Entered) =>
  note(entered.SessionId, (before) => {
    const count = before + (entered.NewMessageNumberInSession ?? 0);
    const consultationId = entered.Consultation?.ConsultationId;
    return count ? { counter: counterOf(entered), count, consultationId } : undefined;
  });

// The functions below add the unseen messages to the counts of the server.

export async function withUnseen<Session extends ChatSession>(sessions: Session[] = []): Promise<Session[]> {
  const unseen = await read();
  return sessions.map((entry) => {
    const { count } = unseen[entry.SessionId] ?? {};
    return count ? { ...entry, NewMessageCounts: (entry.NewMessageCounts ?? 0) + count } : entry;
  });
}

export async function readConsultations(query: Parameters<typeof api.getMyConsultations>[0]) {
  const page = await api.getMyConsultations(query);
  const unseen = Object.values(await read());
  const Consultations = page?.Consultations?.map((consultation) => {
    const { count = 0 } = unseen.find((left) => left?.consultationId === consultation.kqvId) ?? {};
    return { ...consultation, UnReadMessagCount: (consultation.UnReadMessagCount ?? 0) + count };
  });
  return { ...page, Consultations };
}

/** Takes any record that holds some of the counters. */
export async function countUnseen<Counts extends { [Name in Counter]?: number }>(told: Counts): Promise<Counts> {
  const counts: { [Name in Counter]?: number } = { ...told };
  for (const left of Object.values(await read()))
    if (left) counts[left.counter] = (counts[left.counter] ?? 0) + left.count;
  return counts as Counts;
}
