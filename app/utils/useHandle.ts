import { type Ref, type RefObject, useEffect, useState } from 'react';

function publish<Handle>(ref: Ref<Handle>, handle: Handle) {
  if (typeof ref === 'function') return ref(handle) ?? (() => void ref(null));
  if (ref) ref.current = handle;
  return () => void (ref && (ref.current = null));
}

/**
 * Hands the ref what others may call on a component. Phones freeze scenes that are covered, and React takes away there
 * what refs and layout effects have set. This handle stays, so that a scene further up can report to the ones below.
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
