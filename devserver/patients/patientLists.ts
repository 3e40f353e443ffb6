import type { AllPatients, PatientQuery } from '../../app/services/api/endpoints/patients';
import { REGISTRATION_STATUS } from '../../app/state/patientCare/careEnums';
import type { PatientRecord } from '../../app/state/patientCare/patientRecords';
import type { Account } from '../accounts/accounts';
import { isSet } from '../paging';
import { matcher } from '../search/matching';
import { patients, type StoredPatient } from './patients';

const timeOf = ({ AddedDate }: StoredPatient) => Number(AddedDate ?? 0);

/** The doctor's patients whom a list asks for, the newest first. */
export function patientsOf({ id }: Account, { status, patientType, tId, unTagged, st }: PatientQuery = {}) {
  const matches = matcher(st ?? '');
  return patients
    .filter(
      ({ doctorId, RegistrationStatus, PatientType, DiseaseTags = [], Name }) =>
        doctorId === id &&
        RegistrationStatus === (status || REGISTRATION_STATUS.Active) &&
        (!patientType || PatientType === patientType) &&
        (!tId || DiseaseTags.some(({ TagId }) => TagId === tId)) &&
        (!isSet(unTagged) || !DiseaseTags.length) &&
        (!st || matches(Name)),
    )
    .sort((one, other) => timeOf(other) - timeOf(one));
}

/** A patient as lists show one: without anything of the patient's health but the doctor's own groups. */
export const patientRow = (patient: StoredPatient): PatientRecord => ({
  PatientId: patient.PatientId,
  Name: patient.Name,
  Gender: patient.Gender,
  Birthdate: patient.Birthdate,
  City: patient.City,
  State: patient.State,
  PatientType: patient.PatientType,
  DiseaseTags: patient.DiseaseTags,
  AddedDate: patient.AddedDate,
  RegisterDate: patient.RegisterDate,
  AcquireChannel: patient.AcquireChannel,
  Status: patient.Status,
});

/** The patients who get something that a doctor sends to a whole type or disease group. */
export const allPatientsOf = (doctor: Account, { PatientType, TagId, DiseaseUnTaged }: AllPatients) =>
  patientsOf(doctor, { patientType: PatientType, tId: TagId, unTagged: Boolean(DiseaseUnTaged) }).map(
    ({ PatientId }) => PatientId,
  );
