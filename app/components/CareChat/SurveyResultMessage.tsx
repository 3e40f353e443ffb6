/*
 * Draws one sentence and one button inside a CareCard. The survey's title is picked once for the
 * chat's language, and both the sentence and the opened scene use that same text. A press on the
 * button first logs the view and then opens the detail scene with the message's entityId as sId.
 */
import { Text } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import type { CardProps } from '../Chat/rowProps';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { CareCard } from './CareCard';

/** The patient has filled in a survey. */
export function SurveyResultMessage(props: CardProps) {
  const { entityId, SurveyTitle } = props.currentMessage;
  const title = inEitherLanguage(SurveyTitle, props.language);
  const view = () => {
    analytics.onEvent('num_survey_view');
    // The title goes along as text already in the chat's language, not as the SurveyTitle record
    // it was picked from.
    openScene('surveyDetail', { title, sId: entityId });
  };
  return (
    <CareCard {...props} canHold={false}>
      <Text style={styles.text}>{strings('chat.surveyResult', { name: title })}</Text>
      <PressableOpacity style={styles.button} onPress={view}>
        <Text style={styles.buttonText}>{strings('chat.surveyView')}</Text>
      </PressableOpacity>
    </CareCard>
  );
}

const styles = createStyles({
  text: { padding: 12, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 0.5,
    borderColor: '$borderColor2',
  },
  buttonText: { fontSize: 14, lineHeight: 20, color: '$themeColor' },
});
