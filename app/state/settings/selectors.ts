import type { RootState } from '../rootReducer';

export const getConnectState = (state: RootState) => state.settings.isConnected;
