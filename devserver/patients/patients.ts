import { REGISTRATION_STATUS } from '../../app/state/patientCare/careEnums';
import type { PatientDetailRecord } from '../../app/state/patientCare/patientRecords';
import type { Account } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { collection } from '../records';

/** A patient with the doctor who looks after that patient. */
export interface StoredPatient extends PatientDetailRecord {
  doctorId: string;
}

export const patients = collection<StoredPatient>('patient');

/** The patient, for the own doctor; anybody else learns no more than that there is none. */
export function patientFor({ id }: Account, patientId: string | undefined) {
  const patient = patients.get(patientId);
  if (patient?.doctorId !== id) throw new Refusal('This patient is not among yours.', '该患者不在您的患者列表中。');
  return patient;
}

/** The patient, for a doctor who wants to do something: whoever has left the doctor is not written to any more. */
export function presentPatientFor(doctor: Account, patientId: string | undefined) {
  const patient = patientFor(doctor, patientId);
  if (patient.RegistrationStatus !== REGISTRATION_STATUS.Active)
    throw new Refusal('This patient is not registered with you any more.', '该患者已不在您这里报到。');
  return patient;
}
