import { createReducer } from '../requests';

export const meetup = createReducer({}, []);
