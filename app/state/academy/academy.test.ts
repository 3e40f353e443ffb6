import { api } from '../../services/api';
import type { FeedItem } from '../feeds/feedItem';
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
  dispatch(lessons.academyRefreshing());
  expect(getState().academy.refreshingCourses).toBe(true);
  expect(await read({ skip: 0, tId: 'knee' }, 'd')).toBe('d abtrue');
  expect(getState().academy.refreshingCourses).toBe(false);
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

const banner = { kqvId: 'banner' };
const word = { FeedItemId: 'word' } as FeedItem;

test.each([
  ['getFeaturedDepartments_v3', {}, [banner], lessons.getFeaturedDepartments(), { guides: [banner] }],
  ['getGuide', { GuideId: 'knee' }, banner, lessons.getGuide({ GuideId: 'knee' }), { guideDetail: banner }],
  [
    'getEventsBySpotCode',
    { code: 'Courseware' },
    [banner],
    lessons.getCoursewareCategoryTags(),
    { coursewares: [banner] },
  ],
  ['getEventsBySpotCode', { code: 'Academy001', take: 3 }, [banner], lessons.getAcademyBanner(), { events: [banner] }],
  [
    'getMedicalEnglishArticles',
    { skip: 0, take: 20 },
    { FeedItems: [word] },
    lessons.getDoctorWord(),
    { doctorWord: word },
  ],
] as const)(
  'what %s %j has brought stays when the next answer is lost',
  async (operation, query, answer, request, read) => {
    const { dispatch, getState } = signedInStore();
    const asked = jest.spyOn(api, operation).mockResolvedValueOnce(answer as never);
    const idle = { loadingGuide: false, loadingDetail: false, loadingAcademyBanner: false };
    dispatch(request);
    await settle();
    expect(asked).toHaveBeenCalledWith(query);
    expect(getState().academy).toMatchObject({ ...read, ...idle });
    const error = new Error('busy');
    asked.mockRejectedValueOnce(error);
    dispatch(request);
    await settle();
    // A guideline that cannot be read must not pass for the one before it.
    const kept = 'guideDetail' in read ? { guideDetail: undefined } : read;
    expect(getState().academy).toMatchObject({ ...kept, ...idle, error });
  },
);

test('recommendations and the pictures of topics change together', async () => {
  const { dispatch, getState } = signedInStore();
  const shown = () => {
    const { recommends, topicIcons } = getState().academy;
    return [recommends, topicIcons];
  };
  const asked = jest.spyOn(api, 'getSpotImage');
  asked.mockImplementation(async ({ spotCode }) => ({ Files: [{ spotCode }] }));
  dispatch(lessons.getAcademicSpot());
  await settle();
  const read = [[{ spotCode: 'AcademyRecommended' }], [{ spotCode: 'AcademyTopic' }]];
  expect(shown()).toEqual(read);
  asked.mockResolvedValueOnce({ Files: [] }).mockRejectedValueOnce(new Error('busy'));
  dispatch(lessons.getAcademicSpot());
  await settle();
  expect(shown()).toEqual(read);
});

test('guidelines opened one from another lie on each other, and one word of the day stays one', async () => {
  const { dispatch, getState } = signedInStore();
  const links = async (GuideId: string, pushData: boolean) => {
    dispatch(lessons.getGuideLinks({ GuideId, pushData }));
    await settle();
    return getState().academy.guideLinkList.join(' ');
  };
  expect(await links('none', false)).toBe('');
  expect(await links('knee', true)).toBe('knee');
  expect(await links('hip', true)).toBe('knee hip');
  expect(await links('hip', false)).toBe('knee');

  dispatch(lessons.setDoctorWord(word));
  dispatch(lessons.setDoctorWord({ ...word }));
  expect(getState().academy.doctorWord).toBe(word);
  dispatch(lessons.setDoctorWord());
  expect(getState().academy.doctorWord).toBeUndefined();
});
