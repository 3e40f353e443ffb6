import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { sendLike } from '../feeds/sendLike';
import { readPages } from '../pagedList';
import { latestPer } from '../requests';
import type { RootState } from '../rootReducer';
import {
  type FeaturedQuery,
  GET_FEATURED_ARTICLES,
  GET_FEATURED_COURSES,
  GET_FEATURED_GUIDES,
  LIKE_ARTICLE_POST,
  UN_LIKE_ARTICLE_POST,
} from './actions';

const likeWorker = (family: typeof LIKE_ARTICLE_POST, liked: boolean) =>
  latestPer(
    family,
    ({ feedItemId }) => feedItemId,
    function* ({ feedItemId }) {
      return { item: yield* call(sendLike, feedItemId, liked) };
    },
  );

const memberOf = ({ data }: { data: FeaturedQuery }) => data.mId;
const held =
  (kind: 'articles' | 'courses' | 'guides') =>
  ({ kol }: RootState, request: { data: FeaturedQuery }) =>
    kol[kind][memberOf(request)]?.rows.length ?? 0;

export const kolWorkers = [
  readPages(GET_FEATURED_ARTICLES, {
    listOf: memberOf,
    held: held('articles'),
    async read(window, { data }) {
      const page = await api.getItemsBySubjectuserMId({ ...data, ...window });
      return { rows: page.FeedItems, total: page.Total };
    },
  }),
  readPages(GET_FEATURED_COURSES, {
    listOf: memberOf,
    held: held('courses'),
    async read(window, { data }) {
      const page = await api.getCoursesBySubjectuserMId({ ...data, ...window });
      return { rows: page.Courses, total: page.Total };
    },
  }),
  readPages(GET_FEATURED_GUIDES, {
    listOf: memberOf,
    held: held('guides'),
    async read(window, { data }) {
      const page = await api.getGuidesBySubjectuserMId({ ...data, ...window });
      return { rows: page.Guides, total: page.Total };
    },
  }),
  likeWorker(LIKE_ARTICLE_POST, true),
  likeWorker(UN_LIKE_ARTICLE_POST, false),
];
