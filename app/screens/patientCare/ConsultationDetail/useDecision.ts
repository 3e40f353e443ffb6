import { useDispatch } from 'react-redux';
import { useScene } from '../../../navigations/useScene';
import { setConsultationStatus } from '../../../state/patientCare/actions';
import { CONSULTATION_STATUS } from '../../../state/patientCare/careEnums';
import type { ConsultationRecord } from '../../../state/patientCare/consultationRecord';
import { ask } from '../../../state/requests';
import { useSending } from '../../../utils/useSending';

const { InProgress, Cancelled } = CONSULTATION_STATUS;
/** In milliseconds: the chat of an accepted consultation opens no sooner. */
const LEAST_WAIT = 2000;

/**
 * Accepts or declines a consultation, one decision at a time. An accepted text consultation goes on in its chat, which
 * takes the place of its page.
 */
export function useDecision({ kqvId: id, Type }: ConsultationRecord) {
  const dispatch = useDispatch();
  const scene = useScene();
  const isPhoneConsultation = Type === 'Phone';
  return useSending(async (status: typeof InProgress | typeof Cancelled) => {
    const confirmedAt = performance.now();
    const outcome = await ask(dispatch, setConsultationStatus({ id, status, isPhoneConsultation }));
    if (outcome !== 'done' || status !== InProgress || isPhoneConsultation) return;
    await new Promise((resolve) => setTimeout(resolve, LEAST_WAIT - (performance.now() - confirmedAt)));
    scene.replace('patientChatRoom', { consultationId: id });
  });
}
