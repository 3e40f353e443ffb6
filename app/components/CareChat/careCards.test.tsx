/*
 * Renders the care cards of a patient chat against a signed-in store and checks what the doctor
 * sees and what a press sets off. Navigation and the server interface are mocked, so the tests
 * read the scenes that would open and the requests that would go out. One store serves the whole
 * file, so what one test dispatches is still there for the next. Time is steered by hand where a
 * countdown or the double tap guard depends on it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { ThemeContext } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { careChatFamilies, updateFollowUpPlan } from '../../state/patientMessages/actions';
import { action } from '../../state/requests';
import { signedInStore } from '../../state/testStore';
import { buildStyles } from '../../theme/styleSheet';
import { themeValues } from '../../theme/themeValues';
import { DAY, MINUTE } from '../../utils/timeSpans';
import { ChatMessage } from '../Chat/ChatMessage';
import type { CardProps } from '../Chat/rowProps';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { ConsultationChatToast } from './ConsultationChatToast';
import { FollowUpPlanMessage } from './FollowUpPlanMessage';
import { PainManagementMsg } from './PainManagementMsg';
import { PrescriptionReject } from './PrescriptionReject';

jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn() }));
jest.mock('../../services/api');

const patient = { uid: 'u1', pid: 'p1', displayName: { zh: '王秀英' }, pastHistory: '骨质疏松', allergies: '青霉素' };
/**
 * Holds just the card props these tests need, which is why it has to be cast. A test can override
 * single ones through the last argument of show.
 */
const room = {
  user: { _id: 'me' },
  participants: [{ uid: 'me' }, patient],
  currentSessionId: 's1',
  language: 'en',
  position: 'left',
  prescriptionEnabled: true,
} as unknown as CardProps;

const store = signedInStore();
/**
 * A later call within the same test renders a second tree, and screen then searches the newest
 * one.
 */
const show = (Card: ComponentType<CardProps>, message: object, more: Partial<CardProps> = {}) =>
  render(
    <Provider store={store as never}>
      <Card {...room} {...more} currentMessage={{ _id: 'm', ...message }} />
    </Provider>,
  );

/** Otherwise the next press would count as a double tap. */
function passTimeBetweenPresses() {
  let now = performance.now();
  // Each reading of the clock is two seconds after the one before, so two presses in a row are far
  // enough apart without any waiting.
  jest.spyOn(performance, 'now').mockImplementation(() => (now += 2000));
}

// Returning the promise makes Jest wait for the translations, without which the texts searched for
// below could not be found.
beforeAll(() => translationsReady);
// Forgets the recorded calls but keeps mock implementations, so call counts start from zero in
// each test.
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

test('a consultation counts down by the clock, also when the phone has slept, until it is over or concluded', () => {
  jest.useFakeTimers();
  const onTurn = jest.fn();
  // Reads start only when it is called, so it may stand above the line that sets start.
  const banner = (Consultation = {}) => {
    const data = { CreatedDate: start, Consultation: { ConsultationId: 'c', ...Consultation } };
    return <ConsultationChatToast data={data} language="en" onPressBtn={jest.fn()} onTurn={onTurn} />;
  };
  // Leaves 125 minutes and half a second of the day, shown as 2 h 5 min. One second later 124
  // minutes and 59.5 seconds are left, which rounds down to 2 h 4 min.
  const start = Date.now() - DAY + 125 * MINUTE + 500;
  render(banner());
  screen.getByText('2 h 5 min');
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('2 h 4 min');
  const shownAt = (time: number, text: string | RegExp) => {
    // Moves the clock without firing timers, as when the phone sleeps. The second that follows
    // lets the banner tick once and read the new time, so five minutes before the end it shows 0 h
    // 4 min.
    jest.setSystemTime(time);
    act(() => jest.advanceTimersByTime(1000));
    screen.getByText(text);
  };
  shownAt(start + DAY, /has expired/);
  expect(onTurn).toHaveBeenCalledTimes(1);
  // The time was not up: only the phone's clock had been wrong.
  shownAt(start + DAY - 5 * MINUTE, '0 h 4 min');
  // Going back from expired to running counts as a turn too, hence the second call.
  expect(onTurn).toHaveBeenCalledTimes(2);
  shownAt(start + DAY, /has expired/);
  screen.rerender(banner({ DoctorAdvice: 'Rest' }));
  expect(screen.toJSON()).toBeNull();
});

test('a refused prescription is written anew for its patient, with what the doctor must know', () => {
  const refused = { entityId: 'rx1', RejectReason: 'Dose' };
  show(PrescriptionReject, refused);
  fireEvent.press(screen.getByText('Resubmit'));
  // Takes uid out, so that the expectation below covers the patient's other fields.
  const { uid: _uid, ...known } = patient;
  const about = expect.objectContaining({
    ...known,
    chat: { SessionId: 's1', participants: room.participants },
    pId: 'rx1',
  });
  expect(openScene).toHaveBeenCalledWith('createPrescription', about);

  show(PrescriptionReject, refused, { completed: true });
  expect(screen.queryByText('Resubmit')).toBeNull();
  const advice = { _id: 'a', entityId: 'rx1', MessageType: 'Pharmacy' as const, SessionId: 's1' };
  const session = { SessionId: 's1', LatestMessages: [advice] };
  // Puts a Pharmacy message with the refusal's entityId into the chat, the very pair useIsAdvice
  // searches for. The refusal then concerns an advice, and the button must be gone.
  act(() => {
    store.dispatch(action(careChatFamilies.ENTER_SESSION.REQUEST, { ids: ['s1'] }));
    store.dispatch(action(careChatFamilies.ENTER_SESSION.SUCCESS, { session }));
  });
  show(PrescriptionReject, refused);
  expect(screen.queryByText('Resubmit')).toBeNull();
});

test('a package opens wherever its message is tapped', () => {
  passTimeBetweenPresses();
  show(PainManagementMsg, { entityId: 'package', Title: { en: 'Headache' } });
  for (const text of ['Headache', /Check out the package/]) fireEvent.press(screen.getByText(text));
  const page = ['managementPlanDetail', { kqvId: 'package', title: 'Headache', isShowSend: false }];
  expect(jest.mocked(openScene).mock.calls).toEqual([page, page]);
});

test('a plan that is stopped while another chat is opened leaves the plan of that patient alone', async () => {
  const plan = (kqvId: string) => updateFollowUpPlan({ kqvId, Status: 'InProgress' });
  passTimeBetweenPresses();
  const held = () => store.getState().patientMessages.patientPlan?.kqvId;
  // Stands for a doctor who confirms at once: the right button's handler runs as soon as the
  // dialog is asked for.
  jest.spyOn(ShowConfirmDialog, 'show').mockImplementation(({ onRightPress }) => {
    onRightPress?.();
    return { update: jest.fn(), remove: jest.fn() };
  });
  store.dispatch(plan('plan1'));
  show(FollowUpPlanMessage, { entityId: 'plan1' });
  // The async act also waits for the promises the press starts, so the stop request has been
  // answered before the next check.
  const stop = () => act(async () => void fireEvent.press(screen.getByText('停止随访')));

  // While plan1 is being stopped, plan2 takes its place in the store, as if another chat had been
  // opened. The answer for plan1 must not clear plan2, though the card itself still shows its plan
  // as ended.
  jest.mocked(api.stopPlan).mockImplementationOnce(async () => void store.dispatch(plan('plan2')));
  await stop();
  expect(held()).toBe('plan2');
  screen.getByText('已结束');

  // With plan1 held again and no change during the request, the same press must clear the stored
  // plan.
  act(() => void store.dispatch(plan('plan1')));
  jest.mocked(api.stopPlan).mockResolvedValueOnce(undefined);
  await stop();
  expect(jest.mocked(api.stopPlan).mock.calls).toEqual([[{ PlanId: 'plan1' }], [{ PlanId: 'plan1' }]]);
  expect(held()).toBeUndefined();
});

test('a prescription stays readable when the mode changes while its chat is open', () => {
  const message = {
    _id: 'm',
    createdAt: 0,
    MessageType: 'Prescription' as const,
    PrescriptionStatus: 'Completed' as const,
    text: { en: 'Ibuprofen' },
  };
  const chat = (mode: 'light' | 'dark') => {
    // The styles are rebuilt before the elements are made, so the rerender below has the new
    // mode's colours at hand. The message stays the same object, so only the mode differs.
    buildStyles(themeValues[mode]);
    return (
      <ThemeContext value={mode}>
        <Provider store={store as never}>
          <ChatMessage {...room} currentMessage={message} />
        </Provider>
      </ThemeContext>
    );
  };
  const colour = () => StyleSheet.flatten(screen.getByText(/Ibuprofen/).props.style).color;
  render(chat('light'));
  expect(colour()).toBe(themeValues.light.$fontColor2);
  screen.rerender(chat('dark'));
  expect(colour()).toBe(themeValues.dark.$fontColor2);
});
