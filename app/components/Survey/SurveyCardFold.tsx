import { createContext, useContext } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { SurveyChoice } from '../../state/chronicPain/surveyRecords';
import { createStyles } from '../../theme/styleSheet';
import { ANSWER_INPUTS } from './answerInputs';
import { drawnKindBelowOption } from './questionKinds';
import type { StoreAnswer, SurveyMode } from './questionProps';
import { type Cards, type ShownQuestion, subQuestionsOf } from './surveyRules';

/** All cards of the survey: what stands below an option can come from any of them. */
export const CardsContext = createContext<Cards>([]);

interface Props extends SurveyMode {
  owner: ShownQuestion;
  option: SurveyChoice;
  onAnswer: StoreAnswer;
}

/** The questions that belong below a chosen option. */
export function SurveyCardFold({ owner, option, disabled, onAnswer, ...mode }: Props) {
  useTheme();
  const cards = useContext(CardsContext);
  return subQuestionsOf(cards, owner, option).map(({ isLoose, ...place }, index) => {
    const question = cards[place.card].Questions[place.question];
    const kind = drawnKindBelowOption(question);
    if (!kind || kind === 'Section') return null;
    const { Input, caption } = ANSWER_INPUTS[kind];
    return (
      <View key={`${place.card} ${place.question}`} style={styles.fold}>
        <Input
          {...mode}
          data={question}
          ordinal={index + 1}
          questionType={strings(caption)}
          disabled={disabled || isLoose}
          onChange={(answer) => {
            if (!isLoose) onAnswer(place, answer);
          }}
        />
      </View>
    );
  });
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
