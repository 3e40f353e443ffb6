/*
 * Provides the rows of a form about how a drug is taken: a group that holds them, a row that opens
 * a choice, and a row for a typed number. None of them keeps a value. Texts come in as props and
 * changes go out through the handlers, so the form's owner holds the state and has to pass each
 * change back in.
 */
import type { ReactNode } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { numberProblem } from '../../utils/numberProblem';
import type { NumberRule } from '../../utils/typedNumber';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { NumberInput } from '../TextInput/NumberInput';

/** Rows that belong together. */
export function InstructionGroup({ children }: { children: ReactNode }) {
  useTheme();
  return <View style={styles.group}>{children}</View>;
}

interface RowProps {
  title: string;
  /** There is no line below the last row of a group. */
  isLast?: boolean;
}

interface SelectProps extends RowProps {
  text?: string;
  /** Without this handler, the row shows a fixed value. */
  onPress?: () => void;
}

/**
 * An empty `text` counts as missing, just like an absent one: the placeholder is shown in a paler
 * colour and is also what the spoken label says. Without `onPress` the row can't be pressed and
 * has no arrow.
 */
export function InstructionSelectRow({ title, text, onPress, isLast }: SelectProps) {
  useTheme();
  // The keyboard goes first, since a number row of the same form may still have the focus and the
  // keyboard would then share the screen with whatever `onPress` opens.
  const open = () => {
    Keyboard.dismiss();
    onPress?.();
  };
  return (
    <View style={[styles.row, isLast && styles.last]}>
      <Text style={styles.title}>{title}：</Text>
      <PressableOpacity
        disabled={!onPress}
        accessibilityLabel={`${title}：${text || strings('opportunity.fundSource_placeholder')}`}
        style={styles.choice}
        onPress={open}
      >
        <Text style={[styles.text, !text && styles.missing]}>
          {text || strings('opportunity.fundSource_placeholder')}
        </Text>
        {onPress ? <Picture source={Images.arrow.gray_arrow} style={styles.arrow} /> : null}
      </PressableOpacity>
    </View>
  );
}

interface NumberProps extends RowProps {
  unit: string;
  /**
   * Decides two things: whether the keyboard offers a decimal separator, and which problem
   * `numberProblem` finds in the typed text.
   */
  rule: NumberRule;
  /**
   * The text as it was typed, not a number, so that an unfinished entry can stay in the field
   * while its problem is shown.
   */
  value: string;
  onChangeText: (text: string) => void;
}

export function InstructionInputRow({ title, unit, rule, value, onChangeText, isLast }: NumberProps) {
  useTheme();
  return (
    <View style={[styles.row, isLast && styles.last]}>
      <Text style={styles.title}>{title}：</Text>
      <NumberInput
        inputMode={rule.decimals ? 'decimal' : 'numeric'}
        accessibilityLabel={`${title} (${unit})`}
        placeholder={strings('prescription.input_placeholder')}
        value={value}
        onChangeText={onChangeText}
        problem={numberProblem(value, rule)}
        unit={unit}
        style={styles.number}
        inputStyle={styles.input}
        unitStyle={styles.unit}
      />
    </View>
  );
}

/**
 * Both kinds of row are 52 high, so a whole row's height can be pressed. `minWidth: 0` lets the
 * input shrink in favour of its unit, and the unit's own minimum width keeps the numbers of
 * different rows in line where the units are short.
 */
const styles = createStyles({
  group: { marginBottom: '$grid', paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  last: { borderBottomWidth: 0 },
  title: { fontSize: 16, lineHeight: 22, color: '$fontColor' },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', minHeight: 52 },
  text: { flexShrink: 1, fontSize: 16, lineHeight: 22, textAlign: 'right', color: '$fontColor2' },
  missing: { color: '$grayDarkFont3' },
  arrow: { width: 14, height: 14, marginLeft: 8 },
  number: { flex: 1, alignItems: 'flex-end' },
  input: { flex: 1, minWidth: 0, height: 52, fontSize: 16, textAlign: 'right', color: '$fontColor2' },
  unit: { minWidth: 22, marginLeft: 8, fontSize: 16, lineHeight: 22, textAlign: 'right', color: '$fontColor2' },
});
