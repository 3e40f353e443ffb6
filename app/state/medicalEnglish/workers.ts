import type { Watcher } from '../requests';

export const medicalEnglishWorkers: Watcher[] = [];
