/*
 * Draws a question with a date field or a text box, as AnswerType decides. Both read AnswerText
 * and send back a new AnswerText through onChange, so the answer has one form whichever field is
 * used. The mode flags choose the placeholder and whether the field can be changed.
 */
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { DateField } from '../DatePicker/DateField';
import { AnswerBox } from './AnswerBox';
import type { QuestionProps } from './questionProps';
import { SurveyHeader } from './SurveyHeader';

/**
 * Indexed directly by the current language, so each language the app can be set to needs an entry
 * here.
 */
const CHOOSE_A_DATE = { en: 'Choose a date', zh: '请选择日期' };

/** A question that is answered by a text or by a day. */
export function SurveyInput({ data, ordinal, questionType, disabled, isNormal, onChange }: QuestionProps) {
  useTheme();
  const language = useLanguage();
  const label = inEitherLanguage(data.QuestionText, language);
  // Says only that nobody can answer any more; it doesn't look at the answer. That is enough,
  // because it is used just for the placeholder and both fields put AnswerText first.
  const isUnanswered = disabled && !isNormal;
  const hint = data.AnswerType === 'Text2000' ? strings('chat.surveyHint2') : strings('chat.surveyHint');
  // 'YmdLineChoice' and 'Text2000' are not keys of QUESTION_KIND_MAP, so the kind lookups pass
  // over them and such a question reaches the Text kind by its style or type. AnswerType is
  // therefore read again here.
  return (
    <>
      <SurveyHeader questionType={questionType} label={label} ordinal={ordinal} required={data.Required} />
      <View style={styles.content}>
        {data.AnswerType === 'YmdLineChoice' ? (
          <DateField
            testID={`survey_date_${data.Code}`}
            label=""
            day={data.AnswerText}
            // What is no day as the calendar writes it is shown as it was given.
            placeholder={data.AnswerText || (isUnanswered ? strings('survey.pending') : CHOOSE_A_DATE[language])}
            disabled={disabled}
            onChange={(AnswerText) => onChange({ AnswerText })}
          />
        ) : (
          <AnswerBox
            testID={`survey_text_${data.Code}`}
            accessibilityLabel={label}
            editable={!disabled}
            value={data.AnswerText ?? ''}
            placeholder={isUnanswered ? strings('survey.pending') : hint}
            onChangeText={(AnswerText) => onChange({ AnswerText })}
          />
        )}
      </View>
    </>
  );
}

const styles = createStyles({
  content: { paddingHorizontal: 16, paddingVertical: 12 },
});
