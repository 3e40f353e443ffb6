/*
 * Draws a pressable icon with a badge over it, fed by two values of the `notification` state: the
 * message count and the flag for bell alerts. Both go to the badge as they are, together with
 * separate styles for number, large number and dot. A caller can replace the icon and the target,
 * and the target runs through `authDecorator` either way.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { MessageAlertBadge } from '../../components/Badge/MessageAlertBadge';
import { Picture, type PictureProps, type PictureSource } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { icon } from '../../theme/images/icon';
import { createStyles } from '../../theme/styleSheet';

const chatIcon = icon(require('lucide-static/icons/message-circle-more.svg'), '$fontColor2');
const openMessages = () => openScene('message');

interface Props {
  imageSource?: PictureSource;
  onPress?: () => void;
  iconStyle?: PictureProps['style'];
  containerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  /** For a number above 9. */
  largeBadgeStyle?: StyleProp<ViewStyle>;
  dotBadgeStyle?: StyleProp<ViewStyle>;
}

/** The way to the messages, with the number of unread ones or a dot for new alerts. */
export function MessageAlert({
  imageSource = chatIcon,
  onPress = openMessages,
  iconStyle,
  containerStyle,
  badgeStyle,
  largeBadgeStyle,
  dotBadgeStyle,
}: Props) {
  // Neither result is used here. `strings` in the label is a plain call that cannot make React
  // render again by itself.
  useTheme();
  useLanguage();
  // Two selectors, each giving a plain value: one selector building an object of both would return
  // a new reference on each run and render needlessly.
  const messageCount = useSelector(({ notification }: RootState) => notification.messageCount);
  const hasNewBellAlerts = useSelector(({ notification }: RootState) => notification.hasNewBellAlerts);
  // With 3 messages the label ends in "3"; with 0 the `||` gives an empty text and `trim` drops
  // the space left over.
  return (
    <PressableOpacity
      testID="message_alert"
      accessibilityLabel={`${strings('tab.msg')} ${messageCount || ''}`.trim()}
      style={[styles.button, containerStyle]}
      onPress={authDecorator(onPress)}
    >
      <Picture source={imageSource} style={[styles.icon, iconStyle]} />
      <MessageAlertBadge
        messageCount={messageCount}
        hasNewBellAlerts={hasNewBellAlerts}
        containerStyle={[styles.badge, badgeStyle]}
        plusNumberStyle={largeBadgeStyle}
        dotStyle={[styles.dot, dotBadgeStyle]}
      />
    </PressableOpacity>
  );
}

/**
 * The icon of 24 sits centred in the box of 44, from 10 to 34. Styles of the caller come later in
 * each array and win.
 */
const styles = createStyles({
  button: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginLeft: 4, marginRight: -10 },
  icon: { width: 24, height: 24 },
  badge: { top: 3, left: 24 },
  dot: { top: 8, left: 30 },
});
