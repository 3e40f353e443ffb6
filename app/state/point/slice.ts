import { createReducer } from '../requests';

export const point = createReducer({}, []);
