/*
 * Checks in which order `compressImage` gives up quality and width. The image library is replaced
 * by a fake that records each save, and the faked file sizes decide when the passes end.
 */
import { Platform } from 'react-native';
import { fileSize } from '../../../platform/fileSize';
import { compressImage } from './compressImage';

const passes: [quality: number, width: number][] = [];
// Above the limit of 524,288 used below, so by default no pass succeeds.
jest.mock('../../../platform/fileSize', () => ({ fileSize: jest.fn(async () => 900_000) }));
jest.mock('expo-image-manipulator', () => {
  const renderAsync = async (width: number) => ({
    width,
    height: 100,
    saveAsync: async ({ compress = 0 }) => {
      // Turns the library's 0 to 1 back into whole percents; rounding removes floating point
      // remainders.
      passes.push([Math.round(compress * 100), width]);
      return { uri: 'smaller.jpg' };
    },
  });
  return {
    SaveFormat: { JPEG: 'jpeg' },
    ImageManipulator: {
      manipulate: () => ({
        renderAsync: () => renderAsync(4000),
        resize: ({ width = 0 }) => ({ renderAsync: () => renderAsync(width) }),
      }),
    },
  };
});

beforeEach(() => void passes.splice(0));
afterEach(() => jest.restoreAllMocks());
const compress = (maxWidth: number) => compressImage.compressImage('a.jpg', 2_000_000, 524_288, maxWidth, true);

test('on Android a picture gets coarser, then narrower, until nothing is left to take away', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(await compress(210)).toMatchObject({ success: false, imageURI: 'smaller.jpg' });
  expect(passes.slice(0, 11).map(([quality]) => quality)).toEqual([100, 90, 80, 70, 60, 50, 40, 30, 20, 10, 0]);
  // At quality 0 each pass takes 50 off the width; after 10 it would be negative, which ends the
  // loop.
  expect(passes.slice(11)).toEqual([160, 110, 60, 10].map((width) => [0, width]));
});

test('on iPhones it gets narrower first; one that is small enough stays as it is', async () => {
  jest.mocked(fileSize).mockResolvedValueOnce(800_000).mockResolvedValueOnce(700_000).mockResolvedValueOnce(500_000);
  expect(await compress(900)).toMatchObject({ success: true });
  // 700 less 200 would be 500, but the width stops at 512 first. The third size, 500,000, fits.
  expect(passes).toEqual([900, 700, 512].map((width) => [100, width]));
  expect(await compressImage.compressImage('b.jpg', 500)).toMatchObject({ success: true, imageURI: 'b.jpg' });
  expect(passes).toHaveLength(3);
});
