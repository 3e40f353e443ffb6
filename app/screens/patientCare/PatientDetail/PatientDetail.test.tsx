/*
 * Exercises the patient detail page against a mocked API, above all with answers that are late,
 * fail or belong to another patient. Before each test the requests get default answers: the record
 * of li for the id 'li' and that of wang for any other id, and a plan named after the id asked
 * for. A test overrides some of these, partly with promises it settles itself, and then compares
 * the screen, the calls and the store. Navigation is mocked as well, and the handler given to
 * useReturn is kept so that a test can act out coming back.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import * as navigation from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { failChange } from '../../../services/api/operations';
import { translationsReady } from '../../../services/translations';
import { changeDiseaseGroups, getCountConsultationMessages } from '../../../state/patientCare/actions';
import type { PatientDetailRecord, PatientFollowUpPlan } from '../../../state/patientCare/patientRecords';
import { renderScreen } from '../../../state/renderScreen';
import { ask } from '../../../state/requests';
import { settle } from '../../../state/testStore';
import PatientDetail from './PatientDetail';

jest.mock('../../../services/api');
jest.mock('../../../navigations/navigation');
jest.mock('../../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

/**
 * Holds the handler of the latest render. The prefix "mock" is required: Jest moves jest.mock
 * above the imports and rejects a factory that refers to outer variables with other names.
 */
let mockComeBack = () => {};
jest.mock('../../../navigations/useReturn', () => ({ useReturn: (handle: () => void) => (mockComeBack = handle) }));

const wang: PatientDetailRecord = {
  PatientId: 'wang',
  Name: { en: 'Wang Xiuying' },
  Allergies: 'Penicillin',
  DiseaseTags: [{ TagId: 'gout', TagName: { en: 'Gout' } }],
  RegistrationStatus: 'Active',
};
/**
 * Shares the Gout tag with wang but has an empty text for allergies, so each of the two can be
 * told apart by what is on the page.
 */
const li: PatientDetailRecord = { ...wang, PatientId: 'li', Name: { en: 'Li Min' }, Allergies: '' };
const plan = (id: string): PatientFollowUpPlan => ({
  kqvId: `plan-${id}`,
  Template: { kqvId: 'knee', Title: { en: `Plan of ${id}` } },
});

/**
 * A promise together with the function that resolves it. The executor runs at once, so settleWith
 * is already the real resolver when the object is returned.
 */
const later = <Value,>() => {
  let settleWith = (_value: Value) => {};
  const promise = new Promise<Value>((resolve) => (settleWith = resolve));
  return { promise, settleWith };
};
/**
 * The async callback makes act wait for the promise work that a press sets off, not just for the
 * press itself.
 */
const press = (element: ReturnType<typeof screen.getByTestId>) => act(async () => fireEvent.press(element));

beforeEach(async () => {
  await translationsReady;
  // This forgets the recorded calls but keeps the implementations, so the defaults below are set
  // again to undo what an earlier test has put in their place.
  jest.clearAllMocks();
  jest.mocked(navigation.isShownRoute).mockReturnValue(true);
  jest.mocked(api.getPatientDetails).mockImplementation(async ({ pId }) => (pId === 'li' ? li : wang));
  jest.mocked(api.getPlanByPatientId).mockImplementation(async ({ pId }) => plan(pId));
  jest.mocked(api.getConsultationsByPIdAndDId).mockResolvedValue({ Total: 0 });
  jest.mocked(api.getCountConsultationMessages).mockResolvedValue({});
});

test('two pages show each their own patient, in whatever order the answers and changes arrive', async () => {
  const slow = { wang: later<PatientDetailRecord>(), li: later<PatientDetailRecord>() };
  // The entry is looked up at each call, so replacing slow.wang further down gives later requests
  // a new promise and leaves the first one alone.
  jest.mocked(api.getPatientDetails).mockImplementation(({ pId }) => slow[pId as 'li'].promise);
  const store = renderScreen(
    <>
      {['wang', 'li'].map((id) => (
        <View key={id} testID={`page_${id}`}>
          <PatientDetail pId={id} />
        </View>
      ))}
    </>,
  );
  const pages = { wang: within(screen.getByTestId('page_wang')), li: within(screen.getByTestId('page_li')) };
  // The second page gets its answer first. If the two shared one record, the name of li would now
  // appear on the page of wang as well.
  await act(async () => slow.li.settleWith(li));
  expect(pages.wang.queryByTestId('patient_name')).toBeNull();
  await act(async () => slow.wang.settleWith(wang));

  // The groups of the lower one are saved slowly, while the upper one is being read.
  slow.wang = later<PatientDetailRecord>();
  // The record settled next still carries the gout tag, so the zero groups expected for wang have
  // to come from the change and not from that answer.
  const outcome = ask(store.dispatch, changeDiseaseGroups({ pId: 'wang', removed: { TagId: 'gout' } }));
  await act(async () => slow.wang.settleWith(wang));
  expect(await outcome).toBe('done');

  // Each row holds the id, the name, the allergies and the number of groups. Only wang lost a
  // group, so li must still show Gout once, and the empty allergies of li must not be filled with
  // those of wang.
  for (const [id, name, allergies, groups] of [
    ['wang', 'Wang Xiuying', 'Penicillin', 0],
    ['li', 'Li Min', null, 1],
  ] as const) {
    expect(pages[id].getByTestId('patient_name')).toHaveTextContent(name);
    expect(pages[id].getByTestId('patient_plan')).toHaveTextContent(`Plan of ${id}`);
    expect(pages[id].queryAllByText('Penicillin')).toHaveLength(allergies ? 1 : 0);
    expect(pages[id].queryAllByText('Gout')).toHaveLength(groups);
  }
});

test('a patient whose page is open twice has the same groups on both', async () => {
  const store = renderScreen(
    <>
      <PatientDetail pId="wang" />
      <PatientDetail pId="wang" />
    </>,
  );
  await act(settle);
  await act(
    async () => void (await ask(store.dispatch, changeDiseaseGroups({ pId: 'wang', removed: { TagId: 'gout' } }))),
  );
  // Either page would add one match, so zero shows that both have taken over the change.
  expect(screen.queryAllByText('Gout')).toHaveLength(0);
});

test('only what was declared as none reads so', async () => {
  // The plan fails once and is answered when asked again, whereas the number of consultations
  // fails each time.
  jest.mocked(api.getPlanByPatientId).mockRejectedValueOnce(new Error('busy'));
  jest.mocked(api.getConsultationsByPIdAndDId).mockRejectedValue(new Error('busy'));
  jest.mocked(api.getPatientDetails).mockResolvedValue({ ...li, AllergiesEnabled: false, FamilyHistoryEnabled: true });
  renderScreen(<PatientDetail pId="li" />);
  await act(settle);
  // A patient whose plan could not be read is not shown as one without a plan.
  expect(screen.queryByTestId('connect_patient')).toBeNull();
  // Asks again for what failed. The tabs must appear even though the number of consultations is
  // still not to be had.
  await press(screen.getByText('Loading failed'));

  // The single None belongs to the family history, which has no text but is flagged true. The
  // allergies have no text either, but their flag is false, so they read as not filled in.
  expect(screen.getAllByText('None')).toHaveLength(1);
  expect(within(screen.getByTestId('health_Allergies')).getByText('Not filled in')).toBeTruthy();
  expect(screen.getByText('Consultations')).toBeTruthy();
});

test('whoever comes back sees the plan and the record as they are by now, without what was taken back', async () => {
  const known = { PatientId: 'wang', DiseaseTags: [] };
  // The first answer declares that there are no allergies. Later reads get the default record,
  // which names Penicillin and has no such flag, so coming back has to replace the text and drop
  // the flag.
  jest.mocked(api.getPatientDetails).mockResolvedValueOnce({ ...li, PatientId: 'wang', AllergiesEnabled: true });
  const store = renderScreen(<PatientDetail pId="wang" />, {
    patientCare: { myPatients: [known], todayPatients: [known] },
  });
  await act(settle);
  expect(within(screen.getByTestId('health_Allergies')).getByText('None')).toBeTruthy();

  jest.mocked(api.getPlanByPatientId).mockResolvedValueOnce(plan('new'));
  await act(async () => mockComeBack());
  expect(within(screen.getByTestId('health_Allergies')).getByText('Penicillin')).toBeTruthy();
  expect(screen.getByTestId('patient_plan')).toHaveTextContent('Plan of new');
  // Both lists started with a row without tags. Reading the record has to update these rows too,
  // not just the page.
  const { myPatients, todayPatients } = store.getState().patientCare;
  for (const [row] of [myPatients, todayPatients]) expect(row.DiseaseTags).toEqual(wang.DiseaseTags);
});

test('the chat opens only above the page that asked for it, and stopping a plan leaves the chats of others', async () => {
  const answer = later<object>();
  jest.mocked(api.enterSessionByUserIds).mockReturnValueOnce(answer.promise as never);
  const dialog = jest
    .spyOn(ShowConfirmDialog, 'show')
    .mockReturnValue({ update: jest.fn(), remove: jest.fn() } as never);
  // The stored plan belongs to li while the page shows wang, so the last check can tell whether
  // stopping one plan touches the other.
  const store = renderScreen(<PatientDetail pId="wang" />, { patientMessages: { patientPlan: plan('li') } });
  await act(settle);
  await press(screen.getByTestId('connect_patient'));
  // The doctor has left the page while the session is still being asked for, so the answer that
  // follows must not open the chat.
  jest.mocked(navigation.isShownRoute).mockReturnValue(false);
  await act(async () =>
    answer.settleWith({ SessionId: 'wang-chat', SessionType: 'FollowUp', NewMessageNumberInSession: 2 }),
  );
  expect(navigation.openScene).not.toHaveBeenCalled();
  // The server takes for read what nobody has seen.
  await act(async () => void (await ask(store.dispatch, getCountConsultationMessages())));
  // The count is answered with an empty object, so the 2 can only stem from
  // NewMessageNumberInSession of the session entered above.
  expect(store.getState().patientCare.newFollowUpMessageCount).toBe(2);

  // The dialog is replaced by a spy that draws nothing, so confirming means calling the
  // onRightPress it was last given.
  const stop = async () => {
    await press(screen.getByTestId('stop_plan'));
    await act(async () => dialog.mock.lastCall?.[0].onRightPress?.());
  };
  // No answer comes, but another plan has begun since.
  jest.mocked(api.stopPlan).mockImplementationOnce(async () => failChange(new Error('no answer')));
  // Queued for the read that follows the failed stop. The page must then show the plan that is in
  // force, neither the old one nor none at all.
  jest.mocked(api.getPlanByPatientId).mockResolvedValueOnce(plan('new'));
  await stop();
  expect(screen.getByTestId('patient_plan')).toHaveTextContent('Plan of new');
  // Coming back reads the plan again and gets the default one for wang, which the second stop then
  // ends for good.
  await act(async () => mockComeBack());
  await stop();
  expect(api.stopPlan).toHaveBeenCalledWith({ PlanId: 'plan-wang' });
  expect(screen.queryByTestId('patient_plan')).toBeNull();
  expect(store.getState().patientMessages.patientPlan).toEqual(plan('li'));
});

test('what is sent names the patient as the record does, and no tab moves once they are there', async () => {
  // Left open at first: the tabs wait for this number, so that none of them has to move when it
  // arrives.
  const count = later<{ Total: number }>();
  jest.mocked(api.getConsultationsByPIdAndDId).mockReturnValue(count.promise);
  // The default mock answers this id with the record whose PatientId is 'wang'. The two differ on
  // purpose, so the check of the participants shows which one is sent.
  renderScreen(<PatientDetail pId="wang-account" />);
  await act(settle);
  expect(screen.queryByText('Pain Logs')).toBeNull();
  await act(async () => count.settleWith({ Total: 2 }));
  expect(screen.getByText('Consultations')).toBeTruthy();

  await press(screen.getByTestId('connect_patient'));
  const [{ Participants }] = jest.mocked(api.enterSessionByUserIds).mock.lastCall ?? [{}];
  expect(Participants?.[0]).toMatchObject({ PatientId: 'wang' });
  await act(async () => mockComeBack());
  // Coming back must not ask for the number again, since a different answer could move the tabs
  // under the reader's finger.
  expect(api.getConsultationsByPIdAndDId).toHaveBeenCalledTimes(1);
});

test('a day that could not be saved gives way to the one before', async () => {
  // Starts from the 3rd, so pressing 14 in the same month has to send 2026-09-14.
  jest.mocked(api.getPatientDetails).mockResolvedValue({ ...wang, ClinicHours: '2026-09-03' });
  jest.mocked(api.EditJoinGroupNo).mockRejectedValueOnce(new Error('busy'));
  renderScreen(<PatientDetail pId="wang" />);
  await act(settle);
  await press(screen.getByTestId('clinic_day'));
  await press(screen.getByText('14'));
  await press(screen.getByTestId('date_confirm'));
  // Checked before the old day is looked for: otherwise the test would also pass if the new day
  // had never been sent.
  expect(api.EditJoinGroupNo).toHaveBeenCalledWith({ clinicHours: '2026-09-14', pId: 'wang' });
  expect(screen.getByText('2026-09-03')).toBeTruthy();
});
