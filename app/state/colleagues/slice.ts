import { createReducer } from '../requests';

export const colleagues = createReducer({}, []);
