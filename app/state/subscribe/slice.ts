import { createReducer } from '../requests';

export const subscribe = createReducer({}, []);
