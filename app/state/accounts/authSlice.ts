import { IMPORT_MY_PROFILE, UPDATE_FIRST_LAST_NAME } from '../profile/actions';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { LOGIN_USER, LOGOUT_USER } from './actions';

export interface AuthState {
  token: string | null;
  redirectName?: string | false | null;
  appCountry?: string | null;
  uptodateEnabled?: boolean | null;
  currentGroupId?: string | null;
  groupClassification?: string | null;
  currentUserId?: string | null;
  isVisitor: boolean;
  showResidency?: boolean;
}

const initialState: AuthState = {
  token: null,
  redirectName: null,
  appCountry: null,
  uptodateEnabled: null,
  currentGroupId: null,
  groupClassification: null,
  currentUserId: null,
  isVisitor: false,
  showResidency: false,
};

export const auth = createReducer<AuthState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => ({ ...state, ...saved.auth })),

  on(LOGIN_USER.SUCCESS, (_state, signedIn) => ({
    token: signedIn.UserToken,
    redirectName: signedIn.RedirectName,
    appCountry: signedIn.AppCountry,
    uptodateEnabled: signedIn.UptodateEnabled,
    showResidency: signedIn.ShowResidency,
    groupClassification: signedIn.CurrentGroupClassification,
    currentGroupId: signedIn.CurrentGroupId,
    currentUserId: signedIn.CurrentUserId,
    isVisitor: Boolean(signedIn.IsVisitor),
  })),

  on(LOGOUT_USER.SUCCESS, () => initialState),
  on(LOGOUT_USER.FAILURE, (state) => {
    state.token = null;
  }),

  on([IMPORT_MY_PROFILE.SUCCESS, UPDATE_FIRST_LAST_NAME.SUCCESS], (state) => {
    state.redirectName = false;
  }),
]);
