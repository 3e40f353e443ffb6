import type { Handlers } from '../handlers';

export const pointsHandlers: Handlers = {};
