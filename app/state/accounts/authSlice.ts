import { session } from '../../services/session';
import { IMPORT_MY_PROFILE, UPDATE_FIRST_LAST_NAME } from '../profile/actions';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { BIND_AND_LOGIN, LOGIN_USER, LOGOUT_USER } from './actions';

export interface AuthState {
  token: string | null;
  redirectName?: string | false | null;
  appCountry?: string | null;
  uptodateEnabled?: boolean | null;
  zirEzoEnabled?: boolean;
  currentGroupId?: string | null;
  groupClassification?: string | null;
  currentUserId?: string | null;
  isVisitor: boolean;
  error: unknown;
  showResidency?: boolean;
}

const initialState: AuthState = {
  token: null,
  redirectName: null,
  appCountry: null,
  uptodateEnabled: null,
  zirEzoEnabled: true,
  currentGroupId: null,
  groupClassification: null,
  currentUserId: null,
  isVisitor: false,
  error: null,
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
    zirEzoEnabled: signedIn.zirEzoEnabled,
    groupClassification: signedIn.CurrentGroupClassification,
    currentGroupId: signedIn.CurrentGroupId,
    currentUserId: signedIn.CurrentUserId,
    isVisitor: Boolean(signedIn.IsVisitor),
    error: null,
  })),

  on(LOGOUT_USER.SUCCESS, () => ({ ...initialState, zirEzoEnabled: false })),
  on(LOGOUT_USER.FAILURE, (state, { error }) => {
    state.token = null;
    state.error = error;
  }),

  on(BIND_AND_LOGIN.SUCCESS, (state) => {
    state.token = session.user.accessToken;
  }),
  on([IMPORT_MY_PROFILE.SUCCESS, UPDATE_FIRST_LAST_NAME.SUCCESS], (state) => {
    state.redirectName = false;
  }),
]);
