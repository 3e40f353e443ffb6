import { session } from '../services/session';
import { checkCourseStatus, renderLiveTime } from './courses';

jest.mock('../services/session', () => ({ session: { user: { locale: 'CN' } } }));
jest.mock('../services/translations', () => ({
  strings: (_key: string, values: object) => Object.values(values).join(' '),
}));

test('the state of a course', () => {
  const now = Date.now();
  const [before, after] = [now - 60_000, now + 60_000];
  expect(checkCourseStatus('Live', after, after)).toBe('Upcoming');
  expect(checkCourseStatus('Live', before, after, true)).toBe('Live');
  expect(checkCourseStatus('Live', before, before)).toBe('Playback');
  expect(checkCourseStatus('Record', before, undefined, true)).toBe('Feature');
  expect(checkCourseStatus('Record', before, after, true)).toBe('Video');
  expect(checkCourseStatus('Record', before, before)).toBe('Video');
});

test('members abroad read the start of a live course in the time that it names', () => {
  const start = Date.UTC(2026, 0, 5, 20, 30);
  session.user.locale = 'USA';
  expect(renderLiveTime(start)).toBe('Tue Jan 6 04:30 UTC+8');
  session.user.locale = 'CN';
  expect(renderLiveTime(start)).not.toContain('UTC');
  expect(renderLiveTime(undefined)).toBeUndefined();
});
