/*
 * Checks that saving a signature gives up when the drawing never arrives. The capture is replaced
 * by a promise that never settles, and fake timers move the clock past the wait.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../components/Overlay/overlay';
import { RootToast } from '../../components/Toast/RootToast';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import CreateSignature from './CreateSignature';

jest.mock('../../services/api');
jest.mock('../../platform/orientation');
// Preparing succeeds at once, so the hang comes from captureView alone.
jest.mock('../../platform/viewCapture', () => ({
  prepareCapture: async () => undefined,
  captureView: () => new Promise(() => undefined),
}));

beforeAll(() => translationsReady);

test('a drawing that cannot be read does not keep the page covered', async () => {
  jest.useFakeTimers();
  const told = jest.spyOn(RootToast, 'show').mockImplementation();
  renderScreen(
    <OverlayHost>
      <CreateSignature />
    </OverlayHost>,
  );
  fireEvent.press(screen.getByTestId('signature_save'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByTestId('loading_modal')).not.toBeNull();
  // The cover is still up 1000 ms after the press and gone at 2000 ms, so the limit on reading has
  // to lie between the two.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByTestId('loading_modal')).toBeNull();
  expect(told).toHaveBeenCalledWith('The signature could not be read', expect.anything());
  expect(api.setSignature).not.toHaveBeenCalled();
});
