/*
 * Builds the handlers that lead from a chat with a patient to other scenes. The patient is looked
 * up once among the participants, and the handlers that depend on one do nothing if it is missing.
 * Most also report an event after opening their scene.
 */
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { PARTICIPANTS_ROLE } from '../../../state/chat/chatConstants';
import type { OpenChat } from '../../../state/patientCare/sceneParams';
import type { CareRoom } from './roomProps';

/** What a doctor opens from the chat with a patient. */
export function careScenes({ consultationSessionData, isConsultationChat }: CareRoom, chat: OpenChat) {
  const patient = chat.participants.find(({ role }) => role === PARTICIPANTS_ROLE.Patient);
  const pId = patient?.pid;
  // Wraps an opener so that the `pid` is checked at the press, and the opener receives it as a
  // plain string.
  const withPatient = (open: (pId: string) => void) => () => pId && open(pId);

  // Needs the patient but, unlike `withPatient`, does not check the `pid`. Both editors report the
  // same event.
  const write = (editor: 'createPrescription' | 'createAdvice') => () => {
    if (!patient) return;
    const { displayName, birthdate, gender, pid, pastHistory, allergies } = patient;
    openScene(editor, { displayName, birthdate, gender, pid, pastHistory, allergies, chat });
    analytics.onEvent('num_chat_recipe');
  };
  return {
    onPatient: withPatient((id) => openScene('patientDetail', { pId: id, hideButton: true })),
    /** `draftKey`: the key of the draft with which the conclusion begins. */
    onAddAdvice(draftKey?: string) {
      // Without a consultation the fallback object leaves the id undefined, and nothing opens or
      // is reported.
      const { ConsultationId, ConsultationStatus } = consultationSessionData.Consultation ?? {};
      if (!ConsultationId) return;
      openScene('doctorAdvice', { consultationId: ConsultationId, status: ConsultationStatus, draftKey });
      analytics.onEvent('tap_consult_detail_addAdvice');
    },
    onCreatePrescription: write('createPrescription'),
    onCreateMedicationAdvice: write('createAdvice'),
    onSendPatientFollowUpPlan: withPatient((id) => {
      openScene('followUpPlan', { pId: id, isFromCareChat: true, chat });
      analytics.onEvent('num_chatRoom_followUpPlan');
    }),
    onPressManagementBtn: withPatient((id) => {
      openScene('managementPlanList', { pId: id, chat });
      const kind = isConsultationChat ? '医患咨询' : '医患随访';
      analytics.onWrapperAttrEvent('tap_chat_room_send_plan', kind);
    }),
    onSendPatientEducation() {
      openScene('patientEduResourceList', { currentSessionId: chat.SessionId });
      analytics.onEvent('tap_chat_edu_resource');
    },
  };
}
