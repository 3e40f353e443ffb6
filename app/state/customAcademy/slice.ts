import type { Draft } from 'immer';
import type { CourseSummary } from '../academy/courseSummary';
import { SYNC_FEED_VIEW } from '../feeds/actions';
import type { FeedItem } from '../feeds/feedItem';
import { mirrorCourses } from '../recordMirrors';
import { createReducer, on } from '../requests';
import { keepError, loadingFlag, recordsById } from '../sliceHandlers';
import type { CustomAcademy } from './academyRecord';
import * as academies from './actions';

/** An academy whose page was opened; its record is empty until it has been read. */
interface AcademyPage {
  academy: Partial<CustomAcademy>;
  loadingAcademy: boolean;
}

interface CustomAcademyState {
  /** By `academyKey`. */
  pages: Record<string, AcademyPage>;
  /** How many academies are open, one above the other or as a tab. */
  focusedAcademyCount: number;
  /** The items that carry the label NEW. */
  feedItemIdsObj: Record<string, true>;
  /** What the last academy could not be read for. */
  error?: unknown;
}

/** A page is opened for the id of an academy, or for its kind. */
export const academyKey = ({ aId, type }: { aId?: string; type?: string }) => aId ?? type ?? '';

const itemsOf = <Item>({ pages }: Draft<CustomAcademyState>, kind: string) =>
  Object.values(pages)
    .flatMap(({ academy }) => academy.ContentList ?? [])
    .filter(({ EntityType }) => EntityType === kind)
    .map(({ Content }) => (Content ?? []) as unknown as Item[]);

export const customAcademy = createReducer<CustomAcademyState>(
  { pages: {}, focusedAcademyCount: 0, feedItemIdsObj: {} },
  [
    ...recordsById<CustomAcademyState, AcademyPage>(
      'pages',
      { academy: {}, loadingAcademy: false },
      ({ payload }: { payload: academies.AcademyQuery }) => academyKey(payload),
      [
        ...loadingFlag<AcademyPage>(academies.GET_ACADEMY, 'loadingAcademy'),
        on(academies.GET_ACADEMY.SUCCESS, (page, { academy }) => {
          page.academy = academy;
        }),
      ],
    ),
    on(academies.SET_ACADEMY_NEW_INDEX, (state, { feedItemIdsObj = {} }) => {
      state.feedItemIdsObj = feedItemIdsObj;
    }),
    on(academies.UPDATE_NEW_STATUS.SUCCESS, ({ feedItemIdsObj }, { FeedItemId }) => {
      delete feedItemIdsObj[FeedItemId];
    }),
    on(academies.UPDATE_ACADEMY_FOCUS, (state, { isFocus }) => {
      state.focusedAcademyCount = Math.max(0, state.focusedAcademyCount + (isFocus ? 1 : -1));
    }),
    keepError([academies.GET_ACADEMY]),
    ...mirrorCourses<CustomAcademyState>((state) => itemsOf<CourseSummary>(state, 'Course')),
    on(SYNC_FEED_VIEW.REQUEST, (state, { FeedItemId, NewsFeedViewCount }) => {
      for (const item of itemsOf<FeedItem>(state, 'Article').flat()) {
        if (item.FeedItemId === FeedItemId) item.NewsFeedViewCount = NewsFeedViewCount;
      }
    }),
  ],
);
