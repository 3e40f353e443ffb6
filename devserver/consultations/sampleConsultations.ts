/*
 * Turns the sample questions into stored consultations, with all times counted back or forward
 * from the moment it runs. Text and phone questions take different extras, such as pictures or a
 * call slot, and then share `addConsultation`, which merges in a conclusion where one exists for
 * the id.
 */
import type { ConsultationStatus, ConsultationType } from '../../app/state/patientCare/careEnums';
import { WEEK_DAY_MAP } from '../../app/state/patientCare/consultationConstants';
import { DAY, HOUR } from '../../app/utils/timeSpans';
import { consultations, type StoredConsultation } from './consultations';
import { sampleConclusions } from './sampleConclusions';
import { phoneQuestions, textQuestions } from './sampleQuestions';

/** The day and hours of a call. Negative `days` are in the past. */
function slotIn(days: number, hour: number) {
  const day = new Date(Date.now() + days * DAY);
  // `getMonth` counts from 0, hence the added 1. `getDay` starts at Sunday, so the shift by 6
  // below turns Monday into 0 and Sunday into 6, the order in which `WEEK_DAY_MAP` is read.
  const [year, month, date] = [day.getFullYear(), day.getMonth() + 1, day.getDate()];
  const twoDigits = (part: number) => String(part).padStart(2, '0');
  return {
    DateString: `${year}-${twoDigits(month)}-${twoDigits(date)}`,
    Week: WEEK_DAY_MAP[(day.getDay() + 6) % 7],
    Start: `${hour}:00`,
    End: `${hour + 2}:00`,
  };
}

interface Asked {
  id: string;
  doctorId?: string;
  patientId: string;
  type: ConsultationType;
  status: ConsultationStatus;
  hoursAgo: number;
  description: string;
  more?: Partial<StoredConsultation['record']>;
  rest?: Partial<StoredConsultation>;
}

function addConsultation({
  id,
  doctorId = 'lin-yue',
  patientId,
  type,
  status,
  hoursAgo,
  description,
  more,
  rest,
}: Asked) {
  const at = Date.now() - hoursAgo * HOUR;
  // Later spreads win: `more` can override the conclusion, and both can override the defaults. An
  // id without a conclusion spreads undefined, which adds nothing.
  const record = {
    kqvId: id,
    Type: type,
    Status: status,
    Description: description,
    DateBucket: '2026-5',
    ...sampleConclusions[id],
    ...more,
  };
  consultations.put(id, { doctorId, patientId, at, record, ...rest });
}

/**
 * The generated phone consultations at the end belong to another doctor: indexes 0 to 100 wait and
 * the last three are in progress. Their slots cycle over 14 days and seven starting hours, so
 * index 8 is called in 9 days from 10:00 to 12:00.
 */
export function addSampleConsultations() {
  textQuestions.forEach(({ pictures = 0, refunds = 0, hospital, ...asked }) => {
    // Dated one hour after the question: asked 8 hours ago, refunded 7 hours ago. A question with
    // several refunds repeats this same entry.
    const fee = { CreatedDate: Date.now() - asked.hoursAgo * HOUR + HOUR, RefundFee: 30 };
    addConsultation({
      ...asked,
      type: 'PictureText',
      more: {
        PictureFileNames: Array.from({ length: pictures }, (_, index) => `${asked.id}-${index + 1}.jpg`),
        VisitedHospital: hospital,
        VisitedHospitalEnabled: Boolean(hospital),
      },
      rest: { refunds: Array.from({ length: refunds }, () => fee) },
    });
  });
  // `hasNumber` counts as true when left out, so only an explicit `false` leaves the consultation
  // without a relay number.
  phoneQuestions.forEach(({ callsIn, hasNumber = true, ...asked }) =>
    addConsultation({
      ...asked,
      type: 'Phone',
      more: { ScheduleDate: slotIn(callsIn, 18) },
      rest: { relayNumber: hasNumber ? '4000000123' : undefined },
    }),
  );
  // More than a badge can show.
  Array.from({ length: 104 }, (_, index) =>
    addConsultation({
      id: `phone-gu-${index}`,
      doctorId: 'gu-mingzhe',
      patientId: ['qian-yue', 'ren-huifang', 'shao-lin', 'fu-xiaoyun'][index % 4],
      type: 'Phone',
      status: index < 101 ? 'WaitingDoctor' : 'InProgress',
      hoursAgo: index + 1,
      description: '头痛反复发作，想电话咨询预防用药。',
      more: { ScheduleDate: slotIn(1 + (index % 14), 8 + 2 * (index % 7)) },
      rest: { relayNumber: '4000000123' },
    }),
  );
}
