import type { Watcher } from '../requests';

export const medicineWorkers: Watcher[] = [];
