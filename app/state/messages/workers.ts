import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { chatWorkers } from '../chat/chatWorkers';
import { isEntered } from '../chat/entering';
import { DEL_MESSAGE_NUM } from '../notifications/actions';
import { action, every, latest, type Watcher } from '../requests';
import type { RootState } from '../rootReducer';
import { reduceNoticeBadgeNumber } from '../shell/appBadgeCount';
import * as chat from './actions';

/** Messages that were read, or deleted unread, wait for the member no longer. */
function* lowerUnread(count = 0) {
  if (count <= 0) return;
  yield* put(action(DEL_MESSAGE_NUM.SUCCESS, { NewMessageCounts: count }));
  yield* call(reduceNoticeBadgeNumber);
}

const readChat = ({ messages }: RootState) => messages;

export const messagesWorkers: Watcher[] = [
  ...chatWorkers(chat.chatFamilies, readChat, {
    calls: {
      sendText: (message) => api.createMessage(message),
      sendPicture: ({ sessionId, messageId, extension, original }) =>
        api.postUploadedImageMessage({
          SessionId: sessionId,
          MessageId: messageId,
          Extension: extension,
          Original: original,
        }),
      enter: (params) => api.enterSessionById(params),
      getSessions: (params) => api.getSessions(params),
      getMessages: ({ sessionId, skip, take }) => api.getMessages({ sId: sessionId, skip, take }),
      clearHistory: (session) => api.clearHistory(session),
      mute: (session) => api.muteSession(session),
      unmute: (session) => api.unmuteSession(session),
    },
    after: {
      entered: (_session, _held, read) => lowerUnread(read),
      cleared: ({ newMsgNum }) => lowerUnread(newMsgNum),
    },
  }),

  // A message can come before the answer to the entry of its chat, which does not know of it yet.
  every(chat.RECEIVE_MESSAGE, function* ({ message }) {
    if (message.SessionId === (yield* select(readChat)).currentSessionId) return;
    if (yield* isEntered(readChat, [message.SessionId])) yield* put(chat.chatActions.receiveMessgae(message));
  }),
  every(chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION, function* ({ id }) {
    yield* call(api.clearNewMessageNumberInSession, { sId: id });
    return {};
  }),
  latest(chat.GET_MEMBERS_TO_ADD, function* ({ sId }) {
    return { data: (yield* call(api.getMembersToAdd, { sId })) ?? [] };
  }),
];
