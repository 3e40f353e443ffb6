import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { openWebPage } from '../platform/openWebPage';
import { icon } from '../theme/images/icon';
import { createStyles } from '../theme/styleSheet';
import { Picture } from './Picture/Picture';
import { PressableOpacity } from './Pressable/PressableOpacity';

interface Props {
  url?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
}

const linkIcon = icon(require('lucide-static/icons/link.svg'), '$themeColor');

/** A web link on a line of its own, as its member typed it. */
export function UrlText({ url, containerStyle }: Props) {
  useTheme();
  if (!url) return null;
  return (
    <PressableOpacity
      accessibilityRole="link"
      hitSlop={10}
      style={[styles.line, containerStyle]}
      onPress={() => openWebPage(url)}
    >
      <Picture source={linkIcon} style={styles.icon} />
      <Text numberOfLines={1} style={styles.text}>
        {url}
      </Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%', marginTop: 5 },
  icon: { width: 12, height: 12, marginRight: 4 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: '$themeColor' },
});
