import { Linking, Platform } from 'react-native';
import { weChat } from '../../platform/weChat';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { config } from '../../services/config';
import { APP_STORE_URL } from '../../services/constants/contact';
import { SHARE_WAY } from '../../services/constants/share';
import { OSS_AVATAR_SMALL } from '../../services/constants/uploads';
import { getLanguage, strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import type { StagedUserProfile } from '../../state/connection/serverRequests';
import { Images } from '../../theme/images';
import { showError, showRootToast } from '../../utils/rootToast';
import { ShownError } from '../../utils/shownError';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { showWays } from '../ActionSheet/showWays';

interface Invitation extends StagedUserProfile {
  /** Who invites. */
  CurrentUserName?: NameByLanguage;
}

/** Written in the language of the one who is invited, whatever the application shows. */
function inviteText({ Country, CurrentUserName }: Invitation) {
  const isChinese = inEitherLanguage(Country, 'en') === 'China';
  return isChinese
    ? `${inEitherLanguage(CurrentUserName, 'zh')} 邀请你加入Halvora，点击下载 ${APP_STORE_URL}`
    : `${inEitherLanguage(CurrentUserName, 'en')} invites you to join Halvora. Get the app here ${APP_STORE_URL}`;
}

function sendToSms(invitation: Invitation) {
  ActionSheet.hide();
  Linking.openURL(`sms:&body=${encodeURIComponent(inviteText(invitation))}`).catch(showError);
}

async function sendToWeChat({ kqvId, CurrentUserName }: Invitation, hideSheet: () => void) {
  analytics.onWrapperAttrEvent('tap_Share_WeChat', kqvId);
  try {
    const link = (await api.getMyInviteUrl({})).Url;
    if (!link) throw new ShownError(strings('common.fetchError'));
    hideSheet();
    const card = {
      title: strings('contact.wechat_invite_title', { name: inEitherLanguage(CurrentUserName, getLanguage()) }),
      description: strings('contact.wechat_invite_desc'),
      thumbnail: `${config.shareHalvoraIcon}?${OSS_AVATAR_SMALL}`,
      link,
    };
    await weChat.shareLink(card, SHARE_WAY.wechatFriends);
    showRootToast(strings('feeds.shareSuccess'));
  } catch (error) {
    showError(error);
  }
}

/** Offers the ways to invite somebody who has not joined. The screen asks for the address of an e-mail itself. */
export const InviteAction = {
  onShare(invitation: Invitation, inviteByEmail: () => void) {
    const { sms_icon, email_icon, wechat_icon } = Images.invite;
    const sms = {
      type: 'sendToSms',
      icon: sms_icon,
      text: strings('common.share_sms'),
      onPress: () => sendToSms(invitation),
    };
    const sheet = showWays(strings('contact.invite_join'), [
      // Other phones have no composer that takes the text along.
      ...(Platform.OS === 'ios' ? [sms] : []),
      {
        type: 'sendToEmail',
        icon: email_icon,
        text: strings('common.email'),
        onPress: () => ActionSheet.hideWithCallback(inviteByEmail),
      },
      {
        type: 'sendToWeChat',
        icon: wechat_icon,
        text: strings('common.share_wechat'),
        onPress: () => void sendToWeChat(invitation, sheet.hide),
      },
    ]);
  },
};
