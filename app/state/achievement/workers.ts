import type { Watcher } from '../requests';

export const achievementWorkers: Watcher[] = [];
