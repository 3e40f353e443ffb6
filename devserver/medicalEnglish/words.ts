import type { MedWord } from '../../app/state/medicalEnglish/medWord';
import { collection } from '../records';

export const words = collection<MedWord>('medical-word');
