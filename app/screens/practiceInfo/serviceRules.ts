import { strings } from '../../services/translations';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { readTyped } from '../../utils/typedNumber';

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

const wholeNumber = (typed: string, most?: number) => readTyped(typed, { least: 0, most });
const isSomething = (typed: string) => typed !== '' && wholeNumber(typed) !== 0;

/** Coupons are for patients who register, and lower the price of a consultation, which cannot be 0 then. */
export function couponFields(values: ServiceValues, checkInEnabled = false) {
  const hasNumber = checkInEnabled && values.InquiryEnabled && isSomething(values.InquiryRate);
  return { hasNumber, hasValue: hasNumber && isSomething(values.CouponNumber) };
}

function problemOf(typed: string, most: number, tooMany: string) {
  const number = wholeNumber(typed);
  if (number === undefined) return strings('chronicPain.only_integers');
  return number > most ? tooMany : undefined;
}

/**
 * The problems with the numbers, in the order in which they are shown. Fields that cannot be edited at present are not
 * checked.
 */
export function problemsOf(values: ServiceValues, checkInEnabled?: boolean) {
  const { InquiryEnabled, InquiryRate, PhoneInquiryEnabled, PhoneInquiryRate, CouponNumber, CouponValue } = values;
  const { hasNumber, hasValue } = couponFields(values, checkInEnabled);
  const priceProblem = (price: string) =>
    problemOf(price, HIGHEST_PRICE, strings('chronicPain.price_exceeded_upper_limit'));
  const isTooLow = hasValue && wholeNumber(InquiryRate)! <= wholeNumber(CouponValue)!;
  const tooLow = isTooLow ? strings('chronicPain.set_price') + strings('chronicPain.greater_than_price') : undefined;
  return {
    InquiryRate: InquiryEnabled ? (priceProblem(InquiryRate) ?? tooLow) : undefined,
    CouponNumber: hasNumber ? problemOf(CouponNumber, MOST_COUPONS, strings('chronicPain.up_to')) : undefined,
    CouponValue: hasValue ? priceProblem(CouponValue) : undefined,
    PhoneInquiryRate: PhoneInquiryEnabled ? priceProblem(PhoneInquiryRate) : undefined,
  };
}

/**
 * The changes to send. A service that is switched off may hold a number that was never checked: an invalid one is left
 * out.
 */
export const toSave = (changes: Partial<ServiceValues>): Partial<ServiceValues> =>
  Object.fromEntries(
    Object.entries(changes).flatMap(([field, value]) => {
      const most = field === 'CouponNumber' ? MOST_COUPONS : HIGHEST_PRICE;
      const sent = typeof value === 'string' ? wholeNumber(value, most)?.toString() : value;
      return sent === undefined ? [] : [[field, sent]];
    }),
  );

/** What patients get when they register with the doctor. */
export function couponText(practice: PracticeInfo) {
  const { InquiryEnabled, InquiryRate, CheckInEnabled, CouponNumber: count, CouponValue: price = 0 } = practice;
  return InquiryEnabled && InquiryRate && CheckInEnabled && count
    ? strings('patient.coupon_desc', { count, price })
    : strings('patient.unset_coupon_desc', { count: 0 });
}
