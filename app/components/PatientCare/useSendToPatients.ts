/*
 * Gives screens one function for articles and one for courses; both describe their material in the
 * same form and hand it to a common send. That reports the material, then either opens the patient
 * picker or asks for confirmation and posts into the chat. After posting, the message from the
 * reply is dispatched to the chat state, a toast appears and the scene returns to the chat.
 */
import { useDispatch, useStore } from 'react-redux';
import { currentScene, openScene } from '../../navigations/navigation';
import { useScene } from '../../navigations/useScene';
import type { EventId } from '../../services/analytics/events';
import { api } from '../../services/api';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { strings } from '../../services/translations';
import type { SessionMessage } from '../../state/chat/chatRecords';
import type { EducationTarget, SelectPatientParams } from '../../state/patientCare/sceneParams';
import { addPatientEduResourceMessage, refreshPatientChat } from '../../state/patientMessages/actions';
import { namingPatient } from '../../state/patientMessages/namingPatient';
import type { RootState } from '../../state/rootReducer';
import { showRootToast } from '../../utils/rootToast';
import { useSending } from '../../utils/useSending';
import type { ValueOf } from '../../utils/valueOf';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { reportSending } from './reportSending';

const { Type } = EVENT_DIALOG_DATA;

/**
 * Holds what differs between an article and a course, so that send needs no case for either. A new
 * kind of material needs just another such record.
 */
interface Material {
  id: { FeedItemId: string } | { CourseId: string };
  event: EventId;
  type: ValueOf<typeof Type>;
  /**
   * Words the confirmation for a number of patients. The dialog for a chat asks with 1, while the
   * picker gets the function itself as dialogMessage.
   */
  question: (patients: number) => string;
  intoChat: (SessionId: string) => Promise<{ Message?: SessionMessage } | null>;
  toPicked: Pick<SelectPatientParams, 'payload' | 'requestApi'>;
}

/**
 * Sends an article or a course to patients: into the chat `currentSessionId`, or without one to patients who are then
 * picked. `Page` names the screen for the usage statistics.
 */
export function useSendToPatients(
  { currentSessionId, isFromChronicStudio }: EducationTarget,
  Page: ValueOf<typeof EVENT_DIALOG_DATA.Page>,
) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const scene = useScene();

  const [sendIntoChat] = useSending(async ({ intoChat }: Material, SessionId: string) => {
    const reply = await namingPatient(getState().patientMessages, SessionId, () => intoChat(SessionId));
    // The reply may be null or lack its message. There is then nothing to add, and a refresh of
    // the chat is dispatched instead.
    dispatch(reply?.Message ? addPatientEduResourceMessage(reply.Message) : refreshPatientChat(SessionId));
    showRootToast(strings('register.resend_success'));
    // If the awaited sending rejects, neither the toast nor this return is reached, and the doctor
    // stays on the screen.
    scene.returnTo('patientChatRoom');
  });

  const send = (material: Material) => {
    const { id, event, type, question, toPicked } = material;
    // Not awaited, since the practice may have to be loaded first and the picker or dialog should
    // not wait for it. It is reported at the press, before any confirmation.
    void reportSending(getState(), event, id);
    // The studio flag comes first: with the chat 'wang' and the flag set, the patients are still
    // picked.
    if (isFromChronicStudio || !currentSessionId) {
      openScene('selectPatient', { ...toPicked, from: currentScene(), dialogMessage: question });
    } else {
      const eventData = { Type: type, Page };
      ShowConfirmDialog.show({
        message: question(1),
        eventData,
        onRightPress: () => void sendIntoChat(material, currentSessionId),
      });
    }
  };

  return {
    sendArticle: (FeedItemId: string) =>
      send({
        id: { FeedItemId },
        event: 'tap_eduResource_sendPatient',
        type: Type.Feed,
        question: (count) => strings('patient.confirm_send_article', { count }),
        intoChat: (SessionId) => api.shareFeedItemWithPatient({ FeedItemId, SessionId }),
        toPicked: { payload: { FeedItemId }, requestApi: api.shareFeedItemWithPatients },
      }),
    sendCourse: (CourseId: string) =>
      send({
        id: { CourseId },
        event: 'tap_edu_video_send',
        type: Type.Course,
        question: (count) => strings('patient.confirm_send_video', { count }),
        intoChat: (SessionId) => api.shareCourseWithPatient({ CourseId, SessionId }),
        toPicked: { payload: { CourseId }, requestApi: api.shareCourseWithPatients },
      }),
  };
}
