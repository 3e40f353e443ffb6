import type { Handlers } from '../handlers';

export const learningHandlers: Handlers = {};
