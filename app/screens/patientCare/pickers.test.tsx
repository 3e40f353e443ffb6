/*
 * Tests the screens that pick patients and send them something, together with the store, while the
 * API and the navigation are mocked. Most tests tick patients or groups, press the send button,
 * answer the confirmation dialog through its recorded arguments, and then compare the calls that
 * reached the API. They cover double presses, failed and unanswered sends, filters and the
 * selection shared with the search; one further test is about reading the library of plans again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import * as navigation from '../../navigations/navigation';
import { api } from '../../services/api';
import { failedChanges } from '../../services/api/losses';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import type { SelectPatientParams } from '../../state/patientCare/sceneParams';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import FollowUpPlan from './FollowUpPlan';
import MultipleSelectPatient from './MultipleSelectPatient';
import SearchMyPatients from './SearchMyPatients';
import SelectPatient from './SelectPatient';

// Jest moves these calls above the imports, so the screens get the mocked modules as well.
jest.mock('../../services/api');
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

/**
 * One patient of each type, so that a filter by type or a group of that type leaves exactly one of
 * them.
 */
const patients = [
  { PatientId: 'wang', Name: { zh: '王秀英' }, PatientType: 'Inpatient' as const },
  { PatientId: 'li', Name: { zh: '李敏' }, PatientType: 'Online' as const },
];
/**
 * Parameters for sending an article, reused and partly overridden by the tests below.
 */
const article: SelectPatientParams = {
  payload: { FeedItemId: 'knee' },
  requestApi: api.shareFeedItemWithPatients,
  from: 'feedItemDetail',
  // Puts the number of receivers into the message, so a test can read from the dialog how many
  // were counted.
  dialogMessage: (patients) => `To ${patients}?`,
};
const press = (id: string) => act(async () => fireEvent.press(screen.getByTestId(id)));
/**
 * No dialog is drawn. The spy records what the screen passed to it, and the stubbed handle stands
 * in for the one that show returns.
 */
const dialog = jest.spyOn(ShowConfirmDialog, 'show').mockReturnValue({ update: jest.fn(), remove: jest.fn() } as never);
/**
 * Presses the right button of the latest dialog. More than one time means presses in quick
 * succession, with no wait between them for the first to finish.
 */
const confirm = (times = 1) =>
  act(async () => {
    for (let time = 0; time < times; time++) dialog.mock.lastCall?.[0].onRightPress?.();
  });

beforeEach(async () => {
  await translationsReady;
  // Clears recorded calls but keeps implementations, so the stubbed return value of the dialog spy
  // lasts through all tests.
  jest.clearAllMocks();
  jest.mocked(navigation.isShownRoute).mockReturnValue(true);
  // Filters by type like the server would, but ignores every other parameter. A test of the other
  // filters therefore has to look at the arguments of the call, not at the rows.
  jest.mocked(api.getMyPatients).mockImplementation(async ({ patientType } = {}) => {
    const Patients = patients.filter(({ PatientType }) => !patientType || PatientType === patientType);
    return { Patients, Total: Patients.length };
  });
  // The counts agree with the two patients above; Surgery is 0 so that a test can check that an
  // empty group isn't offered.
  jest.mocked(api.countMyPatientsByTypes).mockResolvedValue({ Total: 2, Inpatient: 1, Online: 1, Surgery: 0 });
  jest.mocked(api.countMyPatientsByTags).mockResolvedValue({
    Total: 2,
    UnTagged: 1,
    CountByTags: [{ TagId: 'gout', TagName: { en: 'Gout' }, Count: 1 }],
  });
});

test('what is sent reaches the ticked patients once, and a failure keeps the ticks', async () => {
  jest.mocked(api.shareFeedItemWithPatients).mockRejectedValueOnce(new Error('busy'));
  renderScreen(<SelectPatient {...article} />);
  await act(settle);
  await press('send_to_patients');
  // With nobody ticked, the button doesn't even ask.
  expect(dialog).not.toHaveBeenCalled();

  await press('pick_li');
  await press('pick_wang');
  await press('send_to_patients');
  expect(dialog.mock.lastCall?.[0].message).toBe('To 2?');
  // This send fails because of the rejection set up at the start, and both ticks must survive it.
  await confirm();
  expect(screen.getByTestId('selected_patients')).toHaveTextContent('Selected 2');

  // Switched on before the successful send, so that the delay before leaving the screen runs on
  // the fake clock.
  jest.useFakeTimers();
  await confirm(2);
  // Two calls in all: the failed one and a single one for the double press. The ids stand in the
  // order in which they were ticked.
  expect(jest.mocked(api.shareFeedItemWithPatients).mock.calls).toEqual([
    [{ FeedItemId: 'knee', PatientIds: ['li', 'wang'] }],
    [{ FeedItemId: 'knee', PatientIds: ['li', 'wang'] }],
  ]);
  // Leaving waits for a timer; right after the send the screen is still there, and it has gone
  // back once a second has passed.
  expect(navigation.returnFrom).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(navigation.returnFrom).toHaveBeenCalledWith(undefined, 'feedItemDetail');
  jest.useRealTimers();
});

// A rejected request may still have reached the patient. Here the chat with li turns out to hold
// the article, so the next send has to ask what to do about that patient.
test('whom an earlier try has reached without an answer gets it again only if the doctor says so', async () => {
  const share = jest.mocked(api.shareFeedItemWithPatients);
  share.mockRejectedValueOnce(new Error('no answer'));
  renderScreen(<SelectPatient {...article} />);
  await act(settle);
  await press('pick_li');
  await press('send_to_patients');
  await confirm();

  session.auth.currentUserId = 'lin';
  // The last message in li's chat: sent by the current user just now, with the id of the article
  // as its entity. This is the evidence that the first try arrived.
  const card = { _id: 'card', entityId: 'knee', createdAt: Date.now(), user: { _id: 'lin' } };
  const chat = { SessionId: 'li', patient: { uid: 'li', pid: 'li' }, last: card };
  jest.mocked(api.getPatientSessions).mockResolvedValue({ Sessions: [chat] });
  // Two dialogs follow one another: confirm answers the one about the number, and the latest
  // dialog after that is the question about those already reached.
  const sendAgain = async (button: 'onLeftPress' | 'onRightPress') => {
    await press('send_to_patients');
    await confirm();
    const question = dialog.mock.lastCall![0];
    expect(question.message).toContain('reached 1 of these patients');
    await act(async () => question[button]?.());
  };
  share.mockRejectedValueOnce(new Error('no answer'));
  // The tick on li has outlasted the failure, so both patients are selected now.
  await press('pick_wang');
  await sendAgain('onLeftPress');
  // The left button leaves out li, so the second request goes to wang alone.
  expect(share.mock.calls.map(([{ PatientIds }]) => PatientIds)).toEqual([['li'], ['wang']]);

  // The same question must come up on the other screen, where a whole group is chosen. The Online
  // group consists of li, and the right button sends to it in spite of the earlier arrival.
  screen.unmount();
  renderScreen(<MultipleSelectPatient FeedItemId="knee" from="x" dialogMessage={article.dialogMessage} />);
  await act(settle);
  await press('all_of_Online');
  await sendAgain('onRightPress');
  expect(api.shareFeedItemWithAllPatients).toHaveBeenCalledTimes(1);
});

test('the library of plans keeps its rows while it is read again after a failed change', async () => {
  // Twelve plans fill one page, the number that the last expectation finds in take.
  const Templates = Array.from({ length: 12 }, (_, at) => ({ kqvId: `plan-${at}`, Title: { en: `Plan ${at}` } }));
  jest.mocked(api.getTemplates).mockResolvedValueOnce({ Templates });
  renderScreen(<FollowUpPlan chat={undefined} />);
  await act(settle);
  jest.mocked(api.getTemplates).mockRejectedValueOnce(new Error('no network'));
  // Announces a failed change, which makes the library read its rows again; that reading fails
  // too.
  await act(async () => failedChanges.tell());
  await act(settle);
  // The reading starts at 0 and asks for twelve, so it covers all the rows that were loaded
  // before.
  expect(api.getTemplates).toHaveBeenLastCalledWith({ skip: 0, take: 12 });
});

// The store starts with ticks under two keys. Nothing is ticked in the search itself, and just li,
// from the key it was given, may be sent to. With needConfirmDialog off, no dialog has to be
// answered.
test('the search above a picker sends to those who were ticked below as well', async () => {
  renderScreen(<SearchMyPatients fromSelect picker="article" {...article} needConfirmDialog={false} />, {
    patientCare: { selectedPatientIds: { article: ['li'], survey: ['wang'] } },
  });
  await press('send_to_patients');
  await act(settle);
  expect(api.shareFeedItemWithPatients).toHaveBeenCalledWith({ FeedItemId: 'knee', PatientIds: ['li'] });
});

test('the patients of one filter never stand under another', async () => {
  renderScreen(<SelectPatient {...article} payload={{ TemplateId: 'plan' }} from="followUpPlan" />);
  await act(settle);
  // The unfiltered list is already loaded; this makes the request for the chosen type fail.
  jest.mocked(api.getMyPatients).mockRejectedValueOnce(new Error('no network'));
  await press('patient_filter_PatientType');
  expect(screen.queryByTestId('patient_group_Surgery')).toBeNull();
  await press('patient_group_Inpatient');
  await act(settle);
  // wang is an inpatient and would fit the filter, but the rows on the screen belonged to the
  // earlier request and must be gone after the failure.
  expect(screen.queryByTestId('pick_wang')).toBeNull();

  /**
   * The second filter counts only patients inside the first choice who are not on the plan. That also holds after a
   * retry, and a choice in the second filter keeps the first one.
   */
  await act(async () => fireEvent.press(screen.getByText('Loading failed')));
  expect(api.countMyPatientsByTags).toHaveBeenLastCalledWith({
    filterInPlanPts: true,
    fptId: 'plan',
    patientType: 'Inpatient',
  });
  await press('patient_filter_Disease');
  await press('patient_group_UnTagged');
  await act(settle);
  // The first filter is still in the request next to the second. The mock goes by type alone,
  // which is why wang is shown below and li isn't.
  expect(api.getMyPatients).toHaveBeenLastCalledWith(
    expect.objectContaining({ skip: 0, status: 'Active', patientType: 'Inpatient', unTagged: true }),
  );
  expect(screen.getByTestId('pick_wang')).toBeTruthy();
  expect(screen.queryByTestId('pick_li')).toBeNull();
});

// Each row gives the test id of a group and the field by which the server is told whom to send to.
// A type, the untagged patients and a tag each use a different field.
test.each([
  ['all_of_Inpatient', { PatientType: 'Inpatient' }],
  ['all_of_UnTagged', { DiseaseUnTaged: 'UnTagged' }],
  ['all_of_gout', { TagId: 'gout' }],
])('%s: all of them are sent to, once their number is confirmed', async (row, audience) => {
  const { dialogMessage } = article;
  renderScreen(<MultipleSelectPatient CourseId="diary" from="courseDetail" dialogMessage={dialogMessage} />);
  await act(settle);
  await press(row);
  await press('send_to_patients');
  // Every one of these groups has a count of 1 in the mocked answers.
  expect(dialog.mock.lastCall?.[0].message).toBe('To 1?');
  // Pressed twice, yet there must be one request and one closing of the screen.
  await confirm(2);
  expect(jest.mocked(api.shareCourseWithAllPatients).mock.calls).toEqual([[{ CourseId: 'diary', ...audience }]]);
  expect(navigation.closeRoute).toHaveBeenCalledTimes(1);
});
