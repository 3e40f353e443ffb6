import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { jsonStorage } from '../../../services/jsonStorage';
import { checkAppStatus } from '../../../state/accounts/actions';
import type { RootState } from '../../../state/rootReducer';

const POLICY_AGREE_KEY = 'policyAgree';

/**
 * Whether the member has agreed to the agreement and the privacy policy; unknown until the saved answer has been read.
 * Nothing that collects data about the phone starts before the consent. Visitors gave their consent on their way in.
 */
export function usePolicyConsent() {
  const dispatch = useDispatch();
  const isVisitor = useSelector((state: RootState) => state.auth.isVisitor);
  const [hasConsent, setHasConsent] = useState<boolean | undefined>(isVisitor || undefined);

  useEffect(() => {
    if (hasConsent !== undefined) return;
    const read = jsonStorage.get(POLICY_AGREE_KEY).catch(() => null);
    void read.then((agreed) => setHasConsent((given) => given ?? agreed === true));
  }, [hasConsent]);

  useEffect(() => {
    if (hasConsent) dispatch(checkAppStatus());
  }, [hasConsent, dispatch]);

  const agree = async () => {
    void import('../../../services/initSdks').then(({ initSdks }) => initSdks());
    // On a full phone the consent is not saved, and the next start asks again.
    jsonStorage.save(POLICY_AGREE_KEY, true).catch(() => undefined);
    setHasConsent(true);
  };
  return { hasConsent, agree };
}
