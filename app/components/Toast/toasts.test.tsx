import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { displayError, hideToastMessage, toast } from '../../state/shell/toastSlice';
import { OverlayHost } from '../Overlay/overlay';
import { RootToast } from './RootToast';
import { RootToaster } from './RootToaster';

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a short message comes after its delay, goes by itself, by a tap or by its handle', () => {
  render(<OverlayHost>{null}</OverlayHost>);
  const told: string[] = [];
  const tell = (word: string) => () => void told.push(word);
  let handle: unknown;
  act(() => {
    RootToast.show('by itself', {
      delay: 500,
      duration: 1000,
      onShow: tell('show'),
      onShown: tell('shown'),
      onHide: tell('hide'),
      onHidden: tell('hidden'),
    });
  });
  expect(screen.queryByText('by itself')).toBeNull();
  pass(600);
  expect(screen.getByText('by itself')).toBeTruthy();
  pass(3000);
  expect(screen.queryByText(/./)).toBeNull();

  act(() => void RootToast.show('tapped', { duration: 60_000 }));
  fireEvent.press(screen.getByText('tapped'));
  pass(300);
  act(() => void (handle = RootToast.show('taken back', { duration: 60_000 })));
  act(() => [handle, handle, undefined, 'text'].forEach(RootToast.hide));
  expect(screen.queryByText(/./)).toBeNull();
  expect(told).toEqual(['show', 'shown', 'hide', 'hidden']);
});

test('a new message takes the place of the old one, and an old one does not follow onto the next page', () => {
  render(<OverlayHost>{null}</OverlayHost>);
  act(() => void RootToast.show('old'));
  act(() => void RootToast.show('new'));
  expect(screen.getAllByText(/./)).toHaveLength(1);
  // The message came just as the page closed, so it stays to be read.
  act(() => RootToast.turnPage());
  expect(screen.getByText('new')).toBeTruthy();
  pass(1100);
  act(() => RootToast.turnPage());
  expect(screen.queryByText(/./)).toBeNull();
});

test('queued messages show one after the other, none lost and none twice', () => {
  let state = toast(undefined, { type: 'start' });
  const put = (action: { type: string }) => {
    state = toast(state, action);
    rerender(toaster());
  };
  const onHidden = jest.fn(() => put(hideToastMessage()));
  const toaster = () => <RootToaster message={state} onHidden={onHidden} />;
  const { rerender } = render(toaster());
  put(displayError('first', 1000));
  pass(1000);
  put(displayError('second', 1000));
  expect(screen.getByText('first')).toBeTruthy();
  pass(800);
  expect(screen.getByText('second')).toBeTruthy();
  expect(screen.queryByText('first')).toBeNull();
  pass(1800);
  expect(screen.queryByText(/./)).toBeNull();
  expect(onHidden).toHaveBeenCalledTimes(2);
});
