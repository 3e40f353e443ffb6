import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/** Says above a card's title why the card stands here. */
export function CardLabel({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  useTheme();
  return (
    <Text numberOfLines={1} style={[styles.label, style]}>
      {children}
    </Text>
  );
}

const styles = createStyles({
  label: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    height: 18,
    paddingHorizontal: 8,
    borderTopLeftRadius: 9,
    borderTopRightRadius: 9,
    borderBottomRightRadius: 9,
    fontSize: 10,
    lineHeight: 18,
    textAlign: 'center',
    color: ThemeColors.white,
    backgroundColor: '$btnTheme',
  },
});
