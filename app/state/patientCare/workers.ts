import { consultationWorkers } from './consultationWorkers';
import { counterWorkers } from './counterWorkers';
import { patientWorkers } from './patientWorkers';

export const patientCareWorkers = [...counterWorkers, ...consultationWorkers, ...patientWorkers];
