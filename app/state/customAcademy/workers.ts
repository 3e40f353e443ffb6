import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { action, every, latestPer } from '../requests';
import type { RootState } from '../rootReducer';
import type { CustomAcademy } from './academyRecord';
import { GET_ACADEMY, SET_ACADEMY_NEW_INDEX, UPDATE_NEW_STATUS } from './actions';
import { getAcademyPageFocusValue } from './selectors';
import { academyKey } from './slice';

interface ModuleItem {
  kqvId?: string;
  /** Some experts have one by language, which names no item. */
  FeedItemId?: unknown;
  IsNew?: boolean;
}

/** An article is known by its `FeedItemId`, anything else by its `kqvId`. */
const keyOf = ({ FeedItemId, kqvId }: ModuleItem) => (typeof FeedItemId === 'string' && FeedItemId) || kqvId || '';
/** What an academy shows without labels can still be labelled in the one below it. */
const labelledItemsOf = ({ ContentList }: CustomAcademy) =>
  (ContentList ?? []).flatMap(({ ShowNewLabel, Content }) => ((ShowNewLabel && Content) || []) as ModuleItem[]);

/** Updates the NEW labels of this academy's items. Items of the academies below it keep theirs. */
function newIndexWith(academy: CustomAcademy, held: Record<string, true>) {
  const items = labelledItemsOf(academy);
  const own = new Set(items.map(keyOf));
  const newIds = items.filter(({ IsNew }) => IsNew).map(keyOf);
  const labelled = [...Object.keys(held).filter((id) => !own.has(id)), ...newIds];
  return Object.fromEntries(labelled.filter(Boolean).map((id) => [id, true as const]));
}

export const customAcademyWorkers = [
  latestPer(
    GET_ACADEMY,
    ({ payload }) => academyKey(payload),
    function* ({ payload }) {
      const academy = yield* call(api.getAcademy, payload);
      yield* put(action(GET_ACADEMY.SUCCESS, { payload, academy }));
      const held = yield* select((state: RootState) => state.customAcademy.feedItemIdsObj);
      const feedItemIdsObj = newIndexWith(academy, held);
      yield* put(action(SET_ACADEMY_NEW_INDEX, { feedItemIdsObj }));
    },
  ),
  every(UPDATE_NEW_STATUS, function* ({ FeedItemId }) {
    if (yield* select(getAcademyPageFocusValue)) return { FeedItemId };
  }),
];
