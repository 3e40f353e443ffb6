import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as clipboard from 'expo-clipboard';
import { Platform } from 'react-native';
import { LinkToolTip } from './LinkToolTip';
import { useCopiedLink } from './useCopiedLink';

const LINK = 'https://example.com/gout';
jest.mock('expo-clipboard', () => ({
  hasUrlAsync: jest.fn(async () => true),
  getUrlAsync: jest.fn(),
  getStringAsync: jest.fn(async () => 'https://example.com/gout'),
}));

const take = jest.fn();
function Composer() {
  const { copied } = useCopiedLink();
  return copied ? <LinkToolTip copied={copied} toolTipPress={take} /> : null;
}

beforeEach(() => jest.clearAllMocks());

test.each([
  ['lets it be pasted', LINK, [[LINK]]],
  ['does not', null, []],
])('an iPhone, which asks the member, is read only on the tap; the member %s', async (_what, link, taken) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.mocked(clipboard.getUrlAsync).mockResolvedValue(link);
  render(<Composer />);
  const tip = await screen.findByTestId('link_tip');
  expect(clipboard.getStringAsync).not.toHaveBeenCalled();
  expect(clipboard.getUrlAsync).not.toHaveBeenCalled();
  await act(async () => void fireEvent.press(tip));
  expect(take.mock.calls).toEqual(taken);
});

test('Android shows it at once', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<Composer />);
  await screen.findByText(LINK);
});
