import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { FOLLOW_USER, FOLLOWED_BY_ME, SKIP_FRIENDS, UNFOLLOW_USER } from './actions';

interface ConnectionState {
  /** Of the member last asked about, followed or left. */
  followedByMe: boolean;
  /** The `MemberId` of that member. */
  followedByMeOf?: string;
  error: unknown;
}

export const connection = createReducer<ConnectionState>({ followedByMe: false, error: null }, [
  on(FOLLOWED_BY_ME.SUCCESS, (state, { data, mId }) => {
    state.followedByMe = data;
    state.followedByMeOf = mId;
  }),
  on(FOLLOW_USER.SUCCESS, (state, { id }) => {
    state.followedByMe = true;
    state.followedByMeOf = id;
  }),
  on(UNFOLLOW_USER.SUCCESS, (state, { id }) => {
    state.followedByMe = false;
    state.followedByMeOf = id;
  }),
  keepError([FOLLOWED_BY_ME, FOLLOW_USER, UNFOLLOW_USER, SKIP_FRIENDS]),
]);
