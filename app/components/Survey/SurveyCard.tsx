/*
 * Draws the questions of one card, skipping hidden ones and those without a drawn kind. Each
 * remaining question becomes a heading or the input that ANSWER_INPUTS holds for its kind. Answers
 * travel up through onAnswer with the place of their question, and the card keeps no copy, so new
 * answers must arrive in a new card.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SurveyChoice } from '../../state/chronicPain/surveyRecords';
import { createStyles } from '../../theme/styleSheet';
import { ANSWER_INPUTS } from './answerInputs';
import { OptionSubQuestions } from './OptionSubQuestions';
import { drawnKindOf, isAutomatic, namesMultipleChoice } from './questionKinds';
import type { StoreAnswer, SurveyMode } from './questionProps';
import { SurveyGroup } from './SurveyGroup';
import { SurveyHeader } from './SurveyHeader';
import type { ShownCard, ShownQuestion } from './surveyRules';

interface Props extends SurveyMode {
  /**
   * The card's position in the whole survey, which becomes the first half of each answer's place.
   */
  index: number;
  card: ShownCard;
  /**
   * memo compares this by identity: a new function on each render of the parent would redraw every
   * card.
   */
  onAnswer: StoreAnswer;
}

/** Questions that are shown together. */
export const SurveyCard = memo(function SurveyCard({ index, card, onAnswer, ...mode }: Props) {
  useTheme();
  const language = useLanguage();
  // The place is fixed before anything is left out. If question 0 is hidden, question 1 is drawn
  // first but still answers as question 1.
  const drawn = card.Questions.flatMap((data, question) => {
    const kind = data.QuestionHidden ? undefined : drawnKindOf(data);
    return kind ? [{ data, kind, place: { card: index, question } }] : [];
  });
  // Must stay below the hooks, which have to run on every render.
  if (!drawn.length) return null;
  // A card with nothing but a heading drops the bottom padding and tells the header that it is
  // empty.
  const isHeadingAlone = drawn.length === 1 && drawn[0].data.QuestionType === 'Section';

  /** In a template several options can be tried out, and only those. */
  const isDisabled = (data: ShownQuestion) =>
    (mode.disabled && !(mode.isNormal && namesMultipleChoice(data))) || isAutomatic(data);

  return (
    <View style={[styles.card, !isHeadingAlone && styles.withQuestions]}>
      {drawn.map(({ data, kind, place }, order) => {
        if (kind === 'Section') {
          return (
            <SurveyHeader
              key={place.question}
              questionType={strings('survey.all')}
              label={inEitherLanguage(data.QuestionText, language)}
              ordinal={data.Serial}
              required={data.Required}
              hiddenOpt
              isEmpty={isHeadingAlone}
            />
          );
        }
        // Headings have returned by now, so the kind left is one with an input.
        const { Input, caption } = ANSWER_INPUTS[kind];
        const props = {
          ...mode,
          data,
          ordinal: data.Serial,
          questionType: strings(caption),
          disabled: isDisabled(data),
          // Binds the place here, so that an input hands over just its answer.
          onChange: (answer: Parameters<StoreAnswer>[1]) => onAnswer(place, answer),
        };
        // Only SurveyGroup gets the props for a top line and for questions below its options.
        if (Input !== SurveyGroup) return <Input key={place.question} {...props} />;
        // The order counts drawn questions from 0, so the first two get no line and the third is
        // the first that can.
        return (
          <SurveyGroup
            key={place.question}
            {...props}
            isShowTopLine={order > 1}
            renderBelow={(option: SurveyChoice) => (
              <OptionSubQuestions {...mode} owner={data} option={option} onAnswer={onAnswer} />
            )}
          />
        );
      })}
    </View>
  );
});

const styles = createStyles({
  card: { marginBottom: 12, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  withQuestions: { paddingBottom: 8 },
});
