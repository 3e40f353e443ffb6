import type { Watcher } from '../requests';

export const experienceWorkers: Watcher[] = [];
