import { BROAD_CAST_TYPE } from '../../app/state/academy/courseTypes';
import type { CourseQuery } from '../../app/state/academy/actions';
import type { Paging } from '../../app/state/paging';
import type { Handlers } from '../handlers';
import { matcher } from '../search/matching';
import { pageOf } from '../paging';
import { courseHandlers } from './courseHandlers';
import { guideHandlers } from './guideHandlers';
import { by, courses, type StoredCourse, type Wanted, withTags } from './lessons';
import { subscriptionHandlers } from './subscriptionHandlers';

const LIST_TAKE = 20;

/** Without a search text, all wanted courses are found. The reply has one page of them. */
function coursePage(isWanted: Wanted, paging: Paging, st = '') {
  const matches = matcher(st);
  const found = courses.filter(
    (course) => !course.isForPatients && isWanted(course) && (!st.trim() || matches(course.summary.Title)),
  );
  return { Courses: pageOf(found, paging, LIST_TAKE).map(({ summary }) => summary), Total: found.length };
}

const coursesOfTag = ({ tId, st, ...paging }: CourseQuery) => coursePage(withTags([tId]), paging, st);

/** What runs now or next comes first, then the latest recording. */
const nextFirst = (lives: StoredCourse[]) => {
  const now = Date.now();
  const distance = ({ summary: { LiveStartDate = 0, LiveEndDate = 0 } }: StoredCourse) =>
    LiveEndDate > now ? LiveStartDate - now : now - LiveEndDate + now;
  return lives.sort((one, other) => distance(one) - distance(other));
};

export const academyHandlers: Handlers = {
  ...subscriptionHandlers,
  ...guideHandlers,
  ...courseHandlers,

  getBroadCastCourses(paging) {
    const lives = courses.filter(({ summary }) => summary.BroadCastType === BROAD_CAST_TYPE.Live);
    return { Courses: pageOf(nextFirst(lives), paging).map(({ summary }) => summary) };
  },
  getCourses: coursesOfTag,
  getCoursesByTagId: coursesOfTag,
  getCourseByAllTagIds: ({ TagIds = [], SearchTerm, Skip: skip, Take: take }) =>
    coursePage(withTags(TagIds), { skip, take }, SearchTerm),
  getCoursesBySubjectuserMId: ({ mId, ...paging }) => coursePage(by(mId), paging),
};
