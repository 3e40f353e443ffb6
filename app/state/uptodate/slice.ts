import { createReducer } from '../requests';

export const uptodate = createReducer({}, []);
