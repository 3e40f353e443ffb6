/*
 * Lays out one row, with a label and an optional one-line description on the left and the caller's
 * control on the right. The row keeps no state and never touches the control: `disabled` only
 * pales the label here, so the caller has to disable the control as well.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  label: string;
  /**
   * An empty text counts as none: `Boolean(desc)` is false for it, so no blank second line takes
   * up height.
   */
  desc?: string;
  disabled?: boolean;
  /** Stands at the end of the row. */
  rightComponent: ReactNode;
}

/** One setting of a service. */
export function ServiceSettingItem({ label, desc, disabled, rightComponent }: Props) {
  useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={[styles.label, disabled && styles.muted]}>{label}</Text>
        {Boolean(desc) && (
          <Text numberOfLines={1} style={styles.desc}>
            {desc}
          </Text>
        )}
      </View>
      {rightComponent}
    </View>
  );
}

const styles = createStyles({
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
