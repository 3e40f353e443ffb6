/*
 * Runs one test over the forms that take long text, each with its own limit. The test pastes too
 * much, checks that nothing is cut, that the counter tells the true length and that sending is
 * blocked, then shortens the text to the limit and expects sending to work. The table says which
 * form, field and button to use and what has to happen first. Requests and navigation are mocked,
 * so the screens load from fixed replies.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import FillContent from '../components/Profile/FillContent';
import EditTextInput from '../components/TextInput/EditTextInput';
import { api } from '../services/api';
import { session } from '../services/session';
import { translationsReady } from '../services/translations';
import { renderScreen } from '../state/renderScreen';
import { settle } from '../state/testStore';
import AppFeedback from './control/AppFeedback';
import ApplyDetail from './control/ApplyDetail/ApplyDetail';
import { Repost } from './feeds/AddFeedItem/Repost';
import FeedItemDetail from './feeds/FeedItemDetail/FeedItemDetail';
import Report from './feeds/Report';
import DoctorAdvice from './patientCare/DoctorAdvice';
import Degree from './profile/Degree';
import FullName from './profile/FullName';
import ManagePublication from './profile/ManagePublication';

// Jest lifts these calls above the imports, so the screens already receive the mocks when they are
// loaded.
jest.mock('../services/api');
jest.mock('../navigations/navigation');
// Returns the promise, so Jest waits for the translations before the first test; the 'Other' entry
// is found by its text.
beforeAll(() => translationsReady);
beforeEach(() => {
  // The fake clock moves on with real time, so awaited work that depends on timers still finishes.
  jest.useFakeTimers({ advanceTimers: true });
  session.auth.token = 'token';
  jest
    .mocked(api.getFeedItemDetail)
    .mockResolvedValue({ FeedItemId: 'a', Creator: { UserId: 'lin', MemberId: 'lin' } });
  jest.mocked(api.getFeedItemDetailInfo).mockResolvedValue({ LikeCount: 2 });
  // The reply holds just a few fields; the cast lets it pass the type check.
  jest.mocked(api.getApplicationDetails).mockResolvedValue({ kqvId: 'a', Status: { Name: 'Submitted' } } as never);
});

const write = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
/**
 * These elements are made once and merely describe a form. Each test mounts its own instance, so
 * the two cases that share the conclusion do not share what was typed.
 */
const toPatients = <EditTextInput defaultValue="" editType="a" onUpdateMyPracticeInfo={jest.fn()} />;
const conclusion = <DoctorAdvice consultationId="li" status="InProgress" />;

interface Case {
  form: ReactElement;
  /**
   * The testID of the input, not its label.
   */
  field: string;
  /**
   * The longest text that may still be sent, in characters.
   */
  most: number;
  /**
   * Needed where sending is not done by the button in the navigation bar.
   */
  button?: string;
  /** What else the form asks for. */
  begin?: () => void;
}

test.each<[string, Case]>([
  ['a conclusion', { form: conclusion, field: 'doctor_advice', most: 500 }],
  ['a diagnosis', { form: conclusion, field: 'diagnosis', most: 100, begin: () => write('doctor_advice', 'Rest') }],
  ['a text for patients', { form: toPatients, field: 'long_text', most: 100 }],
  ['a text of a form', { form: <FillContent keptAs="a" />, field: 'fill_content_input', most: 2000 }],
  ['a publication', { form: <ManagePublication />, field: 'publication_info', most: 500 }],
  ['a degree', { form: <Degree />, field: 'degree_others', most: 30 }],
  ['a name', { form: <FullName />, field: 'first_name_input', most: 20, begin: () => write('last_name_input', 'Lin') }],
  ['feedback', { form: <AppFeedback />, field: 'feedback_text', most: 200 }],
  [
    'a report',
    {
      form: <Report EntityId="a" />,
      field: 'static_text_input',
      most: 200,
      // The text field belongs to this choice, so it is pressed before anything is written.
      begin: () => fireEvent.press(screen.getByText('Other')),
    },
  ],
  ['a repost', { form: <Repost item={{ FeedItemId: 'a' }} />, field: 'add_feed_text_input', most: 5000 }],
  [
    'a comment',
    {
      form: <FeedItemDetail FeedItemId="a" />,
      field: 'article_comment_input',
      most: 300,
      button: 'send_comment',
      begin: () => fireEvent.press(screen.getByTestId('articleDetail_comment_input')),
    },
  ],
  [
    'a comment on an application',
    { form: <ApplyDetail applicantId="a" />, field: 'application_comment', most: 200, button: 'send_comment' },
  ],
])(
  '%s that is pasted too long stays whole, and can be sent once it fits',
  async (_, { form, field, most, ...rest }) => {
    const button = rest.button ?? 'nav_bar_right_btn';
    renderScreen(form);
    // Lets the first requests finish, so that begin finds a loaded form.
    await act(settle);
    rest.begin?.();
    // With a limit of 500 this makes 625 characters. The character is a single UTF-16 unit, so the
    // repeat count equals the string's length.
    const pasted = '痛'.repeat(most + 125);
    write(field, pasted);
    expect(screen.getByTestId(field).props.value).toBe(pasted);
    // The counter must read 625 / 500, with or without spaces around the slash; the anchors rule
    // out further digits.
    expect(screen.getByTestId('text_length')).toHaveTextContent(new RegExp(`^${most + 125} ?/ ?${most}$`));
    expect(screen.getByTestId(button)).toBeDisabled();
    // Dropping 125 leaves exactly the limit, so this also proves that the limit itself is allowed.
    write(field, pasted.slice(125));
    expect(screen.getByTestId(button)).toBeEnabled();
  },
);
