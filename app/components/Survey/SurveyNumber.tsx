/*
 * Draws a number question as a single box with its unit, or as a pending note when it can no
 * longer be answered and has no value. The shown text is derived from AnswerNum on each render,
 * and each change goes back through onChange as typed. numberProblem checks that same text against
 * ANSWER_NUMBER.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { numberProblem } from '../../utils/numberProblem';
import { NumberInput } from '../TextInput/NumberInput';
import { numberBoxStyles as styles } from './numberBoxStyles';
import type { QuestionProps } from './questionProps';
import { SurveyHeader } from './SurveyHeader';
import { ANSWER_NUMBER } from './surveyRules';

/** A question that is answered by a number. */
export function SurveyNumber({ data, ordinal, questionType, disabled, submitted, isNormal, onChange }: QuestionProps) {
  useTheme();
  const label = inEitherLanguage(data.QuestionText, useLanguage());
  const { AnswerNum, AnswerUnit } = data;
  // With ?? only a missing number becomes empty text. An answer of 0 becomes '0', which counts as
  // text below, so it is shown and not taken for unanswered.
  const text = String(AnswerNum ?? '');
  // A template keeps its empty box even when disabled. The typed text is passed on without
  // conversion: turning '3.' into a number would give 3 and take away the point while a decimal is
  // being typed.
  return (
    <>
      <SurveyHeader questionType={questionType} label={label} ordinal={ordinal} required={data.Required} />
      <View style={styles.row}>
        {disabled && !isNormal && !text ? (
          <Text style={styles.note}>{strings('survey.pending')}</Text>
        ) : (
          <NumberInput
            testID={`survey_number_${data.Code}`}
            accessibilityLabel={[label, AnswerUnit].filter(Boolean).join(', ')}
            inputMode="decimal"
            editable={!disabled}
            value={text}
            problem={numberProblem(text, ANSWER_NUMBER)}
            placeholder={strings('chat.surveyNormal')}
            unit={AnswerUnit}
            inputStyle={[styles.box, submitted && styles.final, !text && styles.hint]}
            unitStyle={styles.unit}
            onChangeText={(typed) => onChange({ AnswerNum: typed })}
          />
        )}
      </View>
    </>
  );
}
