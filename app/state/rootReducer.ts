import { auth } from './accounts/authSlice';
import { LOGOUT_USER } from './accounts/actions';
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

let slices: object = firstSlices;

/** Everything put from now on reaches these, too. */
export const addSlices = (added: typeof areaSlices) => {
  slices = { ...firstSlices, ...added };
};

export function rootReducer(state: RootState | undefined, action: Action): RootState {
  // Signing out leaves nothing of the member behind but the phone's own display choices.
  const current = action.type === LOGOUT_USER.REQUEST ? { storage: state?.storage } : state;
  const entries = Object.entries(slices).map(([name, slice]) => [
    name,
    (slice as (state: unknown, action: Action) => unknown)(current?.[name as keyof typeof current], action),
  ]);
  const next = Object.fromEntries(entries) as RootState;
  const changed = entries.some(([name, slice]) => slice !== state?.[name as keyof RootState]);
  return changed || !state ? next : state;
}
