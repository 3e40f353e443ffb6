/*
 * Plays through reading, paying for and opening an attachment, on the real screen with a mocked
 * api. The small onServer object stands for what the server knows: redeeming sets isPaid, and each
 * later getGuide derives NeedRedeem from it. Tests override single answers to lose a reply or
 * change a price, then count the payments and the openings. The overlay host is rendered next to
 * the screen because the questions about points appear in it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../../components/Overlay/overlay';
import { api } from '../../../services/api';
import { session } from '../../../services/session';
import { translationsReady } from '../../../services/translations';
import { renderScreen } from '../../../state/renderScreen';
import GuideDetail from './GuideDetail';

jest.mock('../../../services/api');
jest.mock('../../../utils/rootToast');
/**
 * Jest lifts mock calls above the imports and lets a factory refer to outer variables only if
 * their names begin with mock. The factory reads this one when open is used, by which time it has
 * been set.
 */
const mockOpen = jest.fn();
jest.mock('../../../navigations/useScene', () => ({ useScene: () => ({ open: mockOpen, isShown: () => true }) }));

const { getGuide, redeemVirtuelItem } = jest.mocked(api);
const guide = { kqvId: 'g', Title: 'Blocks', FileName: 'g.pdf', FileSize: 5_000_000, PointCost: 50 };
const onServer = { isPaid: false };

/** Buttons ignore a second press until this time has passed. */
const laterOn = () => act(() => jest.advanceTimersByTimeAsync(2000));

/**
 * Answers yes in the open dialog, then lets the press lock run out so that the next press counts.
 */
async function confirm() {
  fireEvent.press(screen.getByTestId('dialog_right_btn'));
  await laterOn();
}

/**
 * Presses the attachment and agrees if a question follows. Without a dialog it just waits, so the
 * same helper serves paid and unpaid guidelines.
 */
async function pressAttachment() {
  fireEvent.press(await screen.findByTestId('guide_attachment'));
  await (screen.queryByTestId('dialog_right_btn') ? confirm() : laterOn());
}

beforeEach(async () => {
  await translationsReady;
  jest.clearAllMocks();
  // Promises need the real microtask and immediate queues, so these are not faked. The fake clock
  // also moves on by 50 ms for every 50 ms of real time, which keeps waiting queries from hanging.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setImmediate', 'nextTick'], advanceTimers: 50 });
  session.auth.token = 'token';
  onServer.isPaid = false;
  // The flag is read at the time of the call, so a payment made in between shows in the next
  // answer.
  getGuide.mockImplementation(async () => ({ ...guide, NeedRedeem: !onServer.isPaid }));
  jest.mocked(api.logDownloadGuide).mockResolvedValue(undefined);
  redeemVirtuelItem.mockImplementation(async () => void (onServer.isPaid = true));
});
afterEach(() => jest.useRealTimers());

const open = (myPoints: number | null) =>
  renderScreen(
    <>
      <GuideDetail GuideId="g" />
      <OverlayHost>{null}</OverlayHost>
    </>,
    { profile: { myPoints } },
  );

test('an attachment is paid for once, even when the answer to that was lost or it cannot be read anew', async () => {
  open(50);
  await screen.findByText('50 Points');
  // The payment arrives but its answer does not. The screen still shows a price, so the second
  // press asks again; the fresh read then says that it is paid, and the PDF opens without a second
  // payment.
  redeemVirtuelItem.mockImplementationOnce(async () => {
    onServer.isPaid = true;
    throw new Error('Network request failed');
  });
  await pressAttachment();
  expect(mockOpen).not.toHaveBeenCalled();
  await pressAttachment();
  expect(mockOpen).toHaveBeenCalledWith('showPDF', expect.objectContaining({ pdf: 'g.pdf' }));
  expect(redeemVirtuelItem).toHaveBeenCalledTimes(1);
});

test('once paid for, the attachment opens although the guideline could not be read again', async () => {
  open(50);
  await screen.findByText('50 Points');
  // These two answers are for the reads before and after the payment; the screen's own first read
  // is already over.
  getGuide.mockResolvedValueOnce({ ...guide, NeedRedeem: true }).mockRejectedValueOnce(new Error('Offline'));
  await pressAttachment();
  await screen.findByText(/See Attachment/);
  await pressAttachment();
  expect(mockOpen).toHaveBeenCalledTimes(1);
  expect(redeemVirtuelItem).toHaveBeenCalledTimes(1);
});

// Starting from 50, the press agrees to 50 but reads 150, and agreeing to 150 reads 180. Only the
// last yes meets an unchanged price and pays. The balance of 200 covers all three prices.
test('a price that has changed is asked about anew, also when it changes during that question', async () => {
  open(200);
  await screen.findByText('50 Points');
  for (const [PointCost, press] of [
    [150, pressAttachment],
    [180, confirm],
  ] as const) {
    getGuide.mockImplementation(async () => ({ ...guide, PointCost, NeedRedeem: !onServer.isPaid }));
    await press();
    expect(redeemVirtuelItem).not.toHaveBeenCalled();
    screen.getByText(/price has changed/);
  }
  await confirm();
  expect(mockOpen).toHaveBeenCalledTimes(1);
});

test('while the balance is unknown the server decides', async () => {
  open(null);
  await screen.findByText('50 Points');
  await pressAttachment();
  expect(redeemVirtuelItem).toHaveBeenCalledTimes(1);
});

// One point short of the price of 50; the first test shows that exactly 50 is enough.
test('too few points are told, and nothing is sent', async () => {
  open(49);
  await screen.findByText('50 Points');
  fireEvent.press(screen.getByTestId('guide_attachment'));
  screen.getByText('Insufficient Points');
  expect(redeemVirtuelItem).not.toHaveBeenCalled();
});
