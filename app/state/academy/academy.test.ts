import { api } from '../../services/api';
import { action } from '../requests';
import { RESTORE_STATE } from '../restore';
import { settle, signedInStore } from '../testStore';
import * as lessons from './actions';

const course = (kqvId: string, more = {}) => ({ kqvId, ViewCount: 1, SubscribeNumber: 1, ...more });

test('the list of all courses keeps its first page while others are read', async () => {
  const { dispatch, getState } = signedInStore();
  const read = async (query: lessons.CourseQuery, ...ids: string[]) => {
    jest.spyOn(api, 'getCourses').mockResolvedValueOnce({ Courses: ids.map((id) => course(id)), Total: 3 });
    dispatch(lessons.getCourses(query));
    await settle();
    const { courses, courseList, canLoadMoreCourse } = getState().academy;
    return [courses, courseList].map((list) => list.map(({ kqvId }) => kqvId).join('')).join(' ') + canLoadMoreCourse;
  };
  expect(await read({ skip: 0 }, 'a', 'b')).toBe('ab abtrue');
  expect(await read({ skip: 2 }, 'c')).toBe('abc abfalse');
  expect(await read({ skip: 0, tId: 'knee' }, 'd')).toBe('d abtrue');
});

test('topics go on where the last page ended, until a page is not full', async () => {
  const { dispatch, getState } = signedInStore();
  const asked = jest.spyOn(api, 'getEventsBySpotCode');
  for (const [length, skip, canLoadMore] of [
    [20, 0, true],
    [0, 20, false],
  ] as const) {
    asked.mockResolvedValueOnce(Array.from({ length }, (_, index) => ({ kqvId: `${index}` })));
    dispatch(lessons.getAcademyTopics(skip ? { skip: getState().academy.topicSkip } : undefined));
    await settle();
    expect(asked).toHaveBeenLastCalledWith({ skip, take: 20, code: 'AcademyTopic' });
    expect(getState().academy).toMatchObject({ topicSkip: 20, canLoadMoreTopic: canLoadMore, loadingTopic: false });
  }
  expect(getState().academy.academyTopics).toHaveLength(20);
});

test('what was saved by an earlier version lacks newer lists, and each count changes alone', () => {
  const { dispatch, getState } = signedInStore();
  dispatch(action(RESTORE_STATE, { saved: { academy: { courseList: [course('a'), course('b')] } } as never }));
  dispatch(lessons.syncCourseSubscribe({ kqvId: 'a', SubscribeNumber: 5 }));
  const { courseList, broadCastCourses } = getState().academy;
  expect(courseList).toEqual([course('a', { SubscribeNumber: 5, IsSubscribed: true }), course('b')]);
  expect(broadCastCourses).toEqual([]);
});
