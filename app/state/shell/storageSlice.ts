import { Platform } from 'react-native';
import { THEME_SETTING_ENUMS, type ThemeSetting } from '../../services/constants/theme';
import { session } from '../../services/session';
import { DISABLED_INIT_GUIDE_VIEW, SAVE_VERSION, UPDATE_WELCOME_POP } from '../accounts/actions';
import { HIDE_ACADEMY_BOOKMARK_TIPS } from '../customAcademy/actions';
import { actionType, createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { SET_LAST_NOTIFICATION_TIME, SET_THEME_MODE_SETTING, SET_UTD_MANUAL_SETTING } from '../settings/actions';
import { HIDE_SUBSCRIPTION_TIP } from '../subscribe/actions';
import { CLOSE_UPD_LOGIN_HELP_MODAL } from '../uptodate/actions';

export const DISABLED_FEEDS_GUIDE = actionType('DISABLED_FEEDS_GUIDE');
export const DISABLED_PROFILE_GUIDE = actionType('DISABLED_PROFILE_GUIDE');

/** The member's display choices and dismissed tips on this phone. It outlives runs and sign-outs. */
export interface StorageState {
  /** Of the member who was welcomed last, the id. */
  showWelcomePop?: string;
  idInMySubscriptions: Record<string, true>;
  idInMyAcademyBookmarks: Record<string, true>;
  currentThemeSetting: ThemeSetting;
  updManualEnable: boolean;
  showUpdLoginHelpModal: boolean;
  showFeedsGuide: boolean;
  showProfileGuide: boolean;
  showInitGuideView: boolean;
  lastCloseNotificationTime?: number;
  currentVersion?: string;
}

const initialState: StorageState = {
  idInMySubscriptions: {},
  idInMyAcademyBookmarks: {},
  currentThemeSetting: THEME_SETTING_ENUMS.Automatic,
  updManualEnable: false,
  showUpdLoginHelpModal: true,
  showFeedsGuide: Platform.OS !== 'android',
  showProfileGuide: true,
  showInitGuideView: true,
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
  on(DISABLED_FEEDS_GUIDE, (state) => {
    state.showFeedsGuide = false;
  }),
  on(DISABLED_PROFILE_GUIDE, (state) => {
    state.showProfileGuide = false;
  }),
  on(DISABLED_INIT_GUIDE_VIEW, (state) => {
    state.showInitGuideView = false;
  }),
  on(SET_LAST_NOTIFICATION_TIME.REQUEST, (state) => {
    state.lastCloseNotificationTime = Date.now();
  }),
  on(SAVE_VERSION, (state) => {
    state.currentVersion = session.storage.currentVersionNumber;
  }),
]);
