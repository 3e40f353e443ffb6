import { createContext, useContext } from 'react';
import type { SurveyChoice } from '../../state/chronicPain/surveyRecords';
import type { StoreAnswer, SurveyMode } from './questionProps';
import { SurveyCardFold } from './SurveyCardFold';
import { type Cards, type ShownQuestion, subQuestionsOf } from './surveyRules';

/** All cards of the survey: what stands below an option can come from any of them. */
export const CardsContext = createContext<Cards>([]);

interface Props extends SurveyMode {
  owner: ShownQuestion;
  option: SurveyChoice;
  onAnswer: StoreAnswer;
}

/** The questions that belong below a chosen option. */
export function OptionSubQuestions({ owner, option, disabled, onAnswer, ...mode }: Props) {
  const cards = useContext(CardsContext);
  return subQuestionsOf(cards, owner, option).map(({ isLoose, ...place }, index) => (
    <SurveyCardFold
      key={`${place.card} ${place.question}`}
      {...mode}
      data={cards[place.card].Questions[place.question]}
      ordinal={index + 1}
      disabled={disabled || isLoose}
      onChange={(answer) => {
        if (!isLoose) onAnswer(place, answer);
      }}
    />
  ));
}
