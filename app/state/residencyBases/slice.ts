import { createReducer } from '../requests';

export const residencyBases = createReducer({}, []);
