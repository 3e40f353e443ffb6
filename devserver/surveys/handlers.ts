import type { Handlers } from '../handlers';

export const surveysHandlers: Handlers = {};
