/*
 * Lists options in a sheet and reports the one that is pressed. Both forms of `list` become pairs
 * of value and word, so the rows need not tell them apart. A choice doesn't close the sheet; its
 * owner does that in `onSelect`.
 */
import { ScrollView, Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { PickerSheet } from './PickerSheet';

const ROW_HEIGHT = 54;
/**
 * Six rows of 54. Three options make the list 162 high, while eight would need 432 and scroll
 * within 324.
 */
const MOST_HEIGHT = 324;

interface Props {
  visible: boolean;
  title: string;
  onHide: () => void;
  /** Words, or words by their keys. */
  list: readonly string[] | Record<string, string>;
  /** Gets the word, or its key. */
  onSelect: (value: string) => void;
}

/** One choice of several, from a sheet at the foot of the screen. */
export function OptionListModal({ visible, title, onHide, list, onSelect }: Props) {
  useTheme();
  // A plain word is its own value. The values also serve as React keys, so a list must not hold
  // the same word twice.
  const options = Array.isArray(list) ? list.map((word) => [word, word]) : Object.entries(list);
  return (
    <PickerSheet visible={visible} label={title} onHide={onHide}>
      <ScrollView style={{ height: Math.min(MOST_HEIGHT, ROW_HEIGHT * options.length) }}>
        {options.map(([value, word]) => (
          <PressableOpacity key={value} style={styles.row} onPress={() => onSelect(value)}>
            <Text style={styles.word}>{word}</Text>
          </PressableOpacity>
        ))}
      </ScrollView>
    </PickerSheet>
  );
}

const styles = createStyles({
  row: {
    justifyContent: 'center',
    height: ROW_HEIGHT,
    marginHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  word: { fontSize: 16, lineHeight: 22, color: '$fontColor2' },
});
