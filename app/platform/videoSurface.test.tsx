import { render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { Freeze } from 'react-freeze';
import { VideoSurface } from './videoSurface';

it('reports progress again after its scene was covered, and stops its timer when it goes', () => {
  const player = { addListener: () => ({ remove: jest.fn() }), play: jest.fn(), timeUpdateEventInterval: 0 };
  jest.mocked(useVideoPlayer).mockReturnValue(player as never);
  const nothing = () => undefined;
  const scene = (covered: boolean) => (
    <Freeze freeze={covered}>
      <VideoSurface
        {...{ uri: 'a.mp4', paused: false, muted: false, volume: 1, rate: 1, fit: 'contain' }}
        {...{ onLoad: nothing, onProgress: nothing, onEnd: nothing, onError: nothing }}
      />
    </Freeze>
  );
  const { rerender, unmount } = render(scene(false));
  rerender(scene(true));
  rerender(scene(false));
  expect(player.timeUpdateEventInterval).toBe(0.25);
  unmount();
  expect(player.timeUpdateEventInterval).toBe(0);
});
