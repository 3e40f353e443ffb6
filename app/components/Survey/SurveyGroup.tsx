/*
 * Draws a choice question from top to bottom: its header, its picture, one ChoiceOption for each
 * choice and, where it applies, a text box. It keeps no state, so what is shown comes from the
 * question in the props. The options get onChange as it is, while typed text first goes through
 * enterText, which builds the answer from the question and the text. What renderBelow returns for
 * an option is left to ChoiceOption to place.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SurveyChoice } from '../../state/chronicPain/surveyRecords';
import { createStyles } from '../../theme/styleSheet';
import { AnswerBox } from './AnswerBox';
import { ChoiceOption } from './ChoiceOption';
import { choiceKindOf } from './questionKinds';
import { QuestionPicture } from './QuestionPicture';
import type { QuestionProps } from './questionProps';
import { SurveyHeader } from './SurveyHeader';
import { enterText } from './surveyRules';

interface Props extends QuestionProps {
  isShowTopLine?: boolean;
  /** What belongs below an option once it is chosen. */
  renderBelow?: (option: SurveyChoice) => ReactNode;
}

/**
 * Kept outside the component so that the default for renderBelow is the same function on each
 * render.
 */
const nothing = () => null;

/** A question with options to choose from. */
export function SurveyGroup(props: Props) {
  useTheme();
  const { data, ordinal, questionType, disabled, isNormal, isShowTopLine, onChange, renderBelow = nothing } = props;
  const label = inEitherLanguage(data.QuestionText, useLanguage());
  // Must stay below useTheme and useLanguage, since React needs the same hooks to run on each
  // render. One choice kind among style, type and answer type is enough: QuestionType
  // 'SingleChoice' passes even if AnswerType is 'Text'.
  if (!choiceKindOf(data)) return null;
  const { AnswerText, AllowEnterTextLabel } = data;
  // Decides whether the box can be edited, not whether it is drawn. A box with text already in it
  // is also drawn when this is false, but read-only, so a disabled survey still shows what was
  // typed and leaves out an empty box.
  const takesText = Boolean(AllowEnterTextLabel) && !disabled && !isNormal;
  return (
    <>
      <SurveyHeader
        questionType={questionType}
        label={label}
        ordinal={ordinal}
        required={data.Required}
        level={data.Level}
        isShowTopLine={isShowTopLine}
      />
      <QuestionPicture data={data} height={120} />
      <View style={styles.options}>
        {(data.Choices ?? []).map((option, index) => (
          <ChoiceOption
            key={index}
            question={data}
            option={option}
            disabled={disabled}
            isNormal={isNormal}
            onChange={onChange}
            renderBelow={renderBelow}
          />
        ))}
        {(takesText || Boolean(AnswerText)) && (
          <AnswerBox
            testID={`survey_text_${data.Code}`}
            accessibilityLabel={label}
            editable={takesText}
            value={AnswerText ?? ''}
            placeholder={strings('chat.surveyHint')}
            onChangeText={(text) => onChange(enterText(data, text))}
          />
        )}
      </View>
    </>
  );
}

const styles = createStyles({
  options: { paddingHorizontal: 16, paddingVertical: 8 },
});
