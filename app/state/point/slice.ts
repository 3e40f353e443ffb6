import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { createReducer } from '../requests';
import type { GiftItem, PointTask } from './pointTypes';

export interface PointState {
  dailyTasks: PointTask[] | null;
  beginnerTasks: PointTask[] | null;
  loadingPoint: boolean;
  /** Today's check-in is still open. */
  checkInPending: boolean;
  /** The server has told how many days there are. */
  streakDaysIsSuccess: boolean;
  /** Days checked in within the current seven, and in all. */
  cycleDay: number;
  checkInTotalDay: number;
  isShowCheckInRedDot: boolean;
  storeItems: GiftItem[];
  loadStoreStatus: ListPageStatus;
  error: unknown;
}

const initialState: PointState = {
  dailyTasks: null,
  beginnerTasks: null,
  loadingPoint: false,
  checkInPending: true,
  streakDaysIsSuccess: false,
  cycleDay: 0,
  checkInTotalDay: 0,
  isShowCheckInRedDot: false,
  storeItems: [],
  loadStoreStatus: LIST_PAGE_STATUS.LOADING,
  error: null,
};

export const point = createReducer<PointState>(initialState, []);
