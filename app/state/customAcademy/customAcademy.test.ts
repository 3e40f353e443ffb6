/*
 * Runs the academy workers and reducer together in a signed-in store whose API is mocked. One test
 * follows the NEW labels through loading, reading and opening a second academy, then checks that
 * synced view counts reach the right items. The steps build on each other's state, so their order
 * matters.
 */
import { api } from '../../services/api';
import { syncCourseView } from '../academy/actions';
import { syncFeedView } from '../feeds/actions';
import { settle, signedInStore } from '../testStore';
import type { CustomAcademy } from './academyRecord';
import { getAcademy, updateAcademyFocus, updateNewStatus } from './actions';

// Jest lifts this call above the imports, so the workers get the mocked API as well.
jest.mock('../../services/api');

/**
 * The course and the article share the `kqvId` "same", but the article is labelled by its
 * `FeedItemId`. The guide is new, yet its module lacks `ShowNewLabel`, so it gets no label.
 */
const pain: CustomAcademy = {
  kqvId: 'pain',
  ContentList: [
    {
      ContentType: 'Course',
      EntityType: 'Course',
      ShowNewLabel: true,
      Content: [{ kqvId: 'same', IsNew: true }, { kqvId: 'old' }],
    },
    {
      ContentType: 'Surgery',
      EntityType: 'Article',
      ShowNewLabel: true,
      Content: [{ FeedItemId: 'article', kqvId: 'same', IsNew: true }],
    },
    { ContentType: 'Guideline', EntityType: 'Guide', Content: [{ kqvId: 'guide', IsNew: true }] },
  ],
};

test('an academy marks what is new until it is read, and each page keeps its own academy', async () => {
  const store = signedInStore();
  const held = () => store.getState().customAcademy;
  const answer = async (academy: CustomAcademy) => {
    // The answer must be queued before the dispatch that uses it up.
    jest.mocked(api.getAcademy).mockResolvedValueOnce(academy);
    store.dispatch(getAcademy({ aId: academy.kqvId, gc: true }));
    await settle();
  };
  await answer(pain);
  expect(held().feedItemIdsObj).toEqual({ same: true, article: true });

  store.dispatch(updateNewStatus('same'));
  await settle();
  // No academy is in focus yet, so the label stays.
  expect(held().feedItemIdsObj).toHaveProperty('same');
  // Another one has been opened above it, and closed.
  [true, true, false].forEach((isFocus) => store.dispatch(updateAcademyFocus(isFocus)));
  // The focus count went 1, 2, 1 and is still above 0, so this reading counts.
  store.dispatch(updateNewStatus('same'));
  await settle();
  expect(held().feedItemIdsObj).toEqual({ article: true });

  store.dispatch(syncCourseView({ kqvId: 'same', ViewCount: 7 }));
  store.dispatch(syncFeedView('article', 9));
  // It shows one of the labelled articles, too, but without labels.
  const sleep: CustomAcademy = {
    kqvId: 'sleep',
    ContentList: [{ ContentType: 'Surgery', EntityType: 'Article', Content: [{ FeedItemId: 'article' }] }],
  };
  await answer(sleep);
  // "sleep" shows the article without labels, so the label held for "pain" survives.
  expect(held().feedItemIdsObj).toEqual({ article: true });
  const [courses, articles] = held().pages.pain.academy.ContentList ?? [];
  expect(courses.Content?.[0]).toMatchObject({ ViewCount: 7 });
  expect(articles.Content?.[0]).toEqual({ FeedItemId: 'article', kqvId: 'same', IsNew: true, NewsFeedViewCount: 9 });
  expect(held().pages.sleep.academy).toEqual(sleep);
});
