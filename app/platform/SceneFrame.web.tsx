import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { SCENE } from '../navigations/navigation';
import { afterPaint } from '../utils/afterPaint';

const isInSight = (element: Element | null) =>
  Boolean(element && element !== document.body && element.getClientRects().length);

/** By these a member begins to read or to do something. */
const BEGINNINGS = ['keydown', 'pointerdown', 'scroll'];

/** The first scene leaves the focus where the browser has put it. */
let hasStarted = false;

/**
 * Holds a scene. The keyboard's focus follows the scenes: into the heading of a new one, or else to its first control,
 * and back to the control that opened another. What has the focus in sight already, such as a pressed tab or a field,
 * keeps it.
 */
export function SceneFrame(props: ViewProps) {
  const isShown = useIsFocused();
  // The first heading of a tab belongs to a part of the page.
  const isTab = useRoute().name !== SCENE;
  const scene = useRef<View>(null);
  const last = useRef<HTMLElement>(null);

  useEffect(() => {
    const box = scene.current as unknown as HTMLElement;
    if (!isShown) return;
    if (!hasStarted) {
      hasStarted = true;
      return;
    }
    const { current: opener } = last;
    let landed: HTMLElement | null = null;
    /** Has the focus until there is a heading. */
    let stopgap: HTMLElement | null = null;
    const settle = () => {
      if (landed?.isConnected) return;
      const focused = document.activeElement as HTMLElement | null;
      if (focused !== stopgap && isInSight(focused)) return leave();
      const heading = isTab ? null : box.querySelector<HTMLElement>('h1');
      landed = isInSight(opener) ? opener : heading;
      if (landed?.tagName === 'H1') landed.tabIndex = -1;
      stopgap = landed ? null : box.querySelector<HTMLElement>('[tabindex="0"]:not(:disabled)');
      const next = landed ?? stopgap;
      if (next !== focused) next?.focus({ preventScroll: true });
    };
    // The screen is still being fetched, or puts another bar in the place of its first one.
    const arrival = new MutationObserver(settle);
    // From then on the focus is the member's.
    const leave = () => {
      arrival.disconnect();
      BEGINNINGS.forEach((type) => box.removeEventListener(type, leave, true));
    };
    // `settle` asks what is in sight, which costs a layout. The scene's first picture does not wait for that.
    const callOff = afterPaint(() => {
      arrival.observe(box, { childList: true, subtree: true });
      BEGINNINGS.forEach((type) => box.addEventListener(type, leave, true));
      settle();
    });
    return () => {
      callOff();
      leave();
    };
  }, [isShown, isTab]);

  // A window of the scene stands elsewhere in the page, so its focus does not count. A field that takes the focus by
  // itself does so before the ref is set.
  const noteFocus = ({ target }: { target: unknown }) => {
    const focused = target as HTMLElement;
    if ((scene.current as HTMLElement | null)?.contains(focused)) last.current = focused;
  };
  return <View {...props} ref={scene} onFocus={noteFocus} />;
}
