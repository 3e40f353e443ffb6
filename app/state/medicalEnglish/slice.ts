import { createReducer, on } from '../requests';
import { SET_AUDIO_PLAYING_LINK } from './actions';

interface MedicalEnglishState {
  /** The sound that is heard now: wherever another starts, this one ends. */
  audioPlayingLink: string;
}

export const medicalEnglish = createReducer<MedicalEnglishState>({ audioPlayingLink: '' }, [
  on(SET_AUDIO_PLAYING_LINK.REQUEST, (state, { url }) => {
    state.audioPlayingLink = url ?? '';
  }),
]);
