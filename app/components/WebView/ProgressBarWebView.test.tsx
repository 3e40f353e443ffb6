import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ProgressBarWebView } from './ProgressBarWebView';

const page = () => screen.UNSAFE_getByType('WebView' as never).props;
const bar = () => {
  const { width, backgroundColor } = StyleSheet.flatten(screen.getByTestId('loading_bar').props.style);
  return [width, backgroundColor];
};

test('the bar follows the page, turns red with a failure, and goes a little later', () => {
  jest.useFakeTimers();
  const onError = jest.fn();
  render(<ProgressBarWebView source={{ uri: 'https://example.org' }} color="blue" onError={onError} />);
  expect(screen.queryByTestId('loading_bar')).toBeNull();
  act(() => page().onLoadStart());
  act(() => page().onLoadProgress({ nativeEvent: { progress: 0.4 } }));
  expect(bar()).toEqual(['40%', 'blue']);
  act(() => page().onError());
  expect([bar(), onError.mock.calls.length]).toEqual([['100%', '#f30'], 1]);

  act(() => page().onLoadEnd());
  act(() => void jest.advanceTimersByTime(299));
  bar();
  act(() => void jest.advanceTimersByTime(1));
  expect(screen.queryByTestId('loading_bar')).toBeNull();
  jest.useRealTimers();
});
