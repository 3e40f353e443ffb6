import type { AcademyState } from './academy/slice';
import type { AuthState } from './accounts/authSlice';
import type { UsersState } from './accounts/usersState';
import type { FeedsState } from './feeds/feedsState';
import type { ProfileState } from './profile/slice';
import { actionType } from './requests';
import type { StorageState } from './shell/storageSlice';

/** What is kept of the root state between runs. */
export interface SavedState {
  auth?: Partial<AuthState>;
  storage?: Partial<StorageState>;
  users?: Partial<UsersState>;
  feeds?: Partial<FeedsState>;
  academy?: Partial<AcademyState>;
  profile?: Partial<ProfileState>;
}

/** Put once at every start, before the first screen; each saved slice lays its own part over its initial state. */
export const RESTORE_STATE = actionType<{ saved: SavedState }>('RESTORE_STATE');
