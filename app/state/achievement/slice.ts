import { createReducer } from '../requests';
import type { Award } from './award';

export interface AchievementState {
  /** The awards of the signed-in member, as far as they are loaded. */
  awardsList: Award[];
  /** Null before the first page. */
  canLoadAward: boolean | null;
  error: unknown;
}

export const achievement = createReducer<AchievementState>({ awardsList: [], canLoadAward: null, error: null }, []);
