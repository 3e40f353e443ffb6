import type { Watcher } from '../requests';

export const messagesWorkers: Watcher[] = [];
