import { combineReducers } from 'redux';
import { auth } from './accounts/authSlice';
import { END_VISIT, LOGOUT_USER } from './accounts/actions';
import { users } from './accounts/usersSlice';
import type { areaSlices } from './areas';
import type { Action } from './requests';
import { settings } from './settings/slice';
import { navReducer } from './shell/navSlice';
import { storage } from './shell/storageSlice';
import { toast } from './shell/toastSlice';

/** What the sign-in screen needs. */
const firstSlices = { toast, users, auth, storage, navReducer, settings };

type Slices = typeof firstSlices & typeof areaSlices;

/** The whole of the application's state, a slice for each area. Those of the areas come with the first member. */
export type RootState = { [Slice in keyof Slices]: ReturnType<Slices[Slice]> };

type Root = (state: Partial<RootState> | undefined, action: Action) => RootState;
let combined = combineReducers(firstSlices) as unknown as Root;

/** Adds the slices of the areas. They get all actions from now on. */
export const addSlices = (added: typeof areaSlices) => {
  combined = combineReducers({ ...firstSlices, ...added }) as unknown as Root;
};

/** A sign-out keeps only the phone's own display choices. The end of a visit clears the slices of the areas. */
function stateBefore(state: RootState | undefined, { type }: Action): Partial<RootState> | undefined {
  if (type === LOGOUT_USER.REQUEST) return { storage: state?.storage };
  if (type !== END_VISIT || !state) return state;
  return Object.fromEntries(Object.entries(state).filter(([slice]) => slice in firstSlices));
}

export const rootReducer = (state: RootState | undefined, action: Action): RootState =>
  combined(stateBefore(state, action), action);
