import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationContext } from '@react-navigation/native';
import { NavigationBar } from 'expo-navigation-bar';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { type Rect, SafeAreaProvider } from 'react-native-safe-area-context';
import { backButton } from '../../platform/backButton';
import type { VideoSurfaceProps } from '../../platform/videoSurfaceProps';
import { translationsReady } from '../../services/translations';
import { captionAt, parseCaptions } from './subtitles';
import { Video } from './Video';
import type { VideoProps } from './videoProps';

const mockSurface = { film: {} as VideoSurfaceProps, seek: jest.fn() };
jest.mock('../../platform/videoSurface', () => ({
  VideoSurface(props: VideoSurfaceProps) {
    mockSurface.film = props;
    jest.requireActual('react').useImperativeHandle(props.ref, () => mockSurface);
    return null;
  },
}));

jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setHidden: jest.fn() } }));

const player = (props: Partial<VideoProps> = {}) => <Video source={{ uri: 'a.mp4' }} {...props} />;
const load = () => act(() => mockSurface.film.onLoad({ duration: 100 }));
const playTo = (currentTime: number) => act(() => mockSurface.film.onProgress({ currentTime }));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.useFakeTimers();
  mockSurface.seek.mockClear();
});
afterEach(() => jest.useRealTimers());

it('goes on where a film failed, and gives up after its reloads', () => {
  const onLoad = jest.fn();
  const { rerender } = render(player({ minLoadRetryCount: 2, onLoad }));
  load();
  playTo(42);
  const failAndWait = () => {
    act(() => mockSurface.film.onError(new Error('lost')));
    pass(5000);
  };
  failAndWait();
  load();
  expect(mockSurface.seek).toHaveBeenCalledWith(42);
  expect(onLoad).toHaveBeenCalledTimes(1);
  failAndWait();
  expect(screen.queryByText('Video unavailable')).toBeNull();
  failAndWait();
  fireEvent.press(screen.getByText('Video unavailable'));
  load();
  expect(screen.queryByText('Video unavailable')).toBeNull();
  expect(mockSurface.seek).toHaveBeenCalledTimes(2);
  failAndWait();
  rerender(player({ source: { uri: 'b.mp4' } }));
  load();
  expect(screen.queryByText('Video unavailable')).toBeNull();
  expect(mockSurface.seek).toHaveBeenCalledTimes(2);
});

it('lets a visitor watch one minute, and asks again after each press of play', () => {
  const [onAuth, onPause, onExitFullscreen] = [jest.fn(), jest.fn(), jest.fn()];
  render(player({ isVisitor: true, onAuth, onPause, onExitFullscreen }));
  load();
  press('video_full_screen');
  playTo(60);
  expect(onAuth).not.toHaveBeenCalled();
  playTo(60.2);
  playTo(60.3);
  expect([onAuth, onPause, onExitFullscreen].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  expect(mockSurface.film.paused).toBe(true);
  press('video_play');
  playTo(60.5);
  expect(onAuth).toHaveBeenCalledTimes(2);
});

it('ends the film when the dot is dragged to the end, and can be dragged again', () => {
  const onEnd = jest.fn();
  render(player({ onEnd }));
  const bar = screen.getByTestId('video_seek_bar');
  const drag = (dx: number) => {
    const touch = (pageX: number) => ({
      nativeEvent: { touches: [] },
      touchHistory: {
        touchBank: [
          {
            touchActive: true,
            currentPageX: pageX,
            currentPageY: 0,
            currentTimeStamp: pageX + 1,
            previousPageX: 0,
            previousPageY: 0,
          },
        ],
        numberActiveTouches: 1,
        indexOfSingleActiveTouch: 0,
        mostRecentTimeStamp: pageX + 1,
      },
    });
    fireEvent(bar, 'responderGrant', touch(0));
    fireEvent(bar, 'responderMove', touch(dx));
    fireEvent(bar, 'responderRelease', touch(dx));
  };
  act(() => bar.props.onLayout({ nativeEvent: { layout: { width: 200 } } }));
  load();
  drag(100);
  expect(mockSurface.seek).toHaveBeenLastCalledWith(50);
  drag(300);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(mockSurface.film.paused).toBe(true);
  playTo(20);
  drag(20);
  expect(mockSurface.seek).toHaveBeenLastCalledWith(30);
});

it('follows the caller: another film after a pause, a rewind at the end', () => {
  const setEndOfPlay = jest.fn();
  const { rerender } = render(player({ videoIndex: 0 }));
  load();
  playTo(30);
  rerender(player({ videoIndex: 1 }));
  expect(mockSurface.film.paused).toBe(true);
  expect(screen.getByText('00:00')).toBeTruthy();
  pass(500);
  expect(mockSurface.film.paused).toBe(false);
  rerender(player({ videoIndex: 1, paused: true, endOfPlay: true, setEndOfPlay }));
  rerender(player({ videoIndex: 1, paused: true, endOfPlay: true, setEndOfPlay }));
  expect(setEndOfPlay.mock.calls).toEqual([[false]]);
  expect(mockSurface.seek).toHaveBeenCalledWith(0);
  expect(mockSurface.film.paused).toBe(true);
});

it('takes two quick taps for the full screen', () => {
  render(player({ toggleResizeModeOnFullscreen: true }));
  press('video_area');
  pass(299);
  press('video_area');
  expect(mockSurface.film.fit).toBe('cover');
  pass(300);
  press('video_area');
  expect(mockSurface.film.fit).toBe('cover');
});

it.each([
  [
    'srt',
    '1\r\n00:00:01,500 --> 00:00:03,000\r\nOne\r\ntwo\r\n\r\n2\r\n00:01:00,000 --> 00:01:02,000\r\n<i>Three</i>\r\n',
  ],
  ['vtt', 'WEBVTT\n\n00:01.500 --> 00:03.000 align:start\nOne\ntwo\n\n01:00.000 --> 01:02.000\nThree'],
  [
    'ttml',
    '<tt><p xml:id="a" begin="00:00:01.500" end="00:00:03.000">One<br/>two</p><p begin="00:01:00.000" end="00:01:02.000">Three</p></tt>',
  ],
])('reads subtitles in %s', (_form, file) => {
  const cues = parseCaptions(file);
  expect([1, 2, 3, 61].map((time) => captionAt(cues, time))).toEqual([undefined, 'One\ntwo', undefined, 'Three']);
});

it('leaves the full screen before it goes back, also by the back button of the phone', () => {
  const told: string[] = [];
  const listen = jest.spyOn(backButton, 'listen');
  render(player({ onExitFullscreen: () => told.push('exit'), onBack: () => told.push('back') }));
  load();
  press('video_full_screen');
  press('video_back');
  expect(told).toEqual(['exit', 'back']);
  press('video_full_screen');
  expect(told).toHaveLength(2);
  act(() => void listen.mock.lastCall![0]());
  expect(told).toEqual(['exit', 'back', 'exit', 'back']);
});

it.each(['ios', 'android'] as const)(
  'hides the bars of the phone in full screen, and its controls keep clear of the camera (%s)',
  (system) => {
    const os = jest.replaceProperty(Platform, 'OS', system);
    const statusBar = jest.spyOn(StatusBar, 'setHidden');
    const areHidden = () => [statusBar, NavigationBar.setHidden].map((set) => jest.mocked(set).mock.lastCall?.[0]);
    const initialMetrics = { frame: {} as Rect, insets: { top: 0, bottom: 0, left: 59, right: 48 } };
    render(<SafeAreaProvider initialMetrics={initialMetrics}>{player()}</SafeAreaProvider>);
    const marginOf = (control: string) => {
      let view = screen.getByTestId(control).parent;
      while (view && !('marginLeft' in (StyleSheet.flatten(view.props.style) ?? {}))) view = view.parent;
      return view && StyleSheet.flatten(view.props.style);
    };
    expect(marginOf('video_back')).toBeNull();
    press('video_full_screen');
    expect(areHidden()).toEqual([true, system === 'android' ? true : undefined]);
    expect(marginOf('video_back')).toMatchObject({ marginLeft: 59 });
    expect(marginOf('video_mute')).toMatchObject({ marginRight: 48 });
    screen.unmount();
    expect(areHidden()).toEqual([false, system === 'android' ? false : undefined]);
    os.restore();
  },
);

it('leaves the full screen when another scene covers the film', () => {
  const onExitFullscreen = jest.fn();
  const told: Record<string, (() => void)[]> = { focus: [], blur: [] };
  const scene = {
    isFocused: () => true,
    addListener: (change: string, tell: () => void) => void told[change].push(tell),
  };
  render(
    <NavigationContext.Provider value={scene as never}>{player({ onExitFullscreen })}</NavigationContext.Provider>,
  );
  press('video_full_screen');
  act(() => told.blur.forEach((tell) => tell()));
  expect(onExitFullscreen).toHaveBeenCalledTimes(1);
});
