import { THEME_SETTING_ENUMS, type ThemeSetting } from '../../services/constants/theme';
import { session } from '../../services/session';
import { UPDATE_WELCOME_POP } from '../accounts/actions';
import { HIDE_ACADEMY_BOOKMARK_TIPS } from '../customAcademy/actions';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { SET_THEME_MODE_SETTING, SET_UTD_MANUAL_SETTING } from '../settings/actions';
import { HIDE_SUBSCRIPTION_TIP } from '../subscribe/actions';
import { CLOSE_UPD_LOGIN_HELP_MODAL } from '../uptodate/actions';

/** The member's display choices and dismissed tips on this phone. It outlives runs and sign-outs. */
export interface StorageState {
  /** Of the member who was welcomed last, the id. */
  showWelcomePop?: string;
  idInMySubscriptions: Record<string, true>;
  idInMyAcademyBookmarks: Record<string, true>;
  currentThemeSetting: ThemeSetting;
  updManualEnable: boolean;
  showUpdLoginHelpModal: boolean;
}

const initialState: StorageState = {
  idInMySubscriptions: {},
  idInMyAcademyBookmarks: {},
  currentThemeSetting: THEME_SETTING_ENUMS.Automatic,
  updManualEnable: false,
  showUpdLoginHelpModal: true,
};

export const storage = createReducer<StorageState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => ({ ...state, ...saved.storage })),
  on(UPDATE_WELCOME_POP.REQUEST, (state) => {
    state.showWelcomePop = session.auth.currentUserId;
  }),
  on(HIDE_SUBSCRIPTION_TIP, (state, { subscriptionId }) => {
    state.idInMySubscriptions[subscriptionId] = true;
  }),
  on(HIDE_ACADEMY_BOOKMARK_TIPS, (state, { academyId }) => {
    state.idInMyAcademyBookmarks[academyId] = true;
  }),
  on(SET_THEME_MODE_SETTING.REQUEST, (state, { themeType }) => {
    state.currentThemeSetting = themeType;
  }),
  on(SET_UTD_MANUAL_SETTING.REQUEST, (state, { enabled }) => {
    state.updManualEnable = enabled;
  }),
  on(CLOSE_UPD_LOGIN_HELP_MODAL, (state) => {
    state.showUpdLoginHelpModal = false;
  }),
]);
