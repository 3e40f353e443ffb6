import type { CourseSummary } from '../academy/courseSummary';
import type { GuideSummary } from '../academy/guideSummary';
import type { FeedItem, LikeRecord } from '../feeds/feedItem';
import type { PageFamily } from '../pagedList';
import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';

/** What a member presents as an expert; `skip` 0 reads a list anew, anything else its next page. */
export type FeaturedQuery = Paging & { mId: string };
type FeaturedFamily<Row> = PageFamily<{ data: FeaturedQuery }, Row>;

export const GET_FEATURED_ARTICLES: FeaturedFamily<FeedItem> = createRequestTypes('GET_FEATURED_ARTICLES');
export const GET_FEATURED_COURSES: FeaturedFamily<CourseSummary> = createRequestTypes('GET_FEATURED_COURSES');
export const GET_FEATURED_GUIDES: FeaturedFamily<GuideSummary> = createRequestTypes('GET_FEATURED_GUIDES');
/** The member has turned to another kind of content. */
export const REFRESHING_FEATURED_DATA = createRequestTypes('REFRESHING_FEATURED_DATA');
export const LIKE_ARTICLE_POST = createRequestTypes<{ feedItemId: string }, { item: LikeRecord }>('LIKE_ARTICLE_POST');
export const UN_LIKE_ARTICLE_POST = createRequestTypes<{ feedItemId: string }, { item: LikeRecord }>(
  'UN_LIKE_ARTICLE_POST',
);

export const getFeaturedArticles = (data: FeaturedQuery) => action(GET_FEATURED_ARTICLES.REQUEST, { data });
export const getFeaturedCourses = (data: FeaturedQuery) => action(GET_FEATURED_COURSES.REQUEST, { data });
export const getFeaturedGuides = (data: FeaturedQuery) => action(GET_FEATURED_GUIDES.REQUEST, { data });
export const refreshFeaturedData = () => action(REFRESHING_FEATURED_DATA.REQUEST);
/** For the featured articles of a key opinion leader, which stand in lists of their own. */
export const likeArticle = (feedItemId: string) => action(LIKE_ARTICLE_POST.REQUEST, { feedItemId });
export const unLikeArticle = (feedItemId: string) => action(UN_LIKE_ARTICLE_POST.REQUEST, { feedItemId });
