import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { MessageAlertBadge } from './MessageAlertBadge';
import { withNews } from './withNews';

interface Props {
  imageSource: PictureSource;
  /** What a screen reader says for the icon. */
  label?: string;
  onPress?: () => void;
  hasNewBellAlerts?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: PictureProps['style'];
  testID?: string;
}

/** An icon button for members, with a red dot while there is something new behind it. */
export function IconWithAlert({
  imageSource,
  label,
  onPress,
  hasNewBellAlerts,
  containerStyle,
  iconStyle,
  testID,
}: Props) {
  useTheme();
  return (
    <PressableOpacity
      testID={testID}
      accessibilityLabel={withNews(label, hasNewBellAlerts)}
      style={[styles.button, containerStyle]}
      onPress={authDecorator(() => onPress?.())}
    >
      <Picture source={imageSource} tintColor={styleVariable('$fontColor2')} style={[styles.icon, iconStyle]} />
      <MessageAlertBadge messageCount={0} hasNewBellAlerts={hasNewBellAlerts} dotStyle={styles.dot} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  button: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 18, paddingVertical: 3 },
  icon: { width: 24, height: 24 },
  dot: { top: 8, left: 34 },
});
