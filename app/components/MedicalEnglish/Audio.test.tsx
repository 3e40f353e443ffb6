import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { playSound } from '../../platform/playSound';
import { setAudioPlayingLink } from '../../state/medicalEnglish/actions';
import { signedInStore } from '../../state/testStore';
import { Images } from '../../theme/images';
import { Picture } from '../Picture/Picture';
import { Audio } from './Audio';

jest.mock('../../platform/playSound', () => ({ playSound: jest.fn() }));

test('one sound is heard at a time, wherever it was started', () => {
  const store = signedInStore();
  const stops: jest.Mock[] = [];
  jest.mocked(playSound).mockImplementation(() => {
    const stop = jest.fn();
    stops.push(stop);
    return stop;
  });
  render(
    <Provider store={store as never}>
      <Audio url="a.mp3" />
      <Audio url="a.mp3" />
      <Audio url="b.mp3" />
    </Provider>,
  );
  const { init, playing, done } = Images.word.default;
  const frames = () => screen.UNSAFE_getAllByType(Picture).map(({ props }) => props.source);
  const press = (button: number) => fireEvent.press(screen.getAllByTestId('audio_button')[button]);

  press(0);
  expect(frames()).toEqual([init, done, done]);
  act(() => jest.mocked(playSound).mock.calls[0][1].onProgress());
  expect(frames()[0]).toBe(playing);
  press(1);
  expect(frames()).toEqual([done, init, done]);
  press(2);
  expect(frames()).toEqual([done, done, init]);
  expect(stops.slice(0, 2).every((stop) => stop.mock.calls.length)).toBe(true);
  expect(stops[2]).not.toHaveBeenCalled();
  act(() => void store.dispatch(setAudioPlayingLink()));
  expect(frames()).toEqual([done, done, done]);
  expect(stops[2]).toHaveBeenCalled();
});
