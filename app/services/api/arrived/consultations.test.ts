/*
 * Checks that a sent booking is recognised among the ongoing orders, and a sent conclusion in its
 * consultation, with the server mocked. Each table row starts from records that match, changes at
 * most a few fields, and states whether the match should survive.
 */
import { api } from '..';
import type { DiagnosisBooking, DiagnosisOrder } from '../../../state/edChoose/expertDiagnosis';
import type { ConsultationRecord } from '../../../state/patientCare/consultationRecord';
import { booking, concluded } from './consultations';

jest.mock('..');

const server = jest.mocked(api);

const time = { Day: '2026-09-01', StartTime: '12:30', EndTime: '13:00' };
const sent: DiagnosisBooking = {
  PatientId: 'wang',
  Specialists: ['gu', 'shen'],
  SpeciaInfolists: [{ name: '顾' }, { name: '沈' }],
  ConsultationDates: [{ ...time, index: 0 }],
  Files: [{ FileName: '1.pdf', OriginalName: 'scan.pdf' }],
  agree: true,
};
const order: DiagnosisOrder = {
  kqvId: 'order',
  PatientName: '王秀英',
  Status: 'Init',
  ConsultationDates: [time],
  Files: [{ OriginalName: 'scan.pdf' }],
};

// The first row lists the experts in reverse and still matches, because both lists of names are
// sorted before they are compared. One expert more fails, since lists must be equally long.
it.each<[string, Partial<DiagnosisOrder>, string[], boolean]>([
  ['the same', {}, ['沈', '顾'], true],
  ['another patient', { PatientName: '李静' }, ['顾', '沈'], false],
  ['other experts', {}, ['顾', '陈'], false],
  ['one expert more', {}, ['顾', '沈', '陈'], false],
  ['another time', { ConsultationDates: [{ ...time, StartTime: '19:30' }] }, ['顾', '沈'], false],
  ['other records', { Files: [{ OriginalName: 'scan.pdf' }, { OriginalName: 'new.pdf' }] }, ['顾', '沈'], false],
  ['cancelled', { Status: 'Canceled' }, ['顾', '沈'], false],
])('compares a booking with the orders: %s', async (_case, changes, experts, isFound) => {
  // An order holds only the patient's name, so the booking's patient id is first turned into
  // names. The order may use the name in either language; here it is the Chinese one.
  server.getPatientDetails.mockResolvedValue({ PatientId: 'wang', Name: { en: 'Wang Xiuying', zh: '王秀英' } });
  server.getOngoingConsultationList.mockResolvedValue({ List: [{ ...order, ...changes }] });
  // The ids are the places "0" and "1", unlike the booked "gu" and "shen", so a match can rest on
  // the names alone.
  server.getConsultationInfo.mockResolvedValue({
    Doctors: experts.map((zh, place) => ({ kqvId: `${place}`, DisplayName: { zh } })),
  });
  expect(await booking(sent)).toBe(isFound);
});

// Of a medicine only its id is compared, so a name that the server adds does no harm. Fields
// unknown to the types are still compared: "May" against the sent "June" fails.
it.each<[string, Partial<ConsultationRecord>, boolean]>([
  ['the same', {}, true],
  ['with all fields of a medicine', { MedicineArray: [{ MedicineId: 'a', MedicineName: { en: 'Aspirin' } }] }, true],
  ['before it was written anew', { DoctorAdvice: 'Wait' }, false],
  ['with other medicines', { MedicineArray: [] }, false],
  ['with another text in a field that only newer versions know', { NextVisit: 'May' } as object, false],
  ['still open', { Status: 'InProgress' }, false],
])('compares a conclusion with the consultation: %s', async (_case, changes, isFound) => {
  const conclusion = { DoctorAdvice: 'Rest', Diagnosis: '', MedicineArray: [{ MedicineId: 'a' }], NextVisit: 'June' };
  // The missing diagnosis must match the empty one that was sent. The changes are spread last so
  // that they win.
  const record = { kqvId: 'c', Status: 'Complete', ...conclusion, Diagnosis: undefined, ...changes } as const;
  server.getConsultationById.mockResolvedValue(record);
  expect(await concluded({ ConsultationId: 'c', ...conclusion })).toBe(isFound ? record : undefined);
});
