import { ThemeColors } from '../../theme/palette';
import type { ValueOf } from '../../utils/valueOf';

/** The relation to the member behind an entry of the phone book. The server sends the names, not the values. */
export const ConnectionStatus = {
  None: 'none',
  Active: 'active',
  /** The member has asked, and waits for an answer. */
  Received: 'received',
  /** The signed-in member has asked. */
  Waiting: 'waiting',
  Ignored: 'ignored',
} as const;

/** The page size of lists of followed people. */
export const DefaultTake = 10;
/** The page size of friends and of recent contacts. */
export const DEFAULT_TAKE = 20;

/** Which follow list is shown; each value is also the name of the operation that reads it. */
export const FollowType = { GetFollowees: 'getFollowees', GetFollowers: 'getFollowers' } as const;
export type FollowType = ValueOf<typeof FollowType>;

/** Found people are members, or known and not registered. */
export const UserType = { Real: 'Real', Staged: 'Staged', Org: 'Org' } as const;

/** The two ends of a plain white button's gradient. */
export const WHITE_BTN = [ThemeColors.white, ThemeColors.white] as const;
