import type { Ref } from 'react';
import { SHARE_TYPE, type ShareType } from '../../services/constants/share';
import type { SocialShare } from '../../state/shares';
import type { SharedItem } from './sharedItem';
import { useHandle } from '../../utils/useHandle';
import { whenFetched } from '../../utils/whenFetched';

interface ShareOptions {
  /** Off: the item is not offered to friends in the application. */
  canSendToHalvoraFriend?: boolean;
  /** Receives the report of each share to WeChat, for the server. */
  shareSocial?: (report: SocialShare) => void;
}

export interface Share extends ShareOptions {
  data?: SharedItem;
  /** The member's own item, which cannot be reposted. */
  isSelf: boolean;
  shareType: ShareType;
}

/** Offers an item for sharing, from code that has no place for a `ShareAction`. What it takes is loaded first. */
export const share = (
  data: object,
  { shareType = SHARE_TYPE.Activity, isSelf = false, ...options }: Partial<Share> = {},
) =>
  whenFetched(import('./shareSheet'), ({ showShareSheet }) => showShareSheet({ ...options, data, isSelf, shareType }));

export interface ShareActionHandle {
  onShare(data: object, isSelf: boolean, shareType?: ShareType): void;
  /** Straight to a chat of WeChat, without the sheet. */
  redictSendToWeChat(data: object, shareType?: ShareType): void;
  /** Straight to the member's moments. */
  redictSendToWeChatCircle(data: object, shareType?: ShareType): void;
}

/** Draws nothing: the screen keeps its handle, by which the share sheet opens. */
export function ShareAction({ ref, ...options }: ShareOptions & { ref?: Ref<ShareActionHandle> }) {
  useHandle(ref, () => {
    const direct =
      (way: 'sendToWeChat' | 'sendToWeChatCircle') =>
      (data: object, shareType: ShareType = SHARE_TYPE.Activity) =>
        void whenFetched(import('./shareSheet'), (ways) => ways[way]({ ...options, data, isSelf: false, shareType }));
    return {
      onShare: (data, isSelf, shareType) => void share(data, { ...options, isSelf, shareType }),
      redictSendToWeChat: direct('sendToWeChat'),
      redictSendToWeChatCircle: direct('sendToWeChatCircle'),
    };
  });
  return null;
}
