import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { action, every, latestPer } from '../requests';
import type { RootState } from '../rootReducer';
import type { CustomAcademy } from './academyRecord';
import { GET_ACADEMY, SET_ACADEMY_NEW_INDEX, UPDATE_NEW_STATUS } from './actions';
import { academyKey } from './slice';

interface ModuleItem {
  kqvId?: string;
  /** Some experts have one by language, which names no item. */
  FeedItemId?: unknown;
  IsNew?: boolean;
}

/** An article is known by its `FeedItemId`, anything else by its `kqvId`. */
const newItemsOf = ({ ContentList }: CustomAcademy) =>
  (ContentList ?? [])
    .flatMap(({ ShowNewLabel, Content }) => ((ShowNewLabel && Content) || []) as ModuleItem[])
    .flatMap(({ IsNew, FeedItemId, kqvId }) => (IsNew && (typeof FeedItemId === 'string' ? FeedItemId : kqvId)) || []);

const isAcademyOpen = ({ customAcademy }: RootState) => customAcademy.isFocusAcademy;

export const customAcademyWorkers = [
  latestPer(
    GET_ACADEMY,
    ({ payload }) => academyKey(payload),
    function* ({ payload }) {
      const academy = (yield* call(api.getAcademy, payload)) ?? { kqvId: '' };
      yield* put(action(GET_ACADEMY.SUCCESS, { payload, academy }));
      const feedItemIdsObj = Object.fromEntries(newItemsOf(academy).map((id) => [id, true as const]));
      yield* put(action(SET_ACADEMY_NEW_INDEX, { feedItemIdsObj }));
    },
  ),
  every(UPDATE_NEW_STATUS, function* ({ FeedItemId }) {
    if (yield* select(isAcademyOpen)) return { FeedItemId };
  }),
];
