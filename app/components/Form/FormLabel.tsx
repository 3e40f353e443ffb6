import { memo } from 'react';
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

/** The line above a validated control. */
export const FormLabel = memo(function FormLabel({ label, required }: { label?: string; required?: boolean }) {
  useTheme();
  return (
    <Text style={styles.label}>
      {label}
      {required && '*'}
    </Text>
  );
});

const styles = createStyles({
  label: { minHeight: 20, marginTop: 16, marginBottom: 12, lineHeight: 20, color: '$fontColor2' },
});
