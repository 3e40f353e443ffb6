import type { Watcher } from '../requests';

export const patientMessagesWorkers: Watcher[] = [];
