import { useDispatch, useSelector, useStore } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { messageIn } from '../../services/api/arrived/careChats';
import { unlessUnreachable } from '../../services/api/once';
import { getLanguage, strings } from '../../services/translations';
import type { SessionMessage } from '../../state/chat/chatRecords';
import { diagnosisText, medicinesText } from '../../state/medicine/cardTexts';
import type { NewPharmacyPrescription, NewPrescription } from '../../state/medicine/prescriptionRecords';
import { MessageType } from '../../state/messages/messageTypes';
import { PRESCRIPTION_STATUS } from '../../state/patientCare/careEnums';
import type { OpenChat } from '../../state/patientCare/sceneParams';
import { addPrescription, refreshPatientChat } from '../../state/patientMessages/actions';
import { consultationOf } from '../../state/patientMessages/consultationStanding';
import type { RootState } from '../../state/rootReducer';
import { getLocalUser } from '../../utils/members';
import { showRootToast } from '../../utils/rootToast';
import { useLastTry } from '../../utils/useLastTry';
import { timeUUID } from '../../utils/uuid';
import { askYesOrNo } from '../ConfirmDialog/askYesOrNo';

/**
 * Sends a prescription or a medication advice, and shows its card in the patient's chat. If the patient has received
 * another one since this one was begun, the doctor is asked whether to send both. When nothing is sent, the editor stays
 * as it is.
 */
export function usePrescriptionSending(
  chat: OpenChat,
  kind: typeof MessageType.Prescription | typeof MessageType.Pharmacy,
  formKey: string,
) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const scene = useScene();
  const userId = useSelector(({ users }: RootState) => users.userId) ?? '';
  const create = kind === MessageType.Pharmacy ? api.createPharmacyPrescription : api.createPrescription;
  const { SessionId: sessionId } = chat;
  const lastTry = useLastTry(formKey, create);

  const show = ({ SessionId, Diagnosis, Medicines }: NewPrescription, reply: { PrescriptionId: string } | null) => {
    const id = timeUUID();
    const language = getLanguage();
    const card: SessionMessage = {
      _id: id,
      preViewId: id,
      SessionId,
      MessageType: kind,
      entityId: reply?.PrescriptionId,
      text: medicinesText(Medicines, language),
      Diagnosis: diagnosisText(Diagnosis, language),
      user: getLocalUser({ participants: chat.participants, user: { userId } }),
      PrescriptionStatus: PRESCRIPTION_STATUS.PendingVerify,
    };
    dispatch(addPrescription(card));
  };

  /** The other one may come from another device, or from an earlier try that got no answer. */
  const hasAnother = async (prescription: NewPharmacyPrescription, begunAt: number) => {
    const last = await lastTry.read();
    const isRetry = JSON.stringify(last?.sent) === JSON.stringify(prescription);
    if (isRetry) return lastTry.find(prescription);
    return messageIn(sessionId, begunAt, { MessageType: kind }).catch(unlessUnreachable);
  };

  const send = async (prescription: NewPharmacyPrescription, begunAt: number) => {
    const { consultationSessionData: entered } = getState().patientMessages;
    if (entered.SessionId === sessionId && consultationOf(entered).lacksConclusion) {
      const { ConsultationId: consultationId = '', ConsultationStatus: status } = entered.Consultation ?? {};
      // The chat below the editor does not hear of a conclusion written on another phone.
      const newest = await api.getConsultationById({ cId: consultationId }).catch(() => null);
      if (!newest?.DoctorAdvice) {
        // The conclusion opens above the editor, which stays open: leaving the editor would give up what was entered.
        if (scene.isShown() && (await askYesOrNo(strings('prescription.consultation_over'))))
          scene.open('doctorAdvice', { consultationId, status });
        return false;
      }
    }
    if (await hasAnother(prescription, begunAt)) {
      dispatch(refreshPatientChat(sessionId));
      // Not asked above the chat of another patient, where the question would seem to be about that one.
      const isWanted = scene.isShown() && (await askYesOrNo(strings('prescription.sent_before')));
      if (!isWanted) return false;
    }
    lastTry.keep(prescription);
    show(prescription, await create(prescription));
    showRootToast(strings('common.sended'));
    return true;
  };
  return { send, lastTry };
}
