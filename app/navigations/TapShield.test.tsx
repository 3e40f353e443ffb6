import { act, render, screen } from '@testing-library/react-native';
import { ActionSheet } from '../components/ActionSheet/ActionSheet';
import { ShowConfirmDialog } from '../components/ConfirmDialog/ShowConfirmDialog';
import { TopWindow } from '../components/Modal/TopWindow.ios';
import { leaveOverlays, OverlayHost, showOverlay } from '../components/Overlay/overlay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(leaveOverlays);
  jest.useRealTimers();
});

test.each([
  ['a sheet', () => ActionSheet.show({ itemTitles: ['Delete'] })],
  ['a question', () => ShowConfirmDialog.show({ message: 'Delete?' })],
  ['a window above others on an iPhone', () => showOverlay(<TopWindow visible />)],
])('%s takes no taps while it opens, and takes them from then on', (_what, show) => {
  render(<OverlayHost>{null}</OverlayHost>);
  act(() => void show());
  expect(screen.getByTestId('tap_shield')).toBeTruthy();
  act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByTestId('tap_shield')).toBeNull();
});
