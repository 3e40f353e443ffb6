/*
 * Draws one option of a question as a row, and below it the sub-options and extras that belong to
 * it. The chosen state is read from the question, and a press or typed text goes out through
 * onChange as a new answer, so a change shows only once the parent passes the changed question
 * back. Only the folding is kept here. Sub-options are drawn by the same component, with the same
 * props except the option.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SurveyAnswer, SurveyChoice } from '../../state/chronicPain/surveyRecords';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { AnswerBox } from './AnswerBox';
import { isMultiple } from './questionKinds';
import { chooseOption, fillIn, isChosen, type ShownQuestion } from './surveyRules';

/**
 * Fades in from left to right in one colour; the first stop has the same red, green and blue, so
 * that only the opacity changes.
 */
const HIGHLIGHT = ['rgba(7, 191, 227, 0)', 'rgba(7, 191, 227, 0.3)'] as const;

interface Props {
  question: ShownQuestion;
  option: SurveyChoice;
  disabled: boolean;
  /** In a template no option looks chosen or left out. */
  isNormal: boolean;
  /**
   * Gets the answer built by chooseOption or fillIn from the whole question, not just this
   * option's label.
   */
  onChange: (answer: SurveyAnswer) => void;
  /** Stands below an option that is chosen. */
  renderBelow: (option: SurveyChoice) => ReactNode;
}

/** An option with what belongs to it: its sub-options, a text to fill in, questions of its own. */
export function ChoiceOption(props: Props) {
  useTheme();
  const { question, option, disabled, isNormal, onChange, renderBelow } = props;
  const language = useLanguage();
  // Starts folded, and each nested option folds by itself. Folding a parent unmounts its
  // sub-options, so they are folded again when it is next opened.
  const [isOpen, setOpen] = useState(false);
  const text = inEitherLanguage(option.Text, language);
  const subOptions = option.SubChoices ?? [];
  // An option with sub-options is normally just a folder that a press opens. In the
  // 'MultipleChoiceFill' style it can be chosen as well, so one press does both.
  const takesItself = !subOptions.length || question.QuestionStyle === 'MultipleChoiceFill';
  const chosen = isChosen(question, option);
  // Names the chosen sub-options in the row itself, so they can be read while folded: option A
  // 'Legs' with 'Knee' and 'Foot' chosen reads 'A. Legs: Knee/Foot'.
  const chosenBelow = subOptions
    .filter((one) => isChosen(question, one))
    .map((one) => inEitherLanguage(one.Text, language));

  const press = () => {
    // Folding comes before the disabled check, because a finished survey must still open to be
    // read. For the same reason the row is disabled only if it has no sub-options.
    if (subOptions.length) setOpen(!isOpen);
    if (takesItself && !disabled) onChange(chooseOption(question, option));
  };
  const icon = () => {
    // The tick comes first, so a chosen option shows it whether open or folded. An option without
    // sub-options has no icon until chosen, except in the 'MultipleChoiceFill' style.
    if (chosen) return Images.survey.icon_survey_select;
    if (!subOptions.length && question.QuestionStyle !== 'MultipleChoiceFill') return undefined;
    return isOpen ? Images.survey.icon_open_unselect : Images.survey.icon_close_unselect;
  };
  const picture = icon();

  /** The text and the questions that belong to a chosen option. */
  const below = (one: SurveyChoice) => {
    // The empty text keeps the box controlled when nothing is filled in. Text that exists is shown
    // even if the option does not ask for any, so an answer is not hidden.
    const filledIn = question.AnswerFills?.[one.Label] ?? '';
    return (
      <Fragment key={one.Label}>
        {(one.WhetherToFillInTheBlank || filledIn !== '') && (
          <AnswerBox
            testID={`survey_fill_${question.Code}_${one.Label}`}
            accessibilityLabel={inEitherLanguage(one.Text, language)}
            editable={!disabled}
            value={filledIn}
            placeholder={disabled && !isNormal ? strings('survey.pending') : strings('chat.surveyHint')}
            style={styles.small}
            onChangeText={(filled) => onChange(fillIn(question, one, filled))}
          />
        )}
        {renderBelow(one)}
      </Fragment>
    );
  };
  // A chosen sub-option's extras are drawn in one place at a time: by this row while folded, and
  // by the nested ChoiceOption while open. Dropping the isOpen check would show them twice.
  return (
    <View>
      <DimmingPressable
        testID={`survey_option_${question.Code}_${option.Label}`}
        role={isMultiple(question) ? 'checkbox' : 'radio'}
        aria-checked={chosen}
        aria-expanded={subOptions.length ? isOpen : undefined}
        disabled={disabled && !subOptions.length}
        style={styles.row}
        onPress={press}
      >
        {chosen && (
          <LinearGradient start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} colors={HIGHLIGHT} style={styles.highlight} />
        )}
        <Text style={[styles.text, !isNormal && chosen && styles.chosen]}>
          {`${option.Label}. ${text}`}
          {chosenBelow.length > 0 && `: ${chosenBelow.join('/')}`}
        </Text>
        {picture && <Picture source={picture} style={styles.icon} />}
      </DimmingPressable>
      {/* What belongs to an answer stays in sight while the options are folded. */}
      {!isOpen && subOptions.filter((one) => isChosen(question, one)).map(below)}
      {isOpen && subOptions.length > 0 && (
        <View style={styles.subOptions}>
          {subOptions.map((one, index) => (
            <ChoiceOption key={index} {...props} option={one} />
          ))}
        </View>
      )}
      {chosen && below(option)}
    </View>
  );
}

/**
 * The highlight is out of the flow and lies from 24 to 32, behind the lower part of the first text
 * line, which spans 11 to 33 in a row of 44.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingVertical: 8 },
  highlight: { position: 'absolute', left: 0, top: 24, width: 50, height: 8 },
  text: { flex: 1, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  chosen: { ...FontStyles.style.bold, color: '$fontColor' },
  icon: { width: 20, height: 20 },
  small: { minHeight: 72 },
  subOptions: { paddingLeft: 20 },
});
