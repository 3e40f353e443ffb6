/*
 * Lists the articles and videos that doctors can pass on to patients. There are two views of each
 * kind: the library, narrowed by topic and text, and the doctor's own list. The library takes only
 * what is marked for patients, while the own list adds whatever the doctor has bookmarked for
 * them, marked or not. Both kinds share wanted and isKept, and differ in the page helper that
 * shapes the answer.
 */
import type { EduQuery } from '../../app/services/api/endpoints/feeds';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { EduArticle } from '../../app/state/patientCare/eduResources';
import type { Paging } from '../../app/state/paging';
import { courses, type StoredCourse } from '../academy/lessons';
import { bookmarkIdsOf } from '../bookmarks/bookmarks';
import { canSee, feedItems, type StoredItem } from '../feeds/feedItems';
import { newestFirst } from '../feeds/feedLists';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { matcher } from '../search/matching';

const eduArticle = ({ id, content }: StoredItem): EduArticle => ({
  FeedItemId: id,
  Title: content.Title,
  CoverImageFileName: content.CoverImageFileName,
  GroupId: content.GroupId,
  DateBucket: content.DateBucket,
});
/**
 * Sorting has to come before paging, or each page would be ordered only within itself. Only the
 * entries of the page are turned into articles.
 */
const articlePage = (articles: StoredItem[], paging: Paging) => ({
  Feeditems: pageOf(newestFirst(articles), paging).map(eduArticle),
});
/**
 * Videos are not sorted and keep the order in which the courses were filtered.
 */
const videoPage = (videos: StoredCourse[], paging: Paging) => ({
  Courses: pageOf(videos, paging).map(({ summary }) => summary),
});

/** Without a topic and a text everything is wanted. */
function wanted({ tId, st = '' }: EduQuery) {
  // Built once per query and reused for every entry. A text of blanks alone is treated as no text,
  // so a query with a topic and two spaces filters by the topic only.
  const matches = matcher(st);
  return (tagIds: string[], title: NameByLanguage | string | undefined) =>
    (!tId || tagIds.includes(tId)) && (!st.trim() || matches(title));
}

/** Whether the doctor has bookmarked it for patients. */
const isKept = (doctorId: string, entityId: string) =>
  Boolean(bookmarkIdsOf(doctorId, entityId).PatientResourceBookmarkId);

/** What doctors hand to their patients: the library, and what each of them has written, presented or kept. */
export const educationHandlers: Handlers = {
  getFeedItemsByTagIdsForWmp(query, { account }) {
    const isWanted = wanted(query);
    // All three conditions must hold: marked for patients, visible to this account, and matching
    // the query.
    const found = feedItems.filter(
      (item) => Boolean(item.isForPatients) && canSee(account, item) && isWanted(item.tagIds, item.content.Title),
    );
    return articlePage(found, query);
  },
  getMyWmpFeedItems: (paging, { account }) =>
    articlePage(
      feedItems.filter((item) => (item.isForPatients && item.memberId === account.id) || isKept(account.id, item.id)),
      paging,
    ),
  getCoursesForWmp(query) {
    const isWanted = wanted(query);
    return videoPage(
      courses.filter(({ isForPatients, tagIds, summary }) => Boolean(isForPatients) && isWanted(tagIds, summary.Title)),
      query,
    );
  },
  getMyWmpCourses: (paging, { account }) =>
    videoPage(
      courses.filter(
        ({ isForPatients, expertId, summary }) =>
          (isForPatients && expertId === account.id) || isKept(account.id, summary.kqvId),
      ),
      paging,
    ),
};
