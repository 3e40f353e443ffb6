import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Platform } from 'react-native';
import { OverlayHost } from '../Overlay/overlay';
import { ActionSheet } from './ActionSheet';

const titles = ['Photos', 'Camera'];
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

function open(sheet: Parameters<typeof ActionSheet.show>[0]) {
  let entry: ReturnType<typeof ActionSheet.show> | undefined;
  act(() => void (entry = ActionSheet.show(sheet)));
  pass(300);
  return entry;
}

beforeEach(() => {
  jest.useFakeTimers();
  render(<OverlayHost>{null}</OverlayHost>);
});
afterEach(() => jest.useRealTimers());

test('only the first press counts, its callback runs when the sheet has gone, and nothing stays behind', () => {
  const [photos, camera, handleClose] = [jest.fn(), jest.fn(), jest.fn()];
  open({ itemTitles: titles, selectionCallbacks: [photos, camera], handleClose });
  fireEvent.press(screen.getByText('Photos'));
  fireEvent.press(screen.getByText('Camera'));
  fireEvent.press(screen.getByTestId('action_sheet_cancel'));
  act(() => ActionSheet.hide());
  expect(photos).not.toHaveBeenCalled();
  pass(300);
  expect(photos).toHaveBeenCalledTimes(1);
  expect(camera).not.toHaveBeenCalled();
  expect(handleClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('action_sheet')).toBeNull();
});

test('closing the upper of two sheets leaves the lower one', () => {
  const lower = open({ itemTitles: ['lower'] });
  open({ itemTitles: ['upper'] });
  const then = jest.fn();
  act(() => ActionSheet.hideWithCallback(then));
  pass(300);
  expect(then).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('upper')).toBeNull();
  expect(screen.getByText('lower')).toBeTruthy();
  act(() => ActionSheet.hideWithCallback(then));
  pass(300);
  expect(then).toHaveBeenCalledTimes(1);
  act(() => lower?.remove());
});

test("Android's back button closes a sheet that a press beside it leaves, and is free again afterwards", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  open({ renderItems: () => null, hideCancel: true, maskAutoHide: false, onTouchSheet: () => undefined });
  fireEvent(screen.getByTestId('action_sheet_mask'), 'responderRelease', { preventDefault: () => undefined });
  fireEvent(screen.getByTestId('action_sheet'), 'responderRelease');
  pass(300);
  expect(screen.getByTestId('action_sheet')).toBeTruthy();
  act(() => expect(listen.mock.calls[0][1](undefined as never)).toBe(true));
  pass(300);
  expect(screen.queryByTestId('action_sheet')).toBeNull();
  expect(remove).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});
