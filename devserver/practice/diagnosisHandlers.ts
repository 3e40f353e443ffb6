/*
 * Lets a doctor book an expert diagnosis for a patient and look up the bookings. A booking passes
 * three checks before it is stored: the doctor, the patient, and then the form with its consent.
 * The lookups return only orders of the asking account.
 */
import { randomUUID } from 'node:crypto';
import { bookingFault } from '../../app/state/edChoose/bookingRules';
import { practising } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import { presentPatientFor } from '../patients/patients';
import { diagnosisOrders, orderRecord } from './practices';
import { specialists, specialistsOf } from './specialists';

const LARGEST_FILE = 20 * 1024 * 1024;

export const diagnosisHandlers: Handlers = {
  getSpecialist: () => specialists(),
  /** The sample experts do not read records, so the file is not stored. */
  ecUploadFile(form) {
    const file = form.get('files[]');
    // An unusable file is answered with an empty name instead of a refusal. Exactly 20 MiB still
    // passes.
    if (!(file instanceof File) || !file.size || file.size > LARGEST_FILE) return { FileName: '' };
    // Only the last extension of the given name is kept: "scan.v2.pdf" ends in ".pdf", and a name
    // without one gets none.
    return { FileName: `${randomUUID()}${/\.\w+$/.exec(file.name)?.[0] ?? ''}` };
  },
  saveConsultation(booking, asker) {
    const doctor = practising(asker);
    const { PatientId, Specialists, ConsultationDates, Files, agree } = booking;
    const patient = presentPatientFor(doctor, PatientId);
    const fault = bookingFault(booking);
    // A fault found in the form comes before the missing consent, whose text is used only when
    // there is no other fault.
    if (fault || !agree) throw new Refusal('This booking is not complete.', fault ?? '请先同意知情同意书。');
    // This has to be looked up before the new order is put, which would otherwise find itself and
    // make each booking "Further". An earlier order by another doctor counts too.
    const isKnown = diagnosisOrders.find(({ patientId }) => patientId === patient.PatientId);
    const kqvId = randomUUID();
    diagnosisOrders.put(kqvId, {
      kqvId,
      doctorId: doctor.id,
      patientId: patient.PatientId,
      specialistIds: Specialists,
      Status: 'Init',
      Type: isKnown ? 'Further' : 'First',
      ConsultationDates,
      Files,
    });
  },
  getOngoingConsultationList: (_query, { account }) => ({
    List: diagnosisOrders.filter(({ doctorId }) => doctorId === account.id).map(orderRecord),
  }),
  getConsultationInfo({ ConsultationId }, { account }) {
    const order = diagnosisOrders.get(ConsultationId);
    // An unknown id and an order of another doctor get the same refusal, as both fail this
    // comparison.
    if (order?.doctorId !== account.id) throw new Refusal('This order does not exist any more.', '该订单已不存在。');
    return {
      Doctors: specialistsOf(order.specialistIds).map(({ UserId, ...expert }) => ({ kqvId: UserId, ...expert })),
    };
  },
};
