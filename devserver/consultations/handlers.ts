import type { Handlers } from '../handlers';

export const consultationsHandlers: Handlers = {};
