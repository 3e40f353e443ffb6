import type { Handlers } from '../handlers';

export const practiceHandlers: Handlers = {};
