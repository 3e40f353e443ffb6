import { Text, View } from 'react-native';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { analytics, ANALYTICS_EVENT } from '../../services/analytics';
import { SEND_TO_HALVORA_FRIEND } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { sendToChats } from './sendToChats';
import { sendToWeChat, sendToWeChatCircle } from './sendToWeChat';
import type { Share } from './ShareAction';

export { sendToWeChat, sendToWeChatCircle };

const forMembers = (send: (share: Share) => void) => authDecorator(send, { onRefused: ActionSheet.hide });

const sendToFeed = forMembers(({ data }) => {
  ActionSheet.hideWithCallback(() => openScene('addFeed', { shareFeed: true, shareData: data }));
  analytics.onWrapperAttrEvent(ANALYTICS_EVENT.tap_Share_ToFeed.eventId, data?.FeedItemId);
});

const sendToHalvoraFriend = forMembers(({ data, shareType }) => {
  sendToChats(data, shareType);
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

const ROW_HEIGHT = 129;

/** Opens the sheet with the ways in which an item can be shared. */
export const showShareSheet = (share: Share) =>
  ActionSheet.show({
    cancelVerticalSpace: 0,
    itemTitles: [strings('contact.share')],
    realItemsPartHeight: ROW_HEIGHT,
    renderItems: () => (
      <View accessibilityLabel={strings('contact.share')} style={styles.row}>
        {waysOf(share).map(({ type, icon, text, send }) => (
          <PressableOpacity key={type} testID={type} hitSlop={8} style={styles.way} onPress={() => send(share)}>
            <Picture source={icon} style={styles.icon} />
            <Text style={styles.text}>{text}</Text>
          </PressableOpacity>
        ))}
      </View>
    ),
  });

const styles = createStyles({
  row: {
    flexDirection: 'row',
    height: ROW_HEIGHT,
    paddingLeft: 28,
    paddingVertical: 30,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: '$actionSheetBack',
  },
  way: { alignItems: 'center', marginRight: 28 },
  icon: { width: 42, height: 42 },
  text: { marginTop: 10, fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$fontColor2' },
});
