import type { Handlers } from '../handlers';

export const chatHandlers: Handlers = {};
