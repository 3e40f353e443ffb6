import { checkCourseStatus } from './courses';

const mockNow = Date.UTC(2026, 0, 5);
jest.mock('../services/api/http', () => ({ serverTime: () => mockNow }));

test('the state of a course, whatever the phone’s clock says', () => {
  const [before, after] = [mockNow - 60_000, mockNow + 60_000];
  expect(checkCourseStatus('Live', after, after)).toBe('Upcoming');
  expect(checkCourseStatus('Live', before, after, true)).toBe('Live');
  expect(checkCourseStatus('Live', before, before)).toBe('Playback');
  expect(checkCourseStatus('Record', before, undefined, true)).toBe('Feature');
  expect(checkCourseStatus('Record', before, after, true)).toBe('Video');
  expect(checkCourseStatus('Record', before, before)).toBe('Video');
});
