/*
 * Wraps a chat room component so that messages reach it over a socket while it is open.
 * useChatChannel connects after the first paint, closes the line when the application goes to the
 * background and opens a new one on return. Each message goes to onReceivedMessage, which stores
 * it and then either counts it or updates the active session. A connection regained after a
 * failure enters the room again through useRoomVisit.
 */
import { type ComponentType, useEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Socket } from 'socket.io-client';
import { useRoomVisit } from '../screens/chat/room/useRoomVisit';
import type { RoomProps } from '../screens/chat/room/roomProps';
import type { ChatRoomParams } from '../state/chat/sceneParams';
import { chatActions, type NewMessageEvent } from '../state/messages/actions';
import { countMessage } from '../state/messages/countMessage';
import type { RootState } from '../state/rootReducer';
import { afterPaint } from '../utils/afterPaint';
import { useNewest } from '../utils/useNewest';

interface Channel {
  token: string;
  sessionIds: string[];
  onMessage: (event: NewMessageEvent) => void;
  /** Messages written while there was no connection were not reported here. */
  onReconnected: () => void;
}

/** Hears of new messages while the application is in front. */
function useChatChannel({ token, sessionIds, ...handlers }: Channel) {
  // The handlers are a new object on each render. Held this way, they stay current without being a
  // reason to close and reopen the socket.
  const newest = useNewest(handlers);
  const SessionIds = useNewest(sessionIds);
  useEffect(() => {
    let socket: Socket | undefined;
    let isOver = false;

    async function connect() {
      if (!token || socket) return;
      const { openLine } = await import('../services/realtime');
      // Other code may have run during the import. Without this second check, an ended effect
      // would leave a line open, or two calls would open one each.
      if (isOver || socket) return;
      const line = openLine(token);
      socket = line;
      // Belongs to one line: connect alone leaves it false, but disconnect followed by connect
      // calls onReconnected.
      let isLate = false;
      line.on('connect', () => {
        line.emit('userjoin', { UserToken: token, SessionIds: SessionIds.current });
        if (isLate) newest.current.onReconnected();
      });
      for (const event of ['connect_error', 'disconnect'] as const) line.on(event, () => void (isLate = true));
      line.on('newMessage', (event: NewMessageEvent) => newest.current.onMessage(event));
    }
    function leave() {
      // Has to be sent before disconnect, while the socket still has its id.
      socket?.emit('manual-disconnection', { SocketId: socket.id, UserToken: token });
      socket?.disconnect();
      socket = undefined;
    }

    const callOff = afterPaint(() => void connect());
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') void connect();
      else if (state !== 'inactive') leave();
    });
    return () => {
      callOff();
      isOver = true;
      listener.remove();
      leave();
    };
  }, [token, newest, SessionIds]);
}

/** Turns the general chat room into one for members. */
export const initSocket = (Room: ComponentType<RoomProps>) =>
  function MemberChatRoom({ data, title }: ChatRoomParams) {
    const dispatch = useDispatch();
    const { getState } = useStore<RootState>();
    const { token, userId, memberId } = useSelector(({ users }: RootState) => users);
    const chat = useSelector(({ messages }: RootState) => messages);
    const { currentSessionId, messages, participants, loadEarlierMsg, loadingMessages, muted } = chat;
    const sessionIds = [data].flat();

    const visit = useRoomVisit({
      ids: sessionIds,
      readChat: ({ messages: held }) => held,
      isHeld: ({ messages: held }) => sessionIds.includes(held.currentSessionId),
      actions: chatActions,
      enter: () => chatActions.enterSession(sessionIds),
    });

    function onReceivedMessage(event: NewMessageEvent) {
      dispatch(chatActions.receiveMessgae(event));
      // Read after the dispatch, because the values of the last render do not include this message
      // yet.
      const { roomIds, currentSessionId: openId } = getState().messages;
      // While this chat is out of sight, the pushes count its messages.
      const isInSight = sessionIds.some((id) => roomIds.includes(id));
      // The member also writes in other windows, and shares into chats.
      const isOwn = event.Message?.user?.memberId === memberId;
      // With 'r1' open and in sight, another member's message in 'r2' is counted, while one in
      // 'r1' or an own message updates the active session.
      if (isInSight && !isOwn && event.SessionId !== openId) countMessage(event, getState()).forEach(dispatch);
      else if (isInSight || isOwn) dispatch(chatActions.updateActiveSession(event));
    }
    useChatChannel({
      token: token ?? '',
      sessionIds,
      onMessage: onReceivedMessage,
      onReconnected: visit.enterAgain,
    });

    return (
      <Room
        title={title}
        {...visit}
        userId={userId ?? ''}
        {...{ currentSessionId, messages, participants, loadEarlierMsg, loadingMessages, muted }}
        actions={chatActions}
      />
    );
  };
