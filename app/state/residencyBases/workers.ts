import type { Watcher } from '../requests';

export const residencyBasesWorkers: Watcher[] = [];
