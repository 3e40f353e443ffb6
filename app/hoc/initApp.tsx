import { type ComponentType, useEffect, useLayoutEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { leaveOverlays } from '../components/Overlay/overlay';
import { IsAndroid } from '../platform/screen';
import { appFlavor } from '../platform/appVersion';
import { useBackPress } from '../platform/useBackPress';
import { OS } from '../services/constants/platform';
import { initSdks } from '../services/initSdks';
import { jsonStorage } from '../services/jsonStorage';
import { session } from '../services/session';
import type { RootState } from '../state/rootReducer';
import type { AppStore } from '../state/store';
import { useAppState } from './initApp/appState';
import { handleBackPress } from './initApp/backPress';
import { useConnectivity } from './initApp/connectivity';
import { useLinks } from './initApp/links';
import { useStartRequests } from './initApp/memberRequests';
import { useStatusBar } from './initApp/statusBar';

/** Whoever has an account, or has agreed to the privacy policy earlier, is not asked again. */
async function startAgreedServices(hasToken: boolean) {
  if (hasToken || (await jsonStorage.get('policyAgree').catch(() => false)) === true) initSdks();
}

/** Adds to the scenes what belongs to no single one of them. */
export function initApp<Props extends object>(Component: ComponentType<Props>) {
  return function WithApp(props: Props) {
    const store = useStore<RootState>() as AppStore;
    const hasToken = useSelector((state: RootState) => Boolean(state.auth.token));

    // Before the first page tells the analytics that it is shown.
    useLayoutEffect(() => {
      void startAgreedServices(Boolean(store.getState().auth.token));
      session.user.channel = IsAndroid() ? appFlavor : OS.IOS;
    }, [store]);
    useEffect(() => {
      if (!hasToken) leaveOverlays();
    }, [hasToken]);
    useStartRequests(store);
    useConnectivity(store, hasToken);
    useStatusBar();
    useAppState(store);
    useLinks(store, hasToken);
    useBackPress(handleBackPress);

    return <Component {...props} />;
  };
}
