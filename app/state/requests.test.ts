import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';
import { reportScriptError } from '../services/errorReporting';
import {
  action,
  ask,
  createReducer,
  createRequestTypes,
  every,
  inTurn,
  latest,
  latestPer,
  on,
  type Outcome,
  startWatchers,
  type Watcher,
} from './requests';
import { settle } from './testStore';

jest.mock('../services/errorReporting');

const SAVE = createRequestTypes<{ id: string; work: () => unknown }, object>('SAVE');
const save = (id: string, work: () => unknown) => action(SAVE.REQUEST, { id, work });
const worker = async ({ work }: { work: () => unknown }) => void (await work());

test.each([
  ['latest', latest(SAVE, worker), ['dropped', 'dropped', 'done']],
  ['latestPer', latestPer(SAVE, ({ id }) => id, worker), ['dropped', 'done', 'done']],
  ['every', every(SAVE, worker), ['done', 'done', 'done']],
  ['inTurn', inTurn(SAVE, worker), ['done', 'done', 'done']],
])('whoever asks learns how a request ended: %s', async (_name, watcher, outcomes) => {
  const workers = createSagaMiddleware();
  const store = createStore(() => ({}), applyMiddleware(workers));
  const running = workers.run(startWatchers, [watcher]);
  const short = () => new Promise((resolve) => setTimeout(resolve, 5));
  expect(await Promise.all(['a', 'b', 'a'].map((id) => ask(store.dispatch, save(id, short))))).toEqual(outcomes);
  expect(
    await ask(
      store.dispatch,
      save('a', () => Promise.reject(new Error('refused'))),
    ),
  ).toBe('failed');

  const seen: Outcome[] = [];
  void ask(
    store.dispatch,
    save('a', () => new Promise(() => undefined)),
  ).then((outcome) => seen.push(outcome));
  running.cancel();
  await settle();
  expect(seen).toEqual(['dropped']);
});

const READ = createRequestTypes('READ');
const slip = (): never => {
  throw new TypeError('A slip');
};
function* slipLater(): Generator<unknown, void, never> {
  yield takeEvery(READ.REQUEST, slip);
}
test.each<[string, Watcher[]]>([
  ['telling requests apart', [latestPer(READ, slip, async () => ({}))]],
  ['in a slice', [every({ ...READ, FAILURE: 'UNREADABLE' }, slip)]],
  ['in a watcher', [Object.assign(slipLater, { requestType: '' }), every(READ, slip)]],
])('a slip outside a worker is reported, and ends only what it was about: %s', async (_where, watchers) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(reportScriptError).mockClear();
  const workers = createSagaMiddleware();
  const store = createStore(createReducer({}, [on('UNREADABLE', slip)]), applyMiddleware(workers));
  workers.run(startWatchers, [...watchers, every(SAVE, worker)]);
  expect(await ask(store.dispatch, action(READ.REQUEST))).toBe('failed');
  expect(await ask(store.dispatch, save('a', settle))).toBe('done');
  expect(reportScriptError).toHaveBeenCalledTimes(1);
});

test('two workers of a set cannot answer the same requests', () => {
  expect(() => startWatchers([every(SAVE, worker), latest(SAVE, worker)]).next()).toThrow('SAVE_REQUEST');
});
