import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { FOLLOW_USER, FOLLOWED_BY_ME, SKIP_FRIENDS, UNFOLLOW_USER } from './actions';

interface ConnectionState {
  /** Of the member last asked about. */
  followedByMe: boolean;
  error: unknown;
}

export const connection = createReducer<ConnectionState>({ followedByMe: false, error: null }, [
  on(FOLLOWED_BY_ME.SUCCESS, (state, { data }) => {
    state.followedByMe = data;
  }),
  on(FOLLOW_USER.SUCCESS, (state) => {
    state.followedByMe = true;
  }),
  on(UNFOLLOW_USER.SUCCESS, (state) => {
    state.followedByMe = false;
  }),
  keepError([FOLLOWED_BY_ME, FOLLOW_USER, UNFOLLOW_USER, SKIP_FRIENDS]),
]);
