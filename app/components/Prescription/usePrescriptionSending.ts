import { useDispatch, useSelector, useStore } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { advice, prescribedIn, prescription as prescriptionLook } from '../../services/api/arrived/careChats';
import { isSince } from '../../services/api/arrived/compare';
import { unlessUnreachable } from '../../services/api/once';
import { getLanguage, strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SessionMessage } from '../../state/chat/chatRecords';
import { diagnosisText, medicinesText } from '../../state/medicine/cardTexts';
import type { NewPharmacyPrescription, NewPrescription } from '../../state/medicine/prescriptionRecords';
import { MessageType } from '../../state/messages/messageTypes';
import { PRESCRIPTION_STATUS } from '../../state/patientCare/careEnums';
import type { OpenChat } from '../../state/patientCare/sceneParams';
import { addPrescription, refreshPatientChat } from '../../state/patientMessages/actions';
import { consultationOf } from '../../state/patientMessages/consultationStanding';
import type { RootState } from '../../state/rootReducer';
import { onSignOut } from '../../state/signOut';
import { getLocalUser } from '../../utils/members';
import { showRootToast } from '../../utils/rootToast';
import { useLastTry } from '../../utils/useLastTry';
import { timeUUID } from '../../utils/uuid';
import { askBeforeSending } from '../ConfirmDialog/askYesOrNo';

/** What the doctor has sent from here, or agreed to send beside. A further try does not ask about it. */
const known = new Set<string | undefined>();
onSignOut(() => known.clear());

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
  const [create, look] =
    kind === MessageType.Pharmacy
      ? [api.createPharmacyPrescription, advice]
      : [api.createPrescription, prescriptionLook];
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

  /** The others may come from another device, or from an earlier try that got no answer. */
  const findOthers = async (prescription: NewPharmacyPrescription, begunAt: number) => {
    const last = await lastTry.read();
    const isRetry = JSON.stringify(last?.sent) === JSON.stringify(prescription);
    const since = isRetry && last ? last.at : begunAt;
    const others = (await prescribedIn(sessionId, since, kind).catch(unlessUnreachable)) ?? [];
    if (!isRetry || !others.length) return others;
    // If the first try has arrived, sending it again soon adds nothing. Later it would add a second one.
    if (await look(prescription, since).catch(unlessUnreachable))
      return (await lastTry.find(prescription)) ? others : [];
    return others.filter(({ entityId, createdAt }) => !known.has(entityId) && isSince(createdAt, begunAt));
  };

  const send = async (prescription: NewPharmacyPrescription, begunAt: number) => {
    const { consultationSessionData: entered } = getState().patientMessages;
    if (entered.SessionId === sessionId && consultationOf(entered).lacksConclusion) {
      const { ConsultationId: consultationId = '', ConsultationStatus: status } = entered.Consultation ?? {};
      // The chat below the editor does not hear of a conclusion written on another phone.
      const newest = await api.getConsultationById({ cId: consultationId }).catch(() => null);
      if (!newest?.DoctorAdvice) {
        // The conclusion opens above the editor, which stays open: leaving the editor would give up what was entered.
        if (await askBeforeSending(scene, strings('prescription.consultation_over')))
          scene.open('doctorAdvice', { consultationId, status });
        return false;
      }
    }
    const others = await findOthers(prescription, begunAt);
    if (others.length) {
      dispatch(refreshPatientChat(sessionId));
      const medicines = others.map(({ text }) => inEitherLanguage(text, getLanguage())).join('; ');
      if (!(await askBeforeSending(scene, strings('prescription.sent_before', { medicines })))) return false;
      others.forEach(({ entityId }) => known.add(entityId));
    }
    lastTry.keep(prescription);
    const reply = await create(prescription);
    known.add(reply?.PrescriptionId);
    show(prescription, reply);
    showRootToast(strings('common.sended'));
    return true;
  };
  return { send, lastTry };
}
