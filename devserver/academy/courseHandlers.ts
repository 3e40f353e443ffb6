import type { CourseDetail } from '../../app/state/academy/courseDetail';
import { bookmarkIdsOf } from '../bookmarks/bookmarks';
import { type Handlers, Refusal } from '../handlers';
import { collection } from '../records';
import { courses, type StoredCourse } from './lessons';

const RELATED_TAKE = 6;

/** What a member has done with a course. */
interface Visit {
  hasReserved?: boolean;
  knowsPassword?: boolean;
}
const visits = collection<Visit>('course-visit');
const visitOf = (memberId: string, courseId: string) => visits.get(`${memberId} ${courseId}`) ?? {};
const note = (memberId: string, courseId: string, done: Visit) =>
  visits.put(`${memberId} ${courseId}`, { ...visitOf(memberId, courseId), ...done });

function theCourse(id: string) {
  const course = courses.get(id);
  if (!course) throw new Refusal('This item has been removed.', '该内容已被删除。');
  return course;
}

/** A video for patients has no course page. Its only file comes from the summary. */
const filesOf = ({ page, summary }: StoredCourse): CourseDetail['Files'] =>
  page?.Files ?? summary.Files?.map((file) => ({ ...file, FileName: `${summary.kqvId}.mp4`, Title: summary.Title }));

/** The courses that share a tag with this one, those with the most shared tags first. */
function relatedTo({ summary: { kqvId }, tagIds, isForPatients }: StoredCourse) {
  const shared = (other: StoredCourse) => other.tagIds.filter((id) => tagIds.includes(id)).length;
  return courses
    .filter(
      (other) =>
        other.summary.kqvId !== kqvId && Boolean(other.isForPatients) === Boolean(isForPatients) && shared(other) > 0,
    )
    .sort((one, other) => shared(other) - shared(one));
}

export function reserveSeat(memberId: string, courseId: string) {
  const { summary } = theCourse(courseId);
  note(memberId, courseId, { hasReserved: true });
  courses.change(courseId, { summary: { ...summary, SubscribeNumber: (summary.SubscribeNumber ?? 0) + 1 } });
}

export const courseHandlers: Handlers = {
  browse({ cId }, { account }) {
    const { summary, page: { password, ...page } = {}, expertId, ...stored } = theCourse(cId);
    const seen = { ...summary, ViewCount: (summary.ViewCount ?? 0) + 1 };
    courses.change(cId, { summary: seen });
    const Files = filesOf({ summary, page, ...stored }) ?? [];
    const { hasReserved = false, knowsPassword = false } = visitOf(account.id, cId);
    return {
      ...seen,
      ...page,
      ...bookmarkIdsOf(account.id, cId),
      Files,
      FileIndex: 0,
      SubjectUser: expertId ? { MemberId: expertId } : undefined,
      IsSubscribed: hasReserved,
      HasPassword: Boolean(password),
      PasswordChecked: knowsPassword,
      CaptionNum: Files.filter(({ Caption }) => Caption).length,
      AttachmentNum: Files.filter(({ Attachment }) => Attachment).length,
    };
  },
  getRelatedCourses: ({ cId }) => ({
    Courses: relatedTo(theCourse(cId))
      .slice(0, RELATED_TAKE)
      .map(({ summary }) => summary),
  }),
  /** With a password, checks the password. Without one, reports that a clip has started. */
  play({ CourseId, Password }, { account }) {
    const { page } = theCourse(CourseId);
    if (Password === undefined) return;
    if (Password !== page?.password) throw new Refusal('Wrong password. Please try again.', '密码错误，请重试。');
    note(account.id, CourseId, { knowsPassword: true });
  },
  stop: ({ CourseId }) => void theCourse(CourseId),
};
