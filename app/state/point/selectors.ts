/*
 * Reads the check-in count and pending flag that the point workers need.
 */
import type { RootState } from '../rootReducer';

export const getCycleDays = (state: RootState) => state.point.cycleDay;
export const getCheckInPendingValue = (state: RootState) => state.point.checkInPending;
