import { createReducer } from '../requests';

export const tag = createReducer({}, []);
