import { createReducer } from '../requests';

export const experience = createReducer({}, []);
