/*
 * Stores one prescription and one medication advice for each status, all by the same doctor. The
 * rows are short; lineOf completes each drug line from the drug list, and add turns a row into a
 * record. It goes through writePrescription and changePrescriptionStatus, as a real one does, so
 * signatures and patient data come about in the same way. Afterwards two records lose some of
 * their data, to show how gaps look.
 */
import type { MedicineLine } from '../../app/state/medicine/prescriptionRecords';
import type { PrescriptionStatus } from '../../app/state/patientCare/careEnums';
import { getSpecification } from '../../app/utils/texts';
import { MessageType } from '../../app/state/messages/messageTypes';
import { DAY } from '../../app/utils/timeSpans';
import { diseaseTag } from '../tags/diseases';
import { drugs } from './drugs';
import { changePrescriptionStatus, prescriptions, writePrescription } from './prescriptions';

const DOCTOR = 'lin-yue';

/** A prescription holds keys, a medication advice words. */
type Row = [
  drugId: string,
  Method: string,
  Frequency: string,
  Dosage: string,
  Days: string,
  Total: string,
  more?: Pick<MedicineLine, 'DosageUnit' | 'TotalUnit' | 'TakeTime'>,
];

function lineOf([drugId, Method, Frequency, Dosage, Days, Total, more]: Row): MedicineLine {
  // The id in a row must be in the drug list, or the next line throws.
  const drug = drugs.find(({ kqvId }) => kqvId === drugId)!;
  const { MedicineName, DosageUnit } = drug;
  const Specification = getSpecification(drug);
  // The extra fields come last, so a row can replace the unit of the drug: paracetamol is listed
  // in grams, but an advice counts it in tablets.
  const taken = { Method, Frequency, Dosage, DosageUnit, Days, Total, ...more };
  return { DrugId: drugId, MedicineName, Specification, ...taken };
}

/**
 * Several disease codes stand in one string, with single spaces between them.
 */
type Sample = [status: PrescriptionStatus, patientId: string, diseases: string, lines: Row[], note?: string];

/**
 * Ten lines, the most that the handler accepts in one prescription. The totals are whole packs
 * rounded up: epalrestat three times a day for 28 days makes 84 tablets, and at 10 in a box that
 * is 9 boxes.
 */
const neuropathy: Row[] = [
  ['pregabalin-75', 'In', 'DayTwo', '75', '14', '4'],
  ['duloxetine', 'In', 'DayOne', '30', '14', '2', { TakeTime: 'AfterMeal' }],
  ['mecobalamin', 'In', 'DayThree', '0.5', '28', '5'],
  ['epalrestat', 'In', 'DayThree', '50', '28', '9', { TakeTime: 'BeforeMeal' }],
  ['capsaicin', 'Out', 'DayThree', '0.5', '14', '2', { TotalUnit: '支' }],
  ['metformin', 'In', 'DayTwo', '500', '28', '2', { TakeTime: 'DuringMeal' }],
  ['atorvastatin', 'In', 'DayOne', '20', '28', '4', { TakeTime: 'BeforeSleep' }],
  ['aspirin', 'In', 'DayOne', '100', '28', '1', { TakeTime: 'EmptyStomach' }],
  ['amlodipine', 'In', 'DayOne', '5', '28', '4'],
  ['lactulose', 'In', 'Require', '15', '7', '2'],
];

/**
 * A status may stand only once in a list, because the id of the record is made from it.
 */
const written: Sample[] = [
  [
    'PendingVerify',
    'wang-xiuying',
    'M17.9',
    [
      ['paracetamol', 'In', 'DayThree', '0.5', '7', '2'],
      ['diclofenac-gel', 'Out', 'DayThree', '2', '7', '3', { TotalUnit: '支' }],
    ],
  ],
  [
    'Verified',
    'emma-whitfield',
    'G43.1',
    [['rizatriptan', 'In', 'Require', '5', '30', '2']],
    'No more than two a day.',
  ],
  [
    'FailedVerify',
    'wang-xiuying',
    'M17.9 M81.9',
    [['tramadol-sr', 'In', 'HourSix', '0.1', '14', '6']],
    '疼痛明显时服用。',
  ],
  ['PaymentWaiting', 'tang-shulan', 'M16.9', [['celecoxib', 'In', 'DayOne', '0.2', '12', '2']]],
  [
    'PaymentSuccess',
    'wang-xiuying',
    'M17.9',
    [['celecoxib', 'In', 'DayOne', '0.2', '12', '2', { TakeTime: 'AfterMeal', TotalUnit: '盒' }]],
    '如出现胃部不适或下肢浮肿，请停药并联系我。',
  ],
  ['OrderInvalid', 'yuan-chao', 'M54.5', [['eperisone', 'In', 'DayThree', '50', '7', '2', { TakeTime: 'AfterMeal' }]]],
  ['OrderCancel', 'wang-xiuying', 'M17.9', [['glucosamine', 'In', 'DayThree', '0.5', '28', '9']]],
  ['Completed', 'liang-zhiyuan', 'G63.2 I10 E78.5', neuropathy, '监测空腹血糖，四周后复诊。'],
];

const boxes = (DosageUnit: string, TotalUnit = '盒') => ({ DosageUnit, TotalUnit });

/**
 * One drug in each, as the handler demands of an advice. Method, frequency and time are the words
 * themselves, where the list above has keys.
 */
const advised: Sample[] = [
  ['PendingVerify', 'emma-whitfield', 'G43.1', [['paracetamol', '口服', '每8小时1次', '1', '3', '1', boxes('片')]]],
  [
    'Verified',
    'wang-xiuying',
    'M81.9',
    [['calcium-d3', '嚼服', '每日1次', '1', '60', '1', { ...boxes('片', '瓶'), TakeTime: '饭后' }]],
  ],
  ['FailedVerify', 'liang-zhiyuan', 'G63.2', [['mecobalamin', '口服', '每日3次', '1', '28', '5', boxes('片')]]],
  ['PaymentWaiting', 'wang-xiuying', 'M17.9', [['glucosamine', '口服', '每日3次', '2', '20', '6', boxes('粒')]]],
  ['PaymentSuccess', 'tang-shulan', 'M16.9', [['paracetamol', '口服', '每日3次', '1', '7', '2', boxes('片')]]],
  [
    'OrderInvalid',
    'wang-xiuying',
    'M17.9',
    [['loxoprofen', '口服', '每日2次', '1', '5', '1', boxes('片')]],
    '饭后服用。',
  ],
  ['OrderCancel', 'yuan-chao', 'M96.1', [['ibuprofen-sr', '口服', '每日2次', '1', '5', '1', { DosageUnit: '粒' }]]],
  ['Completed', 'wang-xiuying', 'M17.9 M79.1', [['stimulator', '外用', '按需', '30', '', '1', { TotalUnit: '盒' }]]],
];

function add(name: string, kind: 'Prescription' | 'Pharmacy', samples: Sample[]) {
  samples.forEach(([status, patientId, diseases, lines, Supplement], index) => {
    // The name keeps the two lists apart, as both use the same statuses: prescription-Verified and
    // advice-Verified.
    const id = `${name}-${status}`;
    const Diagnosis = diseases.split(' ').map(diseaseTag);
    const record = { Diagnosis, Medicines: lines.map(lineOf), Supplement };
    // Three days between neighbours, the first row being the newest: 3 days old, then 6, and 24
    // for the eighth.
    const at = Date.now() - (index + 1) * 3 * DAY;
    writePrescription({ id, doctorId: DOCTOR, patientId, kind, record, at });
    // A new record is always PendingVerify, so the wanted status is set in a second step, after
    // the record exists; an unknown id would be passed over silently. This step also adds the
    // pharmacist's signature, except for PendingVerify and FailedVerify.
    changePrescriptionStatus(id, status);
  });
}

/** In every status; the last of a patient whose date of birth nobody knows, and without signatures. */
export function addSamplePrescriptions() {
  add('prescription', MessageType.Prescription, written);
  add('advice', MessageType.Pharmacy, advised);
  // Both ids are made by add from the name and the status, so this has to follow the two calls,
  // and a renamed status has to be changed here too.
  for (const id of ['prescription-OrderInvalid', 'advice-OrderCancel']) {
    const { record } = prescriptions.get(id)!;
    const Patient = { ...record.Patient, Birthdate: undefined };
    // The signatures were set by the writing and the status change, so they can only be removed
    // now. The rest of the record is spread in because the change replaces the whole field.
    prescriptions.change(id, { record: { ...record, Patient, Physician: undefined, Pharmacist: undefined } });
  }
}
