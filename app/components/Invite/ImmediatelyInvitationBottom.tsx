import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { getSafeAreaInset } from '../../platform/screen';
import { strings } from '../../services/translations';
import { invite } from '../../theme/images/member';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

const ICON_SIZE = 40;
const BUTTON_WIDTH = 108;

interface Props {
  onShareWeChat: () => void;
  onShareWeChatCircle: () => void;
  saveLocal: () => void;
  weChatToFriends?: string;
  weChatToCircle?: string;
  saveToLocal?: string;
  style?: StyleProp<ViewStyle>;
}

/** The bar below a picture: sends it to WeChat, or keeps it. */
export function ImmediatelyInvitationBottom({
  onShareWeChat,
  onShareWeChatCircle,
  saveLocal,
  weChatToFriends = strings('invite.wechat_friends'),
  weChatToCircle = strings('invite.wechat_circle'),
  saveToLocal = strings('invite.save_image'),
  style,
}: Props) {
  useTheme();
  const button = (testID: string, source: PictureSource, label: string, onPress: () => void) => (
    <PressableOpacity testID={testID} style={styles.button} onPress={onPress}>
      <Picture source={source} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </PressableOpacity>
  );
  return (
    <View style={[styles.bar, style]}>
      {button('share_wechat', invite.weChat_friend, weChatToFriends, onShareWeChat)}
      {button('share_wechat_circle', invite.weChat_circle, weChatToCircle, onShareWeChatCircle)}
      {button('save_picture', invite.save_local, saveToLocal, saveLocal)}
    </View>
  );
}

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 24,
    // The icons keep 48 from the sides; their longer labels reach into that.
    paddingHorizontal: 48 - (BUTTON_WIDTH - ICON_SIZE) / 2,
    paddingBottom: 24 + getSafeAreaInset().bottom,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: '$backgroundThirdColor',
    shadowColor: '$shadowColor',
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.1,
    shadowRadius: 8,
    elevation: 8,
  },
  button: { width: BUTTON_WIDTH, alignItems: 'center' },
  icon: { width: ICON_SIZE, height: ICON_SIZE, borderRadius: ICON_SIZE / 2 },
  label: { marginTop: 13, fontSize: 12, textAlign: 'center', color: '$commonDarkFont' },
});
