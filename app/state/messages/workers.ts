import { call, delay, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { api } from '../../services/api';
import { sharedChatWorkers } from '../chat/chatWorkers';
import { isEntered, present, sessionEntry } from '../chat/entering';
import { keptUnsent } from '../chat/keptUnsent';
import {
  DEL_MESSAGE_NUM,
  GET_ALL_INIT_NUMBERS,
  GET_FRIEND_AND_CHAT_NUMBER,
  getFriendAndChatNumber,
} from '../notifications/actions';
import { action, every, inTurn, latest, type Watcher } from '../requests';
import type { RootState } from '../rootReducer';
import * as chat from './actions';
import { countMessage } from './countMessage';

/** The line of a room may bring a message later than the push. */
const BEFORE_MISSING = 1000;

/** The server hears of several messages that are read one after the other at once. */
const BEFORE_TOLD = 1000;

/** Lowers the number of unread messages after some were read, or deleted unread. */
function* lowerUnread(count = 0) {
  if (count > 0) yield* put(action(DEL_MESSAGE_NUM.SUCCESS, { NewMessageCounts: count }));
}

const readChat = ({ messages }: RootState) => messages;
const unsentMessages = keptUnsent(chat.chatFamilies, readChat as (state: unknown) => RootState['messages']);

const entry = sessionEntry(chat.chatFamilies, readChat as (state: unknown) => RootState['messages'], {
  ask: (params) => api.enterSessionById(params),
  entered: (_session, _held, read) => lowerUnread(read),
  *unseen() {
    yield* put(getFriendAndChatNumber());
  },
});

function* tellRead() {
  const { currentSessionId, news } = yield* select(readChat);
  if (news === 'seen') yield* put(chat.chatActions.clearNewMessageNumberInSession(currentSessionId));
}

/**
 * Tells the server that messages were read as they came into the session in sight. It has to know before it is asked
 * how many are new, and when the room goes out of sight. Otherwise it hears of them a little later.
 */
const readWatcher: Watcher = Object.assign(
  function* () {
    const occasions = [chat.SHOW_ROOM, chat.GET_SESSIONS, GET_ALL_INIT_NUMBERS, GET_FRIEND_AND_CHAT_NUMBER];
    yield* takeEvery(
      occasions.map(({ REQUEST }) => REQUEST),
      tellRead,
    );
    yield* takeLatest(chat.RECEIVE_MESSAGE.REQUEST, function* () {
      yield* delay(BEFORE_TOLD);
      yield* tellRead();
    });
  },
  { requestType: '' },
);

export const chatWorkers: Watcher[] = [
  readWatcher,
  ...sharedChatWorkers(chat.chatFamilies, readChat, entry, {
    calls: {
      sendText: (message) => api.createMessage(message),
      sendPicture: ({ sessionId, messageId, extension, original }) =>
        api.postUploadedImageMessage({
          SessionId: sessionId,
          MessageId: messageId,
          Extension: extension,
          Original: original,
        }),
      getSessions: (params) => api.getSessions(params),
      getMessages: ({ sessionId, skip, take }) => api.getMessages({ sId: sessionId, skip, take }),
      clearHistory: (session) => api.clearHistory(session),
      mute: (session) => api.muteSession(session),
      unmute: (session) => api.unmuteSession(session),
    },
    after: {
      cleared: ({ newMsgNum }) => lowerUnread(newMsgNum),
    },
  }),

  // A message can come while its chat is still being entered. The response to that does not hold it yet.
  every(chat.RECEIVE_MESSAGE, function* ({ message }) {
    if (message.SessionId === (yield* select(readChat)).currentSessionId) {
      // It can be an own one that seemed to have failed.
      yield* unsentMessages.keep();
      return;
    }
    if (yield* isEntered(readChat, [message.SessionId])) yield* put(chat.chatActions.receiveMessgae(message));
  }),
  // The line does not bring what was written before it was there. One entry brings all that its own chat lacks.
  inTurn(
    chat.CHECK_MESSAGE,
    function* ({ message }) {
      const { SessionId = '', last } = message.Session ?? {};
      yield* delay(BEFORE_MISSING);
      if (!last?._id) return;
      const isOpen = yield* isEntered(readChat, [SessionId]);
      if (!isOpen) {
        for (const step of countMessage(message, yield* select())) yield* put(step);
        return;
      }
      const { messages, sessions } = yield* select(readChat);
      if (!messages.some(({ _id }) => _id === last._id)) yield* entry.enter([SessionId]);
      const row = sessions.find((held) => held.SessionId === SessionId);
      if ((row?.last?.createdAt ?? 0) < (last.createdAt ?? 0)) yield* put(chat.updateActiveSession(message));
    },
    ({ message }) => message.Session?.SessionId,
  ),
  every(chat.ADD_IMAGE, function* ({ message, isReceived }) {
    const newMsg = isReceived ? message : present(yield* call(api.postImageMessage, message.form));
    yield* put(action(chat.ADD_IMAGE.SUCCESS, { newMsg, preViewId: message.preViewId, isReceived }));
    yield* unsentMessages.keep();
    yield* put(chat.updateActiveSession(newMsg));
  }),
  every(chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION, function* ({ id }) {
    yield* call(api.clearNewMessageNumberInSession, { sId: id });
    return {};
  }),
  latest(chat.GET_MEMBERS_TO_ADD, function* ({ sId }) {
    return { data: yield* call(api.getMembersToAdd, { sId }) };
  }),
];
