/*
 * Checks the rules for prices and coupons and the conversion of working hours, without drawing a
 * screen. The tables change a few fields of a valid starting set, so each row shows the effect of
 * those fields alone. The hours go the whole way from a saved schedule through toggling to a
 * schedule and its one-line text.
 */
import { translationsReady } from '../../services/translations';
import { couponText, problemsOf, type ServiceValues, toSave } from './serviceRules';
import { hoursOf, scheduleOf, scheduleText, toggleHour } from './workHours';

// Returning the promise makes Jest wait for it. The expected texts below are English translations,
// so they have to be loaded before any test runs.
beforeAll(() => translationsReady);

/**
 * Valid as it stands: both prices are at most 600, the 3 coupons are within 10, and the price of
 * 50 is above the coupon's 20.
 */
const services: ServiceValues = {
  InquiryEnabled: true,
  InquiryRate: '50',
  PhoneInquiryEnabled: true,
  PhoneInquiryRate: '60',
  CouponNumber: '3',
  CouponValue: '20',
};
const INTEGERS = 'Only supports entering positive integers';
const TOO_HIGH = 'The price exceeded the upper limit.';
/**
 * Two translations joined without a space, as `problemsOf` puts them together.
 */
const TOO_LOW = 'Set PriceMust be greater than the discounted price';
/** They can be saved. */
const FINE = undefined;

// A row holds its name, the fields that differ from `services`, the expected problem and whether
// patients can register, which is true when left out.
test.each<[string, Partial<ServiceValues>, problem: string | undefined, checkInEnabled?: boolean]>([
  ['the highest price', { InquiryRate: '600', PhoneInquiryRate: '600' }, FINE],
  ['a higher one', { InquiryRate: '601' }, TOO_HIGH],
  ['a higher one for calls', { PhoneInquiryRate: '601' }, TOO_HIGH],
  ['no price', { InquiryRate: '', PhoneInquiryRate: '601' }, INTEGERS],
  ['any price of what is switched off', { InquiryEnabled: false, InquiryRate: '', PhoneInquiryRate: '0' }, FINE],
  ['the price of a coupon', { CouponValue: '50' }, TOO_LOW],
  ['the same without coupons', { CouponValue: '50', CouponNumber: '0' }, FINE],
  ['the same where patients cannot register', { CouponValue: '50', CouponNumber: '11' }, FINE, false],
  ['free consultations', { InquiryRate: '0', CouponValue: '50' }, FINE],
  ['a price with a comma', { InquiryRate: '9,9' }, INTEGERS],
  ['an emptied price of a coupon', { CouponValue: '' }, INTEGERS],
  ['an emptied number of coupons', { CouponNumber: '' }, INTEGERS],
  ['ten coupons', { CouponValue: '49', CouponNumber: '10' }, FINE],
  ['eleven coupons', { CouponValue: '49', CouponNumber: '11' }, 'Up to 10'],
  ['a coupon for less than nothing', { CouponValue: '-5' }, INTEGERS],
])('%s', (_, typed, problem, checkInEnabled = true) => {
  // The first problem counts, in the order of the returned fields. In the row "no price" the calls
  // at 601 are too dear as well, but the empty consultation price comes first.
  expect(Object.values(problemsOf({ ...services, ...typed }, checkInEnabled)).find(Boolean)).toBe(problem);
});

test('numbers are saved as they are read, and what cannot be taken stays here', () => {
  // The full-width zero is read as a digit, so "０45" becomes "45". The price 9.9 is not whole and
  // 50 coupons exceed 10, so both are dropped, while the switch passes unchanged.
  const changes = { InquiryRate: '０45', PhoneInquiryEnabled: false, PhoneInquiryRate: '9.9', CouponNumber: '50' };
  expect(toSave(changes)).toEqual({ InquiryRate: '45', PhoneInquiryEnabled: false });
});

test.each([
  [{}, /3 coupons for consultation at ￥20/],
  [{ CheckInEnabled: false }, /0 coupons/],
  [{ InquiryEnabled: false }, /0 coupons/],
])('the coupons that are set are counted while patients can use them: %j', (switchedOff, text) => {
  // A practice holds numbers where the form holds typed text. With all switches on it offers 3
  // coupons at 20; turning off either registering or consultations gives the text with 0.
  const set = {
    kqvId: 'lin',
    CheckInEnabled: true,
    InquiryEnabled: true,
    InquiryRate: 50,
    CouponNumber: 3,
    CouponValue: 20,
  };
  expect(couponText({ ...set, ...switchedOff })).toMatch(text);
});

// `hoursOf` takes the first entry of a repeated day, so 14:00 is dropped. It keeps only the start,
// so 9:00 to 11:30 comes back as 9:00 to 11:00, two hours long.
test('hours are kept in order, also those that are no slot, and days without any are left out', () => {
  const hours = hoursOf([
    { Week: 'Tuesday', Times: [{ Start: '9:00', End: '11:30' }] },
    { Week: 'Tuesday', Times: [{ Start: '14:00', End: '16:00' }] },
  ]);
  // Added as 20, 8, 10 and held as 8, 10, 20. The next line toggles 10 again, which removes it and
  // leaves 8 and 20.
  const Monday = toggleHour(toggleHour(toggleHour(hours.Monday, 20), 8), 10);
  const schedule = scheduleOf({ ...hours, Monday: toggleHour(Monday, 10) });
  expect(schedule.map(({ Week }) => Week)).toEqual(['Monday', 'Tuesday']);
  expect(scheduleText(schedule, 'en')).toBe('Monday 8:00-10:00, 20:00-22:00; Tuesday 9:00-11:00');
});
