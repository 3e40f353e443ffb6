import { Dimensions, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

export interface NumberBadgeProps {
  count?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Laid over the badge of a number above 9, which is wider. */
  plusNumberStyle?: StyleProp<ViewStyle>;
  numberText?: StyleProp<TextStyle>;
}

interface Props extends NumberBadgeProps {
  /** A plain dot in place of the number. */
  dot?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
}

/** Tells on a tab or an icon that something new has come, and how much. */
export function CustomTabBarBadge({ count = 0, dot, dotStyle, containerStyle, plusNumberStyle, numberText }: Props) {
  if (!(count > 0)) return null;
  if (dot) return <View style={[styles.dot, dotStyle]} />;
  return (
    <View style={[styles.number, containerStyle, count > 9 && [styles.wide, plusNumberStyle]]}>
      <Text allowFontScaling={false} style={[styles.text, numberText]}>
        {count > 99 ? '99+' : count}
      </Text>
    </View>
  );
}

const styles = createStyles({
  dot: {
    position: 'absolute',
    top: 3,
    left: Dimensions.get('window').width === 414 ? 58 : 55,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: ThemeColors.danger,
  },
  number: {
    position: 'absolute',
    top: 3,
    left: 52,
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: ThemeColors.danger,
  },
  wide: { width: 25 },
  text: { fontSize: 10, lineHeight: 14, color: ThemeColors.white },
});
