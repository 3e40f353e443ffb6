import { type ReactNode, useContext, useMemo } from 'react';
import { PlaceContext } from './usePlace';

/** Around one of several pages with lists, such as a tab: a visitor who signs in finds each of them at its own place. */
export function PlacePart({ name, children }: { name: unknown; children: ReactNode }) {
  const outer = useContext(PlaceContext);
  const place = useMemo(() => ({ ...outer, part: `${outer.part ?? ''}${String(name)}/` }), [outer, name]);
  return <PlaceContext value={place}>{children}</PlaceContext>;
}
