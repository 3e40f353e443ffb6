/*
 * Tests the editors for prescriptions and advices through their real screens, with the server, the
 * navigation and the dialogs replaced. A test writes a form with `writeOne`, handing values back
 * as an opened scene would, then sends it and answers the dialogs by their buttons. What counts is
 * which requests went out, whether the route was closed and what the form still shows. Drafts and
 * sent prescriptions outlive an unmounted screen, which several tests rely on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as navigation from '../../navigations/navigation';
import CreateAdvice from '../../screens/advice/CreateAdvice';
import CreatePrescription from '../../screens/prescription/CreatePrescription';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import type { MedicineLine } from '../../state/medicine/prescriptionRecords';
import type { CareChatMessage } from '../../state/patientMessages/careChat';
import { ENTER_SESSION_BY_CONSULTATION_ID } from '../../state/patientMessages/actions';
import { action } from '../../state/requests';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

// Jest lifts these calls above the imports, so the screens already get the replacements when they
// are loaded.
jest.mock('../../services/api');
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));
jest.mock('../../utils/uuid', () => ({ timeUUID: () => 'new' }));

/**
 * No dialog is ever drawn. The options it was called with are recorded, and `answer` calls the
 * handler of the latest one inside `act`, so that what follows from it is drawn before the test
 * goes on.
 */
const dialog = jest.spyOn(ShowConfirmDialog, 'show').mockReturnValue({ update: jest.fn(), remove: jest.fn() } as never);
const answer = (does: 'onLeftPress' | 'onRightPress') => act(async () => dialog.mock.lastCall?.[0][does]?.());
/**
 * Each reading of the clock is two seconds after the one before, so code that measures the time
 * between presses doesn't take two of them for one.
 */
let now = 0;
jest.spyOn(performance, 'now').mockImplementation(() => (now += 2000));

const patient = {
  pid: 'wang',
  displayName: { en: 'Wang' },
  chat: { SessionId: 'wang-chat', participants: [{ uid: 'wang' }, { uid: 'lin' }] },
};
const knee = { TagId: 'knee', TagName: { zh: '膝痛' } };
/**
 * One drug has only an English name and the other only a Chinese one, so the texts below also show
 * that a name is found in either language.
 */
const tablet: MedicineLine = { DrugId: 'a', MedicineName: { en: 'Aspirin' }, Specification: '0.1g * 30片', Total: '1' };
const syrup: MedicineLine = { DrugId: 'b', MedicineName: { zh: '糖浆' }, Specification: '100ml', Total: '1' };

const press = (text: string) => fireEvent.press(screen.getByText(text));
/** What the screen that opened last hands back. */
const handBack = (value: unknown) => {
  // Navigation is mocked and no scene really opens. The parameters of the latest `openScene` call
  // hold the handler that the scene would have called, so a button that opens one has to be
  // pressed first.
  const given = jest.mocked(navigation.openScene).mock.lastCall?.[1] as unknown as {
    actionHandler(value: unknown): void;
  };
  act(() => given.actionHandler(value));
};
const addDrug = (line: MedicineLine) => {
  press('+ Add Drug');
  handBack(line);
};
/**
 * Presses the button and agrees to the dialog that follows. If the screen then asks a further
 * question, that one is left open for the test to answer.
 */
const submit = async () => {
  press('Submit and sync to patient');
  await answer('onRightPress');
};
/**
 * Picks the requests to put a prescription's card into the chat from the actions that the store
 * was given.
 */
const cardsOf = (store: ReturnType<typeof renderScreen>) =>
  store.given.filter(({ type }) => type === 'ADD_PRESCRIPTION_MESSAGE_REQUEST');

// The tests find buttons by their English texts, which must be loaded first.
beforeAll(() => translationsReady);
beforeEach(() => {
  // Forgets the recorded calls but keeps the implementations, so the replaced dialog and clock go
  // on working. An answer set with `mockResolvedValue` also lasts into later tests until another
  // replaces it.
  jest.clearAllMocks();
  jest.mocked(navigation.isShownRoute).mockReturnValue(true);
  jest.mocked(api.getCareChatMessages).mockResolvedValue({ Messages: [] });
});

/**
 * Leaves a form that can be sent, with one diagnosis and one drug. A test about a certain session
 * passes its own chat.
 */
function writeOne(chat = patient.chat) {
  const store = renderScreen(<CreatePrescription {...patient} chat={chat} />);
  press('+ Add Diagnosis');
  handBack(knee);
  addDrug(tablet);
  return store;
}

test('what a failure leaves can be sent again', async () => {
  const store = writeOne();
  jest.mocked(api.createPrescription).mockRejectedValueOnce(new Error('Network Error'));
  await submit();
  // `getByText` throws if there is no match, so this line is a check in itself: the drug is still
  // in the form after the failure.
  screen.getByText('Aspirin');
  expect(navigation.closeRoute).not.toHaveBeenCalled();

  jest.mocked(api.createPrescription).mockResolvedValue({ PrescriptionId: 'first' });
  await submit();
  // Just one card for two tries: the failed one must not leave any in the chat.
  expect(cardsOf(store)).toMatchObject([{ message: { entityId: 'first', SessionId: 'wang-chat' } }]);
  expect(navigation.closeRoute).toHaveBeenCalledTimes(1);
});

test('after one that has arrived unnoticed another goes out only if the doctor wants both, and is kept otherwise', async () => {
  const store = writeOne();
  jest.mocked(api.createPrescription).mockRejectedValueOnce(new Error('Network Error'));
  await submit();
  // A card from the current user, made just now, as if the failed request had reached the server
  // after all.
  const first = { MessageType: 'Prescription', createdAt: Date.now(), user: { _id: session.auth.currentUserId } };
  // A drug that is added again replaces its earlier entry.
  addDrug({ ...syrup, Total: '2' });
  // The amount changes from 2 to 1, but the drug stays a single entry: the card's text at the end
  // names it once.
  addDrug(syrup);
  jest.mocked(api.createPrescription).mockResolvedValue({ PrescriptionId: 'second' });
  // The left button keeps the form and sends nothing; the right one sends. In both rounds the
  // count is still 1, from the failed try, because the question comes before a new request.
  for (const choice of ['onLeftPress', 'onRightPress'] as const) {
    jest.mocked(api.getCareChatMessages).mockResolvedValueOnce({ Messages: [first as CareChatMessage] });
    await submit();
    expect(api.createPrescription).toHaveBeenCalledTimes(1);
    expect(navigation.closeRoute).not.toHaveBeenCalled();
    expect(dialog.mock.lastCall?.[0].message).toMatch('has received another from you');
    await answer(choice);
  }
  expect(navigation.closeRoute).toHaveBeenCalledTimes(1);
  expect(cardsOf(store)).toMatchObject([
    {
      message: {
        entityId: 'second',
        SessionId: 'wang-chat',
        text: 'Aspirin 0.1g * 30片 糖浆 100ml',
        Diagnosis: '膝痛',
      },
    },
  ]);
});

test('a further try asks once about what another device has sent meanwhile, and about nothing else', async () => {
  writeOne();
  // This one succeeds, so its id is known to have been sent from this device. The form written
  // after it fails, and the tries below start from there.
  jest.mocked(api.createPrescription).mockResolvedValueOnce({ PrescriptionId: 'from here' });
  await submit();
  screen.unmount();
  writeOne();
  jest.mocked(api.createPrescription).mockRejectedValue(new Error('Network Error'));
  await submit();
  // Builds a prescription's card in the chat from 'lin', who becomes the current user below, so
  // that the cards count as the doctor's own.
  const card = (entityId: string, more: Partial<CareChatMessage> = {}) =>
    ({
      MessageType: 'Prescription',
      entityId,
      createdAt: Date.now(),
      user: { _id: 'lin' },
      ...more,
    }) as CareChatMessage;
  session.auth.currentUserId = 'lin';
  // The card 'own' leads to the same diagnosis and drug as the form holds; every other id leads to
  // a different drug.
  jest
    .mocked(api.getPrescriptionDetail)
    .mockImplementation(async ({ pId }) => ({ Diagnosis: [knee], Medicines: [pId === 'own' ? tablet : syrup] }));
  const stronger = card('stronger', { text: 'Aspirin 0.5g' });
  // Tries again with the given messages in the chat, and tells whether the latest dialog was the
  // question about the stronger drug rather than the usual confirmation.
  const isAsked = async (...Messages: CareChatMessage[]) => {
    jest.mocked(api.getCareChatMessages).mockResolvedValue({ Messages });
    await submit();
    const { message } = dialog.mock.lastCall![0];
    return String(message).includes('has received another from you: Aspirin 0.5g.');
  };
  // Three cases without a question: a card that was refused, one that was sent from here, and a
  // stronger one beside the card that matches the form.
  expect(await isAsked(card('refused', { PrescriptionStatus: 'FailedVerify' }))).toBe(false);
  expect(await isAsked(card('from here'))).toBe(false);
  expect(await isAsked(stronger, card('own'))).toBe(false);
  // The first prescription, the failed one and the three tries without a question make five.
  expect(api.createPrescription).toHaveBeenCalledTimes(5);
  expect(await isAsked(stronger)).toBe(true);
  // The question holds the request back, so the count moves to 6 only with the answer. The same
  // card then raises no second question, and the next try goes straight out as the seventh.
  expect(api.createPrescription).toHaveBeenCalledTimes(5);
  await answer('onRightPress');
  expect(api.createPrescription).toHaveBeenCalledTimes(6);
  expect(await isAsked(stronger)).toBe(false);
  expect(api.createPrescription).toHaveBeenCalledTimes(7);
});

test('what was written stays until it is sent or given up', async () => {
  writeOne();
  jest.mocked(api.createPrescription).mockRejectedValueOnce(new Error('Network Error'));
  await submit();
  screen.unmount();

  // Another patient with another chat must not see the draft that the failed try has left.
  const ofOther = { ...patient, pid: 'li', chat: { ...patient.chat, SessionId: 'li-chat' } };
  renderScreen(<CreatePrescription {...ofOther} />);
  expect(screen.queryByText('Aspirin')).toBeNull();
  screen.unmount();

  renderScreen(<CreatePrescription {...patient} />);
  // Lets pending work finish, so that the dialog about the draft has been shown before it is
  // answered.
  await act(settle);
  await answer('onRightPress');
  screen.getByText('Aspirin');
  // Leaving asks first. Only the right button closes the route, and the draft is gone with it.
  fireEvent.press(screen.getByTestId('nav_bar_left_btn'));
  expect(navigation.closeRoute).not.toHaveBeenCalled();
  await answer('onRightPress');
  expect(navigation.closeRoute).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Aspirin')).toBeNull();
});

test('a note that is too long stays whole, and holds the prescription back', async () => {
  writeOne();
  // Four times 32 characters make 128, which is too long, while the first 100 are accepted below.
  const pasted = 'Stop at once if a rash appears. '.repeat(4);
  const note = screen.getByTestId('prescription_note');
  fireEvent.changeText(note, pasted);
  press('Submit and sync to patient');
  // The field keeps all 128 characters instead of cutting them, so the doctor can see what has to
  // be shortened.
  expect(note.props.value).toBe(pasted);
  expect(dialog).not.toHaveBeenCalled();
  fireEvent.changeText(note, pasted.slice(0, 100));
  await submit();
  expect(dialog).toHaveBeenCalledTimes(1);
});

test('while one is on its way there is neither a second nor a way out', async () => {
  writeOne();
  // A promise that never settles keeps the request on its way for the rest of the test.
  jest.mocked(api.createPrescription).mockReturnValue(new Promise(() => undefined));
  await submit();
  // Drops the confirmation of the sending itself, so that the check below sees only what the back
  // button might open.
  dialog.mockClear();
  expect(screen.queryByText('Submit and sync to patient')).toBeNull();
  fireEvent.press(screen.getByTestId('nav_bar_left_btn'));
  expect(dialog).not.toHaveBeenCalled();
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('a refused prescription begins with its copy, and is not sent as it was', async () => {
  const refused = { Diagnosis: [knee], Medicines: [tablet, syrup], Supplement: 'At night' };
  // The promise below runs its function at once, so `arrive` already holds the resolver before the
  // screen is drawn. The first load fails, and the second waits until the test calls it.
  let arrive = (_refused: typeof refused) => {};
  jest
    .mocked(api.getPrescriptionDetail)
    .mockRejectedValueOnce(new Error('Network Error'))
    .mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  renderScreen(<CreatePrescription {...patient} pId="refused" />);
  // Until the refused prescription is loaded, an editor would show only what was corrected before.
  fireEvent.press(await screen.findByText('Loading failed'));
  expect(screen.queryByText('+ Add Drug')).toBeNull();
  await act(async () => arrive(refused));
  // The copy is still as it was refused, so not even the confirmation appears. Taking out a drug
  // makes it a different prescription, which can be sent.
  press('Submit and sync to patient');
  expect(dialog).not.toHaveBeenCalled();

  fireEvent.press(screen.getByLabelText('Delete 糖浆'));
  await answer('onRightPress');
  jest.mocked(api.createPrescription).mockResolvedValue({ PrescriptionId: 'corrected' });
  await submit();
  // The diagnosis and the note come from the refused copy, while the drug that was deleted is
  // missing.
  expect(api.createPrescription).toHaveBeenCalledWith({
    PatientId: 'wang',
    SessionId: 'wang-chat',
    Diagnosis: [knee],
    Medicines: [tablet],
    Supplement: 'At night',
  });
});

test('a refused advice whose card the chat does not hold begins with its copy, too, and stays an advice', async () => {
  // Unlike the network errors above, this one carries a status of 200. The copy is then taken from
  // the pharmacy's answer, and the corrected form goes back by the pharmacy's request too.
  jest.mocked(api.getPrescriptionDetail).mockRejectedValue(Object.assign(new Error('None'), { status: 200 }));
  const refused = { Diagnosis: [knee], Medicines: [tablet] };
  jest.mocked(api.getPharmacyPrescriptionDetail).mockResolvedValue({ Prescriptions: [refused] });
  renderScreen(<CreatePrescription {...patient} pId="refused-advice" />);
  await act(settle);
  // Changes the copy, as it would not be sent just as it was refused.
  fireEvent.changeText(screen.getByTestId('prescription_note'), 'At night');
  await submit();
  expect(api.createPrescription).not.toHaveBeenCalled();
  expect(api.createPharmacyPrescription).toHaveBeenCalledWith(expect.objectContaining({ Medicines: [tablet] }));
});

test('in a consultation that has run out meanwhile nothing is sent before the conclusion, and the form stays', async () => {
  const { dispatch } = writeOne({ ...patient.chat, SessionId: 'over' });
  // Brings a consultation into the store the way entering its session does, with a request and
  // then its success. The `SessionId` is that of the form's chat, which ties the two together.
  const enter = (Consultation: object) =>
    act(() => {
      const data = { SessionId: 'over', SessionType: 'Consultation', CreatedDate: 1, Consultation } as const;
      dispatch(action(ENTER_SESSION_BY_CONSULTATION_ID.REQUEST, { id: 'c' }));
      dispatch(action(ENTER_SESSION_BY_CONSULTATION_ID.SUCCESS, { data: data as never, before: [] }));
    });
  enter({ ConsultationId: 'c', ConsultationStatus: 'InProgress' });
  await submit();
  // With no conclusion known, the first confirmation leads to no request. The next answer opens
  // the scene for the conclusion, while the form keeps its drug.
  expect(api.createPrescription).not.toHaveBeenCalled();
  await answer('onRightPress');
  await act(settle);
  expect(navigation.openScene).toHaveBeenLastCalledWith('doctorAdvice', { consultationId: 'c', status: 'InProgress' });
  screen.getByText('Aspirin');

  // Another phone has sent the conclusion, of which the chat below has not heard.
  jest.mocked(api.getConsultationById).mockResolvedValueOnce({ kqvId: 'c', DoctorAdvice: 'Rest' });
  // The request fails on purpose, so that the form stays open for one more try.
  jest.mocked(api.createPrescription).mockRejectedValueOnce(new Error('Network Error'));
  await submit();
  expect(api.createPrescription).toHaveBeenCalledTimes(1);

  // Now the store itself knows the conclusion. The server's answer above was good for one call
  // only, so this try doesn't depend on it.
  enter({ ConsultationId: 'c', DoctorAdvice: 'Rest' });
  await submit();
  expect(api.createPrescription).toHaveBeenCalledTimes(2);
});

test('an advice has one drug, and tells the pharmacy what the patient is allergic to', async () => {
  renderScreen(<CreateAdvice {...patient} allergies="Penicillin" pastHistory="" />);
  press('+ Add Diagnosis');
  handBack(knee);
  // An advice is full with one drug, so the button for another is gone after this.
  addDrug({ ...tablet, Method: 'In', DosageUnit: 'Tablet' });
  expect(screen.queryByText('+ Add Drug')).toBeNull();
  jest.mocked(api.createPharmacyPrescription).mockResolvedValue({ PrescriptionId: 'advice' });
  await submit();
  // The pharmacy gets words where the form holds keys: 'In' becomes '口服' and 'Tablet' becomes '片'.
  // Comparing the whole list of arguments also shows that nothing else is passed along.
  expect(jest.mocked(api.createPharmacyPrescription).mock.lastCall).toEqual([
    {
      PatientId: 'wang',
      SessionId: 'wang-chat',
      Diagnosis: [knee],
      Medicines: [{ ...tablet, Method: '口服', DosageUnit: '片' }],
      Allergies: 'Penicillin',
    },
  ]);
});
