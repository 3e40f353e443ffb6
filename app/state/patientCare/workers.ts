import type { Watcher } from '../requests';

export const patientCareWorkers: Watcher[] = [];
