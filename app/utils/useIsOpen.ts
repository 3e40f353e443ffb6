import { useEffect, useRef } from 'react';

/** A ref that is true while the component is there, for code that goes on once an answer has come. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
