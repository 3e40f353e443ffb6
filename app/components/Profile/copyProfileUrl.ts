import { setStringAsync } from 'expo-clipboard';
import type { Language } from '../../services/constants/locale';
import { SHARE_TYPE } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { showError, showRootToast } from '../../utils/rootToast';
import { getUrl } from '../ShareAction/shareLink';

/** Copies the address at which everybody can read the profile. */
export const copyProfileUrl = (memberId: string | undefined, language: Language) =>
  setStringAsync(getUrl(memberId, SHARE_TYPE.Profile, language)).then(
    () => showRootToast(strings('common.copied')),
    showError,
  );
