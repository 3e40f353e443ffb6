import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { TextInput } from '../TextInput/TextInput';
import { numberBoxStyles as styles } from './numberBoxStyles';
import type { QuestionProps } from './questionProps';
import { SurveyHeader } from './SurveyHeader';
import { settleNumber } from './surveyRules';

/** A question that is answered by a number. */
export function SurveyNumber({ data, ordinal, questionType, disabled, submitted, isNormal, onChange }: QuestionProps) {
  useTheme();
  const label = inEitherLanguage(data.QuestionText, useLanguage());
  const { AnswerNum, AnswerUnit } = data;
  const isUnanswered = disabled && !isNormal && (AnswerNum ?? '') === '';
  const settle = () => {
    if (typeof AnswerNum === 'string') onChange({ AnswerNum: settleNumber(AnswerNum) });
  };
  return (
    <>
      <SurveyHeader questionType={questionType} label={label} ordinal={ordinal} required={data.Required} />
      <View style={styles.row}>
        {isUnanswered ? (
          <Text style={styles.note}>{strings('survey.pending')}</Text>
        ) : (
          <TextInput
            testID={`survey_number_${data.Code}`}
            accessibilityLabel={[label, AnswerUnit].filter(Boolean).join(', ')}
            inputMode="decimal"
            editable={!disabled}
            value={String(AnswerNum ?? '')}
            placeholder={strings('chat.surveyNormal')}
            style={[styles.box, submitted && styles.final, (AnswerNum ?? '') === '' && styles.hint]}
            onChangeText={(text) => onChange({ AnswerNum: text })}
            onBlur={settle}
          />
        )}
        {Boolean(AnswerUnit) && <Text style={styles.unit}>{AnswerUnit}</Text>}
      </View>
    </>
  );
}
