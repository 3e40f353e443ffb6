import { weChat } from '../../platform/weChat';
import { analytics } from '../../services/analytics';
import { SHARE_TYPE, SHARE_WAY, type ShareType, type ShareWay } from '../../services/constants/share';
import { OSS_AVATAR_SMALL } from '../../services/constants/uploads';
import { session } from '../../services/session';
import { getLanguage, strings } from '../../services/translations';
import { ShareDestination } from '../../state/feeds/feedEnums';
import { showError, showRootToast } from '../../utils/rootToast';
import { getByteSplitString } from '../../utils/texts';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import type { Share } from './ShareAction';
import { appendOssQueryParam, getId, getUrl, identityIdMap } from './shareLink';
import { getShareInfo } from './shareTexts';
import { getShareImgUrl } from './shareThumbnail';

/** These leave the application as a captured picture, the others as a card with a link. */
const PICTURE_TYPES = new Set<ShareType>([
  SHARE_TYPE.Event,
  SHARE_TYPE.InviteImage,
  SHARE_TYPE.Summary,
  SHARE_TYPE.Badge,
  SHARE_TYPE.QuizImage,
]);
const isPicture = ({ shareType }: Share) => PICTURE_TYPES.has(shareType);
/** What WeChat's cards hold, Latin characters counting 1 and Chinese ones 2. */
const CARD_TEXT_LENGTH = 150;

function cardOf({ data, shareType }: Share, shareID: ShareWay) {
  const request = { data, shareType, shareID, language: getLanguage() };
  const { title, description } = getShareInfo(request);
  return {
    title: getByteSplitString(title, CARD_TEXT_LENGTH),
    description: getByteSplitString(description, CARD_TEXT_LENGTH),
    link: getUrl(getId(data, shareType), shareType, request.language, data),
    thumbnail: appendOssQueryParam(getShareImgUrl(request), OSS_AVATAR_SMALL),
  };
}

async function send(share: Share, way: ShareWay, Destination: ShareDestination) {
  const { data, shareType, shareSocial } = share;
  if (!(await weChat.isInstalled())) {
    showRootToast(strings('common.not_installed_wechat'), true);
    return;
  }
  session.lastShareTime = Date.now();
  const sent = isPicture(share)
    ? weChat.sharePicture(data?.data ?? '', way)
    : weChat.shareLink(cardOf(share, way), way);
  sent.catch(showError);
  // WeChat does not tell reliably whether the member sent the card in the end.
  const id = getId(data, shareType);
  if (id) shareSocial?.({ Note: '', Destination, ...identityIdMap[shareType]?.(id) });
}

const sender = (way: ShareWay, destination: ShareDestination, eventId: string) => (share: Share) => {
  if (!isPicture(share)) ActionSheet.hide();
  void send(share, way, destination);
  analytics.onWrapperAttrEvent(eventId, getId(share.data, share.shareType));
};

export const sendToWeChat = sender(SHARE_WAY.wechatFriends, ShareDestination.sendToWeChat, 'tap_Share_WeChat');
export const sendToWeChatCircle = sender(
  SHARE_WAY.wechatCircle,
  ShareDestination.sendToWeChatCircle,
  'tap_Share_WeChatCircle',
);
