import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { leaveOverlays, OverlayHost } from '../../components/Overlay/overlay';
import { currentScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { clearMemberData, endMembersWork } from '../../state/signOut';
import { PopManage } from './PopManage';
import { ShownError } from '../../utils/shownError';
import { MINUTE } from '../../utils/timeSpans';

jest.mock('../../navigations/navigation', () => ({
  currentScene: jest.fn(() => 'feeds'),
  openScene: jest.fn(),
  openNamedScene: jest.fn(),
}));

const manager = PopManage.getInstance();
const landing = { UserToken: 't', UserName: 'u', IncompleteInfo: false, AppCountry: 'CN' };

/** What a run asks the server, in turn. */
const asked: string[] = [];
const answer = (name: 'getVersionStatus' | 'getPopupEventByMemberId' | 'getLandingProfile', reply: unknown) =>
  jest.spyOn(api, name as 'getVersionStatus').mockImplementation(async () => {
    asked.push(name);
    if (reply instanceof Error) throw reply;
    return reply as never;
  });

const run = (onWelcome?: () => void) => {
  asked.length = 0;
  return act(() => manager.show(onWelcome));
};
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.useFakeTimers();
  manager.lastCheckTimeStamp = 0;
  render(<OverlayHost>{null}</OverlayHost>);
  answer('getVersionStatus', { NeedUpdate: false });
  answer('getLandingProfile', landing);
  answer('getPopupEventByMemberId', {});
  manager.hide();
  session.UserData = null;
  session.storage.showWelcomePop = undefined;
  session.auth.currentUserId = 'lin';
});
afterEach(() => jest.useRealTimers());

it('runs once in ten minutes, and goes on after a failed check', async () => {
  answer('getLandingProfile', new ShownError('No record'));
  await run();
  expect(asked).toEqual(['getVersionStatus', 'getLandingProfile', 'getPopupEventByMemberId', 'getLandingProfile']);
  expect(screen.getAllByText('No record')).toHaveLength(1);
  await pass(10 * MINUTE);
  await run();
  expect(asked).toEqual([]);
  await pass(1);
  await run();
  expect(asked).not.toEqual([]);
});

it('stops at the first pop-up, and at one that is still open', async () => {
  answer('getVersionStatus', { NeedUpdate: true, ForceUpdate: false, UpdateDescription: [{ en: 'Faster' }] });
  await run();
  expect(asked).toEqual(['getVersionStatus']);
  expect(screen.getByText('Faster')).toBeTruthy();
  await pass(11 * MINUTE);
  await run();
  expect(asked).toEqual([]);

  fireEvent.press(screen.getByTestId('update_later'));
  expect(manager.currentShowModal).toBe('');
  await pass(1000);
  expect(screen.toJSON()).toHaveProperty('children', null);
});

it('asks for a forced update again after an expired session has taken it away', async () => {
  answer('getVersionStatus', { NeedUpdate: true, ForceUpdate: true, UpdateDescription: [{ en: 'Safer' }] });
  await run();
  act(leaveOverlays);
  expect(screen.queryByText('Safer')).toBeNull();
  await run();
  expect(screen.getByText('Safer')).toBeTruthy();
  act(leaveOverlays);
});

it('welcomes each new member once, also right after another one', async () => {
  answer('getLandingProfile', { ...landing, IncompleteInfo: true });
  const onWelcome = jest.fn();
  await run(onWelcome);
  expect(onWelcome).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId('guide_pop_close'));
  await pass(11 * MINUTE);
  await run(onWelcome);
  expect(onWelcome).toHaveBeenCalledTimes(1);
  session.auth.currentUserId = 'chen';
  await run(onWelcome);
  expect(onWelcome).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByTestId('guide_pop_close'));
  await pass(1000);
});

it('shows the home pop-up over the home feed only, and once', async () => {
  answer('getPopupEventByMemberId', { TagName: { en: 'Sleep week' } });
  jest.mocked(currentScene).mockReturnValueOnce('me');
  await run();
  expect(asked).not.toContain('getPopupEventByMemberId');
  // A notification is tapped before the answer comes.
  jest.mocked(currentScene).mockReturnValueOnce('feeds').mockReturnValueOnce('patientChatRoom');
  await pass(11 * MINUTE);
  await run();
  expect(screen.queryByTestId('home_popup_close')).toBeNull();
  await pass(11 * MINUTE);
  await run();
  fireEvent.press(screen.getByTestId('home_popup_close'));
  await pass(11 * MINUTE);
  await run();
  expect(asked).not.toContain('getPopupEventByMemberId');
});

it('greets the next member although a sign-out has cut a check short', async () => {
  jest.spyOn(api, 'getVersionStatus').mockReturnValueOnce(new Promise(() => {}));
  void manager.show();
  await pass(0);
  clearMemberData({ isExpired: true });
  manager.lastCheckTimeStamp = 0;
  await run();
  expect(asked).toContain('getLandingProfile');
});

it('greets nobody in the name of a member who has signed out meanwhile', async () => {
  jest.mocked(api.getLandingProfile).mockRestore();
  const reply = { data: { ...landing, IncompleteInfo: true } };
  let answerNow = () => {};
  global.fetch = () =>
    new Promise((resolve) => {
      answerNow = () => resolve({ ok: true, status: 200, statusText: '', json: async () => reply } as Response);
    });
  const onWelcome = jest.fn();
  void manager.checkWelcomeModal(onWelcome);
  await pass(0);
  endMembersWork();
  answerNow();
  await pass(0);
  expect(onWelcome).not.toHaveBeenCalled();
  expect(screen.toJSON()).toHaveProperty('children', null);
});
