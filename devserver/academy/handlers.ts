import { BROAD_CAST_TYPE } from '../../app/state/academy/courseTypes';
import type { Paging } from '../../app/state/paging';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { courses, guides, type StoredCourse } from './lessons';

const LIST_TAKE = 20;

const carrying =
  (id: string | undefined) =>
  ({ tagIds }: { tagIds: string[] }) =>
    !id || tagIds.includes(id);

const coursesOfTag = ({ tId, ...paging }: Paging & { tId?: string }) => {
  const found = courses.filter(carrying(tId));
  return { Courses: pageOf(found, paging, LIST_TAKE).map(({ summary }) => summary), Total: found.length };
};

/** What runs now or next comes first, then the latest recording. */
const nextFirst = (lives: StoredCourse[]) => {
  const now = Date.now();
  const distance = ({ summary: { LiveStartDate = 0, LiveEndDate = 0 } }: StoredCourse) =>
    LiveEndDate > now ? LiveStartDate - now : now - LiveEndDate + now;
  return lives.sort((one, other) => distance(one) - distance(other));
};

export const academyHandlers: Handlers = {
  getBroadCastCourses(paging) {
    const lives = courses.filter(({ summary }) => summary.BroadCastType === BROAD_CAST_TYPE.Live);
    return { Courses: pageOf(nextFirst(lives), paging).map(({ summary }) => summary) };
  },
  getCourses: coursesOfTag,
  getCoursesByTagId: coursesOfTag,
  getGuidesByTagId: ({ TagId, ...paging }) =>
    pageOf(guides.filter(carrying(TagId)), paging, LIST_TAKE).map(({ summary }) => summary),
};
