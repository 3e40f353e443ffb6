import type { Draft } from 'immer';
import { serverTime } from '../../services/api/http';
import { strings } from '../../services/translations';
import { PARTICIPANTS_ROLE } from '../chat/chatConstants';
import { MessageType } from '../messages/messageTypes';
import type { ConsultationRecord } from '../patientCare/consultationRecord';
import type { CareChatMessage, CareChatSession } from './careChat';

interface OpenChat {
  currentSessionId: string;
  messages: CareChatMessage[];
  consultationSessionData: Partial<CareChatSession>;
}

/** The doctor has ended a consultation: its open chat shows the conclusion, as the patient's does. */
export function concludeChat(state: Draft<OpenChat>, id: string, saved: ConsultationRecord, userId: string) {
  const { Consultation, Participants } = state.consultationSessionData;
  if (!Consultation || Consultation.ConsultationId !== id) return;
  const doctor = Participants?.find(({ role }) => role === PARTICIPANTS_ROLE.Doctor);
  const { Status, Diagnosis, DoctorAdvice, MedicationRecommendation, MedicineArray } = saved;
  const message = (name: string, content: Partial<CareChatMessage>): CareChatMessage => ({
    _id: `${userId}${name}`,
    preViewId: `${userId}${name}`,
    SessionId: state.currentSessionId,
    createdAt: serverTime(),
    user: { ...doctor, _id: userId },
    ...content,
  });
  const added = [
    message('consultationEndTip', {
      MessageType: MessageType.ConsultationEnd,
      text: strings('patient.consultationEnd_text'),
    }),
    message('doctorAdviceTip', { MessageType: MessageType.Chat, text: strings('patient.finish_advice_text') }),
    message('doctorAdvice', { MessageType: MessageType.DoctorAdvice, MedicineArray, DoctorAdvice, Diagnosis }),
  ];
  // A conclusion can be written anew.
  const ids = added.map(({ _id }) => _id);
  state.messages = [...added, ...state.messages.filter(({ _id }) => !ids.includes(_id))];
  Object.assign(Consultation, {
    ConsultationStatus: Status,
    Diagnosis,
    DoctorAdvice,
    MedicationRecommendation,
    MedicineArray,
  });
}
