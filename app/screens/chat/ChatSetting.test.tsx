/*
 * Turns the mute switch on twice, with a request that fails the first time, and reads the switch
 * before and after each answer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import ChatSetting from './ChatSetting';

jest.mock('../../services/api');
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast');

test('a chat that could not be muted is not shown as muted', async () => {
  renderScreen(<ChatSetting currentSessionId="a" userId="me" participants={[]} muted={false} />);
  const mute = async () => {
    fireEvent(screen.getByTestId('mute_chat'), 'valueChange', true);
    // Read before anything settles: the switch moves at once and does not wait for the server.
    expect(screen.getByTestId('mute_chat').props.value).toBe(true);
    await act(settle);
    return screen.getByTestId('mute_chat').props.value;
  };
  // Only the first request is rejected. The switch falls back to off, so the second try starts
  // from the same state and stays on.
  jest.mocked(api.muteSession).mockRejectedValueOnce(new Error('offline'));
  expect(await mute()).toBe(false);
  expect(await mute()).toBe(true);
});
