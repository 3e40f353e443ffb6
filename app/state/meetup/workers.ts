import type { Watcher } from '../requests';

export const meetupWorkers: Watcher[] = [];
