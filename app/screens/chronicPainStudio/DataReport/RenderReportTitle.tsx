/*
 * Draws a heading row with a coloured mark, a title of one line and optional further content.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

/** The title of a card; what else stands in its row comes after it. */
export function RenderReportTitle({ title, children }: { title: string; children?: ReactNode }) {
  useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.mark} />
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * `flex: 1` lets the title take the free width, which pushes the children to the right end and
 * cuts a long title short. `fontWeight` stands after the spread font style, so it wins over a
 * weight from there.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', height: 44, marginTop: 12 },
  mark: { width: 4, height: 14, marginRight: 8, borderRadius: 2, backgroundColor: '$themeColor' },
  title: { flex: 1, ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, fontWeight: '600', color: '$fontColor' },
});
