import type { Watcher } from '../requests';

export const uptodateWorkers: Watcher[] = [];
