import { createReducer } from '../requests';

export const customAcademy = createReducer({}, []);
