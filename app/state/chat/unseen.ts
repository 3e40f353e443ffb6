import { api } from '../../services/api';
import { isDecided, RequestError } from '../../services/api/http';
import { pause } from '../../services/api/operations';
import { PATIENTTYPE } from '../../services/constants/content';
import { session } from '../../services/session';
import { keptTexts } from '../../utils/keptTexts';
import { UNSEEN_MESSAGES } from '../../utils/storedTexts';
import { numberOf } from '../../utils/texts';
import { CONSULTATION_STATUS } from '../patientCare/careEnums';
import type { ConsultationRecord } from '../patientCare/consultationRecord';
import type { CareChatSession, CareChatSessionEntry } from '../patientMessages/careChat';
import { onSignOut } from '../signOut';
import { DefaultTake, DefaultTakeMsg } from './chatConstants';
import type { ChatMessageRecord, ChatSession, EnteredSession } from './chatRecords';

// The server marks messages as read as soon as their session is asked for, even if the answer gets lost, or the room is
// out of sight by then. Such messages are noted here, and added to the server's numbers until their session shows:
//
// 1. Before a session is asked for, `askNoted` notes what the lists show of it. If the phone has not read them yet, it
//    asks the server first.
// 2. If the session then shows, `noteSeen` drops the note. If the answer comes too late for that, `noteUnseen` counts
//    what it has marked as read.
// 3. If no answer comes, the next look at the numbers reads the session (`findTaken`). What is neither seen nor unread at
//    the server was marked as read by the lost request.

const { InProgress } = CONSULTATION_STATUS;

/** What the lists tell of the messages in a session, or in a consultation. */
export type ListedRow = Partial<ChatSession> &
  Pick<CareChatSessionEntry, 'sessionType'> &
  Pick<ConsultationRecord, 'UnReadMessagCount' | 'LastMessage'>;

/** A session of either chat. It can be asked for by its consultation or its patient, before its own id is known. */
export type AskedSession = Partial<EnteredSession> &
  Pick<CareChatSession, 'SessionType' | 'Consultation'> & { PatientId?: string };

/** The server's counter that includes the unread messages of a session. */
function counterOf({ SessionType, Consultation }: AskedSession) {
  if (!SessionType) return 'NewChatNumber';
  if (SessionType !== PATIENTTYPE.CONSULATION && !Consultation) return 'NewFollowUpMessageCount';
  const { ConsultationStatus = InProgress } = Consultation ?? {};
  return ConsultationStatus === InProgress ? 'InProgressNewMessageCount' : 'CompleteNewMessageCount';
}
type Counter = ReturnType<typeof counterOf>;

/** What the lists showed of a session when it was asked for. */
interface Known {
  /** So many messages were unread. */
  count: number;
  /** When the last message was written. Missing if no list has the session, or if it is a consultation. */
  since?: number;
  /** Tells the last message of a consultation, which comes without a time, from other ones. */
  last?: number;
  /** The session was asked for more than once, so that one answer does not tell what all requests have marked. */
  isAskedAgain?: boolean;
}
const knownOf = (row: ListedRow = {}): Known => ({
  count: row.NewMessageCounts ?? row.UnReadMessagCount ?? 0,
  since: row.last?.createdAt,
  last: row.LastMessage && numberOf(JSON.stringify(row.LastMessage)),
});

/** Where the server tells how much of a session is unread. */
interface Place {
  counter: Counter;
  consultationId?: string;
  patientId?: string;
}
const placeOf = (asked: AskedSession): Place => ({
  counter: counterOf(asked),
  consultationId: asked.Consultation?.ConsultationId,
  patientId: asked.PatientId,
});

interface Note extends Place {
  /** So many messages are read for the server, although nobody has seen them. */
  count: number;
  /** A request for the session has got no answer yet, so that there may be more such messages. */
  asked?: Known;
}

/** By the id that the session was asked for with. Kept through a restart and a sign-out, so it holds no texts. */
type Unseen = Record<string, Note | undefined>;

const entryNow = () => keptTexts.entryOf(session.auth.currentUserId ?? null, UNSEEN_MESSAGES);
const unseenIn = (entry: string): Unseen => JSON.parse(keptTexts.textOf(entry) ?? '{}');
const keepUnseen = (entry: string, unseen: Unseen) =>
  keptTexts.keep(entry, Object.keys(unseen).length ? JSON.stringify(unseen) : undefined);

const idsOf = ({ SessionId, Consultation, PatientId }: AskedSession) =>
  [SessionId, Consultation?.ConsultationId, PatientId].filter((id) => id !== undefined && id !== '') as string[];

/** The sessions that are being asked for now, each by its ids. */
const running = new Set<string[]>();
onSignOut(() => running.clear());
const isRunning = (ids: string[]) => [...running].some((asked) => asked.some((id) => ids.includes(id)));

/** Gets what was noted of a session so far, and gives what replaces it. */
type Describe = (count: number, earlier: Known | undefined) => Pick<Note, 'count' | 'asked'>;

function replaceNote(entry: string, asked: AskedSession, describe: Describe) {
  const unseen = unseenIn(entry);
  const ids = idsOf(asked);
  const noted = ids.flatMap((id) => unseen[id] ?? []);
  const before = noted.reduce((sum, { count }) => sum + count, 0);
  const left = describe(before, noted.find((one) => one.asked)?.asked);
  if (!ids.length || (!noted.length && !left.count && !left.asked)) return before;
  for (const id of ids) delete unseen[id];
  if (left.count || left.asked) unseen[ids[0]] = { ...placeOf(asked), ...left };
  keepUnseen(entry, unseen);
  return before;
}

/** How many messages the member has not seen in a session that was asked for and has not shown since. */
function missed({ count, since }: Known, newest: readonly Partial<ChatMessageRecord>[]) {
  const others = (messages: typeof newest) =>
    messages.filter(({ user }) => user?._id !== session.auth.currentUserId).length;
  if (since === undefined) return Math.max(count, others(newest.slice(0, 1)));
  return count + others(newest.filter(({ createdAt = 0 }) => createdAt > since));
}

let lastNote: Promise<unknown> = Promise.resolve();
/** Replaces what is noted of a session, one after the other. Returns how many unseen messages it had. */
function note(asked: AskedSession, describe: Describe) {
  const entry = entryNow();
  const noted = Promise.all([lastNote, keptTexts.load(entry)]).then(() => replaceNote(entry, asked, describe));
  lastNote = noted.catch(() => undefined);
  return noted;
}

/** In milliseconds. The doctor waits for the chat, and the row only matters if the entry gets lost. */
const ROW_WAIT = 1500;

/** Without its row a session can be entered all the same. But what cannot be reached now would not be entered either. */
function unlessOffline(error: unknown) {
  if (error instanceof RequestError && !error.status) throw error;
  return undefined;
}

/** The row of a session in the server's lists, as far as it is there. */
async function readRow(id: string, { counter, consultationId, patientId }: Place): Promise<ListedRow | undefined> {
  if (id === consultationId)
    return (await api.getMyConsultations({ status: InProgress, lm: true, cId: id })).Consultations?.[0];
  const page = { skip: 0, take: DefaultTake };
  if (counter === 'NewChatNumber')
    return (await api.getSessions(page)).Sessions?.find(({ SessionId }) => SessionId === id);
  const isOfPatient = id === patientId;
  const query = isOfPatient ? { ...page, sType: PATIENTTYPE.FOLLOWUP } : { sId: id };
  const { Sessions } = await api.getPatientSessions(query);
  return Sessions?.find(({ SessionId, patient }) => id === (isOfPatient ? patient?.pid : SessionId));
}

/**
 * Sends a request that marks the messages of a session as read. Until it is answered, what it may take is noted. `row`
 * is what a list on the phone shows of the session. Without one, the server is asked before.
 */
export async function askNoted<Reply>(asked: AskedSession, row: ListedRow | undefined, ask: () => Promise<Reply>) {
  const ids = idsOf(asked);
  const readNow = () => Promise.race([readRow(ids[0], placeOf(asked)).catch(unlessOffline), pause(ROW_WAIT)]);
  const known = knownOf(row ?? (await readNow()));
  running.add(ids);
  void note(asked, (count, earlier) => {
    if (earlier) return { count, asked: { ...earlier, isAskedAgain: true } };
    // The lists on the phone include what was noted before.
    return { count, asked: row ? known : { ...known, count: known.count + count } };
  });
  try {
    return await ask();
  } finally {
    running.delete(ids);
  }
}

/** Another request for the session may still be on its way, and take what comes after this answer. */
const stillAsked = (entered: AskedSession) =>
  isRunning(idsOf(entered))
    ? { count: 0, since: entered.LatestMessages?.[0]?.createdAt ?? 0, isAskedAgain: true }
    : undefined;

/** The session shows now. Returns how many unseen messages it had. */
export function noteSeen(entered: AskedSession) {
  const asked = stillAsked(entered);
  return note(entered, () => ({ count: 0, asked }));
}
/** Counts messages as unseen that were read by entering a session out of sight. */
export const noteUnseen = (entered: AskedSession) =>
  note(entered, (before, asked) =>
    asked?.isAskedAgain ? { count: before, asked } : { count: before + (entered.NewMessageNumberInSession ?? 0) },
  );

interface Told extends Pick<AskedSession, 'SessionId' | 'SessionType'> {
  unread: number;
  messages?: Partial<ChatMessageRecord>[] | null;
}

/** What the server tells of a session that is still there: how much of it is unread, and its newest messages. */
async function readSession(id: string, left: Note): Promise<Told | undefined> {
  const row = await readRow(id, left);
  const { count: unread, last } = knownOf(row);
  if (id === left.consultationId) return row && { unread, messages: last === left.asked?.last ? [] : [{}] };
  const newest = { skip: 0, take: DefaultTakeMsg };
  if (left.counter === 'NewChatNumber') return { unread, messages: await api.getMessages({ sId: id, ...newest }) };
  if (!row?.SessionId) return undefined;
  const { SessionId, sessionType: SessionType } = row;
  const messages = (await api.getCareChatMessages({ sId: SessionId, ...newest }))?.Messages;
  return { unread, messages, SessionId, SessionType };
}

/** Finds out which messages a request without an answer has marked as read. */
async function findTaken(id: string, left: Note) {
  const told = await readSession(id, left).catch((error) => {
    if (!isDecided(error)) throw error;
    return undefined;
  });
  // Nothing is missing from a session that is gone.
  const { unread, messages, SessionId = id, SessionType }: Told = told ?? { unread: Infinity };
  const entry = entryNow();
  const unseen = unseenIn(entry);
  // The session has been asked for again, or has shown, meanwhile.
  if (isRunning([id]) || JSON.stringify(unseen[id]) !== JSON.stringify(left)) return;
  delete unseen[id];
  // The phone had also shown those as unread that were noted before.
  const taken = missed(left.asked!, messages ?? []) - unread;
  const count = Math.max(left.count, taken, unseen[SessionId]?.count ?? 0);
  const counter = SessionType && !left.consultationId ? counterOf({ SessionType }) : left.counter;
  if (count) unseen[SessionId] = { ...left, counter, count, asked: undefined };
  keepUnseen(entry, unseen);
}

/** The searches that run, by what is noted of the session. Several lists and numbers are often read at once. */
const searches = new Map<string, Promise<void>>();
onSignOut(() => searches.clear());

function findOnce(id: string, left: Note) {
  const key = JSON.stringify([id, left]);
  const search = searches.get(key) ?? findTaken(id, left).finally(() => searches.delete(key));
  searches.set(key, search);
  return search;
}

async function read() {
  const entry = entryNow();
  await keptTexts.load(entry);
  const open = Object.entries(unseenIn(entry)).filter(([id, left]) => left?.asked && !isRunning([id]));
  await Promise.allSettled(open.map(([id, left]) => findOnce(id, left!)));
  return unseenIn(entry);
}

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
