import { api } from '../../services/api';
import { action } from '../requests';
import { RESTORE_STATE } from '../restore';
import { settle, signedInStore } from '../testStore';
import * as lessons from './actions';

const course = (kqvId: string, more = {}) => ({ kqvId, ViewCount: 1, SubscribeNumber: 1, ...more });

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
  dispatch(action(RESTORE_STATE, { saved: { academy: { broadCastCourses: [course('a'), course('b')] } } as never }));
  dispatch(lessons.syncCourseSubscribe({ kqvId: 'a', SubscribeNumber: 5 }));
  const { broadCastCourses, courseTags } = getState().academy;
  expect(broadCastCourses).toEqual([course('a', { SubscribeNumber: 5, IsSubscribed: true }), course('b')]);
  expect(courseTags).toEqual([]);
});
