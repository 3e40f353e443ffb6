import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  title: string;
  /** Of the mark; by default that of the theme. */
  colour?: string;
  children?: ReactNode;
}

/** The title of a card with a short bar before it; what else stands in its row comes after it. */
export function MarkedTitle({ title, colour, children }: Props) {
  useTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.mark, colour && { backgroundColor: colour }]} />
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginTop: 12 },
  mark: { width: 4, height: 14, marginRight: 8, borderRadius: 2, backgroundColor: '$themeColor' },
  title: { flex: 1, ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, fontWeight: '600', color: '$fontColor' },
});
