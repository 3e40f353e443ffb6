/*
 * Answers the requests for the drug list and for writing and reading prescriptions and medication
 * advices. Both kinds share one way in and one way out, and differ in their message type, the
 * number of drugs and the shape of the answer. Writing checks the doctor, the chat and the
 * content, stores the record, and then puts its card in the chat together with the pharmacist's
 * pending verdict.
 */
import { randomUUID } from 'node:crypto';
import { MessageType } from '../../app/state/messages/messageTypes';
import type { NewPrescription, Prescription } from '../../app/state/medicine/prescriptionRecords';
import { storageHostOf } from '../../app/utils/storageHost';
import { practising } from '../accounts/acting';
import { addCareMessage, openCareSession } from '../chat/careChats';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { matcher } from '../search/matching';
import { drugs } from './drugs';
import { verdictOn } from './pharmacist';
import { prescriptionCard, prescriptionFor, type StoredPrescription, writePrescription } from './prescriptions';

const TAKE = 20;
/**
 * An empty list is refused as well, so an advice has exactly one drug and a prescription from 1 to
 * 10.
 */
const MOST_DRUGS = { [MessageType.Prescription]: 10, [MessageType.Pharmacy]: 1 };

const write =
  (kind: StoredPrescription['kind']) =>
  ({ PatientId, SessionId, Diagnosis, Medicines, Supplement }: NewPrescription, asker: MemberAsker) => {
    const doctor = practising(asker);
    const session = openCareSession(doctor, SessionId);
    // The patient comes from the request and the session from the chat; both must name the same
    // person before anything is stored.
    if (!PatientId || session.patientId !== PatientId)
      throw new Refusal('This chat is with another patient.', '该聊天属于其他患者。');
    if (!Diagnosis?.length || !Medicines?.length || Medicines.length > MOST_DRUGS[kind])
      throw new Refusal('The prescription is not complete.', '处方内容不完整。');
    const record = { Diagnosis, Medicines, Supplement };
    const written = writePrescription({ id: randomUUID(), doctorId: doctor.id, patientId: PatientId, kind, record });
    // The record is written first because the card shows its status. The verdict is handed over as
    // a function, so it is decided only when called.
    addCareMessage(session, { authorId: doctor.id, ...prescriptionCard(written) }, verdictOn(written.id));
    return { PrescriptionId: written.id };
  };

/** With the addresses of the signatures. */
function asRead({ record }: StoredPrescription, host: string): Prescription {
  // The stored path has no host; it is added on reading, from the host of the request. Without a
  // signature the result is an empty object, not undefined.
  const signed = (by: Prescription['Physician']) =>
    by?.SignatureFile && { SignatureFile: `${storageHostOf(host)}/oss/halvora/${by.SignatureFile}` };
  return { ...record, Physician: signed(record.Physician) || {}, Pharmacist: signed(record.Pharmacist) || {} };
}

export const prescriptionsHandlers: Handlers = {
  getDrugs({ st = '', ...paging }) {
    const matches = matcher(st);
    // A search of spaces alone gives the whole list.
    return { Drugs: pageOf(st.trim() ? drugs.filter((drug) => matches(drug.MedicineName)) : drugs, paging, TAKE) };
  },
  createPrescription: write(MessageType.Prescription),
  createPharmacyPrescription: write(MessageType.Pharmacy),
  getPrescriptionDetail: ({ pId }, { account, host }) =>
    asRead(prescriptionFor(account, pId, MessageType.Prescription), host),
  getPharmacyPrescriptionDetail: ({ pId }, { account, host }) => ({
    Prescriptions: [asRead(prescriptionFor(account, pId, MessageType.Pharmacy), host)],
  }),
};
