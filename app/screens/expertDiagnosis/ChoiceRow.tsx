/*
 * Draws one row that can be chosen: a picture, the caller's content and a tick. The row keeps no
 * state of its own: a press only calls onPress, and the tick changes when the parent passes a new
 * isChosen.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { DimmingPressable } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  /** Whether one can be chosen or several. */
  role: 'radio' | 'checkbox';
  /**
   * Sets both the tick picture and aria-checked, so what a screen reader says agrees with what is
   * drawn.
   */
  isChosen: boolean;
  picture: ReactNode;
  /**
   * Placed in a flexible column between picture and tick, so long content does not push the tick
   * out of the row.
   */
  children: ReactNode;
  onPress: () => void;
  testID: string;
}

/** Somebody to choose, with a tick. */
export function ChoiceRow({ role, isChosen, picture, children, onPress, testID }: Props) {
  useTheme();
  return (
    <DimmingPressable
      testID={testID}
      accessibilityRole={role}
      aria-checked={isChosen}
      opacity={0.6}
      style={choiceStyles.row}
      onPress={onPress}
    >
      {picture}
      <View style={choiceStyles.texts}>{children}</View>
      <Picture
        source={isChosen ? Images.chronicPain.added_patient : Images.chronicPain.add_patient}
        style={choiceStyles.tick}
      />
    </DimmingPressable>
  );
}

/**
 * Exported because line, name, beside and about are not used by the row itself; they are there for
 * the content passed as children. The row has a minimum height, not a fixed one, so it grows with
 * longer content.
 */
export const choiceStyles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  texts: { flex: 1, marginHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  name: { flexShrink: 1, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  beside: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  about: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  tick: { width: 22, height: 22 },
});
