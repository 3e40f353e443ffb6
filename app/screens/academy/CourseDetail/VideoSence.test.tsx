/*
 * Checks which address reaches the player while cache conversions finish late, out of order or not
 * at all. `Video` is replaced by a mock that draws nothing, and its last props show what would be
 * played.
 */
import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Video } from '../../../components/Video/Video';
import { VideoCache } from '../../../platform/videoCache';
import { config } from '../../../services/config';
import { VideoSence } from './VideoSence';

jest.mock('./playReports', () => ({ usePlayReports: () => jest.fn() }));
jest.mock('../../../components/Video/Video', () => ({ Video: jest.fn(() => null) }));

const scene = (FileName: string) => (
  <VideoSence
    CourseId="1"
    videoIndex={0}
    clip={{ FileName }}
    paused={false}
    openFull={jest.fn()}
    closeFull={jest.fn()}
    notePlace={jest.fn()}
    style={null}
  />
);
const played = () => jest.mocked(Video).mock.lastCall?.[0].source.uri;

test('Android plays each clip from its own place in the cache, and from the server where there is none', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Holds the resolver of each pending conversion under its file name, so that the test decides
  // when each one finishes.
  const cached = new Map<string, (place: string | PromiseLike<never>) => void>();
  jest
    .spyOn(VideoCache, 'convert')
    .mockImplementation(
      (address) => new Promise((resolve) => void cached.set(address.replace(config.staticVideoUrl, ''), resolve)),
    );
  const { rerender } = render(scene('a.mp4'));
  rerender(scene('b.mp4'));
  // The second clip is answered before the first. The late answer for `a.mp4` must not replace the
  // address of `b.mp4`.
  await act(async () => cached.get('b.mp4')?.('cache/b'));
  await act(async () => cached.get('a.mp4')?.('cache/a'));
  expect(played()).toBe('cache/b');
  rerender(scene('c.mp4'));
  // Resolving with a rejected promise makes the conversion itself fail.
  await act(async () => cached.get('c.mp4')?.(Promise.reject(new Error('No room'))));
  expect(played()).toBe(`${config.staticVideoUrl}c.mp4`);
});
