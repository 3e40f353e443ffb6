import { type ComponentType, useEffect } from 'react';
import { Platform } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { ENV_TYPE } from '../services/config';
import type { RootState } from '../state/rootReducer';
import type { AppStore } from '../state/store';

const hasLocalPushes = Platform.OS === 'web' && ENV_TYPE === 'dev';

/** The clean-up of an effect whose code is fetched first. */
function later(starting: Promise<() => void>) {
  const started = starting.catch(() => undefined);
  return () => void started.then((stop) => stop?.());
}

/** Lets pushes change counters and open screens. */
export function initPush<Props extends object>(Component: ComponentType<Props>) {
  return function WithPush(props: Props) {
    const store = useStore<RootState>() as AppStore;
    const token = useSelector((state: RootState) => state.auth.token);

    // A browser gets none but those that the local server sends to members.
    const canCome = Platform.OS !== 'web' || (hasLocalPushes && Boolean(token));
    useEffect(() => {
      if (!canCome) return;
      return later(import('./initPush/deliveries').then(({ receivePushes }) => receivePushes(store)));
    }, [store, canCome]);
    useEffect(() => {
      if (canCome && token) void import('./initPush/deliveries').then(({ openLostNotice }) => openLostNotice(store));
    }, [store, canCome, token]);

    useEffect(() => {
      if (!hasLocalPushes || !token) return;
      return later(import('./initPush/localPushes').then(({ connectLocalPushes }) => connectLocalPushes(token)));
    }, [token]);

    return <Component {...props} />;
  };
}
