import type { CourseSummary } from '../academy/courseSummary';
import type { GuideSummary } from '../academy/guideSummary';
import type { FeedItem } from '../feeds/feedItem';
import { mirrorItems } from '../feeds/itemMirrors';
import { emptyList, pagedList, type PagedList } from '../pagedList';
import { mirrorCourses } from '../recordMirrors';
import { createReducer, on } from '../requests';
import { keepError, loadingFlag, recordsById } from '../sliceHandlers';
import * as featured from './actions';

type ByMember<Row> = Record<string, PagedList<Row>>;

/** What experts present on their profiles, by their `MemberId`. */
interface KolState {
  articles: ByMember<FeedItem>;
  courses: ByMember<CourseSummary>;
  guides: ByMember<GuideSummary>;
  /** What is shown is being read, or other content has just been chosen. */
  loadingFeaturedData: boolean;
  /** What the last request failed with. */
  error?: unknown;
}

const memberOf = ({ data }: { data: featured.FeaturedQuery }) => data.mId;
const rowsOf = <Row>(lists: ByMember<Row>) => Object.values(lists).map(({ rows }) => rows);

const listsOf = <Row>(field: 'articles' | 'courses' | 'guides', family: Parameters<typeof pagedList>[0]) =>
  recordsById<KolState, PagedList<Row>>(
    field,
    emptyList,
    memberOf,
    pagedList<PagedList<Row>>(family, 'rows' as never, 'status' as never),
  );

const lists = [featured.GET_FEATURED_ARTICLES, featured.GET_FEATURED_COURSES, featured.GET_FEATURED_GUIDES];
const initialState: KolState = { articles: {}, courses: {}, guides: {}, loadingFeaturedData: false };

export const kol = createReducer<KolState>(initialState, [
  ...listsOf<FeedItem>('articles', featured.GET_FEATURED_ARTICLES),
  ...listsOf<CourseSummary>('courses', featured.GET_FEATURED_COURSES),
  ...listsOf<GuideSummary>('guides', featured.GET_FEATURED_GUIDES),
  ...lists.flatMap((family) => loadingFlag<KolState>(family, 'loadingFeaturedData')),
  on(featured.REFRESHING_FEATURED_DATA.REQUEST, (state) => {
    state.loadingFeaturedData = true;
  }),
  keepError([...lists, featured.LIKE_ARTICLE_POST, featured.UN_LIKE_ARTICLE_POST]),
  ...mirrorItems<KolState>(({ articles }) => rowsOf(articles)),
  ...mirrorCourses<KolState>(({ courses }) => rowsOf(courses)),
]);
