/*
 * Tests both ends of a consultation coupon: the dialog in which a doctor sets its price, and the
 * card that shows it in the chat. The dialog tests go through `openDialog`, which renders the
 * modal with a given practice record and returns a function that types a price, presses send and
 * reports what was sent. The card tests render the card directly, without a store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import type { ChatMessageRecord } from '../../state/chat/chatRecords';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import { ConsultationCouponCard } from '../CareChat/ConsultationCouponCard';
import { ConsultationCouponModal } from '../../screens/chat/room/ConsultationCouponModal';
import type { CardProps } from './rowProps';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');
// Returning the promise makes Jest wait for the translations before the first test renders a text.
beforeAll(() => translationsReady);

async function openDialog(practiceInfo: Partial<PracticeInfo> | null) {
  const addCoupon = jest.fn();
  function Dialog() {
    // The modal does not keep the price itself. This small parent holds it, so that typed text
    // comes back as the field's value, as it would in the room.
    const [price, setPrice] = useState<string>();
    return (
      <ConsultationCouponModal currentSessionId="s" {...{ price, setPrice, addCoupon }} onHideCoupon={jest.fn()} />
    );
  }
  renderScreen(<Dialog />, { chronicPain: { practiceInfo: practiceInfo as PracticeInfo | null } });
  await act(settle);
  // Gives the argument of the `addCoupon` call that this press caused, or undefined when the press
  // sent nothing.
  return (price?: string) => {
    // Earlier calls are forgotten first. Otherwise a refused price would return the coupon sent
    // before it.
    addCoupon.mockClear();
    // Undefined means that the field is not touched at all, which differs from emptying it by
    // typing ''.
    if (price !== undefined) fireEvent.changeText(screen.getByTestId('coupon_price'), price);
    fireEvent.press(screen.getByTestId('coupon_send'));
    return addCoupon.mock.lastCall?.[0];
  };
}

test('a coupon is sent below the price of a consultation only, in plain digits', async () => {
  // `setImmediate` and `queueMicrotask` stay real, so asynchronous work can still finish while the
  // other timers are faked.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask'], advanceTimers: true });
  const send = await openDialog({ InquiryRate: 30 });
  // The field starts empty: typed digits would join a 0.
  expect(screen.getByTestId('coupon_price').props.value).toBe('');
  // Each pair is the typed text and the expected `Value`. The rate is 30, so '30' is refused and
  // '29' is sent. An untouched field sends '0', while one that was emptied sends nothing.
  for (const [typed, Value] of [
    [undefined, '0'],
    ['30', undefined],
    ['29', '29'],
    ['007', '7'],
    ['', undefined],
    ['100', undefined],
    ['-5', undefined],
  ]) {
    // '0' is a non-empty string and so truthy: the first case expects a coupon object, and only
    // the undefined cases expect undefined.
    expect(send(typed)).toEqual(Value && { SessionId: 's', Value });
    act(() => void jest.advanceTimersByTime(3000));
  }
  jest.useRealTimers();
});

test('without a price to compare with no coupon is sent', async () => {
  // The store has no practice record and the request for one fails, so the dialog never learns a
  // rate.
  jest.mocked(api.getPracticeInfo).mockRejectedValue(new Error('offline'));
  const send = await openDialog(null);
  expect(send('5')).toBeUndefined();
  await act(settle);
});

/**
 * One day is 24 × 60 × 60 × 1000 = 86,400,000 milliseconds.
 */
const TOMORROW = Date.now() + 86_400_000;
const YESTERDAY = Date.now() - 86_400_000;
const text = '图文咨询卡';

// The columns are the name, the coupon's fields, the heading and the status word. A value of 0 and
// a count of 1 or 0 leave their number out of the heading, so a threefold coupon worth 9 reads 9,
// the text, then 3. The used coupon is also past its end date, which shows that being used
// outweighs being expired.
test.each<[string, Partial<ChatMessageRecord>, string, string | null]>([
  ['free', { Value: 0, Count: 1, EndDate: TOMORROW }, text, null],
  ['threefold', { Value: 9, Count: 3, EndDate: TOMORROW }, `9${text}3`, null],
  ['used', { Value: 9, Count: 0, EndDate: YESTERDAY }, `9${text}`, '已使用'],
  ['expired', { Value: 9, Count: 1, EndDate: YESTERDAY }, `9${text}`, '已过期'],
])('the card of a %s coupon tells what it is worth and whether it still counts', (_name, coupon, heading, status) => {
  const props = {
    currentMessage: { _id: 'm', text, ...coupon },
    language: 'en',
    position: 'right',
    user: { _id: 'me' },
  };
  render(<ConsultationCouponCard {...(props as unknown as CardProps)} />);
  // `getByText` throws when the heading is not there, so this line is a check in itself.
  screen.getByText(heading);
  // Both words are looked for in each case, so a wrong status fails as well as a missing one. With
  // null neither may appear.
  for (const word of ['已使用', '已过期']) expect(Boolean(screen.queryByText(word))).toBe(word === status);
});
