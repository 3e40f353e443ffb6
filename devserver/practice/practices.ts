import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { PracticeInfo } from '../../app/state/chronicPain/practiceInfo';
import type { DiagnosisOrder } from '../../app/state/edChoose/expertDiagnosis';
import type { Account } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { nameOfMember } from '../people/members';
import { patients } from '../patients/patients';
import { collection } from '../records';

/** What a doctor has set. Name, hospital and picture are those of the member. */
export type StoredPractice = Omit<
  PracticeInfo,
  'kqvId' | 'UserId' | 'DisplayName' | 'Title' | 'Affiliation' | 'Department' | 'SubDepartment'
>;
/** By the doctor's id. */
export const practices = collection<StoredPractice>('practice');

/** Patients can sign up with a doctor from the beginning. */
export const NEW_PRACTICE: StoredPractice = { CheckInEnabled: true };

export const couponIsDear = () =>
  new Refusal('A coupon has to be below the price of a consultation.', '优惠咨询价须小于图文咨询价格。');

/** A hospital that is not in the list has the name that the member typed. */
const inBothLanguages = (name?: string | NameByLanguage) => (typeof name === 'string' ? { en: name, zh: name } : name);

export const practiceRecord = ({ id, profile, about = {} }: Account): PracticeInfo => ({
  kqvId: `practice-${id}`,
  UserId: id,
  DisplayName: nameOfMember(id),
  Title: about.Position,
  Affiliation: { Name: inBothLanguages(about.Affiliation?.Name) },
  Department: about.Department,
  SubDepartment: about.SubDepartment,
  AvatarFileName: `${id}.jpg`,
  AvatarVersion: profile.AvatarVersion,
  ...(practices.get(id) ?? NEW_PRACTICE),
});

/** An expert diagnosis that a doctor has booked for a patient. */
export interface StoredOrder extends Omit<DiagnosisOrder, 'PatientName'> {
  doctorId: string;
  patientId: string;
  /** The experts who were asked. */
  specialistIds: string[];
}
export const diagnosisOrders = collection<StoredOrder>('diagnosis-order');

export function orderRecord(order: StoredOrder): DiagnosisOrder {
  const { doctorId: _doctor, specialistIds: _experts, patientId, ...record } = order;
  const { zh, en } = patients.get(patientId)?.Name ?? {};
  return { ...record, PatientName: zh ?? en };
}
