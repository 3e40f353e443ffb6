import type { Draft } from 'immer';
import { on, type RequestTypes } from './requests';

/** Raises a flag while a request of the family runs. */
export const loadingFlag = <State>(family: RequestTypes, flag: keyof State) => [
  on<State, string>(family.REQUEST, (state) => void Object.assign(state as object, { [flag]: true })),
  on<State, string>(
    [family.SUCCESS, family.FAILURE],
    (state) => void Object.assign(state as object, { [flag]: false }),
  ),
];

/** Keeps what the last request of these families failed with. */
export const keepError = <State extends { error?: unknown }>(families: RequestTypes[]) =>
  on<State, RequestTypes['FAILURE']>(
    families.map(({ FAILURE }) => FAILURE),
    (state, { error }) => {
      (state as Draft<{ error?: unknown }>).error = error;
    },
  );
