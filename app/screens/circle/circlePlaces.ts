export type CircleTab = 'Hot' | 'New' | 'Feed';
export const CIRCLE_TABS: readonly CircleTab[] = ['Hot', 'New', 'Feed'];

/** How far the page is scrolled under each tab. */
type Places = Readonly<Record<CircleTab, number>>;
export const AT_TOP: Places = { Hot: 0, New: 0, Feed: 0 };

/**
 * The places after the page was scrolled to `offset`. While the header above the tabs is in sight, all tabs share one
 * place. From `edge` on the tabs stick to the top, and each has its own place.
 */
export function placesAfter(places: Places, tab: CircleTab, offset: number, edge: number): Places {
  // A phone that was sent to the edge can stop a pixel beside it.
  const y = Math.abs(offset - edge) < 1 ? edge : Math.max(0, offset);
  if (y < edge) return { Hot: y, New: y, Feed: y };
  const showsHeader = CIRCLE_TABS.some((other) => other !== tab && places[other] < edge);
  return { ...(showsHeader ? { Hot: edge, New: edge, Feed: edge } : places), [tab]: y };
}
