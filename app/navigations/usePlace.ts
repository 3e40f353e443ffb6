import { createContext, useContext, useEffect, useState } from 'react';

interface Place {
  isForVisitor: boolean;
  noted: Map<string, unknown>;
  /** The part of the page, such as a tab, whose places are noted by themselves. */
  part?: string;
}

/** Outlives the page of a scene, which is built anew when its visitor has signed in. */
export const PlaceContext = createContext<Place>({ isForVisitor: false, noted: new Map() });

/**
 * Brings a visitor who signs in back to the same place on the page. Yields what the visitor's page noted last, and the
 * function that notes it. For everybody else the first is undefined.
 */
export function usePlace<Value>(ofPart: string) {
  const { isForVisitor, noted, part = '' } = useContext(PlaceContext);
  const name = part + ofPart;
  const [left] = useState(() => (isForVisitor ? undefined : (noted.get(name) as Value | undefined)));
  // It counts once: a part of the page that is built again later begins as usual.
  useEffect(() => {
    if (!isForVisitor) noted.delete(name);
  }, [isForVisitor, noted, name]);
  const note = (value: Value) => {
    if (isForVisitor) noted.set(name, value);
  };
  return [left, note] as const;
}

/** Like `useState`, for what a visitor who signs in finds as it was, such as the chosen tab. */
export function usePlacedState<Value>(name: string, initial: Value) {
  const [left = initial, note] = usePlace<Value>(name);
  const [value, setValue] = useState(left);
  useEffect(() => note(value));
  return [value, setValue] as const;
}
