import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { openScenes } from '../../navigations/navigation';
import { phoneLocale } from '../../platform/phoneLocale';
import { IsAndroid } from '../../platform/screen';
import { consoleLogger } from '../../services/consoleLogger';
import { Country, Language } from '../../services/constants/locale';
import { EVENT_TYPE } from '../../services/constants/platform';
import { countryOf, session } from '../../services/session';
import { currentUser, updateAppState } from '../../state/accounts/actions';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import { getInstitutionNewBellAlertsNumber } from '../../state/notifications/actions';
import { countAll } from '../../state/notifications/numbers';
import { getCheckInPending } from '../../state/point/actions';
import { getMyPoints } from '../../state/profile/actions';
import { quietly } from '../../state/requests';
import { updateLanguage } from '../../state/settings/actions';
import type { AppStore } from '../../state/store';
import { getUpToDataCookies, stopUpToDate } from '../../state/uptodate/actions';
import { askLater, isMember } from './memberRequests';

const REFRESH_INTERVAL = 600_000;
const REFRESH_DELAY = 10_000;
const INSTITUTION_DELAY = 3000;
const CHINESE_REGIONS = ['ZH', 'CN', 'ZH-CN', 'ZH-HK', 'ZH-MO', 'ZH-TW', 'CHINA', 'CH'];

/** Until somebody signs in, an Android phone's region decides on country and language. */
function judgeCountry({ dispatch }: AppStore) {
  const { regionCode } = phoneLocale();
  if (!IsAndroid() || !regionCode) return;
  session.user.locale = countryOf(regionCode, CHINESE_REGIONS);
  dispatch(updateLanguage(session.user.locale === Country.USA ? Language.EN : Language.ZH));
}

/** Lets the start-up pop-ups have their turn: an update may be due. */
async function greet() {
  const { PopManage } = await import('./PopManage');
  await PopManage.getInstance().show();
}

/** Follows the application as it leaves the front and comes back. */
export function createAppStateHandler(store: AppStore) {
  const { dispatch, getState } = store;
  let lastCheckTimeStamp = 0;

  function refresh() {
    // The distance counts in both directions, or a clock set back would hold up refreshes until it has caught up.
    if (Math.abs(Date.now() - lastCheckTimeStamp) <= REFRESH_INTERVAL) return;
    lastCheckTimeStamp = Date.now();
    if (!isMember(store)) return;
    askLater(store, REFRESH_DELAY, () => [
      // A member who has changed hospitals gets other scenes, and the open ones close. So `currentUser` waits while a
      // scene is open, in which the member may be writing.
      ...(openScenes().length > 1 ? [] : [currentUser()]),
      getMyPoints(),
      getCheckInPending(),
      ...countAll(getState()),
    ]);
    askLater(store, REFRESH_DELAY + INSTITUTION_DELAY, () => [getInstitutionNewBellAlertsNumber()]);
  }

  function updateAppActive() {
    const { token, isVisitor, uptodateEnabled } = getState().auth;
    if (!token) {
      judgeCountry(store);
      return;
    }
    if (!getState().users.appState) void greet();
    dispatch(updateAppState(true));
    if (!isVisitor && uptodateEnabled) dispatch(quietly(getUpToDataCookies()));
    // The link that confirms the member's address opens outside the application, so the server is asked here.
    if (!isVisitor && getState().users.status === VerifyStatusEnums.Tentative) dispatch(currentUser());
    refresh();
  }

  function inactiveApp() {
    const { token, uptodateEnabled } = getState().auth;
    if (!token) return;
    dispatch(updateAppState(false));
    if (uptodateEnabled) dispatch(quietly(stopUpToDate({ ContentType: 'UpToDate' })));
  }

  return (state: AppStateStatus) => {
    consoleLogger.log('HandleAppStateChange ', state);
    if (state === 'inactive' || state === 'unknown') return;
    if (state === 'active') updateAppActive();
    else inactiveApp();
  };
}

export function useAppState(store: AppStore) {
  useEffect(() => {
    const listener = AppState.addEventListener(EVENT_TYPE.State_Change, createAppStateHandler(store));
    return () => listener.remove();
  }, [store]);
}
