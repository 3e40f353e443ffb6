/*
 * Draws a hairline on a strip of the rows' background colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  style?: StyleProp<ViewStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
  /** Lists tell which row stands above. */
  leadingItem?: unknown;
}

/** The line between rows of categories and medicines. */
export function ItemSeparator({ style, separatorStyle }: Props) {
  useTheme();
  return (
    <View style={[styles.ground, style]}>
      <View style={[styles.line, separatorStyle]} />
    </View>
  );
}

/**
 * The line starts 16 points in, level with the titles of the rows. The ground fills that gap, so
 * whatever lies behind the list doesn't show through there.
 */
const styles = createStyles({
  ground: { backgroundColor: '$backgroundThirdColor' },
  line: { height: StyleSheet.hairlineWidth, marginLeft: 16, backgroundColor: '$borderColor2' },
});
