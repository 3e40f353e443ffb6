import { useLayoutEffect, useRef } from 'react';

/**
 * A ref to the value of the latest render, for callbacks that were made in an earlier one. What only effects call is
 * shorter as a `useEffectEvent`. In a component wrapped in `memo`, though, React 19.2 leaves that at its first values.
 */
export function useNewest<Value>(value: Value) {
  const box = useRef(value);
  useLayoutEffect(() => {
    box.current = value;
  });
  return box;
}
