import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { createReducer } from '../requests';
import type { Award } from './award';

export interface AchievementState {
  /** The awards of the signed-in member, as far as they are loaded. */
  awardsList: Award[];
  awardsStatus: ListPageStatus;
  error: unknown;
}

const initialState: AchievementState = { awardsList: [], awardsStatus: LIST_PAGE_STATUS.LOADING, error: null };

export const achievement = createReducer<AchievementState>(initialState, []);
