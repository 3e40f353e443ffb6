import type { RootState } from '../rootReducer';

export const getAwardsList = (state: RootState) => state.achievement.awardsList;
