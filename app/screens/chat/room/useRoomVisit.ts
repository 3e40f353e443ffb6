import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useId, useRef } from 'react';
import { AppState } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useScene } from '../../../navigations/useScene';
import { otherWindows } from '../../../platform/otherWindows';
import type { ChatState } from '../../../state/chat/chatHandlers';
import type { chatActions } from '../../../state/messages/actions';
import type { Action } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useStaysCurrent } from '../../../utils/useReconnected';

/** In milliseconds. After each failure in a row a room waits twice as long, until it tries to enter its session again. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

interface Visit {
  /** What the room was opened with: sessions or a consultation. */
  ids: string[];
  readChat: (state: RootState) => ChatState;
  /** Whether the store holds the session of this room. */
  isHeld: (state: RootState) => boolean;
  actions: Pick<typeof chatActions, 'showRoom' | 'cleanMessage'>;
  enter: () => Action;
}

/**
 * Enters the session of a room that is in sight, and again whenever messages may have been missed, until that succeeds.
 * Entering marks messages as read, so a room below another scene or in the background does not enter. While another room
 * lies above this one, the store holds the session of that other room.
 */
export function useRoomVisit({ ids, readChat, isHeld, actions, enter }: Visit) {
  const scene = useScene();
  const navigation = useContext(NavigationContext);
  const { dispatch, getState } = useStore<RootState>();
  const isOpen = useSelector(isHeld);
  const entryFailure = useSelector((state: RootState) => readChat(state).entryFailure);
  const room = useId();
  const wasInSight = useRef(false);
  const isOutdated = useRef(true);

  const isInSight = () => scene.isShown() && AppState.currentState !== 'background';
  const enterAgain = () => {
    isOutdated.current = !isInSight();
    if (!isOutdated.current) dispatch(enter());
  };
  useStaysCurrent(enterAgain);
  const tryAgain = useEffectEvent(enterAgain);
  useEffect(() => {
    if (!entryFailure || entryFailure.isRefused) return;
    const timer = setTimeout(() => tryAgain(), Math.min(FIRST_PAUSE * 2 ** (entryFailure.times - 1), LONGEST_PAUSE));
    return () => clearTimeout(timer);
  }, [entryFailure]);

  const look = useEffectEvent(() => {
    // A phone in the background may hear of nothing.
    isOutdated.current ||= AppState.currentState === 'background';
    if (isInSight() === wasInSight.current) return;
    wasInSight.current = isInSight();
    const chat = readChat(getState());
    const hasSession = isHeld(getState());
    const lacksMessages = isOutdated.current || chat.entryFailure || chat.news || !hasSession;
    const shown = hasSession ? [...ids, chat.currentSessionId] : ids;
    dispatch(actions.showRoom(shown, wasInSight.current, room));
    if (wasInSight.current && lacksMessages) enterAgain();
  });
  // In another window the doctor may take a message back.
  const leaveWindow = useEffectEvent(() => void (isOutdated.current = true));
  const comeBack = useEffectEvent(() => isOutdated.current && enterAgain());
  const leave = useEffectEvent(() => {
    if (wasInSight.current) dispatch(actions.showRoom(ids, false, room));
    dispatch(actions.cleanMessage(ids, room));
  });
  // Runs after the screen is painted: a room that this one replaces has to leave first.
  useEffect(() => {
    look();
    const listener = AppState.addEventListener('change', look);
    const stops = [
      navigation?.addListener('focus', look),
      navigation?.addListener('blur', look),
      otherWindows.onSwitch(leaveWindow, comeBack),
      // What another window has sent no longer stands here as unsent.
      otherWindows.onGone(() => tryAgain()),
    ];
    return () => {
      listener.remove();
      stops.forEach((stop) => stop?.());
      leave();
    };
  }, [navigation]);
  return { isOpen, entryFailure, enterAgain };
}
