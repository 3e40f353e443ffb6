/*
 * Mounts two voice messages side by side and follows which one sounds, through a mocked player and
 * the store's currentPlayingAudioId. Tapping a bubble asks for its address and starts the player;
 * the tests then call the player's progress callback themselves. Each started sound leaves its own
 * stop function, which shows whether it was silenced.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { playSound } from '../../platform/playSound';
import { getPrivateUrl } from '../../services/uploads/privateUrl';
import { patientChatActions } from '../../state/patientMessages/actions';
import { signedInStore } from '../../state/testStore';
import { AudioMessage } from './AudioMessage';
import type { CardProps } from './rowProps';
import { showAudioWarning } from './showAudioWarning';
import { voiceWidth } from './voiceWidth';

jest.mock('../../platform/playSound', () => ({ playSound: jest.fn() }));
jest.mock('../../services/uploads/privateUrl', () => ({ getPrivateUrl: jest.fn() }));
jest.mock('./showAudioWarning', () => ({ showAudioWarning: jest.fn() }));

/**
 * Holds the stop function of the latest sound started from each address.
 */
const stops = new Map<string, jest.Mock>();
/**
 * Stands in for the navigation object. The blur callback the component hands over can be read from
 * the recorded calls and run by a test.
 */
const scene = { addListener: jest.fn((_event: 'blur', _tell: () => void) => jest.fn()) };
const store = signedInStore();
const playingId = () => store.getState().patientMessages.currentPlayingAudioId;
const row = (id: string) =>
  ({
    currentMessage: { _id: id, SessionId: 's', voice: `${id}.wav`, duration: 4, MessageType: 'Audio' },
    position: 'left',
    user: { _id: 'me' },
    language: 'en',
  }) as CardProps;
/**
 * The async act lets the promised address arrive and the player start before the test goes on.
 */
const tap = (place: number) => act(async () => void fireEvent.press(screen.getAllByTestId('voice_message')[place]));
/**
 * Reports progress to the newest sound of that voice, as the real player would. The tests look at
 * the playing id only after this.
 */
const hear = (id: string) =>
  act(() =>
    jest
      .mocked(playSound)
      .mock.calls.findLast(([url]) => url === `${id}.wav`)![1]
      .onProgress(),
  );

beforeEach(() => {
  jest.clearAllMocks();
  // Answers with the file's own name, so voice a is played from "a.wav" and can be looked up in
  // stops.
  jest.mocked(getPrivateUrl).mockImplementation(async (_kind, _session, name) => name);
  jest.mocked(playSound).mockImplementation((url) => {
    const stop = jest.fn();
    stops.set(url, stop);
    return stop;
  });
  render(
    <Provider store={store as never}>
      <NavigationContext.Provider value={scene as never}>
        <AudioMessage {...row('a')} />
        <AudioMessage {...row('b')} />
      </NavigationContext.Provider>
    </Provider>,
  );
});

test('one voice is heard at a time, and none while the doctor records', async () => {
  await tap(0);
  hear('a');
  expect(playingId()).toBe('a');
  await tap(1);
  hear('b');
  expect(stops.get('a.wav')).toHaveBeenCalled();
  expect(stops.get('b.wav')).not.toHaveBeenCalled();
  expect(playingId()).toBe('b');
  act(() => void store.dispatch(patientChatActions.setIsRecording(true)));
  expect(stops.get('b.wav')).toHaveBeenCalled();
  expect(playingId()).toBe('');
  // The store outlives the test, and recording left on would carry over into the next one.
  act(() => void store.dispatch(patientChatActions.setIsRecording(false)));
});

test('a voice falls silent when another scene covers its chat', async () => {
  await tap(0);
  hear('a');
  // Runs the blur callback registered last, as navigation does when another scene covers the chat.
  act(() => scene.addListener.mock.lastCall![1]());
  expect(stops.get('a.wav')).toHaveBeenCalled();
  expect(playingId()).toBe('');
});

test('a voice that was stopped before its address came stays silent', async () => {
  let answer = () => {};
  // Keeps the address back until answer is called. The first tap asks for it, the second calls the
  // voice off, and only then does it arrive.
  jest.mocked(getPrivateUrl).mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve('a.wav'))));
  await tap(0);
  await tap(0);
  await act(async () => answer());
  expect(playSound).not.toHaveBeenCalled();
  jest.mocked(getPrivateUrl).mockResolvedValueOnce('');
  await tap(0);
  expect(showAudioWarning).toHaveBeenCalledTimes(1);
});

test('the longer the voice, the wider its bubble', () => {
  // Includes neighbours that share a width, such as 2 and 3 seconds at 73 or 15 and 16 at 107.
  const lengths = [2, 3, 15, 16, 30, 45, 46, 59, 60];
  expect(lengths.map(voiceWidth)).toEqual([73, 73, 107, 107, 149, 194, 194, 224, 227]);
});
