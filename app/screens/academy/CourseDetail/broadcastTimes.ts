import { useEffect, useState } from 'react';
import { serverTime } from '../../../services/api/http';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import { LIVE_SUB_BROAD_CAST_TYPE } from '../../../state/academy/courseTypes';
import { checkCourseStatus } from '../../../utils/courses';

const { Upcoming, Live } = LIVE_SUB_BROAD_CAST_TYPE;
/** How long before its start a broadcast can be entered, in milliseconds. */
const ENTRY = 900_000;
/** The longest delay that `setTimeout` accepts, in milliseconds. */
const LONGEST = 2 ** 31 - 1;

/** The status of a course. The component is drawn again when a broadcast opens, starts and ends. */
export function useBroadcastStatus({ BroadCastType, LiveStartDate = 0, LiveEndDate = 0 }: CourseSummary) {
  const [now, setNow] = useState(serverTime);
  const next = [LiveStartDate - ENTRY, LiveStartDate, LiveEndDate + 1].find((moment) => moment > now);
  useEffect(() => {
    if (!next) return;
    const timer = setTimeout(() => setNow(serverTime()), Math.min(next - serverTime(), LONGEST));
    return () => clearTimeout(timer);
  }, [next, now]);

  const status = checkCourseStatus(BroadCastType, LiveStartDate, LiveEndDate, false, now);
  /** A seat can be reserved; later on the broadcast can be entered. */
  const isFarAhead = status === Upcoming && LiveStartDate - now > ENTRY;
  return { status, isFarAhead, canJoin: status === Live || (status === Upcoming && !isFarAhead) };
}
