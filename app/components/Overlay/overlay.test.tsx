import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RootToast } from '../Toast/RootToast';
import { leaveOverlays, OverlayHost } from './overlay';
import { showPopUp } from './showPopUp';

test('a pop-up goes with the member who saw it and tells its owner; a message stays to be read', () => {
  const handleClose = jest.fn();
  render(<OverlayHost>{null}</OverlayHost>);
  act(() => {
    showPopUp(() => <Text>Welcome</Text>, { handleClose });
    RootToast.show('No network');
  });
  expect(screen.getByText('Welcome')).toBeTruthy();
  act(leaveOverlays);
  expect([screen.queryByText('Welcome'), handleClose.mock.calls.length]).toEqual([null, 1]);
  expect(screen.getByText('No network')).toBeTruthy();
});
