import { createReducer } from '../requests';

export const medicine = createReducer({}, []);
