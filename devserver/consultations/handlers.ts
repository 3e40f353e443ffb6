/*
 * Lets a doctor list, read, accept, decline and conclude consultations. A consultation moves from
 * waiting to in progress or cancelled through `decide`, and from in progress to complete through
 * `saveDoctorAdvice`. Each change is stored first, and the stored result then drives refunds, chat
 * messages and the answer. Lists start from the asking account's own consultations, and single
 * lookups go through `consultationFor`, which refuses those of other doctors.
 */
import { CONSULTATION_STATUS, type ConsultationStatus, CONSULTATION_TYPE } from '../../app/state/patientCare/careEnums';
import { acting } from '../accounts/acting';
import { patientRating } from '../chat/patientAnswers';
import { unreadOf } from '../chat/sessions';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { isSet, pageOf } from '../paging';
import { patients } from '../patients/patients';
import { matcher } from '../search/matching';
import { chatOf, concludeChat, consultationRecord } from './consultationChats';
import { changeConsultation, consultationFor, consultations, refund, type StoredConsultation } from './consultations';

const { WaitingDoctor, InProgress, Complete, Cancelled } = CONSULTATION_STATUS;

/** A doctor's consultations, the newest first. */
const consultationsOf = (memberId: string) =>
  consultations.filter(({ doctorId }) => doctorId === memberId).sort((one, other) => other.at - one.at);

/** Only a consultation that still waits can be accepted or declined. */
const decide =
  (Status: ConsultationStatus) =>
  ({ ConsultationId }: { ConsultationId: string }, asker: MemberAsker) => {
    // The asker is resolved through `acting` before ownership is checked, so the consultation must
    // belong to the account that `acting` returns.
    const consultation = consultationFor(acting(asker), ConsultationId);
    if (consultation.record.Status !== WaitingDoctor)
      throw new Refusal('This consultation does not wait for you any more.', '该问诊已无需您处理。');
    const decided = changeConsultation(consultation, { Status });
    // Declining refunds the price. Accepting opens a chat for text consultations only; a phone
    // consultation gets none here.
    if (Status === Cancelled) refund(decided);
    else if (decided.record.Type === CONSULTATION_TYPE.PictureText) chatOf(decided);
    return consultationRecord(decided);
  };

export const consultationsHandlers: Handlers = {
  getMyConsultations({ status, type, lm, st, cId, ...paging }, { account }) {
    const matches = matcher(st ?? '');
    // A `cId` overrides the other filters. Without it, each filter that is missing or empty lets
    // everything through, so `status` alone returns both types.
    const isAskedFor = ({ patientId, record: { kqvId, Status, Type } }: StoredConsultation) =>
      cId
        ? kqvId === cId
        : (!status || Status === status) && (!type || Type === type) && (!st || matches(patients.get(patientId)?.Name));
    const found = consultationsOf(account.id).filter(isAskedFor);
    return {
      Consultations: pageOf(found, paging).map((consultation) => consultationRecord(consultation, isSet(lm))),
      Total: found.length,
    };
  },
  // Unlike in the list above, both values must match exactly: leaving out `type` gives 0, not a
  // count over both types.
  getCountMyConsultation: ({ type, status }, { account }) => ({
    Total: consultationsOf(account.id).filter(({ record }) => record.Type === type && record.Status === status).length,
  }),
  getConsultationsByPIdAndDId({ pId, ...paging }, { account }) {
    const found = consultationsOf(account.id).filter(({ patientId }) => patientId === pId);
    return {
      Consultations: pageOf(found, paging).map((consultation) => consultationRecord(consultation)),
      Total: found.length,
    };
  },
  getConsultationById: ({ cId }, { account }) => consultationRecord(consultationFor(account, cId)),
  getOrderPaymentHistory: ({ cId }, { account }) => ({
    PaymentHistory: consultationFor(account, cId).refunds ?? [],
  }),

  acceptConsultation: decide(InProgress),
  rejectConsultation: decide(Cancelled),
  saveDoctorAdvice({ ConsultationId, ...conclusion }, asker) {
    const consultation = consultationFor(acting(asker), ConsultationId);
    const { Status, Type } = consultation.record;
    // A completed consultation is accepted too, so that a doctor can revise the conclusion.
    if (Status !== InProgress && Status !== Complete)
      throw new Refusal('This consultation has not begun.', '该问诊尚未开始。');
    const { DoctorAdvice, Diagnosis, MedicationRecommendation, MedicineArray } = conclusion;
    // Only these four fields are taken from the request, so it cannot overwrite others such as
    // `Type`. One that is left out becomes undefined and replaces the value stored before.
    const fields = { DoctorAdvice, Diagnosis, MedicationRecommendation, MedicineArray };
    const concluded = changeConsultation(consultation, { ...fields, Status: Complete });
    // `Status` was read before the change; `concluded` already says complete. The patient's rating
    // therefore comes with the first conclusion and not with later revisions.
    const rating = Status === InProgress ? patientRating(concluded.patientId) : undefined;
    if (Type === CONSULTATION_TYPE.PictureText) concludeChat(concluded, Date.now(), rating);
    return consultationRecord(concluded);
  },

  getCountConsultationMessages(_params, { account }) {
    const texts = consultationsOf(account.id).filter(({ record }) => record.Type === CONSULTATION_TYPE.PictureText);
    const unread = (status: ConsultationStatus) =>
      texts
        .filter(({ record }) => record.Status === status)
        .reduce((sum, consultation) => sum + (consultationRecord(consultation).UnReadMessagCount ?? 0), 0);
    // The first figure counts consultations, the others messages. Two waiting consultations give 2
    // however much is unread, while two in progress with three unread messages each give 6.
    return {
      WaitingConsultationCount: texts.filter(({ record }) => record.Status === WaitingDoctor).length,
      NewFollowUpMessageCount: unreadOf(account.id, ['FollowUp']),
      InProgressNewMessageCount: unread(InProgress),
      CompleteNewMessageCount: unread(Complete),
    };
  },
};
