import type { Watcher } from '../requests';

export const colleaguesWorkers: Watcher[] = [];
