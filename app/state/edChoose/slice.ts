import { createReducer } from '../requests';

export const edChoose = createReducer({}, []);
