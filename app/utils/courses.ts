import { serverTime } from '../services/api/http';
import { strings } from '../services/translations';
import {
  BROAD_CAST_TYPE,
  COURSE_FEATURE_TYPE,
  type CourseStatus,
  LIVE_SUB_BROAD_CAST_TYPE,
} from '../state/academy/courseTypes';
import type { CourseSummary } from '../state/academy/courseSummary';
import { chinaZone, inChina } from './chinaTime';
import type { Time } from './datePatterns';

/** The start of a live course, in China's time. Month and weekday names are English in both languages. */
export function renderLiveTime(start: Time | null | undefined) {
  if (!start) return undefined;
  const moment = inChina(start);
  const text = strings('academy.upcoming_time', {
    week: moment.format('ddd'),
    month: moment.format('MMM'),
    day: moment.date(),
    hourAndMin: moment.format('HH:mm'),
  });
  return text + chinaZone();
}

export function getLiveCourseType(start = 0, end = 0, now = serverTime()) {
  if (now < start) return LIVE_SUB_BROAD_CAST_TYPE.Upcoming;
  return now > end ? LIVE_SUB_BROAD_CAST_TYPE.Playback : LIVE_SUB_BROAD_CAST_TYPE.Live;
}

export function checkCourseStatus(
  type: string | undefined,
  start?: number,
  end?: number,
  featured?: boolean,
  now = serverTime(),
): CourseStatus {
  if (type === BROAD_CAST_TYPE.Live) return getLiveCourseType(start, end, now);
  return featured && (!end || now > end) ? COURSE_FEATURE_TYPE.Feature : LIVE_SUB_BROAD_CAST_TYPE.Video;
}

/** What a course of a list is shown as: protected recordings are the featured ones. */
export const statusOf = ({ BroadCastType, LiveStartDate, LiveEndDate, Protected, Files }: CourseSummary) =>
  checkCourseStatus(BroadCastType, LiveStartDate, LiveEndDate, Boolean(Protected && Files?.length));
