import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { serverTime } from '../../services/api/http';
import { getLanguage, strings } from '../../services/translations';
import type { SessionMessage } from '../../state/chat/chatRecords';
import { diagnosisText, medicinesText } from '../../state/medicine/cardTexts';
import type { NewPrescription } from '../../state/medicine/prescriptionRecords';
import type { MessageType } from '../../state/messages/messageTypes';
import { PRESCRIPTION_STATUS } from '../../state/patientCare/careEnums';
import type { OpenChat } from '../../state/patientCare/sceneParams';
import { addPrescription } from '../../state/patientMessages/actions';
import type { RootState } from '../../state/rootReducer';
import { getLocalUser } from '../../utils/members';
import { useSending } from '../../utils/useSending';
import { timeUUID } from '../../utils/uuid';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

const NEWEST = 20;

/** Undefined when the doctor has gone elsewhere without an answer. */
const ask = (message: string) =>
  new Promise<boolean | undefined>((resolve) => {
    ShowConfirmDialog.show({
      message,
      onLeftPress: () => resolve(false),
      onRightPress: () => resolve(true),
      onLeft: () => resolve(undefined),
    });
  });

/**
 * Sends a prescription or a medication advice, shows its card in the patient's chat and closes the editor. An answer can
 * be lost on its way back, and nothing may be prescribed twice: before another attempt the chat tells whether the one
 * before has arrived.
 */
export function usePrescriptionSending(
  chat: OpenChat,
  kind: typeof MessageType.Prescription | typeof MessageType.Pharmacy,
  create: (prescription: NewPrescription) => Promise<{ PrescriptionId: string } | null>,
) {
  const dispatch = useDispatch();
  const scene = useScene();
  const userId = useSelector(({ users }: RootState) => users.userId) ?? '';
  const unanswered = useRef<{ content: string; since: number }>(undefined);

  const findArrived = async ({ SessionId, PatientId }: NewPrescription, since: number) => {
    const asked = { sId: SessionId, pId: PatientId, dId: userId, skip: 0, take: NEWEST };
    const messages = (await api.getCareChatMessages(asked))?.Messages;
    return messages?.find(({ MessageType, createdAt = 0 }) => MessageType === kind && createdAt >= since);
  };

  const cardOf = ({ SessionId, Diagnosis, Medicines }: NewPrescription, entityId?: string): SessionMessage => {
    const id = timeUUID();
    const language = getLanguage();
    return {
      _id: id,
      preViewId: id,
      SessionId,
      MessageType: kind,
      entityId,
      text: medicinesText(Medicines, language),
      Diagnosis: diagnosisText(Diagnosis, language),
      user: getLocalUser({ participants: chat.participants, user: { userId } }),
      PrescriptionStatus: PRESCRIPTION_STATUS.PendingVerify,
    };
  };

  return useSending(async (prescription: NewPrescription) => {
    const content = JSON.stringify(prescription);
    const before = unanswered.current;
    const arrived = before && (await findArrived(prescription, before.since));
    if (arrived) {
      dispatch(addPrescription({ ...arrived, SessionId: prescription.SessionId }));
      const isChanged = before.content !== content;
      // Above the chat of another patient the question would be about that one.
      const isWanted =
        isChanged && (scene.isShown() ? await ask(strings('prescription.sent_before_change')) : undefined);
      if (isWanted === false) scene.close();
      if (!isWanted) return;
    }
    unanswered.current = { content, since: serverTime() };
    const reply = await create(prescription);
    dispatch(addPrescription(cardOf(prescription, reply?.PrescriptionId)));
    scene.close();
  });
}
