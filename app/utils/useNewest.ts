import { useLayoutEffect, useRef } from 'react';

/** A box that holds what the latest drawing gave, for callbacks that were made in an earlier one. */
export function useNewest<Value>(value: Value) {
  const box = useRef(value);
  useLayoutEffect(() => {
    box.current = value;
  });
  return box;
}
