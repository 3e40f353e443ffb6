import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

interface Row {
  label: string;
  desc?: string;
  disabled?: boolean;
  /** Gets the name by which a screen reader tells it from the same control of another service. */
  renderControl: (name: string) => ReactNode;
}

/** Settings that belong together. Its title is as pale as the rows when none of them can be used. */
export function ServiceSettingModule({ title, rows }: { title: string; rows: Row[] }) {
  useTheme();
  return (
    <View style={styles.module}>
      <Text accessibilityRole="header" style={[styles.title, rows.every(({ disabled }) => disabled) && styles.muted]}>
        {title}
      </Text>
      {rows.map(({ label, desc, disabled, renderControl }) => (
        <View key={label} style={styles.row}>
          <View style={styles.texts}>
            <Text style={[styles.label, disabled && styles.muted]}>{label}</Text>
            {Boolean(desc) && (
              <Text numberOfLines={1} style={styles.desc}>
                {desc}
              </Text>
            )}
          </View>
          {renderControl(`${title}: ${label}`)}
        </View>
      ))}
    </View>
  );
}

const styles = createStyles({
  module: { marginTop: '$grid', paddingHorizontal: 20, backgroundColor: '$backgroundThirdColor' },
  title: { paddingTop: 16, paddingBottom: 8, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingVertical: 10,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
  },
  texts: { flex: 1, marginRight: 16 },
  label: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  desc: { marginTop: 2, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  muted: { color: '$disabledFontDarkFont4' },
});
