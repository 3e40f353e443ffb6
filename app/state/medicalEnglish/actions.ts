import { action, createRequestTypes } from '../requests';
import type { MedWord } from './medWord';

export const SYNC_MED_WORD = createRequestTypes<{ data: MedWord }>('SYNC_MED_WORD');
/** The one sound that may be heard now; an empty address stops it. */
export const SET_AUDIO_PLAYING_LINK = createRequestTypes<{ url?: string }>('SET_AUDIO_PLAYING_LINK');

export const syncMedWord = (data: MedWord) => action(SYNC_MED_WORD.REQUEST, { data });
export const setAudioPlayingLink = (url?: string) => action(SET_AUDIO_PLAYING_LINK.REQUEST, { url });
