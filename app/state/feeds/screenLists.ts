import { takeEvery } from 'redux-saga/effects';
import { type Action, createReducer, type Watcher } from '../requests';
import type { FeedItem } from './feedItem';
import { mirrorItems } from './itemMirrors';

type Rows = readonly FeedItem[];
type Listener = (mirror: (rows: Rows) => Rows) => void;

const handlers = mirrorItems<{ rows: FeedItem[] }>(({ rows }) => [rows]);
const mirrored = createReducer({ rows: [] as FeedItem[] }, handlers);
const listeners = new Set<Listener>();

/** For a screen that keeps feed items itself: tells of each change that the store's own lists follow. */
export function followItems(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const tell = (action: Action) =>
  listeners.forEach((listener) => listener((rows) => mirrored({ rows: rows as FeedItem[] }, action).rows));

export const screenListWatcher: Watcher = Object.assign(
  function* () {
    yield takeEvery(
      handlers.flatMap(({ types }) => types),
      tell,
    );
  },
  { requestType: '' },
) as Watcher;
