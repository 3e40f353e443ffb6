/*
 * Keeps the unread numbers and chat lists of several browser windows in step. When something has
 * been read, deleted or muted here, the watcher tells the other windows; when it is told, it asks
 * the server again for what this window shows. The message between windows carries no data, so the
 * server stays the source of the numbers.
 */
import { eventChannel } from 'redux-saga';
import { put, select, take, takeEvery } from 'typed-redux-saga';
import { otherWindows } from '../../platform/otherWindows';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import * as chat from '../messages/actions';
import * as opportunities from '../opportunity/actions';
import { getCountConsultationMessages } from '../patientCare/actions';
import * as careChat from '../patientMessages/actions';
import { quietly, type Watcher } from '../requests';
import type { RootState } from '../rootReducer';
import { getFriendAndChatNumber } from './actions';

const FIRST_PAGE = { skip: 0, take: DEFAULT_TAKE };

/** After these actions, the server's unread messages or chats are no longer those that other windows show. */
const changes = [chat, careChat.careChatFamilies].flatMap((families) => [
  families.ENTER_SESSION.SUCCESS,
  families.CLEAN_HISTORY.SUCCESS,
  families.MUTE_SESSION.SUCCESS,
  families.UN_MUTE_SESSION.SUCCESS,
]);

/**
 * Asks only for what this window holds: an unread total of zero or an empty session list is left
 * alone. Nothing put here may end in one of the actions that the watcher tells of, or two windows
 * would keep waking each other.
 */
function* readAgain() {
  const { messages, opportunity, patientMessages, users } = yield* select((state: RootState) => state);
  yield* put(getFriendAndChatNumber());
  if (opportunity.appliedUnreadNum.Total) yield* put(opportunities.getOutboundUnreadNumber());
  if (opportunity.receivedUnreadNum.Total) yield* put(opportunities.getInboundUnreadNumber());
  if (messages.sessions.length) yield* put(quietly(chat.getSessions(FIRST_PAGE)));
  if (users.patientCareEnabled) yield* put(getCountConsultationMessages());
  if (patientMessages.sessions.length) yield* put(quietly(careChat.getPatientSessions()));
}

/** Shows in all windows of a browser what was read, deleted or muted in one of them. */
export const otherWindowsWatcher: Watcher = Object.assign(
  function* () {
    yield* takeEvery(
      [
        ...changes,
        chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION.SUCCESS,
        careChat.ENTER_SESSION_BY_CONSULTATION_ID.SUCCESS,
        opportunities.GET_APPLICATION_DETAIL.SUCCESS,
      ],
      () => otherWindows.tell(),
    );
    // The channel has no buffer, so a message that comes while no take is waiting is lost;
    // readAgain must therefore not wait for answers. True is sent because a channel does not
    // accept undefined.
    const told = eventChannel<true>((emit) => otherWindows.onTold(() => emit(true)));
    try {
      while (true) {
        yield* take(told);
        yield* readAgain();
      }
    } finally {
      // Reached when the watcher is cancelled; closing the channel also ends the subscription.
      told.close();
    }
  },
  { requestType: '' },
);
