import type { Handlers } from '../handlers';

export const medicinesHandlers: Handlers = {};
