import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { CountDown } from './Countdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test.each([
  [5, [5, 4, 3, 2, 'end', 1, 1]],
  [2.5, [2.5, 1.5, 0.5, 'end', 0]],
  [-3, ['end', 0]],
])('from %d it tells %j and then nothing more', (until, told) => {
  const calls: unknown[] = [];
  render(<CountDown until={until} onChange={(count) => calls.push(count)} onFinish={() => calls.push('end')} />);
  pass(20);
  expect(calls).toEqual(told);
});

test('time in the background counts once, and an end that passed there is told', () => {
  let change: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    change = listener;
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>;
  });
  const onFinish = jest.fn();
  render(<CountDown until={60} timeToShow={['S']} onFinish={onFinish} />);
  const away = (seconds: number) => {
    change('background');
    pass(seconds);
    act(() => change('active'));
  };
  away(10);
  expect(screen.getByText('50')).toBeTruthy();
  act(() => change('active'));
  expect(screen.getByText('50')).toBeTruthy();
  pass(49);
  away(30);
  pass(3);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('the fields in Chinese, and a new start', () => {
  const clock = (until: number) => <CountDown until={until} showSeparator language="zh" timeToShow={['D', 'H', 'S']} />;
  const { rerender } = render(clock(93_784));
  const texts = () => screen.getAllByText(/./).map((text) => text.props.children);
  expect(texts()).toEqual(['01', '天', '02', '04', '秒']);
  pass(1);
  rerender(clock(93_783));
  pass(1);
  expect(texts()).toEqual(['01', '天', '02', '02', '秒']);
});
