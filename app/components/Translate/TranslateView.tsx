import { Pressable, type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  pressTranslate?: () => void;
  translating?: boolean;
  /** The translation is shown, and the text before it can be had again. */
  viewOriginal?: boolean;
  translateTextStyle?: StyleProp<TextStyle>;
  customStyles?: { translateContainer?: StyleProp<ViewStyle> };
}

/** The small text button under a text in another language. */
export function TranslateView({ pressTranslate, translating, viewOriginal, translateTextStyle, customStyles }: Props) {
  useTheme();
  useLanguage();
  const label = viewOriginal ? strings('common.original') : strings('common.translate');
  return (
    <Pressable
      testID="translate"
      accessibilityRole="button"
      disabled={translating}
      hitSlop={8}
      style={[styles.row, customStyles?.translateContainer]}
      onPress={pressTranslate}
    >
      <Text style={[styles.text, translateTextStyle]}>{translating ? strings('common.translating') : label}</Text>
    </Pressable>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', paddingTop: 8, paddingRight: 10 },
  text: { fontSize: 12, color: '$themeDarkFont2' },
});
