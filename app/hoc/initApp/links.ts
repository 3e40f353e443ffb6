import { useEffect, useRef } from 'react';
import { Linking, Platform } from 'react-native';
import { visitorFirst } from '../../navigations/visitorFirst';
import { appBridge, type PageOpenEvent } from '../../platform/appBridge';
import { IsAndroid } from '../../platform/screen';
import { config } from '../../services/config';
import { consoleLogger } from '../../services/consoleLogger';
import { EVENT_TYPE } from '../../services/constants/platform';
import { onSignOut } from '../../state/signOut';
import type { AppStore } from '../../state/store';
import { openLink, openLinkScene } from './linkScenes';

const APP_SCHEME = 'halvora';
/** The domain whose links open in the application. */
const APP_LINK_HOST = process.env.EXPO_PUBLIC_APP_LINK_HOST || config.appWebUrl.replace(/^\w+:\/\//, '');

/** The path of a link into this application, else `undefined`. What stands before the first "/" has no meaning. */
export function pathOf(url: string | null | undefined) {
  const [, scheme, host, rest] = /^(\w+):\/\/([^/?#]*)(.*)$/.exec(url ?? '') ?? [];
  if (scheme?.toLowerCase() === APP_SCHEME) return host + rest;
  return host === APP_LINK_HOST ? rest : undefined;
}

const handleLinkingEvent = ({ url }: { url: string | null }) => {
  const path = pathOf(url);
  if (!path) return;
  if (IsAndroid()) openLinkScene(path);
  else openLink(path);
};

function handleNativeEvent({ dispatch, getState }: AppStore, { path, params }: PageOpenEvent) {
  consoleLogger.log('handleNativeEvent');
  if (IsAndroid()) return;
  const open = () => openLink(path, params);
  if (getState().auth.token) open();
  else dispatch(visitorFirst(open));
}

let launchedAt = -Infinity;

function openLaunchLink() {
  launchedAt = performance.now();
  void Linking.getInitialURL()
    .then((url) => handleLinkingEvent({ url }))
    // A page that is loaded anew, for another member perhaps, does not open it again.
    .then(() => Platform.OS === 'web' && history.replaceState(history.state, '', '/'))
    .catch(() => undefined);
}

/** Milliseconds after which the server has told whether the session of the last run is still valid. */
const CHECKED_AFTER = 30_000;
/** Whether that session had ended, which closed the linked page. */
let isLaunchPageLost = false;
onSignOut(({ isExpired }) => {
  isLaunchPageLost = isExpired && performance.now() - launchedAt < CHECKED_AFTER;
});

/** Opens links into the application, and once the link with which it was started. */
export function useLinks(store: AppStore, hasToken: boolean) {
  const isLaunchLinkOpen = useRef(false);

  useEffect(() => {
    const listeners = [
      Linking.addEventListener(EVENT_TYPE.Linking_Url, handleLinkingEvent),
      appBridge.addPageListener((event) => handleNativeEvent(store, event)),
    ];
    return () => listeners.forEach((listener) => listener?.remove());
  }, [store]);

  // Android's link scenes lead through the sign-in themselves; elsewhere the link waits until somebody is signed in.
  const canOpen = hasToken || IsAndroid();
  useEffect(() => {
    if (!canOpen || isLaunchLinkOpen.current) return;
    isLaunchLinkOpen.current = true;
    openLaunchLink();
  }, [canOpen]);

  useEffect(() => {
    if (!hasToken || !isLaunchPageLost) return;
    isLaunchPageLost = false;
    openLaunchLink();
  }, [hasToken]);
}
