/*
 * Renders a template or a sent survey from what useSurvey returns. As long as there is no template
 * with a question, LoadedPage stands in for the page; after that, the cards are shown and each
 * answer goes back through `onAnswer`. The footer follows the state: confirm and save while the
 * survey is open, otherwise a send button if a template id was given and the bottom is not hidden.
 */
import { Text, View } from 'react-native';
import { BottomButton } from '../../../components/button/BottomButton';
import { BottomButtonGroup } from '../../../components/button/BottomButtonGroup';
import { CommonImageEmpty } from '../../../components/Empty/CommonImageEmpty';
import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useSendSurvey } from '../../../components/PatientCare/useSendSurvey';
import { SurveyCard } from '../../../components/Survey/SurveyCard';
import { CardsContext } from '../../../components/Survey/OptionSubQuestions';
import { hasResult, SurveyResultCard } from '../../../components/Survey/SurveyResultCard';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { EVENT_DIALOG_DATA } from '../../../services/constants/analyticsLabels';
import { EMPTY_TYPE } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { SurveyDetailParams } from '../../../state/patientCare/sceneParams';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { SurveyPage } from './SurveyPage';
import { useSurvey } from './useSurvey';

/**
 * The order matters, because the press handler goes by the index: 0 confirms and 1 saves.
 */
const OPEN_SURVEY_BUTTONS = [
  { text: '确认', testID: 'survey_confirm' },
  { text: '修改', testID: 'survey_save' },
];

/** A survey: a template to look at and send, or what a patient has answered, to read, correct and confirm. */
export default function SurveyDetail({ title, tId, sId, hideBottom, chat }: SurveyDetailParams) {
  useTheme();
  const language = useLanguage();
  const survey = useSurvey({ tId, sId });
  const send = useSendSurvey(chat, EVENT_DIALOG_DATA.Page.surveyDetail);
  // While the survey is open, these cards already contain the doctor's kept corrections, and
  // `canSubmit` is judged on the corrected cards.
  const { request, cards, isOpen, submitted, canSubmit, onAnswer } = survey;
  const { data } = request;
  const template = data?.Template;

  // `some` gives false for an empty list, so a template without cards ends here just like one
  // whose cards have no questions. Below this check `template` is certain to exist.
  if (!template || !cards.some(({ Questions }) => Questions.length)) {
    return (
      <LoadedPage
        title={title || strings('chat.forms')}
        request={request}
        renderPage={() => <CommonImageEmpty type={EMPTY_TYPE.NoData} image={Images.empty.no_result} />}
      />
    );
  }

  const buttons = () => {
    // Being open is checked first, so a pending survey gets its two buttons even if a `tId` was
    // passed too.
    if (isOpen) {
      return (
        <BottomButtonGroup
          contents={OPEN_SURVEY_BUTTONS}
          active={canSubmit}
          onPress={(index) => (index ? survey.save() : survey.confirm())}
        />
      );
    }
    // With `hideBottom` set this gives false, which React renders as nothing.
    return (
      tId &&
      !hideBottom && (
        <BottomButton testID="survey_send" active text={strings('patient.send')} onPress={() => send(template)} />
      )
    );
  };
  // The result stands above the answers only when `submitted` is true, and useSurvey keeps that
  // false while the survey is open. The context gives the parts of a card access to all cards, as
  // SurveyCard itself receives only its own.
  return (
    <SurveyPage title={inEitherLanguage(template.Title, language)} footer={buttons()} onLeave={survey.leave}>
      {submitted && hasResult(data, language) && (
        <>
          <SurveyResultCard survey={data} />
          <View style={styles.headingRow}>
            <Text accessibilityRole="header" style={styles.heading}>
              {strings('survey.detail')}
            </Text>
          </View>
        </>
      )}
      <CardsContext value={cards}>
        {cards.map((card, index) => (
          <SurveyCard
            key={index}
            index={index}
            card={card}
            submitted={submitted}
            isNormal={!sId}
            disabled={!isOpen}
            onAnswer={onAnswer}
          />
        ))}
      </CardsContext>
    </SurveyPage>
  );
}

const styles = createStyles({
  headingRow: { paddingVertical: 8 },
  heading: { ...FontStyles.style.bold, fontSize: 17, lineHeight: 24, color: '$fontColor' },
});
