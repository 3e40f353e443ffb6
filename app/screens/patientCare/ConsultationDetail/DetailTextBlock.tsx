/*
 * Draws a title with its text in one of two layouts: side by side with the text aligned right, or
 * as a heading with selectable text below.
 */
import { Text, View } from 'react-native';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  title: string;
  /**
   * A missing text still leaves the title standing, so a caller that wants no block has to leave
   * out the whole component.
   */
  children?: string;
  /** The text stands beside the title instead of below it. */
  isInline?: boolean;
}

export const DetailTextBlock = ({ title, children, isInline }: Props) =>
  isInline ? (
    <View style={[styles.block, styles.row]}>
      <Text style={styles.label}>{title}</Text>
      <Text style={[styles.text, styles.beside]}>{children}</Text>
    </View>
  ) : (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text selectable style={styles.text}>
        {children}
      </Text>
    </View>
  );

/**
 * `beside` follows `text` in the style array, so its line height of 22 replaces 23 and matches
 * that of `label`.
 */
const styles = createStyles({
  block: { paddingVertical: 14, paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  label: { fontSize: 16, lineHeight: 22, color: '$fontColor' },
  title: { marginBottom: 8, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  text: { fontSize: 15, lineHeight: 23, color: '$fontColor2' },
  beside: { flex: 1, marginLeft: 16, lineHeight: 22, textAlign: 'right' },
});
