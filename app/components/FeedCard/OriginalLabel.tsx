import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/** Marks an article that was written for this place. */
export function OriginalLabel({ style }: { style?: StyleProp<TextStyle> }) {
  useTheme();
  return (
    <Text allowFontScaling={false} numberOfLines={1} style={[styles.label, style]}>
      {strings('common.original_label')}
    </Text>
  );
}

const styles = createStyles({
  label: {
    zIndex: 1,
    overflow: 'hidden',
    minWidth: 28,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 4,
    borderBottomLeftRadius: 0,
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: ThemeColors.white,
    backgroundColor: ThemeColors.theme,
  },
});
