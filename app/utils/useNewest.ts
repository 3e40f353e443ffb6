import { useLayoutEffect, useRef } from 'react';

/** A ref to the value of the latest render, for callbacks that were made in an earlier one. */
export function useNewest<Value>(value: Value) {
  const box = useRef(value);
  useLayoutEffect(() => {
    box.current = value;
  });
  return box;
}
