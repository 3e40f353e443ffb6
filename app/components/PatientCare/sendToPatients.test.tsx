/*
 * Checks the sending hooks through small components that render a single pressable text. The API
 * and navigation are mocked and the confirm dialog is spied on, so a test presses the text, runs
 * the dialog's handler itself and then looks at the calls made or the actions given to the store.
 * The records of the mocks are shared between the tests and cleared before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as navigation from '../../navigations/navigation';
import { api } from '../../services/api';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { translationsReady } from '../../services/translations';
import { ENTER_SESSION_BY_CONSULTATION_ID as ENTER } from '../../state/patientMessages/actions';
import { renderScreen } from '../../state/renderScreen';
import { action } from '../../state/requests';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { useSendSurvey } from './useSendSurvey';
import { useSendToPatients } from './useSendToPatients';

jest.mock('../../services/api');
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));
// Each generated id is 'new', so messages do not differ from run to run.
jest.mock('../../utils/uuid', () => ({ timeUUID: () => 'new' }));

const { feedItemDetail, surveyTemplateList, surveyDetail } = EVENT_DIALOG_DATA.Page;
/**
 * No dialog is drawn. The recorded argument of show holds the message and the handlers that the
 * tests need.
 */
const dialog = jest.spyOn(ShowConfirmDialog, 'show').mockReturnValue({ update: jest.fn(), remove: jest.fn() } as never);
/**
 * Stands for a press on the right button of the dialog shown last. The async act lets promises
 * started by the handler settle before the assertions run.
 */
const confirm = () => act(async () => dialog.mock.lastCall?.[0].onRightPress?.());
// Clears the recorded calls but keeps the return values, so the dialog spy goes on returning its
// stub.
beforeEach(() => jest.clearAllMocks());

function Article(target: { currentSessionId?: string; isFromChronicStudio?: boolean }) {
  const { sendArticle } = useSendToPatients(target, feedItemDetail);
  return <Text onPress={() => sendArticle('knee')}>send</Text>;
}

test('an article goes into its chat, and its answer leads back there', async () => {
  renderScreen(<Article currentSessionId="wang" />);
  fireEvent.press(screen.getByText('send'));
  // The press alone must not send anything; that is left to the confirmation.
  expect(api.shareFeedItemWithPatient).not.toHaveBeenCalled();
  await confirm();
  expect(api.shareFeedItemWithPatient).toHaveBeenCalledWith({ FeedItemId: 'knee', SessionId: 'wang' });
  expect(navigation.returnFrom).toHaveBeenCalledWith(undefined, 'patientChatRoom');
});

test('from the studio the patients are picked', () => {
  // A chat is given as well, which shows that the studio flag takes precedence over it.
  renderScreen(<Article currentSessionId="wang" isFromChronicStudio />);
  fireEvent.press(screen.getByText('send'));
  expect(dialog).not.toHaveBeenCalled();
  expect(navigation.openScene).toHaveBeenCalledWith(
    'selectPatient',
    expect.objectContaining({ payload: { FeedItemId: 'knee' }, requestApi: api.shareFeedItemWithPatients }),
  );
});

const doctor = { uid: 'lin', displayName: { en: 'Lin Yue' } };
/**
 * The doctor is a participant too, so the hook has to find the other one. 'lin' is also the userId
 * that the tests put into the store.
 */
const wang = { SessionId: 'wang-chat', participants: [{ uid: 'wang', displayName: { en: 'Wang' } }, doctor] };
const sleep = { kqvId: 'sleep', Title: { en: 'Sleep' } };

function Surveys({ page = surveyTemplateList }: { page?: Parameters<typeof useSendSurvey>[1] }) {
  const send = useSendSurvey(wang, page);
  return <Text onPress={() => send(sleep)}>send</Text>;
}

test('a survey goes to the patient above whose chat its list was opened, also when another chat is open by then', async () => {
  await translationsReady;
  const users = { userId: 'lin' };
  const store = renderScreen(<Surveys />, { users });
  // Another chat becomes the open one after the hook was given wang. The survey must still go to
  // 'wang-chat' and not to 'li-chat'.
  act(() => {
    store.dispatch(action(ENTER.REQUEST, { id: 'other' }));
    store.dispatch(
      action(ENTER.SUCCESS, { data: { SessionId: 'li-chat', Consultation: { ConsultationId: 'other' } } }),
    );
  });
  expect(store.getState().patientMessages.currentSessionId).toBe('li-chat');

  fireEvent.press(screen.getByText('send'));
  expect(dialog.mock.lastCall?.[0].message).toBe('Send "Sleep" to Wang?');
  await confirm();
  expect(store.given.find(({ type }) => type === 'ADD_SURVEY_REQUEST')).toMatchObject({
    message: { SessionId: 'wang-chat', EntityId: 'sleep', falureMsg: { SessionId: 'wang-chat', user: { _id: 'lin' } } },
  });
});

test('the server learns whether the doctor had the survey itself open', async () => {
  const sentFrom = async (page: typeof surveyTemplateList | typeof surveyDetail) => {
    const store = renderScreen(<Surveys page={page} />, { users: { userId: 'lin' } });
    fireEvent.press(screen.getByText('send'));
    await confirm();
    // Without this the second rendering could leave two texts 'send' on the screen, and getByText
    // accepts just one.
    screen.unmount();
    return store.given.find(({ type }) => type === 'ADD_SURVEY_REQUEST');
  };
  expect(await sentFrom(surveyDetail)).toHaveProperty('message.isDetail', true);
  // From the list the property has to be absent, not merely false.
  expect(await sentFrom(surveyTemplateList)).not.toHaveProperty('message.isDetail');
});
