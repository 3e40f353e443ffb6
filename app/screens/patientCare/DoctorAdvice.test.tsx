/*
 * Checks how `DoctorAdvice` collects medicines, takes over an unsent chat answer, and asks before
 * it replaces a conclusion that the patient already has. The API is mocked and the return from
 * another scene is played by hand. The first test installs fake timers that stay in place for the
 * later ones, which advance them, so the order of the tests matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { initSelectedMedicine, saveSelectedMedicine, selectMedicine } from '../../state/medicine/actions';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import { api } from '../../services/api';
import { keptTexts } from '../../utils/keptTexts';
import DoctorAdvice from './DoctorAdvice';

jest.mock('../../services/api');

/**
 * The name has to begin with `mock`: Jest lifts `jest.mock` above the imports and lets its factory
 * use only outside variables named so.
 */
let mockComeBack = () => {};
// Keeps the handler of the latest render, so a test can call it as if the doctor had just come
// back.
jest.mock('../../navigations/useReturn', () => ({
  useReturn: (handle: () => void) => {
    mockComeBack = handle;
  },
}));

test('medicines come into the conclusion that they were chosen for, and into no other', async () => {
  await translationsReady;
  jest.useFakeTimers({ advanceTimers: true });
  const store = renderScreen(<DoctorAdvice consultationId="li" status="InProgress" />);
  // Runs through a whole choice for the given consultation, then reports the return to the screen,
  // whichever consultation the medicine was for.
  const choose = async (consultationId: string, name: string) => {
    store.dispatch(initSelectedMedicine({ consultationId, medicines: [] }));
    store.dispatch(selectMedicine(consultationId, { MedicineId: name, MedicineName: { en: name, zh: name } }));
    await settle();
    store.dispatch(saveSelectedMedicine(consultationId));
    act(() => mockComeBack());
  };
  await choose('li', 'Ibuprofen');
  screen.getByText('Ibuprofen');
  // The screen belongs to `li`, so this return must neither add Morphine nor drop the medicine
  // chosen before.
  await choose('wang', 'Morphine');
  screen.getByText('Ibuprofen');
  expect(screen.queryByText('Morphine')).toBeNull();
});

/**
 * Unless a test says otherwise, the record read back holds only its id, and so no conclusion that
 * would raise a question.
 */
const read = jest.mocked(api.getConsultationById).mockImplementation(async ({ cId }) => ({ kqvId: cId }));
const submit = () => act(async () => void fireEvent.press(screen.getByText('Submit')));

test('an answer that the consultation ran out on begins its conclusion, and goes once that is sent', async () => {
  const entry = keptTexts.entryOf(null, 'chat.zhou');
  keptTexts.keep(entry, 'Stop the calcium for two days.');
  const save = jest.mocked(api.saveDoctorAdvice);
  // The first attempt fails and the second succeeds, which lets the test look at the kept answer
  // after each.
  save.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ kqvId: 'zhou' });
  const open = () => renderScreen(<DoctorAdvice consultationId="zhou" status="Complete" draftKey="chat.zhou" />);
  open();
  await submit();
  // A failed sending must not cost the doctor the answer.
  expect(keptTexts.textOf(entry)).toBeDefined();
  expect(save).toHaveBeenLastCalledWith(expect.objectContaining({ DoctorAdvice: 'Stop the calcium for two days.' }));
  await act(() => jest.advanceTimersByTimeAsync(2000));
  // The tie to the chat's answer has to outlast both an edit and a reopening, so the successful
  // sending still clears the entry.
  fireEvent.changeText(screen.getByTestId('doctor_advice'), 'Stop the calcium.');
  screen.unmount();
  open();
  await submit();
  expect(keptTexts.textOf(entry)).toBeUndefined();
});

test('the answer stays in the chat when the conclusion goes on with a text of its own', async () => {
  const entry = keptTexts.entryOf(null, 'chat.wu');
  keptTexts.keep(entry, 'Stop the calcium for two days.');
  const open = (draftKey?: string) =>
    renderScreen(<DoctorAdvice consultationId="wu" status="Complete" draftKey={draftKey} />);
  // Opened without a draft key first, so that the conclusion has its own text before the chat's
  // answer is offered to it.
  open();
  fireEvent.changeText(screen.getByTestId('doctor_advice'), 'Rest.');
  screen.unmount();
  const save = jest.mocked(api.saveDoctorAdvice).mockResolvedValueOnce({ kqvId: 'wu' });
  open('chat.wu');
  await submit();
  expect(save).toHaveBeenLastCalledWith(expect.objectContaining({ DoctorAdvice: 'Rest.' }));
  // What went out was "Rest.", so the chat's answer is still unsent and has to be kept.
  expect(keptTexts.textOf(entry)).toBeDefined();
});

test('a conclusion that the patient has meanwhile is shown before another one goes out', async () => {
  // The dialog doesn't appear here. Its recorded options let the test press a button by calling
  // the handler.
  const dialog = jest.spyOn(ShowConfirmDialog, 'show').mockImplementation();
  // Cleared because calls from the tests above would otherwise count in the checks below.
  const save = jest.mocked(api.saveDoctorAdvice).mockClear();
  read.mockResolvedValue({ kqvId: 'hu', Status: 'Complete', DoctorAdvice: 'Take one tablet.' });
  renderScreen(<DoctorAdvice consultationId="hu" status="Complete" />);
  const conclude = async (text: string) => {
    fireEvent.changeText(screen.getByTestId('doctor_advice'), text);
    await act(() => jest.advanceTimersByTimeAsync(2000));
    await submit();
  };
  await conclude('Take no tablet.');
  const question = dialog.mock.lastCall![0];
  expect(question.message).toContain('“Take one tablet.”');
  // The left button turns the sending down, so nothing may have been saved after it.
  await act(async () => question.onLeftPress?.());
  expect(save).not.toHaveBeenCalled();
  // This text equals the conclusion that the patient has. It goes out without a second question,
  // so the dialog count stays at one.
  await conclude('Take one tablet.');
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(save).toHaveBeenCalledTimes(1);
});
