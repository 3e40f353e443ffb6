import { createReducer } from '../requests';

export const achievement = createReducer({}, []);
