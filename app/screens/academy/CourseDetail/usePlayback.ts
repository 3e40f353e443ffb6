/*
 * Holds the state of a course's player: the chosen clip, cover or film, paused or not, full screen
 * or not. The place in the film is noted while it plays and read back when the page is opened
 * again, which then shows the film, paused, where it was left. Reaching the end clears that place
 * and brings the cover back.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { usePlace } from '../../../navigations/usePlace';
import { lockToPortrait, unlockOrientation } from '../../../platform/orientation';
import type { CourseDetail } from '../../../state/academy/courseDetail';
import type { RootState } from '../../../state/rootReducer';

/** Which clip of a course is chosen, and whether its cover shows or its film, playing or not. */
export function usePlayback(course: CourseDetail | null) {
  const [left, note] = usePlace<{ clip: number; second: number } | undefined>('film');
  const [startAt, setStartAt] = useState(left?.second);
  const [chosen, setChosen] = useState(left?.clip);
  const [isStarted, setStarted] = useState(Boolean(left));
  const [isPaused, setPaused] = useState(true);
  const [isFullScreen, setFullScreen] = useState(false);
  const files = course?.Files ?? [];
  // `chosen` stays undefined until a clip is picked, so a `FileIndex` that arrives with a later
  // read still counts.
  const index = chosen ?? Number(course?.FileIndex ?? 0);

  // Nothing plays on behind the application, or behind another scene.
  const isInFront = useSelector(({ users }: RootState) => users.appState);
  // Set while drawing, so React draws again before anything is shown. The test of `isPaused` keeps
  // this from looping.
  if (!isInFront && !isPaused) setPaused(true);
  const scene = useContext(NavigationContext);
  useEffect(() => scene?.addListener('blur', () => setPaused(true)), [scene]);
  // Returns the function instead of calling it: portrait is locked when the page goes away, not
  // when it opens.
  useEffect(() => lockToPortrait, []);

  const start = (clip = index) => {
    // The remembered second belongs to the clip that was left, so a fresh start drops it. `play`
    // keeps it.
    setStartAt(undefined);
    setChosen(clip);
    setStarted(true);
    setPaused(false);
  };
  const openFull = () => {
    unlockOrientation();
    setFullScreen(true);
  };
  const closeFull = () => {
    lockToPortrait();
    setFullScreen(false);
  };
  return {
    index,
    clip: files[index],
    startAt,
    isStarted,
    isPaused,
    isFullScreen,
    start,
    play: () => setPaused(false),
    pause: () => setPaused(true),
    /** The cover comes back, for the next clip when there is one. */
    end() {
      closeFull();
      note(undefined);
      setPaused(true);
      setStarted(false);
      // With three clips, the end of index 1 chooses 2; after index 2 the last clip stays chosen.
      if (index + 1 < files.length) setChosen(index + 1);
    },
    openFull,
    closeFull,
    notePlace: (second: number) => note({ clip: index, second }),
  };
}
export type Playback = ReturnType<typeof usePlayback>;
