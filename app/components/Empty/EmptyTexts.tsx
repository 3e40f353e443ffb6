import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

/** The headline and the line below it of an empty state. */
export function EmptyTexts({ title, desc }: { title?: string; desc?: string }) {
  useTheme();
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.desc}>{desc}</Text>
    </>
  );
}

const styles = createStyles({
  title: { fontSize: 30, lineHeight: 50, fontWeight: '200', color: '$commonDarkFont' },
  desc: { marginTop: 20, lineHeight: 20, color: '$commonDarkFont2' },
});
