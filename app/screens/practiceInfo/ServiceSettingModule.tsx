import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { ServiceSettingItem } from './ServiceSettingItem';

interface Row extends Omit<ComponentProps<typeof ServiceSettingItem>, 'rightComponent'> {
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
      {rows.map(({ renderControl, ...row }) => (
        <ServiceSettingItem key={row.label} {...row} rightComponent={renderControl(`${title}: ${row.label}`)} />
      ))}
    </View>
  );
}

const styles = createStyles({
  module: { marginTop: '$grid', paddingHorizontal: 20, backgroundColor: '$backgroundThirdColor' },
  title: { paddingTop: 16, paddingBottom: 8, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  muted: { color: '$disabledFontDarkFont4' },
});
