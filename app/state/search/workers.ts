import type { Watcher } from '../requests';

export const searchWorkers: Watcher[] = [];
