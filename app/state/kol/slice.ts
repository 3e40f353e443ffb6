import { createReducer } from '../requests';

export const kol = createReducer({}, []);
