/*
 * Runs requests through `send` against a fake `fetch` and checks what goes out, what comes back
 * and which errors are thrown. The settings read the shared variable `token` at each call, so a
 * test plays a change of session by assigning to it. Each test installs its own `fetch`, and those
 * that depend on the token set it first, since nothing resets it in between.
 */
import { HOUR } from '../../utils/timeSpans';
import { serverTime, setUpHttp } from './http';
import { account, get, getIfAny, sendAs, set } from './operations';
import { newPassword } from './newPassword';

let token: string | null;
const failed = jest.fn();

// Replaces only the settings: the clock reading and the renewal kept in `http` last from one test
// to the next.
beforeEach(() => {
  failed.mockClear();
  setUpHttp({
    basePath: '/mbl',
    errorKey: 'error',
    getLanguage: () => 'en',
    getToken: () => token,
    failedCallBack: failed,
    describeBadReply: () => 'bad reply',
    describeStillSending: () => 'still sending',
    describeUnanswered: () => 'no answer',
    isConnected: () => true,
    isInFront: () => true,
  });
});

// The server's refusal is the same in both cases; only the comparison of the sent token with the
// present one changes the reason.
test.each([
  ['the present token ends the session', 'present', 'usr.aut.iut'],
  ['an earlier token says nothing of the present one', 'earlier', 'usr.aut.utm'],
])('the refusal of %s', async (_what, sent, reason) => {
  token = sent;
  global.fetch = async () => {
    // Set during the request, after `send` has taken its own token.
    token = 'present';
    return { ok: true, status: 200, statusText: '', json: async () => ({ error: 'usr.aut.iut' }) } as Response;
  };
  await expect(get('/Point')()).rejects.toThrow(reason);
  expect(failed).toHaveBeenCalledWith(200, '/mbl/Point', '', reason);
});

test('nothing arrives as null, however deep in an answer, and odd answers are told as such', async () => {
  token = null;
  const answer = (reply: unknown, status = 200) => {
    global.fetch = async () => ({ ok: status === 200, status, statusText: '', json: async () => reply }) as Response;
    return getIfAny('/Feed')();
  };
  const data = { items: [null, { pictures: ['a', null], note: null }, null, 0], list: [null] };
  // Only null is removed, so the 0 stays. `toEqual` treats an undefined field like a missing one.
  expect(await answer({ data })).toEqual({ items: [{ pictures: ['a'], note: undefined }, 0], list: [] });
  expect(await answer({ data: null })).toBeNull();
  // Whoever asks for what there is must not take that for none.
  await expect(get('/Feed')()).rejects.toThrow('bad reply');
  // Neither reason is a text, so `reasonOf` falls back to our own message.
  for (const odd of [{ error: { message: { en: 'no' } } }, { error: true }])
    await expect(answer(odd)).rejects.toMatchObject({ message: 'bad reply', status: 200 });
  await expect(answer({}, 500)).rejects.toMatchObject({ message: 'bad reply', status: 500 });
  // Nobody has said whether it was done.
  for (const odd of [null, 5, 'text'])
    await expect(answer(odd)).rejects.toMatchObject({ message: 'bad reply', status: 0 });
});

test('what is refused while the password changes waits for the new token', async () => {
  token = 'earlier';
  // Does nothing until the password request reaches `fetch`, which puts its `resolve` here.
  let change = () => {};
  const answer = (reply: object) => ({ ok: true, status: 200, statusText: '', json: async () => reply }) as Response;
  global.fetch = async (url) => {
    if (!String(url).includes('Password')) return answer({ error: 'usr.aut.iut' });
    await new Promise<void>((resolve) => (change = resolve));
    return answer({ data: 'next' });
  };
  const setPassword = newPassword('/Password', async () => 'next');
  const changing = setPassword({ UserName: 'li' }).then((next) => (token = next));
  const refused = get('/Point')();
  // The delay lets both requests reach `fetch` first; called too early, `change` would release
  // nothing.
  setTimeout(() => change(), 10);
  await expect(refused).rejects.toThrow('usr.aut.utm');
  await changing;
});

test('a field without a value is not sent, an emptied one and a null inside a value are', async () => {
  const bodies: unknown[] = [];
  global.fetch = async (_url, options) => {
    bodies.push(JSON.parse(String(options?.body)));
    return { ok: true, status: 200, statusText: '', json: async () => ({}) } as Response;
  };
  // Falsy values that `hasValue` must let through.
  const emptied = { Muted: false, Price: 0, Note: '' };
  await set('/Save')({ DeviceBrand: null, QnA: { answer: null }, ...emptied });
  expect(bodies).toEqual([{ QnA: { answer: null }, ...emptied }]);
});

test('a session that is ended later is not the present one', async () => {
  token = 'present';
  // Has no headers, so `noteServerTime` gets no valid time and keeps its earlier reading.
  const asked = jest.fn(async () => ({ ok: true, status: 200, json: async () => ({}) }) as Response);
  global.fetch = asked;
  await sendAs('earlier', account('/Logout'));
  const headers = expect.objectContaining({ Authorization: 'Bearer earlier' });
  expect(asked).toHaveBeenCalledWith('/mbl/Logout', expect.objectContaining({ headers }));
});

test('the time is the server’s, whatever the phone’s clock says', async () => {
  const started = 'Wed, 01 Jan 3000 00:00:00 GMT';
  const headers = new Headers({ Date: started });
  global.fetch = async () =>
    ({ ok: true, status: 200, statusText: '', headers, json: async () => ({ data: 1 }) }) as Response;
  await get('/Point')();
  expect(serverTime() - Date.parse(started)).toBeLessThan(1000);

  // The network sets the phone's clock some seconds on. What arrives from now on must not seem older than its sending.
  const setOn = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  // A jump of 5 seconds is within the tolerance of 10, so `performance.now()` counts.
  expect(serverTime() - Date.parse(started)).toBeLessThan(1000);
  setOn.mockRestore();
  // The phone sleeps for an hour, in which nothing of it runs but its clock; then that is set back.
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + HOUR);
  // An hour exceeds the tolerance, so the phone's clock counts.
  expect(serverTime() - Date.parse(started)).toBeGreaterThanOrEqual(HOUR);
  clock.mockReturnValue(now - HOUR);
  // The phone's clock now shows negative time passed, so `performance.now()` counts again.
  expect(serverTime()).toBeGreaterThanOrEqual(Date.parse(started));
  clock.mockRestore();
});
