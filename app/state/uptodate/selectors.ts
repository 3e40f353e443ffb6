import type { RootState } from '../rootReducer';

/** Whether reading time is being counted. */
export const getStatus = (state: RootState) => state.uptodate.status;
export const getLastSummaryDate = (state: RootState) => state.uptodate.lastSummaryDate;
