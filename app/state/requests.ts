import { type Draft, produce } from 'immer';
import type { Action as ReduxAction, Dispatch } from 'redux';
import type { Task } from 'redux-saga';
import { call, cancel, cancelled, fork, join, put, spawn, take } from 'redux-saga/effects';
import { reportScriptError } from '../services/errorReporting';

/**
 * An action's type text that also knows the action's fields, so that creators, slices and workers need no annotation.
 */
type ActionType<Fields = object> = string & { readonly fields?: Fields };
export type FieldsOf<Type> = Type extends { readonly fields?: infer Fields } ? Fields : never;

export interface RequestTypes<Request = object, Success = object, Failure = object> {
  REQUEST: ActionType<Request>;
  SUCCESS: ActionType<Success>;
  /** Carries what was asked for, so that a slice can take back what it had changed in advance. */
  FAILURE: ActionType<Partial<Request> & Failure & { error?: unknown }>;
}

export const actionType = <Fields = object>(name: string) => name as ActionType<Fields>;

export const createRequestTypes = <Request = object, Success = object, Failure = object>(
  base: string,
): RequestTypes<Request, Success, Failure> => ({
  REQUEST: actionType(`${base}_REQUEST`),
  SUCCESS: actionType(`${base}_SUCCESS`),
  FAILURE: actionType(`${base}_FAILURE`),
});

/** An interface would not fit the action type of every `dispatch`, so its fields are copied into a plain type. */
export type Action<Fields = object> = ReduxAction<string> & { [Name in keyof Fields]: Fields[Name] };
type FieldArguments<Fields> = object extends Fields ? [fields?: Fields] : [fields: Fields];

export const action = <Fields>(type: ActionType<Fields>, ...[fields]: FieldArguments<Fields>) =>
  ({ ...fields, type }) as Action<Fields>;

export interface Handler<State> {
  types: readonly string[];
  handle(state: Draft<State>, fields: never): void | State;
}

/** What a slice does on one action type, or on each of several. */
export const on = <State, Type extends string>(
  types: Type | readonly Type[],
  handle: (state: Draft<State>, fields: FieldsOf<Type>) => void | State,
): Handler<State> => ({
  types: typeof types === 'string' ? [types] : (types as readonly Type[]),
  handle: handle as never,
});

/**
 * The reducer of a slice, from its initial state and its handlers. Several handlers of one type all run, in their
 * order.
 */
export function createReducer<State extends object>(initialState: State, handlers: Handler<State>[]) {
  const byType = new Map<string, Handler<State>['handle'][]>();
  for (const { types, handle } of handlers) {
    for (const type of types) byType.set(type, [...(byType.get(type) ?? []), handle]);
  }
  return (state: State = initialState, action: Action): State =>
    (byType.get(action.type) ?? []).reduce<State>(
      (current, handle) => produce(current, (draft) => handle(draft, action as never) as never),
      state,
    );
}

/** For what the application asks by itself: the member is not told when it fails. */
export const quietly = <Request extends Action>(request: Request): Request => ({ ...request, isQuiet: true });

type Steps<Result = unknown> = Generator<unknown, Result, never>;
type Worker<Request, Success> = (fields: Request) => Steps<Success | void> | Promise<Success | void>;

/** How a request ended. It is dropped when a newer one takes its place, or when the session ends. */
export type Outcome = 'done' | 'failed' | 'dropped';

const asked = new WeakMap<object, (outcome: Outcome) => void>();

/** Dispatches a request and tells how it ended, once the store shows it. */
export const ask = (dispatch: Dispatch, request: Action) =>
  new Promise<Outcome>((resolve) => {
    asked.set(request, resolve);
    dispatch(request);
  });

/** What a worker throws becomes FAILURE, a record that it returns becomes SUCCESS. */
function* answer<Request, Success>(
  family: RequestTypes<Request, Success>,
  worker: Worker<Request, Success>,
  request: Request,
): Generator<unknown, void> {
  const tell = asked.get(request as object);
  let outcome: Outcome = 'failed';
  try {
    const result = (yield worker(request)) as Success | void;
    if (result) yield put({ ...result, type: family.SUCCESS });
    outcome = 'done';
  } catch (error) {
    yield put({ ...request, error, type: family.FAILURE });
  } finally {
    tell?.((yield cancelled()) ? 'dropped' : outcome);
  }
}

/** Is called with each request of its type. One without a type is called once, at the start. */
export type Watcher = ((request?: Action) => Steps) & { requestType: string; family?: RequestTypes };

/** A slip outside a worker, such as in `itemOf`, ends this request or watcher, and not the whole set. */
function* watch(watcher: Watcher, request?: Action) {
  try {
    yield call(watcher, request);
  } catch (error) {
    console.error(error);
    reportScriptError(error as Error);
    // Detached, since the slip can be in a slice that hears of this failure.
    if (watcher.family) yield spawn(answer as never, watcher.family, () => Promise.reject(error), request);
  }
}

/** Starts a set of watchers. One task hears all of their requests: one for each would make the start slower. */
export function* startWatchers(watchers: Watcher[]): Generator<unknown, void, Action> {
  const byType = new Map<string, Watcher>();
  for (const watcher of watchers) {
    const { requestType } = watcher;
    if (byType.has(requestType)) throw new Error(`Two workers answer ${requestType}`);
    if (requestType) byType.set(requestType, watcher);
    else yield fork(watch, watcher);
  }
  while (true) {
    const request = yield take(({ type }: Action) => byType.has(type));
    yield fork(watch, byType.get(request.type)!, request);
  }
}

const watcher = <Request, Success>(family: RequestTypes<Request, Success>, hear: (request: Request) => Generator) =>
  Object.assign(hear, { requestType: family.REQUEST, family }) as Watcher;

/** Answers each request of a family, side by side. */
export const every = <Request, Success>(
  family: RequestTypes<Request, Success>,
  worker: Worker<Request, Success>,
): Watcher =>
  watcher(family, function* (request: Request) {
    yield fork(answer as never, family, worker, request);
  });

/** The requests that run for each item. */
type Running = Map<unknown, Task[]>;

/**
 * Answers the newest request for each item; an earlier one that still runs is dropped. If `waits` is true for a request,
 * it waits for the earlier ones instead.
 */
export const latestPer = <Request, Success>(
  family: RequestTypes<Request, Success>,
  itemOf: (request: Request) => unknown,
  worker: Worker<Request, Success>,
  waits: (request: Request) => boolean = () => false,
  running: Running = new Map(),
): Watcher =>
  watcher(family, function* (request: Request) {
    const item = itemOf(request);
    const earlier = (running.get(item) ?? []).filter((task) => task.isRunning());
    const isWaiting = waits(request);
    if (!isWaiting) for (const task of earlier.splice(0)) yield cancel(task);
    const afterEarlier = function* () {
      if (earlier.length) yield join([...earlier]);
      return (yield worker(request)) as Success | void;
    };
    const task: Task = (yield fork(answer as never, family, afterEarlier, request)) as never;
    running.set(item, [...earlier, task]);
    void task.toPromise().finally(() => running.get(item)?.at(-1) === task && running.delete(item));
  });

/** Answers the newest request of a family; an earlier one that still runs is dropped. */
export const latest = <Request, Success>(
  family: RequestTypes<Request, Success>,
  worker: Worker<Request, Success>,
): Watcher => latestPer(family, () => family, worker);

const inTurns: Running = new Map();

/**
 * Answers the requests of a family one after the other. With `itemOf`, only requests for the same item wait for each
 * other, those of other families as well: what is deleted while its saving is on the way must not come back. A request
 * without an item does not wait.
 */
export const inTurn = <Request, Success>(
  family: RequestTypes<Request, Success>,
  worker: Worker<Request, Success>,
  itemOf?: (request: Request) => unknown,
): Watcher =>
  latestPer(
    family,
    (request) => (itemOf ? itemOf(request) || request : family),
    worker,
    () => true,
    itemOf && inTurns,
  );
