import { config } from '../../services/config';
import type { ValueOf } from '../../utils/valueOf';

/** A page of words. */
export const DEFAULT_TAKE = 10;
/** The featured columns. */
export const CARD_DEFAULT_TAKE = 10;

/** The steps through which the picture of a pronunciation button goes while the word is heard. */
export const AUDIO_PLAY_STATUS = { default: 'default', init: 'init', playing: 'playing', done: 'done' } as const;
export type AudioPlayStatus = ValueOf<typeof AUDIO_PLAY_STATUS>;

/** The looks of a pronunciation button. */
export const AUDIO_PLAYER_IMG_TYPE = { default: 'default', white: 'white', feed: 'feed' } as const;
export type AudioPlayerImgType = ValueOf<typeof AUDIO_PLAYER_IMG_TYPE>;

export const buildAudio = (fileName?: string) => `${config.staticAudioMedWord}${fileName}`;
export const buildMedWordImg = (fileName?: string) => `${config.staticMedWordImg}${fileName}`;

/** The tags that hold the courses of the area, by their names on the server. */
export const TAG_NAME_MAP = { ClinicalDialogue: '课堂-医学英语' } as const;
