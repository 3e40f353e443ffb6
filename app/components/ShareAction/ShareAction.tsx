import { type Ref, useImperativeHandle } from 'react';
import { Share } from 'react-native';
import { session } from '../../services/session';

export interface ShareActionHandle {
  onShare(data: object, isSelf: boolean, shareType?: string): void;
}

interface Props {
  canSendToHalvoraFriend?: boolean;
  ref?: Ref<ShareActionHandle>;
}

/** Stands in for the share sheet that is still to be built: hands links to the phone's own sheet. */
export function ShareAction({ ref }: Props) {
  useImperativeHandle(ref, () => ({
    onShare(data) {
      const { link = '', title = '' } = data as { link?: string; title?: string };
      session.lastShareTime = Date.now();
      void Share.share({ title, message: link }).catch(() => undefined);
    },
  }));
  return null;
}
