import { strings } from '../../services/translations';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { INTEGER_REG } from '../../state/patientCare/patientCareConstants';

const HIGHEST_PRICE = 600;
const MOST_COUPONS = 10;

/** The services as they are typed. */
export interface ServiceValues {
  InquiryEnabled: boolean;
  InquiryRate: string;
  PhoneInquiryEnabled: boolean;
  PhoneInquiryRate: string;
  CouponNumber: string;
  CouponValue: string;
}

export const servicesOf = (practice: PracticeInfo): ServiceValues => ({
  InquiryEnabled: Boolean(practice.InquiryEnabled),
  InquiryRate: String(practice.InquiryRate ?? 0),
  PhoneInquiryEnabled: Boolean(practice.PhoneInquiryEnabled),
  PhoneInquiryRate: String(practice.PhoneInquiryRate ?? 0),
  CouponNumber: String(practice.CouponNumber ?? 0),
  CouponValue: String(practice.CouponValue ?? 0),
});

const isSomething = (digits: string) => digits !== '' && digits !== '0';

/** Coupons are for patients who register, and lower the price of a consultation: there has to be one. */
export function couponFields(values: ServiceValues, checkInEnabled = false) {
  const hasNumber = checkInEnabled && values.InquiryEnabled && isSomething(values.InquiryRate);
  return { hasNumber, hasValue: hasNumber && isSomething(values.CouponNumber) };
}

function priceProblem(price: string) {
  if (!INTEGER_REG.test(price)) return strings('chronicPain.only_integers');
  return Number(price) > HIGHEST_PRICE ? strings('chronicPain.price_exceeded_upper_limit') : undefined;
}

const isCount = (digits: string) => !digits || INTEGER_REG.test(digits);

function couponProblem(values: ServiceValues, checkInEnabled?: boolean) {
  const { InquiryRate, CouponNumber, CouponValue } = values;
  const { hasNumber, hasValue } = couponFields(values, checkInEnabled);
  if ((hasNumber && !isCount(CouponNumber)) || (hasValue && !isCount(CouponValue))) {
    return strings('chronicPain.only_integers');
  }
  if (hasValue && Number(InquiryRate) <= Number(CouponValue)) {
    return strings('chronicPain.set_price') + strings('chronicPain.greater_than_price');
  }
  return hasNumber && Number(CouponNumber) > MOST_COUPONS ? strings('chronicPain.up_to') : undefined;
}

/** What keeps the services from being saved. Only what can be typed into at present is looked at. */
export function findProblem(values: ServiceValues, checkInEnabled?: boolean) {
  const ofTexts = values.InquiryEnabled && (priceProblem(values.InquiryRate) ?? couponProblem(values, checkInEnabled));
  return ofTexts || (values.PhoneInquiryEnabled && priceProblem(values.PhoneInquiryRate)) || undefined;
}

/** What patients get when they register with the doctor. */
export function couponText(practice: PracticeInfo) {
  const { InquiryEnabled, InquiryRate, PhoneInquiryEnabled, PhoneInquiryRate, CheckInEnabled } = practice;
  const { CouponNumber: count, CouponValue: price = 0 } = practice;
  const isOffered = InquiryEnabled && PhoneInquiryEnabled && CheckInEnabled && InquiryRate && PhoneInquiryRate;
  return isOffered && count
    ? strings('patient.coupon_desc', { count, price })
    : strings('patient.unset_coupon_desc', { count: 0 });
}
