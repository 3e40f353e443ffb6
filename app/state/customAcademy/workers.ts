import type { Watcher } from '../requests';

export const customAcademyWorkers: Watcher[] = [];
