import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { useEffect } from 'react';
import { NoNetWork } from '../../components/NoNetWork';
import { loadAgain } from '../../services/api/losses';
import { consoleLogger } from '../../services/consoleLogger';
import { session } from '../../services/session';
import { updateNetWork } from '../../state/settings/actions';
import { displayError } from '../../state/shell/toastSlice';
import type { AppStore } from '../../state/store';

const BANNER_DURATION = 5000;
const NO_CONNECTION = new Set<string>(['none', 'unknown']);

export function handleConnectivityChange(
  { dispatch, getState }: AppStore,
  { type, isConnected, isInternetReachable }: NetInfoState,
) {
  consoleLogger.log('HandleConnectivityChange ', isConnected, type, isInternetReachable);
  session.user.isOffline = isConnected === false;
  // The phone is still trying whether it reaches anything.
  if (typeof isInternetReachable !== 'boolean') return;
  const isOnline = isConnected && (isInternetReachable || !NO_CONNECTION.has(type));
  if (!isOnline) dispatch(displayError(<NoNetWork />, BANNER_DURATION));
  const wasConnected = getState().settings.isConnected;
  dispatch(updateNetWork(Boolean(isConnected) && isInternetReachable, isInternetReachable, type));
  if (!wasConnected && getState().settings.isConnected) loadAgain();
}

/** Follows the phone's connection while somebody is signed in. */
export function useConnectivity(store: AppStore, hasToken: boolean) {
  useEffect(() => {
    if (hasToken) return NetInfo.addEventListener((state) => handleConnectivityChange(store, state));
  }, [store, hasToken]);
}
