/** The part of a list that is asked for. */
export interface Paging {
  /** 0 reads the list anew, anything else the page after the rows held. */
  skip?: number;
  take?: number;
  /**
   * Refreshes the list: the first page replaces the rows at the top, and those below it stay. Only lists of `pagedList`
   * can do so.
   */
  isNews?: boolean;
}

/** The first page of a list replaces what it held, every other page follows it. */
export function addPage<Item>(held: Item[], page: readonly Item[], isFirst: boolean) {
  if (isFirst) held.length = 0;
  held.push(...page);
}

/**
 * Whether rows follow a page that has just arrived. A total tells, where the server sends one: pages can be short before
 * the last. One that is too high must not keep the list asking, so an empty page ends it, too.
 */
export const hasFurtherRows = (page: readonly unknown[], skip: number, take: number, total?: number) =>
  total === undefined ? page.length >= take : page.length > 0 && skip + page.length < total;
