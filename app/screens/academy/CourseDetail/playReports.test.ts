/*
 * Runs the play reports against a mocked server whose answer each test can change at any moment.
 * Fake timers stand in for the pauses between tries, and `sent` shows what reached the server, in
 * order.
 */
import { api } from '../../../services/api';
import { RequestError } from '../../../services/api/http';
import { session } from '../../../services/session';
import { createPlayReports } from './playReports';

/**
 * Counts tries and not successes: an entry is added before the answer, so lost and refused reports
 * appear too.
 */
const sent: string[] = [];
let answer: () => Promise<void>;
const server = (kind: 'play' | 'stop') =>
  jest.spyOn(api, kind).mockImplementation(async (report) => {
    sent.push(`${kind} ${report.FileIndex} at ${report.TimeCursor}`);
    return answer();
  });

const lost = () => Promise.reject(new RequestError('Network Error'));
/**
 * With a status the error counts as the server's decision, and the report is not tried again. The
 * error of `lost` has none and leads to another try.
 */
const refused = () => Promise.reject(new RequestError('No such course', 200));
const taken = async () => undefined;

beforeEach(() => {
  jest.useFakeTimers();
  server('play');
  server('stop');
  sent.length = 0;
  answer = taken;
  // Reports are sent only while there is a token and the member is the one they were created for.
  // Setting both here also undoes the change of member in the last test.
  Object.assign(session.auth, { token: 'token', currentUserId: 'lin-yue' });
});
afterEach(() => jest.useRealTimers());

/**
 * Long enough for several of the 10-second pauses. The async form lets the chained promises go on
 * between timers.
 */
const afterRetries = () => jest.advanceTimersByTimeAsync(60_000);

function watch() {
  const reports = createPlayReports();
  reports.follow({ CourseId: 'knee', FileIndex: 1 });
  reports.tell(true);
  reports.follow({ TimeCursor: 42.5 });
  return reports;
}

test('each start and each stop is told once, where the film was then', async () => {
  const reports = watch();
  reports.tell(false);
  // The film is already known to be stopped, so this call sends nothing.
  reports.tell(false);
  reports.follow({ TimeCursor: 50 });
  reports.tell(true);
  reports.end();
  await afterRetries();
  expect(sent).toEqual(['play 1 at 0', 'stop 1 at 42.5', 'play 1 at 50', 'stop 1 at 50']);
});

test('a start that the server refuses has no stop', async () => {
  answer = refused;
  watch().end();
  await afterRetries();
  expect(sent).toEqual(['play 1 at 0']);
});

test('what was watched without a connection is told later, but never as another member', async () => {
  const reports = watch();
  // The start has to be accepted before the connection is lost, or there would be no stop to send.
  await afterRetries();
  answer = lost;
  reports.end();
  await afterRetries();
  sent.length = 0;
  answer = taken;
  await afterRetries();
  expect(sent).toEqual(['stop 1 at 42.5']);

  answer = lost;
  watch().end();
  await afterRetries();
  sent.length = 0;
  answer = taken;
  // The waiting stop still carries the first member's id, so its loop ends at the next check.
  session.auth.currentUserId = 'chen-wei';
  await afterRetries();
  expect(sent).toEqual([]);
});
