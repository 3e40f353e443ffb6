import { type Ref, type RefObject, useEffect, useState } from 'react';

function publish<Handle>(ref: Ref<Handle>, handle: Handle) {
  if (typeof ref === 'function') return ref(handle) ?? (() => void ref(null));
  if (ref) ref.current = handle;
  return () => void (ref && (ref.current = null));
}

/**
 * Gives `ref` the functions that others may call on a component. When a phone freezes a covered scene, React clears
 * refs and undoes layout effects. This handle stays, so that a scene further up can report to the ones below.
 */
export function useHandle<Handle>(ref: Ref<Handle> | undefined, create: () => Handle) {
  useEffect(() => (ref ? publish(ref, create()) : undefined));
}

/** A ref for a view that handles work on: it keeps the view while the scene is frozen. */
export function useLastingRef<View>(): RefObject<View | null> {
  const [ref] = useState(() => {
    let view: View | null = null;
    return {
      get current() {
        return view;
      },
      set current(given) {
        view = given ?? view;
      },
    };
  });
  return ref;
}
