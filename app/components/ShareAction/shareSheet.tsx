import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { SEND_TO_HALVORA_FRIEND } from '../../services/constants/share';
import { strings } from '../../services/translations';
import type { SharedIntoChats } from '../../state/shares';
import { Pictures } from '../../theme/morePictures';
import { showRootToast } from '../../utils/rootToast';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { showWays } from '../ActionSheet/showWays';
import { sendToChats } from './sendToChats';
import { sendToWeChat, sendToWeChatCircle } from './sendToWeChat';
import type { Share } from './ShareAction';

export { sendToWeChat, sendToWeChatCircle };

const forMembers = (send: (share: Share) => void) => authDecorator(send, { onRefused: ActionSheet.hide });

const sendToFeed = forMembers(({ data }) => {
  ActionSheet.hideWithCallback(() => openScene('addFeed', { shareFeed: true, shareData: data }));
  analytics.onWrapperAttrEvent('tap_Share_ToFeed', data?.FeedItemId);
});

const sendToHalvoraFriend = forMembers(({ data, shareType }) => {
  // What no chat can show comes with `canSendToHalvoraFriend` off.
  sendToChats(data, shareType as SharedIntoChats);
  ActionSheet.hide();
});

const waysOf = ({ isSelf, canSendToHalvoraFriend = true }: Share) => [
  ...(isSelf
    ? []
    : [{ type: 'sendToFeed', icon: Pictures.shareIconRepost, text: strings('common.repost'), send: sendToFeed }]),
  ...(canSendToHalvoraFriend
    ? [
        {
          type: SEND_TO_HALVORA_FRIEND,
          icon: Pictures.shareIconFriends,
          text: strings('feeds.sendToFriend'),
          send: sendToHalvoraFriend,
        },
      ]
    : []),
  { type: 'sendToWeChat', icon: Pictures.shareIconWechat, text: strings('common.share_wechat'), send: sendToWeChat },
  {
    type: 'sendToWeChatCircle',
    icon: Pictures.shareIconMoments,
    text: strings('common.share_wechat_circle'),
    send: sendToWeChatCircle,
  },
];

/** Opens the sheet with the ways in which an item can be shared. */
export function showShareSheet(share: Share) {
  if (share.data?.IsRestrictedToInstitution) return showRootToast(strings('feeds.for_institution_only'));
  showWays(
    strings('contact.share'),
    waysOf(share).map(({ send, ...way }) => ({ ...way, onPress: () => send(share) })),
  );
}
