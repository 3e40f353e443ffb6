import type { SpotEvent } from '../feeds/spotEvent';

/** A group of words; a tap opens their list. */
export interface MedWordCategory extends SpotEvent {
  MedWordCount?: number;
}

/** A column of articles on medical English. */
export interface FeaturedColumn extends SpotEvent {
  Lessons?: number;
  LastUpdateDate?: string;
}
