import { action, createRequestTypes } from '../requests';
import type { MedWord } from './medWord';

export const SYNC_MED_WORD = createRequestTypes<{ data: MedWord }>('SYNC_MED_WORD');

export const syncMedWord = (data: MedWord) => action(SYNC_MED_WORD.REQUEST, { data });
