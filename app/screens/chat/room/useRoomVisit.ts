import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useScene } from '../../../navigations/useScene';
import type { ChatState } from '../../../state/chat/chatHandlers';
import type { chatActions } from '../../../state/messages/actions';
import type { Action } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useReconnected } from '../../../utils/useReconnected';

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
 * Enters the session of a room that is in sight, and again whenever messages may have been missed. Entering marks
 * messages as read, so a room below another scene or in the background does not enter. While another room lies above
 * this one, the store holds the session of that other room.
 */
export function useRoomVisit({ ids, readChat, isHeld, actions, enter }: Visit) {
  const scene = useScene();
  const navigation = useContext(NavigationContext);
  const { dispatch, getState } = useStore<RootState>();
  const isOpen = useSelector(isHeld);
  const wasInSight = useRef(false);
  const isOutdated = useRef(true);

  const isInSight = () => scene.isShown() && AppState.currentState !== 'background';
  const enterAgain = () => {
    isOutdated.current = !isInSight();
    if (!isOutdated.current) dispatch(enter());
  };
  useReconnected(enterAgain);

  const look = useEffectEvent(() => {
    // A phone in the background may hear of nothing.
    isOutdated.current ||= AppState.currentState === 'background';
    if (isInSight() === wasInSight.current) return;
    wasInSight.current = isInSight();
    const { news, hasEntryFailed } = readChat(getState());
    const lacksMessages = isOutdated.current || hasEntryFailed || news || !isHeld(getState());
    if (wasInSight.current && lacksMessages) enterAgain();
    else dispatch(actions.showRoom(ids, wasInSight.current));
  });
  const leave = useEffectEvent(() => {
    if (wasInSight.current) dispatch(actions.showRoom(ids, false));
    dispatch(actions.cleanMessage(ids));
  });
  // Runs after the screen is painted: a room that this one replaces has to leave first.
  useEffect(() => {
    look();
    const listener = AppState.addEventListener('change', look);
    const stops = [navigation?.addListener('focus', look), navigation?.addListener('blur', look)];
    return () => {
      listener.remove();
      stops.forEach((stop) => stop?.());
      leave();
    };
  }, [navigation]);
  return { isOpen, enterAgain };
}
