import { type Draft, original, produce } from 'immer';
import { type Handler, on, type RequestTypes } from './requests';

/** Raises a flag while a request of the family runs. */
export const loadingFlag = <State>(family: RequestTypes, flag: keyof State) => [
  on<State, string>(family.REQUEST, (state) => void Object.assign(state as object, { [flag]: true })),
  on<State, string>(
    [family.SUCCESS, family.FAILURE],
    (state) => void Object.assign(state as object, { [flag]: false }),
  ),
];

/** The request families among an area's actions, without the exceptions. */
export const familiesOf = (actions: object, ...exceptions: RequestTypes[]) =>
  (Object.values(actions) as RequestTypes[]).filter(
    (exported) => typeof exported === 'object' && 'FAILURE' in exported && !exceptions.includes(exported),
  );

/** Keeps what the last request of these families failed with. */
export const keepError = <State extends { error?: unknown }>(families: RequestTypes[]) =>
  on<State, RequestTypes['FAILURE']>(
    families.map(({ FAILURE }) => FAILURE),
    (state, { error }) => {
      (state as Draft<{ error?: unknown }>).error = error;
    },
  );

/**
 * Applies handlers of one record to a field that holds such records by their ids. Pages that lie one over the other
 * then each show their own record.
 */
export const recordsById = <State, Item extends object>(
  field: keyof State,
  /** A record of which nothing is known yet. */
  initial: Item,
  /** The id of the record that an action is about; undefined when it is about none of them. */
  idOf: (fields: never) => string | undefined,
  handlers: Handler<Item>[],
): Handler<State>[] =>
  handlers.map(({ types, handle }) => ({
    types,
    handle(state, fields) {
      const id = idOf(fields);
      if (id === undefined) return;
      const records = (state as Record<PropertyKey, unknown>)[field] as Record<string, Item>;
      const held = (original(records as object) as Record<string, Item> | undefined)?.[id] ?? initial;
      records[id] = produce(held, (record: Draft<Item>) => handle(record, fields) as never);
    },
  }));
