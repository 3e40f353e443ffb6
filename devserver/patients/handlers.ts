import type { Handlers } from '../handlers';

export const patientsHandlers: Handlers = {};
