import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

/** What a level of a medal asks for, with its number in the theme's colour. */
export function MedalDesc({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) {
  useTheme();
  if (!text) return null;
  const [before, number, after] = /^(\D*)(\d*)(.*)$/s.exec(text)!.slice(1);
  return (
    <Text numberOfLines={4} style={[styles.text, style]}>
      {before}
      <Text style={styles.number}>{number}</Text>
      {after}
    </Text>
  );
}

const styles = createStyles({
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: '$fontColor2' },
  number: { color: '$themeColor' },
});
