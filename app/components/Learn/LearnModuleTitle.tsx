import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  title: string;
  desc?: string;
  /** Stands on the right. */
  children?: ReactNode;
}

/** The title of a section of the learning centre, with the period that its figures are of. */
export function LearnModuleTitle({ title, desc, children }: Props) {
  useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {Boolean(desc) && <Text style={styles.desc}>{desc}</Text>}
      </View>
      {children}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 20, marginBottom: 12 },
  texts: { flex: 1 },
  title: { fontSize: 16, lineHeight: 22, ...FontStyles.style.bold, color: '$fontColor' },
  desc: { marginTop: 2, fontSize: 12, lineHeight: 17, color: '$grayDarkFont2' },
});
