import { api } from '..';
import type { DiagnosisBooking } from '../../../state/edChoose/expertDiagnosis';
import { CONSULTATION_STATUS, type ConsultationStatus } from '../../../state/patientCare/careEnums';
import type { Conclusion, ConsultationRecord } from '../../../state/patientCare/consultationRecord';
import { inEitherLanguage } from '../../translations/byLanguage';
import { holds } from './holds';

interface OfConsultation {
  ConsultationId: string;
}
type Found = ConsultationRecord | undefined;

const withStatus =
  (status: ConsultationStatus) =>
  async ({ ConsultationId }: OfConsultation): Promise<Found> => {
    const consultation = await api.getConsultationById({ cId: ConsultationId });
    return consultation.Status === status ? consultation : undefined;
  };
export const accepted = withStatus(CONSULTATION_STATUS.InProgress);
export const rejected = withStatus(CONSULTATION_STATUS.Cancelled);

const completed = withStatus(CONSULTATION_STATUS.Complete);
/** Whether a consultation ended with this conclusion. */
export function hasConclusion(found: Found, { MedicineArray = [], ...sent }: Conclusion) {
  return holds(found, { ...sent, MedicineArray: MedicineArray.map(({ MedicineId }) => ({ MedicineId })) });
}
export async function concluded({ ConsultationId, ...conclusion }: OfConsultation & Conclusion): Promise<Found> {
  const found = await completed({ ConsultationId });
  return hasConclusion(found, conclusion) ? found : undefined;
}

const OPEN: unknown[] = ['Init', 'Pending'];

/**
 * Finds a booking by its content, since orders do not hold when they were made. Nobody books the same experts for the
 * same hour twice. The experts are compared by name: the ids in an order can differ from those that they are booked by.
 */
export async function booking(sent: DiagnosisBooking): Promise<boolean> {
  const [patient, ongoing] = await Promise.all([
    api.getPatientDetails({ pId: sent.PatientId }),
    api.getOngoingConsultationList(),
  ]);
  const names: unknown[] = Object.values(patient?.Name ?? {});
  const ConsultationDates = sent.ConsultationDates.map(({ Day, StartTime, EndTime }) => ({ Day, StartTime, EndTime }));
  const Files = sent.Files.map(({ OriginalName }) => ({ OriginalName }));
  const experts = sent.SpeciaInfolists.map(({ name }) => name).sort();
  const alike = ongoing?.List?.filter(
    (order) =>
      OPEN.includes(order.Status) && names.includes(order.PatientName) && holds(order, { ConsultationDates, Files }),
  );
  for (const { kqvId } of alike ?? []) {
    const booked = (await api.getConsultationInfo({ ConsultationId: kqvId })).Doctors ?? [];
    if (holds(booked.map(({ DisplayName }) => inEitherLanguage(DisplayName, 'zh')).sort(), experts)) return true;
  }
  return false;
}
