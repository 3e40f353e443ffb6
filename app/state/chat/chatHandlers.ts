import type { Draft } from 'immer';
import { DEFAULT_TAKE, LIST_PAGE_STATUS } from '../../services/constants/lists';
import { addPage } from '../paging';
import { type Handler, on } from '../requests';
import type { ChatFamilies, MutedSession } from './chatActions';
import { DefaultTakeMsg } from './chatConstants';
import type { ChatMessage, ChatParticipant, ChatSession, EnteredSession } from './chatRecords';
import { addPreview, arrivalOf, isUnsent, putAside, rowsOf, takeUp } from './unsent';

/** What the slices of both chats hold: the list of sessions, and the one that is open in a room. */
export interface ChatState<Session extends ChatSession = ChatSession> {
  /** Empty while no room is open. */
  currentSessionId: string;
  /** What the open room has asked to enter: ids of sessions or of a consultation. */
  awaitedIds: string[];
  /** Of the open session, the newest first. */
  messages: ChatMessage[];
  /** What could not be sent yet in other sessions. */
  unsent: ChatMessage[];
  participants: ChatParticipant[];
  muted: boolean;
  newMessageNumberInSession: number | null;
  loadEarlierMsg: boolean;
  loadingMessages: boolean;

  /** The latest active first. */
  sessions: Session[];
  /** Where the next page of sessions begins. */
  sessionSkip: number;
  canLoadSession: boolean | null;
  loadingSessions: boolean;
  /** The last page asked for did not come. */
  hasSessionsFailed: boolean;
}

export const initialChat: ChatState<never> = {
  currentSessionId: '',
  awaitedIds: [],
  messages: [],
  unsent: [],
  participants: [],
  muted: false,
  newMessageNumberInSession: null,
  loadEarlierMsg: false,
  loadingMessages: false,
  sessions: [],
  sessionSkip: 0,
  canLoadSession: null,
  loadingSessions: true,
  hasSessionsFailed: false,
};

/** How the loading of the sessions stands, as list views read it. */
export function sessionsStatus({ loadingSessions, hasSessionsFailed, canLoadSession }: ChatState) {
  if (loadingSessions) return LIST_PAGE_STATUS.LOADING;
  if (hasSessionsFailed) return LIST_PAGE_STATUS.FAILED;
  return canLoadSession ? LIST_PAGE_STATUS.IDLE : LIST_PAGE_STATUS.FINISH;
}

/** In what the two chats differ. */
interface Differences<Session> {
  /** Whether two entries of the session list are the same chat. */
  isSame(one: Partial<Session>, other: Partial<Session>): boolean;
  /** The unread messages of a session after an event. */
  unread(told: number, held: number): number;
  /** Sessions of other kinds never enter the list. */
  isListed?(session: Session): boolean;
}

type Chat = Draft<ChatState>;

const isFull = (page: readonly unknown[]) => page.length === DefaultTakeMsg;

/** Puts a message in the place of its preview, or in front. */
function settle(messages: ChatMessage[], message: ChatMessage, previewId: string | undefined) {
  const others = messages.filter(({ _id }) => _id === previewId || _id !== message._id);
  if (!others.some(({ _id }) => _id === previewId)) return [message, ...others];
  // It goes on under the preview's id, so that the room keeps its row.
  return others.map((held) => (held._id === previewId ? { ...message, preViewId: previewId } : held));
}

/** Puts a message that has arrived in front, also when it is held already. */
export const receive = (messages: ChatMessage[], message: ChatMessage) => [
  message,
  ...rowsOf(messages).filter(({ _id }) => _id !== message._id),
];

/**
 * Shows an entered session. One that is entered again keeps what is being sent, and the older messages as far as the
 * new ones reach them, so that who reads further up keeps the place.
 */
export function enter(state: Chat, session: EnteredSession, consultationId = '') {
  const { SessionId, NewMessageNumberInSession = null, Muted } = session;
  // A chat in which nothing has been said can come without its lists.
  const latestMessages = session.LatestMessages ?? [];
  const entry = state.sessions.find((held) => held.SessionId === SessionId);
  if (entry) entry.NewMessageCounts = 0;
  // The room that asked has been left.
  if (![SessionId, consultationId].some((id) => id && state.awaitedIds.includes(id))) return false;

  if (state.currentSessionId !== SessionId) putAside(state);
  const held = rowsOf(state.messages);
  const latest = new Set(latestMessages.map(({ _id }) => _id));
  const reached = held.map(({ _id }) => latest.has(_id)).lastIndexOf(true);
  const older = reached < 0 ? [] : held.slice(reached + 1).filter((message) => !isUnsent(message));
  Object.assign(state, {
    currentSessionId: SessionId,
    messages: [...takeUp(state, SessionId, latestMessages), ...latestMessages, ...older],
    participants: session.Participants ?? [],
    muted: Boolean(Muted),
    newMessageNumberInSession: NewMessageNumberInSession,
    loadEarlierMsg: older.length ? state.loadEarlierMsg : isFull(latestMessages),
    loadingMessages: false,
  });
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
  { isSame, unread, isListed = () => true }: Differences<Session>,
): Handler<State>[] {
  const handlers: Handler<ChatState<Session>>[] = [
    on([families.PRE_ADD_MESSAGE.SUCCESS, families.PRE_ADD_IMAGE.SUCCESS], (state, { message }) =>
      addPreview(state as Chat, message),
    ),
    on(families.RESEND_MESSAGE.SUCCESS, (state, { message }) => addPreview(state as Chat, message, true)),
    on([families.ADD_MESSAGE.SUCCESS, families.ADD_UPLOADED_IMAGE.SUCCESS], (state, { newMsg, preViewId }) => {
      state.unsent = state.unsent.filter(({ _id }) => _id !== preViewId);
      if (newMsg.Message.SessionId !== state.currentSessionId) return;
      state.messages = settle(rowsOf(state.messages), newMsg.Message, preViewId);
    }),
    on([families.ADD_MESSAGE.FAILURE, families.ADD_UPLOADED_IMAGE.FAILURE], (state, { message }) => {
      const isIt = ({ _id }: ChatMessage) => _id === message?.falureMsg?._id;
      const messages = rowsOf(state.messages);
      const preview = messages.find(isIt);
      if (preview && arrivalOf(preview, messages)) state.messages = messages.filter((held) => held !== preview);
      else {
        const failed = (held: ChatMessage) => (isIt(held) ? { ...held, failure: true } : held);
        if (preview) state.messages = messages.map(failed);
        state.unsent = rowsOf(state.unsent).map(failed);
      }
    }),

    on(families.ENTER_SESSION.REQUEST, (state, { ids }) => {
      state.awaitedIds = ids;
    }),
    on(families.ENTER_SESSION.SUCCESS, (state, { session }) => void enter(state as Chat, session)),
    on(families.CLEAN_MESSAGES.REQUEST, (state, { ids }) => {
      if (ids && String(ids) !== String(state.awaitedIds)) return;
      putAside(state as Chat);
      Object.assign(state, { currentSessionId: '', awaitedIds: [] });
    }),
    on(families.GET_MESSAGES.REQUEST, (state) => {
      state.loadingMessages = true;
    }),
    on(families.GET_MESSAGES.SUCCESS, (state, { list, sessionId }) => {
      if (sessionId !== state.currentSessionId) return;
      const messages = rowsOf(state.messages);
      const held = new Set(messages.map(({ _id }) => _id));
      state.messages = [...messages, ...list.filter(({ _id }) => !held.has(_id))];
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
    on(families.GET_SESSIONS.SUCCESS, (state, { list, total, skip }) => {
      // A chat can have moved to another page since the last one came.
      const held = new Set(skip === 0 ? [] : state.sessions.map(({ SessionId }) => SessionId));
      const others = list.filter(({ SessionId }) => !held.has(SessionId));
      addPage(state.sessions as Session[], others, skip === 0);
      state.canLoadSession = state.sessions.length < total && skip <= total;
      state.sessionSkip = skip + DEFAULT_TAKE;
      state.loadingSessions = false;
    }),
    on(families.GET_SESSIONS.FAILURE, (state) => {
      state.loadingSessions = false;
      state.hasSessionsFailed = true;
    }),
    on(families.UPDATE_ACTIVE_SESSION.REQUEST, (state, { message: { Session: told } }) => {
      if (!told || !isListed(told)) return;
      const sessions = state.sessions as Session[];
      const place = sessions.findIndex((entry) => isSame(entry, told));
      const [held] = place < 0 ? [] : sessions.splice(place, 1);
      if (!held) state.sessionSkip += 1;
      const [patient, doctor] = state.participants;
      const open = { SessionId: state.currentSessionId, patient, doctor } as unknown as Partial<Session>;
      const isHeldNewer = (held?.last?.createdAt ?? 0) > (told.last?.createdAt ?? 0);
      sessions.unshift({
        ...(isHeldNewer ? { ...told, ...held } : { ...held, ...told }),
        NewMessageCounts: unread(isSame(open, told) ? 0 : (told.NewMessageCounts ?? 0), held?.NewMessageCounts ?? 0),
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
  ];
  return handlers as unknown as Handler<State>[];
}
