import type { ValueOf } from '../../utils/valueOf';

export const BROAD_CAST_TYPE = { Record: 'Record', Live: 'Live' } as const;
export type BroadCastType = ValueOf<typeof BROAD_CAST_TYPE>;

/** What a course is shown as: a recording, or a live course before, during and after its time. */
export const LIVE_SUB_BROAD_CAST_TYPE = {
  Video: 'Video',
  Upcoming: 'Upcoming',
  Live: 'Live',
  Playback: 'Playback',
  Feature: 'Feature',
} as const;
export type CourseStatus = ValueOf<typeof LIVE_SUB_BROAD_CAST_TYPE>;

export const COURSE_FEATURE_TYPE = { Feature: 'Feature' } as const;

/** What is reported of a recording that is played. */
export const playType = { Play: 'play', Stop: 'stop' } as const;
