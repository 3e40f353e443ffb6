import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { TextInput } from '../TextInput/TextInput';
import { numberBoxStyles as styles } from './numberBoxStyles';
import type { QuestionProps } from './questionProps';
import { SurveyHeader } from './SurveyHeader';
import { isTime, readTime, unitsOf, writeTime } from './timeAnswer';

/** A question that is answered by hours and minutes. */
export function SurveyLimit({ data, ordinal, questionType, disabled, submitted, isNormal, onChange }: QuestionProps) {
  useTheme();
  const label = inEitherLanguage(data.QuestionText, useLanguage());
  const { AnswerText } = data;
  const time = readTime(AnswerText);
  const units = unitsOf(data);
  // Zeros would read as an answer of the patient's.
  const isUnanswered = !isNormal && !AnswerText;
  return (
    <>
      <SurveyHeader questionType={questionType} label={label} ordinal={ordinal} required={data.Required} />
      <View style={styles.row}>
        {(['hours', 'minutes'] as const).map((part, index) => (
          <View key={part} style={styles.part}>
            <TextInput
              testID={`survey_${part}_${data.Code}`}
              accessibilityLabel={`${label}, ${units[index]}`}
              inputMode="numeric"
              editable={!disabled}
              value={isUnanswered ? '' : time[part]}
              placeholder="--"
              style={[styles.box, submitted && styles.final]}
              onChangeText={(text) => onChange({ AnswerText: writeTime(data, { ...time, [part]: text }) })}
            />
            <Text style={styles.unit}>{units[index]}</Text>
          </View>
        ))}
        {isUnanswered && <Text style={styles.note}>{strings('survey.pending')}</Text>}
        {/* What the patient has put in another way would otherwise be lost from sight. */}
        {Boolean(AnswerText) && !isTime(AnswerText) && <Text style={styles.note}>{AnswerText}</Text>}
      </View>
    </>
  );
}
