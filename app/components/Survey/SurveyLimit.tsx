/*
 * Draws two number boxes, hours and minutes, for an answer stored as one text. What is being typed
 * lives in typedTime and takes precedence over the stored AnswerText, which readTime splits into
 * the two parts. Each change sends typedTime with both parts through onChange, and the boxes then
 * follow the new props.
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
import { isTime, readTime, TIME_RULES, unitsOf } from './timeAnswer';

/**
 * Has the same shape as a read time; two empty parts also bring up the pending note.
 */
const NOTHING = { hours: '', minutes: '' };

/** A question that is answered by hours and minutes. */
export function SurveyLimit({ data, ordinal, questionType, disabled, submitted, isNormal, onChange }: QuestionProps) {
  useTheme();
  const label = inEitherLanguage(data.QuestionText, useLanguage());
  const { AnswerText, typedTime } = data;
  // Read by position: index 0 is the unit for hours and 1 for minutes, so the list of parts below
  // must keep that order.
  const units = unitsOf(data);
  // Zeros would read as an answer of the patient's.
  const time = typedTime ?? (isNormal || AnswerText ? readTime(AnswerText) : NOTHING);
  // A problem is looked for only in typed parts, not in a stored answer. Spreading time keeps the
  // other box: with 1 and 30 shown, typing 45 for the minutes sends hours '1' and minutes '45'.
  return (
    <>
      <SurveyHeader questionType={questionType} label={label} ordinal={ordinal} required={data.Required} />
      <View style={styles.row}>
        {(['hours', 'minutes'] as const).map((part, index) => (
          <NumberInput
            key={part}
            testID={`survey_${part}_${data.Code}`}
            accessibilityLabel={`${label}, ${units[index]}`}
            editable={!disabled}
            value={time[part]}
            problem={typedTime && numberProblem(typedTime[part], TIME_RULES[part])}
            placeholder="--"
            unit={units[index]}
            inputStyle={[styles.box, submitted && styles.final]}
            unitStyle={styles.unit}
            onChangeText={(text) => onChange({ typedTime: { ...time, [part]: text } })}
          />
        ))}
        {!time.hours && !time.minutes && <Text style={styles.note}>{strings('survey.pending')}</Text>}
        {/* What the patient has put in another way would otherwise be lost from sight. */}
        {Boolean(AnswerText) && !isTime(AnswerText) && <Text style={styles.note}>{AnswerText}</Text>}
      </View>
    </>
  );
}
