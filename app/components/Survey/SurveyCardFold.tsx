/*
 * Draws one question in a bordered box, or nothing if it has no kind here or is a heading. The
 * props pass through unchanged, so the parent decides on disabled and on where an answer goes.
 */
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { ANSWER_INPUTS } from './answerInputs';
import { drawnKindBelowOption } from './questionKinds';
import type { QuestionProps } from './questionProps';

/** One of the questions below an option. */
export function SurveyCardFold(question: Omit<QuestionProps, 'questionType'>) {
  useTheme();
  // Uses its own rule for the kind, apart from the one SurveyCard uses for questions standing
  // directly on a card.
  const kind = drawnKindBelowOption(question.data);
  if (!kind || kind === 'Section') return null;
  const { Input, caption } = ANSWER_INPUTS[kind];
  return (
    <View style={styles.fold}>
      <Input {...question} questionType={strings(caption)} />
    </View>
  );
}

const styles = createStyles({
  fold: {
    marginVertical: 8,
    borderWidth: 0.5,
    borderColor: '$borderColor2',
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
});
