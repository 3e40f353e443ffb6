import { ScrollView, Text, View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { MaskedModal } from '../../../components/Modal/MaskedModal';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { academyType } from '../../../state/academy/contentTypes';
import { buildAudio } from '../../../state/medicalEnglish/medWordConstants';
import type { QuizQuestion } from '../../../state/medicalEnglish/wordQuiz';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useBookmark } from '../../../utils/useBookmark';
import { WordInfo } from './WordInfo';

interface TextsProps {
  explanation?: QuizQuestion['Explanation'];
  correct?: string;
}

/** The right translation, and what the word means. */
export const RenderRelanation = ({ explanation = {}, correct = '' }: TextsProps) => (
  <ScrollView style={styles.texts}>
    <Text style={styles.correct}>{correct}</Text>
    <Text style={styles.text}>{explanation.zh}</Text>
    <Text style={styles.text}>{explanation.en}</Text>
  </ScrollView>
);

interface Props {
  item: QuizQuestion;
  visible: boolean;
  /** Back to the translations. */
  onSelectAgain: () => void;
}

/** Helps whoever does not know a word of the quiz. */
export function Explanation({ item, visible, onSelectAgain }: Props) {
  useTheme();
  const bookmark = useBookmark(academyType.MedWord, item.MedWordId, {
    BookmarkId: item.BookmarkId,
    onChange: (BookmarkId) => analytics.onEvent(BookmarkId ? 'tab_quiz_bookmark_word' : 'tab_quiz_unbookmark_word'),
  });
  return (
    <MaskedModal visible={visible} label={item.Word} onPressMask={onSelectAgain}>
      <View style={styles.box}>
        <View style={styles.header}>
          <WordInfo
            word={item.Word}
            phoneticAlphabet={item.PhoneticAlphabet}
            url={buildAudio(item.Pronunciation)}
            style={styles.word}
          />
          <PressableOpacity
            testID="quiz_bookmark"
            accessibilityLabel={strings(bookmark.isBookmarked ? 'common.bookmarked' : 'common.bookmark')}
            style={styles.bookmark}
            onPress={bookmark.press}
          >
            <Picture
              source={bookmark.isBookmarked ? Images.word.quiz_bookmarked : Images.word.quiz_bookmark}
              style={styles.bookmarkIcon}
            />
          </PressableOpacity>
        </View>
        <RenderRelanation explanation={item.Explanation} correct={item.Translation} />
        <CommonButton testID="quiz_select_again" containerStyle={styles.button} onPress={onSelectAgain}>
          {strings('medWord.select_again')}
        </CommonButton>
      </View>
    </MaskedModal>
  );
}

const styles = createStyles({
  box: { width: '88%', maxWidth: 400, padding: 20, borderRadius: 16, backgroundColor: '$backgroundThirdColor' },
  header: { flexDirection: 'row' },
  word: { flex: 1 },
  bookmark: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginTop: -4, marginRight: -10 },
  bookmarkIcon: { width: 24, height: 24 },
  texts: { height: 280, marginVertical: 16 },
  correct: { ...FontStyles.style.bold, fontSize: 18, lineHeight: 26, color: '$btnTheme' },
  text: { marginTop: 12, fontSize: 15, lineHeight: 24, color: '$fontColor2' },
  button: { flex: 0, height: 44, borderRadius: 22 },
});
