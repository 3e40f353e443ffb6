import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { DimmingPressable } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { buildAudio } from '../../../state/medicalEnglish/medWordConstants';
import type { QuizAnswer, QuizQuestion } from '../../../state/medicalEnglish/wordQuiz';
import { createStyles } from '../../../theme/styleSheet';
import { shuffle } from '../../../utils/lists';
import { Explanation } from './Explanation';
import { SelectItem } from './SelectItem';
import { WordInfo } from './WordInfo';

export interface WordPick extends QuizAnswer {
  isRight: boolean;
}

interface Props {
  item: QuizQuestion;
  /** Off while the page slides in or away: what is tapped then was meant for another word. */
  isCurrent: boolean;
  onSelect: (pick: WordPick) => void;
}

/** One word of a quiz with the translations to choose from. */
export function ExamWordItem({ item, isCurrent, onSelect }: Props) {
  useTheme();
  const { MedWordId, Word, PhoneticAlphabet, Pronunciation, Translation, StandardAnswer, FalseAnswers } = item;
  const [translations] = useState(() =>
    shuffle([StandardAnswer ?? Translation ?? '', ...(Array.isArray(FalseAnswers) ? FalseAnswers : [])]),
  );
  const [selectItem, setSelectItem] = useState('');
  const [visible, setVisible] = useState(false);

  const help = () => {
    setVisible(true);
    analytics.onEvent('tab_quiz_need_help');
  };
  const choose = (Answer: string) => {
    if (!isCurrent) return;
    const isRight = Answer === Translation || Answer === StandardAnswer;
    onSelect({ isRight, MedWordId, Answer });
    setSelectItem(Answer);
    if (!isRight) help();
  };
  const selectAgain = () => {
    setVisible(false);
    setSelectItem('');
    analytics.onEvent('tab_quiz_reset_answer');
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <WordInfo word={Word} phoneticAlphabet={PhoneticAlphabet} url={buildAudio(Pronunciation)} style={styles.word} />
      <SelectItem words={translations} selectItem={selectItem} onPress={choose} />
      <DimmingPressable testID="quiz_help" style={styles.help} onPress={() => isCurrent && help()}>
        <Text style={styles.helpText}>{strings('medWord.need_help')}</Text>
      </DimmingPressable>
      <Explanation item={item} visible={visible} onSelectAgain={selectAgain} />
    </ScrollView>
  );
}

const styles = createStyles({
  page: { flexGrow: 1, padding: 16 },
  word: { marginTop: 16, marginBottom: 32 },
  help: { alignSelf: 'center', justifyContent: 'center', height: 44, marginTop: 'auto', paddingHorizontal: 20 },
  helpText: { fontSize: 15, lineHeight: 20, color: '$btnTheme' },
});
