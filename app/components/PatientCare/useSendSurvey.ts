/*
 * Returns a function that sends a survey template in one of two ways. Without a chat it opens the
 * patient picker with the id of the template. With a chat it looks up the patient, asks for
 * confirmation by name and dispatches the message together with a local preview of it. The outcome
 * of the request is not awaited: the return to the chat follows the dispatch at once.
 */
import { useDispatch, useSelector, useStore } from 'react-redux';
import { openScene, popToScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { getLanguage, strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SurveyTemplate } from '../../state/chronicPain/surveyRecords';
import { MessageType } from '../../state/messages/messageTypes';
import { SELECT_PATIENT_SOURCE } from '../../state/patientCare/patientCareConstants';
import type { OpenChat } from '../../state/patientCare/sceneParams';
import { addSurvey } from '../../state/patientMessages/actions';
import type { RootState } from '../../state/rootReducer';
import { getLocalUser, getUser } from '../../utils/members';
import { timeUUID } from '../../utils/uuid';
import type { ValueOf } from '../../utils/valueOf';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

/**
 * Sends a survey to the patient of a chat, or without a chat to patients who are then picked. `Page` names the screen
 * for the usage statistics and for the server.
 */
export function useSendSurvey(
  chat: OpenChat | undefined,
  Page: ValueOf<typeof EVENT_DIALOG_DATA.Page>,
  onSent?: () => void,
) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const userId = useSelector(({ users }: RootState) => users.userId) ?? '';

  const sendInto = ({ SessionId, participants }: OpenChat, { kqvId, Title, Description }: SurveyTemplate) => {
    // Ties the preview to the request: it is the _id of the preview and the preViewId of both.
    const id = timeUUID();
    // The survey in the shape of a chat message, still pending and with the doctor as its user. It
    // travels with the request as falureMsg.
    const shown = {
      _id: id,
      preViewId: id,
      preView: true,
      SessionId,
      MessageType: MessageType.SurveyRequest,
      entityId: kqvId,
      SurveyTitle: Title,
      SurveyDescription: Description,
      SurveyStatus: 'Pending',
      user: getLocalUser({ participants, user: { userId } }),
    };
    dispatch(
      addSurvey({
        SessionId,
        EntityId: kqvId,
        Type: MessageType.SurveyRequest,
        preViewId: id,
        falureMsg: shown,
        ...(Page === EVENT_DIALOG_DATA.Page.surveyDetail && { isDetail: true }),
      }),
    );
    // Runs as soon as the request is dispatched, so it does not tell that the server has accepted
    // the survey.
    onSent?.();
    popToScene('patientChatRoom');
  };

  return (template: SurveyTemplate) => {
    // Counts the press, whether the picker opens, the dialog is cancelled or the survey is sent.
    analytics.onEvent('num_survey_send');
    if (!chat) {
      openScene('selectPatient', {
        payload: { SurveyTemplateId: template.kqvId },
        from: SELECT_PATIENT_SOURCE.SurveyTemplateList,
        dialogMessage: (count) => strings('patient.confirm_send_form', { count }),
      });
      return;
    }
    // Read at the press and not at rendering, so that the comparison below uses the chat that is
    // open now.
    const { patientMessages } = getState();
    // Who is in the chat may have become known since the screen was opened.
    const { participants } = patientMessages.currentSessionId === chat.SessionId ? patientMessages : chat;
    const patient = getUser(participants, userId);
    // Without a known patient the question could not name anyone, so nothing is asked or sent.
    if (!patient) return;
    const language = getLanguage();
    ShowConfirmDialog.show({
      message: strings('chat.surveyConfirm', {
        title: inEitherLanguage(template.Title, language),
        name: inEitherLanguage(patient.displayName, language),
      }),
      eventData: { Type: EVENT_DIALOG_DATA.Type.Survey, Page },
      // The preview is built from the participants used for the question, but the SessionId stays
      // that of the given chat. With 'wang-chat' given and 'li-chat' open, the survey goes to
      // 'wang-chat'.
      onRightPress: () => sendInto({ ...chat, participants }, template),
    });
  };
}
