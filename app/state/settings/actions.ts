import type { ThemeSetting } from '../../services/constants/theme';
import type { OpportunityForm, PostedOpportunity } from '../opportunity/opportunitySummary';
import { action, actionType, createRequestTypes } from '../requests';

export type AppLanguage = 'en' | 'zh';
interface Connectivity {
  isConnected: boolean;
  isInternetReachable: boolean | null;
  connType: string;
}

export const CHANGE_LANGUAGE = createRequestTypes<{ language: AppLanguage }, { language: AppLanguage }>(
  'CHANGE_LANGUAGE',
);
export const UPDATE_NETWORK = createRequestTypes<Connectivity, { isConnected: boolean }>('UPDATE_NETWORK');
export const CREATE_OPPORTUNITY = createRequestTypes<
  { opportunity: OpportunityForm },
  { data: PostedOpportunity; Publish?: boolean }
>('CREATE_OPPORTUNITY');
export const SET_LAST_NOTIFICATION_TIME = createRequestTypes('SET_LAST_NOTIFICATION_TIME');
export const SET_THEME_MODE_SETTING = createRequestTypes<{ themeType: ThemeSetting }>('SET_THEME_MODE_SETTING');
export const SET_UTD_MANUAL_SETTING = createRequestTypes<{ enabled: boolean }>('SET_UTD_MANUAL_SETTING');
export const UPTODATE_DISMISS_KEYBOARD = actionType('UPTODATE_DISMISS_KEYBOARD');

export const updateLanguage = (language: AppLanguage) => action(CHANGE_LANGUAGE.REQUEST, { language });
export const updateNetWork = (isConnected: boolean, isInternetReachable: boolean | null, connType: string) =>
  action(UPDATE_NETWORK.REQUEST, { isConnected, isInternetReachable, connType });
export const createOpportunity = (opportunity: OpportunityForm) => action(CREATE_OPPORTUNITY.REQUEST, { opportunity });
export const setLastCloseNotificationTime = () => action(SET_LAST_NOTIFICATION_TIME.REQUEST);
export const setThemeModeSetting = (themeType: ThemeSetting) => action(SET_THEME_MODE_SETTING.REQUEST, { themeType });
export const setUTDManualSetting = (enabled: boolean) => action(SET_UTD_MANUAL_SETTING.REQUEST, { enabled });
export const uptodateDismissKeyboard = () => action(UPTODATE_DISMISS_KEYBOARD);
