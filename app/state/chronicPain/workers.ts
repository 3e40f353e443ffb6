import type { Watcher } from '../requests';

export const chronicPainWorkers: Watcher[] = [];
