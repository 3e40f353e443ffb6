import type { Watcher } from '../requests';

export const subscribeWorkers: Watcher[] = [];
