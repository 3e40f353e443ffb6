/*
 * Gathers what a course page shows: the course itself, related courses and the seats of a
 * broadcast. What is read goes out again through the caller's callbacks and the store, so that
 * lists elsewhere can show the same counts. Held data outranks loading in `status`, so a page that
 * has been read stays shown while it is read again.
 */
import { useDispatch } from 'react-redux';
import { useFollowedCourse } from '../../../components/Course/useFollowedCourse';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { authDecorator } from '../../../navigations/authDecorator';
import { useScene } from '../../../navigations/useScene';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { syncCourseSubscribe, syncCourseView } from '../../../state/academy/actions';
import { academyType } from '../../../state/academy/contentTypes';
import type { CourseDetail } from '../../../state/academy/courseDetail';
import type { CourseDetailParams } from '../../../state/academy/sceneParams';
import { useStaysCurrent } from '../../../utils/useReconnected';
import { useSending } from '../../../utils/useSending';

const QUIETLY = { isQuiet: true };

/** The course of a page with what is read for it, and its seats while it is a broadcast to come. */
export function useCoursePage({ cId, row, onPress, updateCount, updateSubscribe }: CourseDetailParams) {
  const dispatch = useDispatch();
  const { isShown } = useScene();
  const request = useApiRequest(
    async () => {
      const read = await api.browse({ cId });
      // An empty reply is handed on before any callback or dispatch can use it.
      if (!read) return read;
      const { kqvId, ViewCount = 0 } = read;
      // `onPress` can open a page that an editor has linked to the course. It must not do so above another page.
      if (isShown() && request.data?.kqvId !== kqvId) onPress?.(cId, ViewCount);
      // Unlike `onPress`, which is skipped when the same course is read again, the view count is
      // passed on after each successful read.
      updateCount?.(ViewCount);
      dispatch(syncCourseView({ kqvId, ViewCount }));
      if (read.IsSubscribed) dispatch(syncCourseSubscribe({ kqvId, SubscribeNumber: read.SubscribeNumber ?? 0 }));
      return read;
    },
    cId,
    QUIETLY,
  );
  // Repeats only a read that has already given a course; a first read that failed is not started
  // again from here.
  useStaysCurrent(() => {
    if (request.data) void request.run();
  });
  const related = useApiRequest(() => api.getRelatedCourses({ cId }), cId, QUIETLY);
  // Until the read is in, the caller's row stands in for the course. `Files` and `kqvId` come
  // after the spread so that they win over the row's own values.
  const course = useFollowedCourse<CourseDetail>(request.data ?? { ...row, Files: undefined, kqvId: cId });

  const { kqvId, SubscribeNumber = 0 } = course;
  // The server is asked first. If it refuses, the lines below are not reached and the count stays
  // as it was; otherwise 41 seats become 42 in the caller and in the store without another read.
  const [reserve] = useSending(async () => {
    analytics.onWrapperAttrEvent('tap_subscribe_live', kqvId);
    const seat = { EntityId: kqvId, ObjectName: course.Title, Type: academyType.Course };
    await api.subscribeCourse(seat);
    updateSubscribe?.(SubscribeNumber + 1);
    dispatch(syncCourseSubscribe({ kqvId, SubscribeNumber: SubscribeNumber + 1 }));
  });

  return {
    course,
    related: related.data?.Courses ?? [],
    request,
    status: request.data ? ('shown' as const) : request.loading ? ('loading' as const) : ('failed' as const),
    seats: {
      isReserved: Boolean(course.IsSubscribed),
      count: SubscribeNumber,
      reserve: () => void authDecorator(reserve)(),
    },
  };
}
export type CoursePage = ReturnType<typeof useCoursePage>;
