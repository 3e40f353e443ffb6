import type { Draft } from 'immer';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { rowsBelow } from '../pagedList';
import { type Handler, on } from '../requests';
import { keepError } from '../sliceHandlers';
import type { ChatFamilies, MutedSession } from './chatActions';
import { DefaultTake, DefaultTakeMsg } from './chatConstants';
import type { ChatMessageRecord, ChatParticipant, ChatSession, EnteredSession, NewMessage } from './chatRecords';
import { addPreview, dropPreview, isUnsent, notePreview, rowsOf, settle, show } from './unsent';

/** The last request to enter a session has failed. */
export interface EntryFailure {
  /** How often in a row. */
  times: number;
  /** Trying again is of no use. */
  isRefused: boolean;
}

/** What the slices of both chats hold: the list of sessions, and the one that is open in a room. */
export interface ChatState<Session extends ChatSession = ChatSession> {
  /** Stays while its room is covered. Empty while no room is open. */
  currentSessionId: string;
  /** The open session as it was entered; only chats with patients keep it. */
  currentSession?: EnteredSession | null;
  /**
   * The ids of the room in sight: those that it was opened with, of sessions or of a consultation, and that of the
   * session that it shows. Empty while no room is in sight. New messages are not asked for then, since the server would
   * take them for read.
   */
  roomIds: string[];
  /** The room that was last in sight. Several in the stack can have the same ids. */
  room?: string;
  /** Until the room in sight has entered its session, it may lack messages. */
  entryFailure?: EntryFailure;
  /**
   * Whether the open session has got messages since it was last asked for: still unseen, or seen without the server
   * knowing.
   */
  news?: 'unseen' | 'seen';
  /** Of the open session, the newest first. */
  messages: ChatMessageRecord[];
  /** The messages of all sessions that the server has not confirmed yet. */
  unsent: ChatMessageRecord[];
  participants: ChatParticipant[];
  muted: boolean;
  newMessageNumberInSession: number | null;
  loadEarlierMsg: boolean;
  loadingMessages: boolean;
  /** The last message that was sent or has come in, as the server told it. Empty before the first one. */
  newMessage: Partial<NewMessage<Session>>;

  /** The latest active first. */
  sessions: Session[];
  /** Where the next page of sessions begins. */
  sessionSkip: number;
  canLoadSession: boolean | null;
  loadingSessions: boolean;
  /** The last page of sessions could not be loaded. */
  hasSessionsFailed: boolean;
  /** Of the last request for a session or for the list that failed. */
  error: unknown;
}

export const initialChat: ChatState<never> = {
  currentSessionId: '',
  roomIds: [],
  messages: [],
  unsent: [],
  participants: [],
  muted: false,
  newMessageNumberInSession: null,
  loadEarlierMsg: false,
  loadingMessages: false,
  newMessage: {},
  sessions: [],
  sessionSkip: 0,
  canLoadSession: null,
  loadingSessions: true,
  hasSessionsFailed: false,
  error: '',
};

/** How the loading of the sessions stands, as list views read it. */
export function sessionsStatus({ loadingSessions, hasSessionsFailed, canLoadSession }: ChatState) {
  if (loadingSessions) return LIST_PAGE_STATUS.LOADING;
  if (hasSessionsFailed) return LIST_PAGE_STATUS.FAILED;
  return canLoadSession ? LIST_PAGE_STATUS.IDLE : LIST_PAGE_STATUS.FINISH;
}

/** In what the two chats differ. */
interface Differences<Session> {
  /** The number of unread messages of a session after an event. `isLate`: a newer event has arrived before this one. */
  unread(told: number, held: number, isLate: boolean): number;
  /** Sessions of other kinds never enter the list. */
  isListed?(session: Session): boolean;
  /** Whether a session that has no row yet takes that of another one. */
  takesRow?(session: Session, other: Session): boolean;
}

type Chat = Draft<ChatState>;

/** Whether the member is looking at that session. */
export const isSessionInSight = ({ currentSessionId, roomIds }: ChatState, SessionId: string | undefined) =>
  SessionId === currentSessionId && roomIds.includes(currentSessionId);

/** Keeps the held record if the new one is equal, so that nothing is drawn again for it. */
const keepSame = <Value>(held: Value | undefined, read: Value) =>
  held && JSON.stringify(held) === JSON.stringify(read) ? held : read;

const idOf = ({ SessionId }: ChatSession) => SessionId;
/** Changes with each new message, since that moves the chat up. */
const placeOf = ({ SessionId, last }: ChatSession) => `${SessionId} ${last?.createdAt}`;

const isFull = (page: readonly unknown[]) => page.length === DefaultTakeMsg;

/**
 * Merges the messages of a session that is entered again. `newer` is `latest` with whatever has come or changed since
 * the request. `older` are the held messages below, so that a member who reads further up keeps the place. It is empty
 * if `latest` does not reach the held messages.
 */
function enteredAgain(held: ChatMessageRecord[], latest: ChatMessageRecord[], before: readonly ChatMessageRecord[]) {
  const [known, asked] = [new Set(latest.map(({ _id }) => _id)), new Set(before)];
  const heldById = new Map(held.map((message) => [message._id, message]));
  const reached = held.map(({ _id }) => known.has(_id)).lastIndexOf(true);
  const newest = latest[0]?.createdAt ?? 0;
  const since = held.filter(
    (message) => !known.has(message._id) && !asked.has(message) && (message.createdAt ?? 0) > newest,
  );
  const current = latest.map((message) => {
    const shown = heldById.get(message._id);
    return shown && !asked.has(shown) ? shown : keepSame(shown, { ...message, preViewId: shown?.preViewId });
  });
  return { newer: [...since, ...current], older: reached < 0 ? [] : held.slice(reached + 1) };
}

/** Notes that a room asks for its session: it comes into sight, or is in sight and refreshes. */
export function askToEnter(state: Chat, ids: string[]) {
  if (!state.roomIds.includes(ids[0])) Object.assign(state, { roomIds: ids, entryFailure: undefined });
  state.news = undefined;
}

/**
 * Shows an entered session, unless its room is out of sight. `before`: the messages held when the session was asked
 * for.
 */
export function enter(
  state: Chat,
  session: EnteredSession,
  before: readonly ChatMessageRecord[] = [],
  consultationId = '',
) {
  const { SessionId, NewMessageNumberInSession = null, Muted } = session;
  // A chat in which nothing has been said can come without its lists.
  const latestMessages = session.LatestMessages ?? [];
  if (![SessionId, consultationId].some((id) => id && state.roomIds.includes(id))) {
    if (SessionId === state.currentSessionId) state.news = 'unseen';
    return false;
  }
  const entry = state.sessions.find((held) => held.SessionId === SessionId);
  if (entry) entry.NewMessageCounts = 0;

  const isAgain = state.currentSessionId === SessionId;
  const held = isAgain ? rowsOf(state.messages).filter((message) => !isUnsent(message)) : [];
  const { newer, older } = enteredAgain(held, latestMessages, before);
  Object.assign(state, {
    currentSessionId: SessionId,
    roomIds: [...new Set([...state.roomIds, SessionId])],
    participants: keepSame(rowsOf(state.participants), session.Participants ?? []),
    muted: isAgain ? state.muted : Boolean(Muted),
    newMessageNumberInSession: isAgain ? state.newMessageNumberInSession : NewMessageNumberInSession,
    loadEarlierMsg: older.length ? state.loadEarlierMsg : isFull(latestMessages),
    loadingMessages: false,
    entryFailure: undefined,
  });
  show(state, [...newer, ...older]);
  return true;
}

function mute(state: Chat, { sessionId, userId }: MutedSession, isMuted: boolean) {
  if (sessionId === state.currentSessionId) state.muted = isMuted;
  const entry = state.sessions.find(({ SessionId }) => SessionId === sessionId);
  if (entry) entry.MutedUsersById = { ...entry.MutedUsersById, [userId]: isMuted };
}

/** The rules that both chats share. Results change the open room only if they belong to its session. */
export function chatHandlers<
  State extends ChatState<Session>,
  Session extends ChatSession,
  Entered extends EnteredSession = EnteredSession,
>(
  families: ChatFamilies<Session, Entered>,
  { unread, isListed = () => true, takesRow = () => false }: Differences<Session>,
): Handler<State>[] {
  const { ADD_MESSAGE, ADD_UPLOADED_IMAGE, ADD_AUDIO_MESSAGE = ADD_UPLOADED_IMAGE } = families;
  const handlers: Handler<ChatState<Session>>[] = [
    on([families.PRE_ADD_MESSAGE.SUCCESS, families.PRE_ADD_IMAGE.SUCCESS], (state, { message }) =>
      addPreview(state as Chat, message),
    ),
    on(families.RESEND_MESSAGE.SUCCESS, (state, { message }) => addPreview(state as Chat, message, true)),
    on([ADD_UPLOADED_IMAGE.REQUEST, ADD_AUDIO_MESSAGE.REQUEST], (state, { message: { falureMsg } }) => {
      if (falureMsg.stored) notePreview(state as Chat, falureMsg._id, { stored: falureMsg.stored });
    }),
    on([ADD_MESSAGE.SUCCESS, ADD_UPLOADED_IMAGE.SUCCESS], (state, { newMsg, preViewId }) => {
      (state as ChatState<Session>).newMessage = newMsg;
      settle(state as Chat, newMsg.Message, preViewId);
    }),
    on([ADD_MESSAGE.FAILURE, ADD_UPLOADED_IMAGE.FAILURE], (state, { message }) =>
      notePreview(state as Chat, message?.falureMsg?._id, { failure: true }),
    ),
    on(families.GIVE_UP_MESSAGE.REQUEST, (state, { id }) => dropPreview(state as Chat, id)),

    on(families.SHOW_ROOM.REQUEST, (state, { ids, isInSight, room }) => {
      if (isInSight) Object.assign(state, { roomIds: ids, room, entryFailure: undefined });
      else if (room === state.room) state.roomIds = [];
    }),
    on(families.ENTER_SESSION.REQUEST, (state, { ids }) => {
      askToEnter(state, ids);
    }),
    on(families.ENTER_SESSION.SUCCESS, (state, { session, before }) => void enter(state as Chat, session, before)),
    on(families.ENTER_SESSION.FAILURE, (state, { isShown, error }) => {
      if (!isShown) return;
      state.entryFailure = { times: (state.entryFailure?.times ?? 0) + 1, isRefused: Boolean(error) };
    }),
    on(families.CLEAN_MESSAGES.REQUEST, (state, { ids, room }) => {
      const isOther = room !== state.room || (ids && !state.roomIds.includes(ids[0]));
      if (state.roomIds.length && isOther) return;
      Object.assign(state, {
        currentSessionId: '',
        messages: [],
        roomIds: [],
        news: undefined,
        entryFailure: undefined,
      });
    }),
    on(families.GET_MESSAGES.REQUEST, (state) => {
      state.loadingMessages = true;
    }),
    on(families.GET_MESSAGES.SUCCESS, (state, { list, sessionId }) => {
      if (sessionId !== state.currentSessionId) return;
      const messages = rowsOf(state.messages);
      const held = new Set(messages.map(({ _id }) => _id));
      const earlier = list.filter(({ _id }) => !held.has(_id));
      show(state as Chat, [...messages.filter((message) => !isUnsent(message)), ...earlier]);
      state.loadingMessages = false;
      state.loadEarlierMsg = isFull(list);
    }),
    on(families.GET_MESSAGES.FAILURE, (state, { sessionId }) => {
      if (sessionId === state.currentSessionId) state.loadingMessages = false;
    }),

    on(families.GET_SESSIONS.REQUEST, (state) => {
      state.loadingSessions = true;
      state.hasSessionsFailed = false;
    }),
    on(families.GET_SESSIONS.SUCCESS, (state, { list: told, total, skip }) => {
      // The list can be from before the chat in sight was read.
      const isRead = ({ SessionId }: ChatSession) => isSessionInSight(state, SessionId);
      const list = told.map((session) => (isRead(session) ? { ...session, NewMessageCounts: 0 } : session));
      const sessions = rowsOf(state.sessions as ChatSession[]);
      const held = new Map(sessions.map((session) => [session.SessionId, session]));
      const below = list.length < total ? rowsBelow(sessions, list, idOf, placeOf) : [];
      const rows = skip
        ? // A chat can have moved to another page since the last one came.
          [...sessions, ...list.filter(({ SessionId }) => !held.has(SessionId))]
        : [...list.map((session) => keepSame(held.get(session.SessionId), session)), ...below];
      Object.assign(state, { sessions: rows, sessionSkip: skip ? skip + DefaultTake : rows.length });
      state.canLoadSession = state.sessions.length < total && skip <= total;
      state.loadingSessions = false;
    }),
    on(families.GET_SESSIONS.FAILURE, (state) => {
      state.loadingSessions = false;
      state.hasSessionsFailed = true;
    }),
    on(families.UPDATE_ACTIVE_SESSION.REQUEST, (state, { message: { Session: told } }) => {
      if (!told || !isListed(told)) return;
      const sessions = state.sessions as Session[];
      const isIt = ({ SessionId }: Session) => SessionId === told.SessionId;
      const place = sessions.findIndex(sessions.some(isIt) ? isIt : (held) => takesRow(told, held));
      const [held] = place < 0 ? [] : sessions.splice(place, 1);
      if (!held) state.sessionSkip += 1;
      const isLate = (held?.last?.createdAt ?? 0) > (told.last?.createdAt ?? 0);
      const count = isSessionInSight(state, told.SessionId) ? 0 : (told.NewMessageCounts ?? 0);
      if (count && told.SessionId === state.currentSessionId) state.news = 'unseen';
      sessions.unshift({
        ...(isLate ? { ...told, ...held } : { ...held, ...told }),
        NewMessageCounts: unread(count, held?.NewMessageCounts ?? 0, isLate),
      });
    }),
    on(families.CLEAN_HISTORY.SUCCESS, (state, { SessionId }) => {
      state.unsent = state.unsent.filter((held) => held.SessionId !== SessionId);
      const place = state.sessions.findIndex((held) => held.SessionId === SessionId);
      if (place < 0) return;
      state.sessions.splice(place, 1);
      state.sessionSkip = Math.max(0, state.sessionSkip - 1);
    }),
    on(families.MUTE_SESSION.SUCCESS, (state, muted) => mute(state as Chat, muted, true)),
    on(families.UN_MUTE_SESSION.SUCCESS, (state, muted) => mute(state as Chat, muted, false)),
    keepError([
      families.ENTER_SESSION,
      families.GET_MESSAGES,
      families.GET_SESSIONS,
      families.CLEAN_HISTORY,
      families.MUTE_SESSION,
      families.UN_MUTE_SESSION,
    ]),
  ];
  return handlers as unknown as Handler<State>[];
}
