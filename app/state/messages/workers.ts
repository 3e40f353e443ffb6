import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { chatWorkers } from '../chat/chatWorkers';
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

export const messagesWorkers: Watcher[] = [
  ...chatWorkers(chat.chatFamilies, ({ messages }: RootState) => messages, {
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

  every(chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION, function* ({ id }) {
    yield* call(api.clearNewMessageNumberInSession, { sId: id });
    return {};
  }),
  latest(chat.GET_MEMBERS_TO_ADD, function* ({ sId }) {
    return { data: (yield* call(api.getMembersToAdd, { sId })) ?? [] };
  }),
];
