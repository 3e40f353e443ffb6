/*
 * Draws one button per translation, marks the one whose text equals the current choice and hands a
 * tapped text to the parent. It keeps no choice of its own, so the mark moves only when the parent
 * passes another selectItem.
 */
import { Text, View } from 'react-native';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { analytics } from '../../../services/analytics';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  words?: readonly string[];
  /** The text of the highlighted one. */
  selectItem: string;
  onPress: (word: string) => void;
}

/** The translations to choose from. */
export function SelectItem({ words, selectItem, onPress }: Props) {
  useTheme();
  // Covers both a missing and an empty list. The theme hook stands above this return, so it runs
  // on every render.
  if (!words?.length) return null;
  const choose = (word: string) => () => {
    analytics.onEvent('tab_word_answer_select');
    onPress(word);
  };
  // The index in the key keeps two equal translations apart as rows. The mark compares texts, so
  // equal ones are highlighted together.
  return (
    <View style={styles.list}>
      {words.map((word, index) => (
        <PressableOpacity
          key={`${index} ${word}`}
          testID={`quiz_option_${index}`}
          opacity={0.7}
          style={[styles.option, word === selectItem && styles.chosen]}
          onPress={choose(word)}
        >
          <Text numberOfLines={2} style={[styles.text, word === selectItem && styles.chosenText]}>
            {word}
          </Text>
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = createStyles({
  list: { gap: 12 },
  option: {
    justifyContent: 'center',
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: 'transparent',
    backgroundColor: '$backgroundThirdColor',
  },
  chosen: { borderColor: '$btnTheme' },
  text: { fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  chosenText: { color: '$btnTheme' },
});
