import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { NumberInput, type NumberInputProps } from '../TextInput/NumberInput';

type Props = Omit<NumberInputProps, 'style' | 'inputStyle' | 'unitStyle' | 'problemStyle'>;

/** A number in large digits above a line, with its unit. */
export function InputAndUnit({ unit, editable = true, ...props }: Props) {
  useTheme();
  const muted = !editable && styles.muted;
  return (
    <NumberInput
      accessibilityLabel={unit}
      {...props}
      unit={unit}
      editable={editable}
      style={styles.field}
      inputStyle={[styles.input, muted]}
      unitStyle={[styles.unit, muted]}
      problemStyle={styles.problem}
    />
  );
}

const styles = createStyles({
  field: { flexShrink: 1, alignItems: 'flex-end' },
  input: {
    width: 64,
    height: 36,
    paddingBottom: 2,
    borderBottomWidth: 1,
    borderColor: '$borderColor2',
    fontSize: 24,
    fontWeight: '500',
    textAlign: 'center',
    textAlignVertical: 'bottom',
    color: '$fontColor',
  },
  unit: { alignSelf: 'flex-end', marginLeft: 6, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  problem: { maxWidth: 140, textAlign: 'right' },
  muted: { color: '$grayDarkFont3' },
});
