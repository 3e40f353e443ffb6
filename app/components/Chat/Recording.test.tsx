/*
 * Drives the recording panel by touch events and checks what reaches its two callbacks. The
 * platform's microphone, alert and file writing are mocked, while the real `RecordManager` runs in
 * between, so the tests cover both together. Sound is fed in through the listener that was handed
 * to `openMicrophone`, which is why a test has to press before it speaks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type GestureResponderEvent } from 'react-native';
import { askForMicrophone, openMicrophone } from '../../platform/microphone';
import { writeVoice } from '../../platform/voiceFile';
import { Recording } from './Recording';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../platform/microphone', () => ({
  isMicrophoneDecided: async () => true,
  askForMicrophone: jest.fn(async () => true),
  openMicrophone: jest.fn(),
}));
jest.mock('../../platform/voiceFile', () => ({ writeVoice: jest.fn(() => 'voice.wav') }));

const RATE = 16_000;
const finished = jest.fn();
const setIsRecording = jest.fn();
const closeMicrophone = jest.fn();
const openAtOnce = async () => closeMicrophone;

const button = () => screen.getByTestId('voice_button');
/**
 * The top of the button works out at 500 - 30 = 470, so a release at 420 counts as above it and
 * one at 500 does not.
 */
const touch = (pageY = 500) => ({ nativeEvent: { pageY, locationY: 30 } }) as GestureResponderEvent;
/**
 * The async `act` lets the awaits inside `start` settle, so the recording runs when this returns.
 */
const press = () => act(async () => void fireEvent(button(), 'responderGrant', touch()));
const release = (pageY?: number) => fireEvent(button(), 'responderRelease', touch(pageY));
const speak = (seconds: number) =>
  act(() => jest.mocked(openMicrophone).mock.lastCall![0](new Int16Array(seconds * RATE), RATE));

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations, so the pending promise of one test
  // would otherwise leak into the next.
  jest.mocked(openMicrophone).mockImplementation(openAtOnce);
  render(<Recording language="en" onFinishRecordCallback={finished} setIsRecording={setIsRecording} />);
});

/** The microphone is off, and voice messages can be heard again. */
const expectSilence = () => {
  // Exactly once: the microphone must be neither left on nor closed twice.
  expect(closeMicrophone).toHaveBeenCalledTimes(1);
  expect(setIsRecording).toHaveBeenLastCalledWith(false);
};

test('what was said until the release is sent, a begun second as a whole one', async () => {
  await press();
  speak(1.2);
  release();
  expectSilence();
  expect(finished).toHaveBeenCalledWith(expect.objectContaining({ path: 'voice.wav', uri: 'voice.wav', duration: 2 }));
  const file = jest.mocked(writeVoice).mock.lastCall![0];
  // Byte 40 of the WAV header holds the size of the sound data: 19200 samples of 2 bytes make
  // 38400.
  expect(new DataView(file.buffer).getUint32(40, true)).toBe(1.2 * RATE * 2);
});

test('at the longest it is sent once, whatever the finger does afterwards', async () => {
  await press();
  speak(59);
  expect(finished).not.toHaveBeenCalled();
  // 59 seconds leave a whole second, but 59.6 leave 0.4, which is under the half second at which
  // the panel stops by itself. The sound and the release that follow must change nothing.
  speak(0.6);
  speak(1);
  release();
  expect(finished).toHaveBeenCalledTimes(1);
  expect(finished.mock.lastCall[0].duration).toBe(60);
  expectSilence();
});

test.each([
  ['the finger is lifted above the button', () => release(420)],
  ['the phone takes the touch away', () => fireEvent(button(), 'responderTerminate', touch())],
  ['the application leaves the front', () => jest.mocked(AppState.addEventListener).mock.lastCall![1]('background')],
  ['the panel closes', () => screen.unmount()],
])('nothing is sent when %s', async (_, end) => {
  await press();
  speak(5);
  act(end);
  expectSilence();
  expect(finished).not.toHaveBeenCalled();
});

test('a tap that ends before the microphone is on leaves it off', async () => {
  let open = () => {};
  // Keeps the microphone opening until the test calls `open`, so the release falls into the
  // starting phase.
  jest.mocked(openMicrophone).mockReturnValue(new Promise((resolve) => (open = () => resolve(closeMicrophone))));
  await press();
  release();
  await act(async () => open());
  expectSilence();
  expect(finished).not.toHaveBeenCalled();
});

test('a refused microphone does not keep voice messages silent', async () => {
  // The question asked on mount was already answered in `beforeEach`, so this single refusal meets
  // the one in `startRecord`.
  jest.mocked(askForMicrophone).mockResolvedValueOnce(false);
  await press();
  expect(openMicrophone).not.toHaveBeenCalled();
  expect(setIsRecording).toHaveBeenLastCalledWith(false);
});
