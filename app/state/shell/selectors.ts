import type { RootState } from '../rootReducer';

export const getUpdManualEnable = (state: RootState) => state.storage.updManualEnable;
export const getNavReducer = (state: RootState) => state.navReducer.scenes;
