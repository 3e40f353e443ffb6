import { serverTime } from '../../services/api/http';
import { PATIENTTYPE } from '../../services/constants/content';
import { DAY } from '../../utils/timeSpans';
import type { CareChatSession } from './careChat';

/** How a chat's consultation stands: its time ends a day after it began, whether or not the doctor has concluded it. */
export function consultationOf({ SessionType, CreatedDate = 0, Consultation }: Partial<CareChatSession>) {
  const isConsultation = SessionType === PATIENTTYPE.CONSULATION;
  const isConcluded = Boolean(Consultation?.DoctorAdvice);
  const isOver = CreatedDate + DAY <= serverTime();
  return {
    completed: isConsultation && (isConcluded || isOver),
    /** Until then nothing else goes to the patient. */
    lacksConclusion: isConsultation && isOver && !isConcluded,
  };
}
