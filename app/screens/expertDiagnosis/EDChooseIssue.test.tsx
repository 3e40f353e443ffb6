/*
 * Checks what happens when a booking is confirmed again after a failed sending. The first press
 * fails and leaves a try behind; later presses find it and must ask before anything more is sent.
 * The question may appear only while the page is the shown route.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import * as navigation from '../../navigations/navigation';
import { api } from '../../services/api';
import type { DiagnosisBooking } from '../../state/edChoose/expertDiagnosis';
import { renderScreen } from '../../state/renderScreen';
import { showRootToast } from '../../utils/rootToast';
import EDChooseIssue from './EDChooseIssue';

jest.mock('../../services/api');
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

/**
 * The dialog is replaced by a stub that nobody answers, so a question that was asked stays open
 * and no sending follows it.
 */
const dialog = jest.spyOn(ShowConfirmDialog, 'show').mockReturnValue({ update: jest.fn(), remove: jest.fn() } as never);
/**
 * Each reading of the clock is two seconds after the last, 2000, 4000, 6000 and so on, so presses
 * that follow at once in the test count as well apart.
 */
let now = 0;
jest.spyOn(performance, 'now').mockImplementation(() => (now += 2000));

/**
 * A complete booking, with a day far in the future so that it does not run out as the real
 * calendar moves on.
 */
const booking: DiagnosisBooking = {
  PatientId: 'wang',
  Specialists: ['gu', 'shen'],
  SpeciaInfolists: [{ name: 'Gu' }, { name: 'Shen' }],
  ConsultationDates: [{ Day: '2999-09-02', StartTime: '13:00', EndTime: '13:30' }],
  Files: [{ FileName: '1.pdf', OriginalName: 'scan.pdf' }],
  agree: true,
};

test('whether to book a second time is asked on this page only, never above the chat of another patient', async () => {
  renderScreen(<EDChooseIssue />, { edChoose: booking });
  const confirm = () => act(async () => fireEvent.press(screen.getByTestId('ed_confirm')));
  jest.mocked(api.saveConsultation).mockRejectedValueOnce(new Error('Network Error'));
  await confirm();
  // The hidden page comes first, so the expected number of dialogs is 0 and then 1. Calls add up
  // over both passes, which is why the toast count stays at 1.
  for (const isShown of [false, true]) {
    jest.mocked(navigation.isShownRoute).mockReturnValue(isShown);
    jest.mocked(api.saveConsultation.findTry).mockResolvedValueOnce({} as never);
    await confirm();
    expect(dialog).toHaveBeenCalledTimes(Number(isShown));
    // Whoever has gone on hears that nothing was sent.
    expect(showRootToast).toHaveBeenCalledTimes(1);
  }
  // Only the first press reached the server call; neither of the later two sent anything.
  expect(api.saveConsultation).toHaveBeenCalledTimes(1);
});
