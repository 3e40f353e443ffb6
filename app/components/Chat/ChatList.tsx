/*
 * Connects the chats in the messages part of the store to the general SessionList. Data flows down
 * from the selectors, and the list calls back to load a page or clear a chat. Loading the first
 * page also refreshes the friend and chat counts. The route key and testID set this list apart
 * from other uses of SessionList.
 */
import { useDispatch, useSelector } from 'react-redux';
import { withNoInternet } from '../../hoc/withNoInternet';
import type { SessionQuery } from '../../state/chat/chatActions';
import { sessionsStatus } from '../../state/chat/chatHandlers';
import { chatActions } from '../../state/messages/actions';
import { getFriendAndChatNumber } from '../../state/notifications/actions';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { useSending } from '../../utils/useSending';
import { SessionList } from './SessionList';

const REFRESH_DELAY = 2000;

/** The chats between members. */
export const ChatList = withNoInternet(function ChatList({ willClose }: { willClose?: boolean }) {
  const dispatch = useDispatch();
  // Selected piece by piece, not as the whole messages state, so changes there that leave the
  // selected values equal cause no redraw.
  const sessions = useSelector(({ messages }: RootState) => messages.sessions);
  const status = useSelector(({ messages }: RootState) => sessionsStatus(messages));
  const sessionSkip = useSelector(({ messages }: RootState) => messages.sessionSkip);
  const currentUserId = useSelector(({ auth }: RootState) => auth.currentUserId);
  // A skip that is missing or 0 means the first page. A skip of 20, for example, loads more chats
  // and leaves the counts alone.
  const getSessions = (page: SessionQuery) => {
    dispatch(chatActions.getSessions(page));
    // Chats may have been read on another device.
    if (!page.skip) dispatch(getFriendAndChatNumber());
  };
  // The unread number of the chat travels with its id to the action. Here useSending wraps the
  // request, and ask ties it to dispatch.
  const [clearHistory] = useSending((sessionId: string, unread?: number) =>
    ask(dispatch, chatActions.clearHistory(sessionId, unread)),
  );
  return (
    <SessionList
      sessions={sessions}
      status={status}
      sessionSkip={sessionSkip}
      currentUserId={currentUserId}
      getSessions={getSessions}
      clearHistory={clearHistory}
      routeKey="chatRoom"
      testID="chat_card"
      refreshDelay={REFRESH_DELAY}
      willClose={willClose}
    />
  );
});
