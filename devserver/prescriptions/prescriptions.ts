import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { MessageType } from '../../app/state/messages/messageTypes';
import { diagnosisText, medicinesText } from '../../app/state/medicine/cardTexts';
import type { Prescription } from '../../app/state/medicine/prescriptionRecords';
import type { PrescriptionStatus } from '../../app/state/patientCare/careEnums';
import type { Account } from '../accounts/accounts';
import { chatMessages } from '../chat/sessions';
import type { Shared } from '../chat/sharedContent';
import { Refusal } from '../handlers';
import { patients } from '../patients/patients';
import { collection } from '../records';

export interface StoredPrescription {
  id: string;
  doctorId: string;
  patientId: string;
  /** A prescription, or a medication advice. */
  kind: typeof MessageType.Prescription | typeof MessageType.Pharmacy;
  /** The patient's data in the record stay as they were on the day when it was written. */
  record: Prescription;
}

export const prescriptions = collection<StoredPrescription>('prescription');

/** The prescription, for whoever wrote it; anybody else learns no more than that it is not there. */
export function prescriptionFor({ id: memberId }: Account, id: string, kind: StoredPrescription['kind']) {
  const known = prescriptions.get(id);
  if (known?.doctorId !== memberId || known.kind !== kind)
    throw new Refusal('This prescription does not exist.', '该处方不存在。');
  return known;
}

const signatureOf = (name: string) => ({ SignatureFile: `static/img/signatures/${name}.svg` });
const PHARMACIST = 'pharmacist-tao';

type Written = Omit<StoredPrescription, 'record'> & {
  record: Pick<Prescription, 'Diagnosis' | 'Medicines' | 'Supplement'>;
  at?: number;
};

/** A new prescription waits for the pharmacist. */
export function writePrescription({ at = Date.now(), record, ...written }: Written) {
  const { Name, Gender, Birthdate, PastHistory, Allergies } = patients.get(written.patientId) ?? {};
  return prescriptions.put(written.id, {
    ...written,
    record: {
      ...record,
      Status: 'PendingVerify',
      Patient: { Name, Gender, Birthdate, CurrentHistory: PastHistory, Allergies },
      CreatedDate: new Date(at).toLocaleString('sv'),
      Physician: signatureOf(written.doctorId),
    },
  });
}

/** Called after a pharmacist's decision, a payment or the end of the time limit. The card in the chat changes, too. */
export function changePrescriptionStatus(id: string, Status: PrescriptionStatus) {
  const known = prescriptions.get(id);
  if (!known) return;
  const isSigned = Status !== 'PendingVerify' && Status !== 'FailedVerify';
  const Pharmacist = isSigned ? signatureOf(PHARMACIST) : undefined;
  prescriptions.change(id, { record: { ...known.record, Status, Pharmacist } });
  for (const card of chatMessages.filter(({ kind, content }) => kind === known.kind && content.entityId === id))
    chatMessages.change(card.id, { content: { ...card.content, PrescriptionStatus: Status } });
}

/** Called when the doctor takes the card back. Without a verdict no pharmacist signs. */
export function cancelPrescription(id: string | undefined) {
  const known = prescriptions.get(id);
  if (known) prescriptions.change(known.id, { record: { ...known.record, Status: 'OrderCancel' } });
}

const inBoth = (write: (language: 'en' | 'zh') => string): NameByLanguage => ({ en: write('en'), zh: write('zh') });

export function prescriptionCard({ id, kind, record }: StoredPrescription): Shared {
  const { Diagnosis = [], Medicines = [], Status } = record;
  return {
    kind,
    content: {
      entityId: id,
      text: inBoth((language) => medicinesText(Medicines, language)),
      Diagnosis: inBoth((language) => diagnosisText(Diagnosis, language)),
      PrescriptionStatus: Status,
    },
  };
}
