import { CONSULTATION_TYPE } from '../../app/state/patientCare/careEnums';
import type { ConsultationRecord, RefundEntry } from '../../app/state/patientCare/consultationRecord';
import type { Account } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { practices } from '../practice/practices';
import { collection } from '../records';

/** A consultation as the server keeps it. Its patient and its messages are added when it is read. */
export interface StoredConsultation {
  doctorId: string;
  patientId: string;
  /** In milliseconds since the epoch. */
  at: number;
  record: Omit<ConsultationRecord, 'Patient' | 'CreatedDate' | 'UnReadMessagCount' | 'LastMessage'>;
  /** The number under which the doctor calls the patient. */
  relayNumber?: string;
  refunds?: RefundEntry[];
}

export const consultations = collection<StoredConsultation>('consultation');

/** The consultation, for the doctor who was asked; anybody else learns no more than that there is none. */
export function consultationFor({ id }: Account, consultationId: string | undefined) {
  const consultation = consultations.get(consultationId);
  if (consultation?.doctorId !== id) throw new Refusal('This consultation does not exist.', '该问诊不存在。');
  return consultation;
}

export const changeConsultation = (consultation: StoredConsultation, fields: Partial<StoredConsultation['record']>) =>
  consultations.put(consultation.record.kqvId, { ...consultation, record: { ...consultation.record, ...fields } });

/** Refunds the price that the doctor asks for a consultation. */
export function refund({ doctorId, refunds = [], record: { kqvId, Type } }: StoredConsultation) {
  const { InquiryRate, PhoneInquiryRate } = practices.get(doctorId) ?? {};
  const RefundFee = Type === CONSULTATION_TYPE.Phone ? PhoneInquiryRate : InquiryRate;
  if (RefundFee) consultations.change(kqvId, { refunds: [...refunds, { CreatedDate: Date.now(), RefundFee }] });
}
