import { openScene } from '../../../navigations/navigation';
import { analytics, ANALYTICS_EVENT } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { PARTICIPANTS_ROLE } from '../../../state/chat/chatConstants';
import { openHalvoraContact } from '../../../utils/halvoraContact';
import type { CareRoom, RoomProps } from './roomProps';

type Chat = Pick<RoomProps, 'currentSessionId' | 'participants'> & { language: Language };

/** What a doctor opens from the chat with a patient. */
export function careScenes({ consultationSessionData, isConsultationChat }: CareRoom, chat: Chat) {
  const { currentSessionId, participants, language } = chat;
  const patient = participants.find(({ role }) => role === PARTICIPANTS_ROLE.Patient);
  const pId = patient?.pid;
  const withPatient = (open: (pId: string) => void) => () => pId && open(pId);

  const write = (editor: 'createPrescription' | 'createAdvice') => () => {
    if (!patient) return;
    const { displayName, birthdate, gender, pid, pastHistory, allergies } = patient;
    openScene(editor, { displayName, birthdate, gender, pid, pastHistory, allergies, currentSessionId });
    analytics.onEvent(ANALYTICS_EVENT.num_chat_recipe.eventId);
  };
  return {
    onContact: () =>
      openHalvoraContact(language, { Page: '医患聊天室', ChatType: isConsultationChat ? '图文咨询' : '医患随访' }),
    onPatient: withPatient((id) => openScene('patientDetail', { pId: id, hideButton: true })),
    onAddAdvice() {
      const { ConsultationId, ConsultationStatus } = consultationSessionData.Consultation ?? {};
      if (!ConsultationId) return;
      openScene('doctorAdvice', { consultationId: ConsultationId, status: ConsultationStatus });
      analytics.onEvent(ANALYTICS_EVENT.tap_consult_detail_addAdvice.eventId);
    },
    onCreatePrescription: write('createPrescription'),
    onCreateMedicationAdvice: write('createAdvice'),
    onSendPatientFollowUpPlan: withPatient((id) => {
      openScene('followUpPlan', { pId: id, isFromCareChat: true });
      analytics.onEvent(ANALYTICS_EVENT.num_chatRoom_followUpPlan.eventId);
    }),
    onPressManagementBtn: withPatient((id) => {
      openScene('managementPlanList', { pId: id });
      const kind = isConsultationChat ? '医患咨询' : '医患随访';
      analytics.onWrapperAttrEvent(ANALYTICS_EVENT.tap_chat_room_send_plan.eventId, kind);
    }),
    onSendPatientEducation() {
      openScene('patientEduResourceList', { currentSessionId });
      analytics.onEvent(ANALYTICS_EVENT.tap_chat_edu_resource.eventId);
    },
  };
}
