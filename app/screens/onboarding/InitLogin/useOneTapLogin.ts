import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { session } from '../../../services/session';
import { onePassLogin } from '../../../state/accounts/actions';

type OneTapLogin = typeof import('./oneTapLogin');

/** The one-tap login once consent is given and the phone turns out to offer it; undefined before, and on other phones. */
export function useOneTapLogin(hasConsent: boolean) {
  const dispatch = useDispatch();
  const [ready, setReady] = useState<OneTapLogin>();

  useEffect(() => {
    if (!hasConsent || session.isDemoEnv) return;
    let stop: (() => void) | undefined;
    let hasLeft = false;
    const setUp = async () => {
      const oneTap = await import('./oneTapLogin');
      if (hasLeft) return;
      stop = oneTap.listen((token) => dispatch(onePassLogin(token)));
      await oneTap.prepare();
      setReady(oneTap);
    };
    // The disabled button says enough.
    setUp().catch(() => undefined);
    return () => {
      hasLeft = true;
      stop?.();
    };
  }, [hasConsent, dispatch]);

  return ready;
}
