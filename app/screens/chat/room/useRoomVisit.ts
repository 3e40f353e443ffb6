import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useReturn } from '../../../navigations/useReturn';
import { useScene } from '../../../navigations/useScene';
import type { RootState } from '../../../state/rootReducer';
import { useNewest } from '../../../utils/useNewest';
import { useReconnected } from '../../../utils/useReconnected';

interface Visit {
  /** Whether the store holds the session of this room. */
  isHeld: (state: RootState) => boolean;
  enter: () => void;
  leave: (hasEntered: boolean) => void;
}

/**
 * Enters the session of a room, and again whenever messages may have been missed. Where another room lies above this
 * one, the store holds that one's session until this one is shown again.
 */
export function useRoomVisit(visit: Visit) {
  const newest = useNewest(visit);
  const scene = useScene();
  // Not from the last drawing: covered rooms are not drawn again.
  const { getState } = useStore<RootState>();
  const isOpen = useSelector(visit.isHeld);
  const hasEntered = useRef(false);
  useEffect(() => {
    hasEntered.current ||= isOpen;
  }, [isOpen]);

  const enterAgain = () => {
    if (scene.isShown() || newest.current.isHeld(getState())) newest.current.enter();
  };
  useReturn(() => {
    if (!newest.current.isHeld(getState())) newest.current.enter();
  });
  useReconnected(enterAgain);
  const newestEnterAgain = useNewest(enterAgain);
  // Not before the screen is painted: a room that this one takes the place of has to leave first.
  useEffect(() => {
    // Built below another room, this one waits until it is shown.
    if (scene.isShown()) newest.current.enter();
    let wasAway = false;
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasAway) newestEnterAgain.current();
      if (state !== 'inactive') wasAway = state !== 'active';
    });
    return () => {
      listener.remove();
      newest.current.leave(hasEntered.current);
    };
  }, [newest, newestEnterAgain, scene]);
  return { isOpen, enterAgain };
}
