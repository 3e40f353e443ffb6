import type { Entity, EntityKind } from '../../components/EntityRow';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { TagCounts } from '../../state/tag/tagRecords';

export type TagKind = keyof TagCounts;

interface Page {
  skip: number;
  take: number;
}

/** What can carry a tag, in the order of the tabs: its tab's title, its rows, and how the server is asked for it. */
export const MAP_PARAMS: Record<
  TagKind,
  {
    title: () => string;
    row: EntityKind;
    fetch: (tag: string, page: Page) => Promise<readonly Entity[] | null | undefined>;
  }
> = {
  Article: {
    title: () => strings('me.article'),
    row: 'FeedItem',
    fetch: (tagId, page) => api.getNewsFeedByTagId({ tagId, entityType: 'Article', ...page }),
  },
  Post: {
    title: () => strings('feeds.dynamic'),
    row: 'FeedItem',
    fetch: (tagId, page) => api.getNewsFeedByTagId({ tagId, entityType: 'Post', ...page }),
  },
  Opportunity: {
    title: () => strings('feeds.top_opportunity'),
    row: 'Opportunity',
    fetch: async (tId, page) => (await api.getOpportunitiesByTagId({ tId, ...page })).Opportunities,
  },
  Course: {
    title: () => strings('control.courseBook'),
    row: 'Course',
    fetch: async (tId, page) => (await api.getCoursesByTagId({ tId, ...page })).Courses,
  },
  Guide: {
    title: () => strings('profile.handout'),
    row: 'Guide',
    fetch: (TagId, page) => api.getGuidesByTagId({ TagId, ...page }),
  },
};

export const kindsWithContent = (counts: TagCounts | undefined) =>
  (Object.keys(MAP_PARAMS) as TagKind[]).filter((kind) => (counts?.[kind] ?? 0) > 0);

/**
 * After a refresh the tab of the same kind stays selected. If another kind took its place, the tab before it is
 * selected.
 */
export function keptIndex(index: number, before: readonly TagKind[], after: readonly TagKind[]) {
  const kept = before[index] === after[index] ? index : index - 1;
  return Math.min(Math.max(0, kept), after.length - 1);
}
