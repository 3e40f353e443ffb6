/*
 * Lists one group of quiz words under a header with its count, and opens the details of a word on
 * a tap. The caller uses it once for the wrong and once for the right words, each with its own
 * count and rows.
 */
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { ResultWordRow } from '../../../state/medicalEnglish/wordQuiz';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

interface TextProps {
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/**
 * A line limit of 0 means no limit in React Native, so a text is cut only where the caller asks
 * for it.
 */
const CommonText = ({ text, style, textStyle, numberOfLines = 0 }: TextProps) => (
  <View style={style}>
    <Text numberOfLines={numberOfLines} style={textStyle}>
      {text}
    </Text>
  </View>
);

interface Props {
  text: string;
  number?: number;
  total?: number;
  data?: readonly ResultWordRow[];
}

/** The words that were answered right, or wrong. */
export function ResultWordList({ text, number, total = 0, data }: Props) {
  useTheme();
  // A missing count and a count of 0 both hide the group, header included.
  if (!number) return null;
  // The header takes its numbers from the counts and not from the rows: 3 of 10 words reads (3/10)
  // even if no rows came along. The id of a word serves as its key, so it has to be unique within
  // the group.
  return (
    <View style={styles.list}>
      <Text accessibilityRole="header" style={styles.header}>{`${text} (${number}/${total})`}</Text>
      {data?.map(({ EntityId, Word, PhoneticAlphabet, Translation }) => (
        <PressableOpacity
          key={EntityId}
          testID={`result_word_${EntityId}`}
          opacity={0.6}
          style={styles.row}
          onPress={() => openScene('medWordDetail', { kqvId: EntityId, hideRightBtn: true })}
        >
          <CommonText text={Word} numberOfLines={1} textStyle={styles.word} />
          <View style={styles.line}>
            <CommonText text={PhoneticAlphabet} numberOfLines={1} style={styles.sound} textStyle={styles.quiet} />
            <CommonText text={Translation} numberOfLines={1} style={styles.translation} textStyle={styles.quiet} />
          </View>
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * The spelling takes at most 168 points and the translation gets the rest of the line, so a long
 * spelling is cut before it can crowd out the translation. The line above each row also parts the
 * first one from the header.
 */
const styles = createStyles({
  list: {
    marginTop: 16,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: '$backgroundThirdColor',
  },
  header: { paddingVertical: 14, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  row: { paddingVertical: 12, borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  word: { fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  line: { flexDirection: 'row', marginTop: 4 },
  sound: { maxWidth: 168, marginRight: 16 },
  translation: { flex: 1 },
  quiet: { fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
});
