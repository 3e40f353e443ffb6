import type { Paging } from '../app/state/paging';
import { DEFAULT_TAKE } from '../app/services/constants/lists';

const MOST = 1000;

/** Numbers in a query arrive as text. */
const toCount = (value: unknown, usual: number) => Math.max(0, Math.floor(Number(value ?? usual)) || 0);

export function pageOf<Entry>(entries: readonly Entry[], { skip, take }: Paging, usual = DEFAULT_TAKE) {
  const first = toCount(skip, 0);
  return entries.slice(first, first + Math.min(toCount(take, usual), MOST));
}

/** The application sends its flags as words. */
export const isSet = (flag: unknown) => flag === true || flag === 'true';
