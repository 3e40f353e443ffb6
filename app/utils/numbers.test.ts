import { getFileSize, readableBytes, removeZero, renderCount, renderCountNumber } from './counts';
import { getMinTime, getVideoTime, renderVideoTime } from './durations';

jest.mock('../services/translations', () => ({ strings: () => 'Min' }));

test('counts are cut to thousands', () => {
  const counts = [undefined, 0, 42.5, 999.9, 1000, 1999, 12_345].map(renderCount);
  expect(counts).toEqual(['', '0', '42', '999', '1.0k', '1.9k', '12.3k']);
  const inEnglish = [undefined, NaN, 1000, 1001, 10_000, 12_345].map((count) => renderCountNumber(count, 'en'));
  expect(inEnglish).toEqual(['0', '0', '1000', '1,001', '10.0K', '12.3K']);
  expect([renderCountNumber(10_000, 'zh'), renderCountNumber(12_345, 'zh')]).toEqual(['1万', '1万']);
});

test('typed numbers lose the zeros before them, but not the last one', () => {
  expect(['007', '000', '10', ''].map(removeZero)).toEqual(['7', '0', '10', '0']);
});

test('sizes', () => {
  expect([1, 1024, 1536, 5 * 1024 ** 3].map(readableBytes)).toEqual(['1 B', '1 KB', '1.5 KB', '5 GB']);
});

test('durations', () => {
  expect([0, undefined, 65, 3725].map(getVideoTime)).toEqual(['', '', '01:05', '62:05']);
  expect([undefined, 65, 3725.9].map(renderVideoTime)).toEqual(['00:00', '01:05', '01:02:05']);
  expect([undefined, 59, 120].map(getMinTime)).toEqual(['1 Min', '1 Min', '2 Min']);
});

test('file sizes', () => {
  const sizes = [0, 104_857, 1_048_576, 100 * 1_048_576, 150.9 * 1_048_576].map(getFileSize);
  expect(sizes).toEqual(['', '0.1MB', '1.0MB', '100.0MB', '150MB']);
});
