/*
 * Serves a doctor's practice settings, the path of the registration code and the care reports. An
 * update is built on a copy of the stored settings, checked, and only then put, so a refused one
 * leaves nothing half changed. The reports themselves are worked out in careReports.
 */
import type { PracticeInfoUpdate } from '../../app/state/chronicPain/practiceInfo';
import { acting } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import * as report from './careReports';
import { couponIsDear, NEW_PRACTICE, practiceRecord, practices, type StoredPractice } from './practices';

/** The folder of the codes by which patients come to a doctor. */
const REGISTRATION_CODES = 'care/qrCode/';
const NUMBERS = ['InquiryRate', 'PhoneInquiryRate', 'CouponNumber', 'CouponValue'] as const;
const SWITCHES = ['InquiryEnabled', 'PhoneInquiryEnabled'] as const;

/**
 * Takes 0 to 999, written in digits only. An empty text, "12.5", "-1" and "1000" are refused.
 */
function wholeNumber(digits: string) {
  if (!/^\d{1,3}$/.test(digits)) throw new Refusal('Prices and counts are whole numbers.', '价格和张数须为整数。');
  return Number(digits);
}

/** Coupons are for patients who register, and lower the price of a consultation. */
function hasDearCoupon(practice: StoredPractice) {
  const { CheckInEnabled, InquiryEnabled, InquiryRate = 0, CouponNumber, CouponValue = 0 } = practice;
  // The coupon has to be strictly cheaper: at a rate of 50, a value of 50 is dear and 49 is not.
  // Without registration, enabled consultations, a rate or coupons there is nothing to compare.
  return Boolean(CheckInEnabled && InquiryEnabled && InquiryRate && CouponNumber) && CouponValue >= InquiryRate;
}

/** Changes a text in one language. The other language keeps its text. */
function textChange(known: StoredPractice, update: PracticeInfoUpdate): StoredPractice {
  // A change names its one text field here; without it no text and no date is touched. Sending
  // only "en" for that field leaves its "zh" as it was.
  const field = update.LastModifiedField;
  if (!field) return {};
  return {
    [field]: { ...known[field], ...update[field] },
    LastModifiedDate: { ...known.LastModifiedDate, [field]: Date.now() },
  };
}

export const practiceHandlers: Handlers = {
  getPracticeInfo: (_query, { account }) => practiceRecord(account),
  getDoctorQrCode: (_query, { account }) => ({
    ...practiceRecord(account),
    OssPath: `${REGISTRATION_CODES}${account.id}.png`,
  }),
  updateMyPracticeInfo(update, asker) {
    const doctor = acting(asker);
    const known = practices.get(doctor.id) ?? NEW_PRACTICE;
    // A new object is needed, because the coupon check below compares the settings before and
    // after.
    const changed: StoredPractice = { ...known, ...textChange(known, update) };
    for (const field of NUMBERS) if (update[field] !== undefined) changed[field] = wholeNumber(update[field]);
    // The test is for undefined, so that false can turn a switch off.
    for (const field of SWITCHES) if (update[field] !== undefined) changed[field] = update[field];
    // Only a change that makes the coupon dear is refused. Settings that were already so can still
    // be edited, even in unrelated fields.
    if (hasDearCoupon(changed) && !hasDearCoupon(known)) throw couponIsDear();
    if (update.ScheduleTimes) changed.ScheduleTimes = update.ScheduleTimes;
    practices.put(doctor.id, changed);
    return practiceRecord(doctor);
  },

  getComparisonWithPrev: ({ dbt }, { account }) => report.comparison(account, dbt),
  // Only 30 is accepted as another length; a missing or different number gives 7 days.
  getSummariesByDays: ({ d }, { account }) => report.lastDays(account, Number(d) === 30 ? 30 : 7),
  getPatientStats: (_query, { account }) => report.patientStats(account),
  getCareSummaryUnread: (_query, { account }) => ({
    CareSummaryUnread: Boolean(report.careHistories.get(account.id)?.isUnread),
  }),
  // Marks the report as read; void keeps the result of the change out of the answer.
  resetCareSummaryUnread: (_query, { account }) => void report.careHistories.change(account.id, { isUnread: false }),
};
