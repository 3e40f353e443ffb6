import type { Watcher } from '../requests';

export const edChooseWorkers: Watcher[] = [];
