import { createReducer } from '../requests';

export const patientMessages = createReducer({}, []);
