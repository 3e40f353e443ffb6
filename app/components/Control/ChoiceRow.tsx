import type { ReactNode } from 'react';
import { type PressableProps, Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { DimmingPressable, PressableOpacity } from '../Pressable/PressableOpacity';

interface Props extends Pick<PressableProps, 'accessibilityRole' | 'aria-checked' | 'testID'> {
  text: string;
  numberOfLines?: number;
  /** Cannot be chosen now. */
  isPale?: boolean;
  /** Before the text. */
  mark?: ReactNode;
  /** At the right end. */
  children?: ReactNode;
  /** Quick presses all count, as for something that is switched on and off. */
  isToggle?: boolean;
  onPress: () => void;
}

/** A row of a page on which something is chosen. */
export function ChoiceRow({ text, numberOfLines = 1, isPale, mark, children, isToggle, ...props }: Props) {
  useTheme();
  const Touchable = isToggle ? DimmingPressable : PressableOpacity;
  return (
    <Touchable {...props} style={styles.row}>
      {mark}
      <Text numberOfLines={numberOfLines} style={[styles.text, isPale && styles.pale]}>
        {text}
      </Text>
      {children}
    </Touchable>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  text: { flex: 1, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  pale: { color: '$grayDarkFont3' },
});
