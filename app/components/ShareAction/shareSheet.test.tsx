import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openScene } from '../../navigations/navigation';
import { weChat } from '../../platform/weChat';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { OverlayHost } from '../Overlay/overlay';
import type { Share } from './ShareAction';
import { showShareSheet } from './shareSheet';
import { ShownError } from '../../utils/shownError';

jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn() }));

const post: Share = { data: { FeedItemId: '1' }, isSelf: false, shareType: 'activity' };

const pass = () => act(() => jest.advanceTimersByTimeAsync(300));
const open = async (share: Share) => {
  act(() => void showShareSheet(share));
  await pass();
};
const press = async (way: string) => {
  fireEvent.press(screen.getByTestId(way));
  await pass();
};
const ways = () => ['Repost', 'Friends', 'WeChat', 'Moments'].filter((text) => screen.queryByText(text));

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.useFakeTimers();
  render(<OverlayHost>{null}</OverlayHost>);
});
afterEach(() => jest.useRealTimers());

it('offers to repost the posts of others only, and sends visitors to sign in', async () => {
  await open({ ...post, isSelf: true });
  expect(ways()).toEqual(['Friends', 'WeChat', 'Moments']);
  await press('sendToHalvoraFriend');
  expect(openScene).toHaveBeenLastCalledWith('onboard');
  expect(ways()).toEqual([]);

  session.auth.token = 'token';
  await open(post);
  expect(ways()).toContain('Repost');
  await press('sendToHalvoraFriend');
  const picker = { data: post.data, shareKey: 'FeedItemId', fn: 'shareToChatSession', shareType: 'activity' };
  expect(openScene).toHaveBeenLastCalledWith('selectChat', picker);
});

it('keeps a post for the members of an institution in there', async () => {
  await open({ ...post, data: { FeedItemId: '2', IsRestrictedToInstitution: true } });
  expect(ways()).toEqual([]);
  screen.getByText(/only for the members/);
});

it('reports a share when the card is handed to WeChat, and none where WeChat is missing', async () => {
  const shareLink = jest.spyOn(weChat, 'shareLink').mockRejectedValue(new ShownError('Not sent'));
  const shareSocial = jest.fn();
  await open({ ...post, shareSocial });
  await press('sendToWeChat');
  expect(screen.getByText('WeChat not installed')).toBeTruthy();
  expect(shareSocial).not.toHaveBeenCalled();

  jest.spyOn(weChat, 'isInstalled').mockResolvedValue(true);
  await open({ data: { kqvId: '5', Title: 'Sepsis' }, isSelf: true, shareType: 'guide', shareSocial });
  await press('sendToWeChatCircle');
  expect(shareLink).toHaveBeenCalledWith(expect.objectContaining({ title: 'Sepsis' }), 3);
  expect(shareSocial).toHaveBeenCalledWith({ Note: '', Destination: 'WeChatMoment', GuideId: '5' });
  expect(screen.getByText('Not sent')).toBeTruthy();
});
