import type { Watcher } from '../requests';

export const pointWorkers: Watcher[] = [];
