import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { openScene } from '../../navigations/navigation';
import { weChat } from '../../platform/weChat';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { OverlayHost } from '../Overlay/overlay';
import { ShareAction, type ShareActionHandle } from './ShareAction';

jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn() }));

const item = { FeedItemId: '1', ContentSummary: 'Hi' };
const shareSocial = jest.fn();
const sheet = createRef<ShareActionHandle>();

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.clearAllMocks();
  render(
    <OverlayHost>
      <ShareAction ref={sheet} shareSocial={shareSocial} />
    </OverlayHost>,
  );
});

const open = async (isSelf: boolean) => {
  act(() => sheet.current!.onShare(item, isSelf));
  await screen.findByTestId('sendToWeChat');
};
const texts = () => ['Repost', 'Friends', 'WeChat', 'Moments'].filter((text) => screen.queryByText(text));

it('offers to repost the posts of others only, and sends visitors to sign in', async () => {
  await open(true);
  expect(texts()).toEqual(['Friends', 'WeChat', 'Moments']);
  fireEvent.press(screen.getByTestId('sendToHalvoraFriend'));
  expect(openScene).toHaveBeenLastCalledWith('onboard');

  session.auth.token = 'token';
  await open(false);
  expect(texts()).toContain('Repost');
  fireEvent.press(screen.getAllByTestId('sendToHalvoraFriend').at(-1)!);
  expect(openScene).toHaveBeenLastCalledWith(
    'selectChat',
    expect.objectContaining({ data: item, shareKey: 'FeedItemId', fn: 'shareToChatSession' }),
  );
});

it('reports a share once the card is handed to WeChat, and none where WeChat is missing', async () => {
  const shareLink = jest.spyOn(weChat, 'shareLink').mockResolvedValue();
  const isInstalled = jest.spyOn(weChat, 'isInstalled').mockResolvedValue(false);
  act(() => sheet.current!.redictSendToWeChat(item));
  await screen.findByText('WeChat not installed');
  expect(shareSocial).not.toHaveBeenCalled();

  isInstalled.mockResolvedValue(true);
  act(() => sheet.current!.redictSendToWeChatCircle({ kqvId: '5', Title: 'Sepsis' }, 'guide'));
  await waitFor(() => expect(shareSocial).toHaveBeenCalledWith({ Note: '', Destination: 'WeChatMoment', GuideId: '5' }));
  expect(shareLink).toHaveBeenCalledWith(expect.objectContaining({ title: 'Sepsis' }), 3);
});
