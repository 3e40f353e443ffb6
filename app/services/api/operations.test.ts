/*
 * Plays whole exchanges between the operations and a server whose answers the tests hold in their
 * hands. `fetch` puts each request into `requests`, where it stays open until a test takes it out
 * with `next` and answers, refuses or loses it; this fixes the order in which things happen.
 * Timers are simulated, and `kept` stands for the stored notes about unanswered requests. A test
 * that expects `requests` to be empty checks that nothing further was sent.
 */
import { clearMemberData, endMembersWork, onSignOut } from '../../state/signOut';
import { RequestError, setUpHttp } from './http';
import { byItself } from './losses';
import { account, enter, get, loadTogether, remove, set, tell } from './operations';
import { newPassword } from './newPassword';
import { once } from './once';

/** A server that holds its answers back: each `arrive` lets the oldest request in, and its answer out. */
const requests: { url: string; answer: (data: unknown) => void; refuse: (error: string) => void; lose: () => void }[] =
  [];
/**
 * A refusal also comes with status 200. It differs from an answer only by the field that
 * `errorKey` names.
 */
const reply = (body: object) => ({ ok: true, status: 200, statusText: '', json: async () => body }) as Response;

let kept: string | null = null;
let hearOfOtherWindow = () => {};
let isConnected = true;
// An expired session leaves the stored notes in place, so the member finds them after signing in
// again. Signing out for good removes them.
onSignOut(({ isExpired }) => {
  if (!isExpired) kept = null;
});

/** Lets everything happen that waits for no timer. */
const settle = () => jest.advanceTimersByTimeAsync(0);
/**
 * Lets pending steps run first, since an operation may send only after some awaits. The request
 * leaves the list here, so what remains later is what no test has asked for.
 */
const next = async (url: string) => {
  await settle();
  const request = requests.shift();
  expect(request?.url).toBe(`/mbl${url}`);
  return request!;
};
/**
 * Settles once more afterwards, so that whatever the answer sets off has happened before the test
 * goes on.
 */
const answer = async (url: string, data: unknown) => {
  (await next(url)).answer(data);
  await settle();
};
const lose = async (url: string) => {
  (await next(url)).lose();
  await settle();
};
/** Loses a read and its repetitions. */
const loseForGood = async (url: string) => {
  // A read is sent three times: again 500 milliseconds after the first loss and 2000 after the
  // second. The last wait only lets the failure come through.
  for (const wait of [500, 2000, 0]) {
    await lose(url);
    await jest.advanceTimersByTimeAsync(wait);
  }
};

beforeEach(() => {
  jest.useFakeTimers();
  requests.length = 0;
  isConnected = true;
  // The modules keep state between tests, such as the member's requests in `once` and the planned
  // look in `losses`. Signing out resets both and empties `kept`.
  clearMemberData({ isExpired: false });
  setUpHttp({
    basePath: '/mbl',
    errorKey: 'error',
    getLanguage: () => 'en',
    getToken: () => 'token',
    failedCallBack: () => undefined,
    describeBadReply: () => 'bad reply',
    describeStillSending: () => 'still sending',
    describeUnanswered: () => 'no answer',
    isConnected: () => isConnected,
    isInFront: () => true,
    memory: {
      read: async () => kept,
      write: async (text) => void (kept = text),
      // Keeps the handler, so that a test can act as another window that has written to the same
      // storage.
      onWrittenElsewhere: (handle) => void (hearOfOtherWindow = handle),
    },
  });
  global.fetch = (url, options) =>
    new Promise<Response>((resolve, reject) => {
      // The look for a sign of life that follows a loss stays unanswered. It does not show up in
      // `requests`, and nothing is loaded again in the middle of a test.
      if (options?.method === 'HEAD') return;
      // Lets a request end when the helper gives up on it, as a real `fetch` would.
      options?.signal?.addEventListener('abort', reject);
      requests.push({
        url: String(url),
        answer: (data) => resolve(reply({ data })),
        refuse: (error) => resolve(reply({ error })),
        lose: () => reject(new TypeError()),
      });
    });
});
afterEach(() => jest.useRealTimers());

const price = get<{ skip?: number }, string>('/Price');
const save = set<object, void>('/Save');

describe('a read that gets lost is sent again', () => {
  // Turns the failure into a text at once. Otherwise the rejection would count as unhandled while
  // the test is still moving the time forward.
  const ended = () => price().catch(({ message }: Error) => message);

  it('until it is answered, three times at most', async () => {
    const shown = ended();
    await lose('/Price');
    await jest.advanceTimersByTimeAsync(500);
    await lose('/Price');
    await jest.advanceTimersByTimeAsync(2000);
    await answer('/Price', '¥20');
    expect(await shown).toBe('¥20');

    const missing = ended();
    await loseForGood('/Price');
    expect(await missing).toBe('Network Error');
    // No fourth attempt is waiting after the third loss.
    expect(requests).toEqual([]);
  });

  it.each([
    ['the server has decided', async () => (await next('/Price')).refuse('no right'), 'no right'],
    [
      'the phone is offline',
      async () => {
        isConnected = false;
        await lose('/Price');
      },
      'Network Error',
    ],
    [
      'the phone has slept since',
      async () => {
        await lose('/Price');
        // Moves the clock without running any timer, as sleep does. When the timer for the
        // repetition runs at last, it finds that a minute has gone by instead of half a second.
        jest.setSystemTime(Date.now() + 60_000);
      },
      'Network Error',
    ],
  ])('but not when %s', async (_when, happen, message) => {
    const shown = ended();
    await happen();
    // Covers both pauses, 500 and 2000 milliseconds, so a repetition would have shown up by now.
    await jest.advanceTimersByTimeAsync(2500);
    expect(requests).toEqual([]);
    expect(await shown).toBe(message);
  });

  it('and nobody is told when the application has asked by itself', async () => {
    const failures: unknown[] = [];
    const read = () => void price().catch((error) => failures.push(error));
    read();
    // `byItself` resets its flag before the request has even been answered. The read therefore has
    // to remember from the moment of the call that nobody waits for it.
    byItself(read);
    for (const wait of [500, 2000, 0]) {
      // Both reads are under way side by side, so each round has two requests to lose.
      await lose('/Price');
      await lose('/Price');
      await jest.advanceTimersByTimeAsync(wait);
    }
    // Both reads fail, but only the second one carries the mark that keeps the failure from being
    // shown.
    expect(failures).toMatchObject([{ message: 'Network Error' }, { isQuiet: true }]);
    expect(failures[0]).not.toHaveProperty('isQuiet');
  });

  it('nor in the name of the next member', async () => {
    void price();
    await lose('/Price');
    // The repetition is already planned at this point. Ending the member's work has to stop it, or
    // it would go out with the token of whoever signs in next.
    endMembersWork();
    await jest.advanceTimersByTimeAsync(2500);
    expect(requests).toEqual([]);
  });
});

describe('what is newer stays', () => {
  it('asks anew once what was changed meanwhile has ended', async () => {
    const shown = price();
    const old = await next('/Price');
    void save();
    const saving = await next('/Save');
    old.answer('old');
    await settle();
    // The answer is outdated since a change was sent after the question. Asking again has to wait
    // until that change has ended, or the second answer could be outdated as well.
    expect(requests).toEqual([]);
    saving.answer(null);
    await answer('/Price', 'new');
    expect(await shown).toBe('new');
  });

  it('asks nothing anew for a chat that is entered, but what tells of new messages', async () => {
    const [prices, numbers] = [price(), get('/Notification/GetNumbers')()];
    const [oldPrice, oldNumbers] = [await next('/Price'), await next('/Notification/GetNumbers')];
    // Entering a chat changes the number of unread messages but no prices. So the price that was
    // asked before is accepted, and only the numbers are asked for again.
    void enter<object, void>('/Chat/Enter')({});
    const entering = await next('/Chat/Enter');
    oldPrice.answer('price');
    oldNumbers.answer(3);
    expect(await prices).toBe('price');
    entering.answer(null);
    await answer('/Notification/GetNumbers', 2);
    expect(await numbers).toBe(2);
  });

  it('takes no old answer for the present state when there is no second one', async () => {
    const ended = price().catch(({ message }: Error) => message);
    const old = await next('/Price');
    void save();
    await answer('/Save', null);
    old.answer('first');
    // The first answer came from before the change and was put aside. When the repetition is lost
    // for good, the read fails instead of falling back on `first`.
    await loseForGood('/Price');
    expect(await ended).toBe('Network Error');
  });

  it('ends while changes go on and on', async () => {
    const shown = price();
    // Each answer is outdated by a change sent meanwhile. The third one is taken all the same,
    // since a read could otherwise go on without end.
    for (const time of ['first', 'second', 'third']) {
      const asked = await next('/Price');
      void save();
      await answer('/Save', null);
      asked.answer(time);
    }
    expect(await shown).toBe('third');
  });

  it('waits no more for a change that hangs since the connection was gone', async () => {
    void save();
    await next('/Save');
    // After 5 seconds an open change no longer holds up reads. Without this limit, one hanging
    // request would keep each screen from showing anything.
    await jest.advanceTimersByTimeAsync(5000);
    const shown = price();
    await answer('/Price', 'as it is');
    expect(requests).toEqual([]);
    expect(await shown).toBe('as it is');
  });

  it.each([
    ['a further page', () => price({ skip: 20 }), () => save()],
    ['what is only told', () => price(), () => tell('/Count')()],
  ])('asks once for %s', async (_what, ask, change) => {
    const shown = ask();
    // Taken without settling: a read, and a change that has nothing to wait for, are sent within
    // the call itself.
    const asked = requests.shift()!;
    void change();
    const changing = requests.shift()!;
    changing.answer(null);
    await settle();
    asked.answer('page');
    expect(await shown).toBe('page');
    expect(requests).toEqual([]);
  });
});

it('asks anew for all that a page shows when one part was answered before a change', async () => {
  const followers = get<object, string>('/Followers');
  const page = loadTogether(async () => [await price(), await followers()]);
  await answer('/Price', 'old');
  // The price was complete before this change, so its own read cannot notice that it is outdated.
  // Only `loadTogether` sees the page as a whole.
  void save();
  const old = await next('/Followers');
  await answer('/Save', null);
  old.answer('old');
  // The running read of the followers is repeated by itself first. Then the whole page is read
  // again, because the price in it is still the old one.
  await answer('/Followers', 'new');
  await answer('/Price', 'new');
  await answer('/Followers', 'new');
  expect(await page).toEqual(['new', 'new']);
  expect(requests).toEqual([]);
});

it('tells a failed change or sign-in from a failed read: whoever has sent it waits to hear', async () => {
  const reading = price().catch((error: Error) => error);
  await loseForGood('/Price');
  expect(await reading).not.toHaveProperty('isAwaited');
  for (const sent of [save, account('/SignIn')]) {
    const sending = sent().catch((error: Error) => error);
    // One loss ends a change or a sign-in, while the read above was tried three times.
    await lose(sent.path);
    // The mark `isAwaited` tells these failures apart from those of reads, which may happen
    // without anybody waiting.
    expect(await sending).toMatchObject({ message: 'Network Error', isAwaited: true });
  }
});

it('sends opposite changes of one thing one after the other, and those of others at once', async () => {
  const like = set<{ ItemId: string; Kind?: string }>('/Like');
  const unlike = set<{ ItemId: string; Kind?: string }>('/Unlike');
  like({ ItemId: 'post', Kind: 'Post' }).catch(() => undefined);
  // This names the same post with its fields in another order, so it waits for the like. The one
  // for `other` goes out at once.
  void unlike({ Kind: 'Post', ItemId: 'post' });
  void unlike({ ItemId: 'other' });
  const liking = await next('/Like');
  // This is the request for `other`; the one for the post is still held back.
  await answer('/Unlike', null);
  const follow = set<{ MemberIdToFollow: string }>('/Follow');
  // Following two members concerns two things, although both requests have the same path.
  for (const MemberIdToFollow of ['wang', 'li']) void follow({ MemberIdToFollow });
  for (const request of [await next('/Follow'), await next('/Follow')]) request.answer(null);
  expect(requests).toEqual([]);
  // A loss also frees the way: the waiting change is sent however the first one ends.
  liking.lose();
  await answer('/Unlike', null);

  void like({ ItemId: 'post' });
  void unlike({ ItemId: 'post' });
  endMembersWork();
  // The like was sent before the member's work ended and is still open. The unlike that waited
  // behind it is dropped.
  await answer('/Like', null);
  expect(requests).toEqual([]);
});

describe('keeps what was chosen last, however slow an earlier choice is', () => {
  const choose = set<{ pId: string; joinGroupNo: string }>('/Choose');
  const pin = set<{ id: string; on: boolean }>('/Pin');
  const recycle = set<{ Id: string }>('/Recycle');
  const publish = once<{ Id: string }, void>('/Publish', async () => async () => undefined);
  const setPrice = set<{ Price: number }>('/SetPrice');

  // The pairs name their subject in different ways: by `pId`, `id` or `Id`, or not at all. In each
  // pair the second change must wait for the first, even where the paths differ.
  it.each([
    ['a number', () => choose({ pId: 'wang', joinGroupNo: 'A' }), () => choose({ pId: 'wang', joinGroupNo: 'B' })],
    ['a switch', () => pin({ id: 'wang', on: true }), () => pin({ id: 'wang', on: false })],
    ['what is published again', () => recycle({ Id: 'job' }), () => publish({ Id: 'job' })],
    ['a value of one’s own', () => setPrice({ Price: 20 }), () => setPrice({ Price: 30 })],
  ])('%s', async (_what, first, second) => {
    void first();
    void second();
    // A choice about somebody else runs alongside and must not be held up by the pair.
    void choose({ pId: 'li', joinGroupNo: 'A' });
    await settle();
    const [early, other, ...rest] = requests.splice(0);
    // Only two requests are out: the first change of the pair and the one about `li`. The second
    // change of the pair shows up after the first has been answered.
    expect([other.url, rest]).toEqual(['/mbl/Choose', []]);
    other.answer(null);
    early.answer(null);
    await settle();
    expect(requests).toHaveLength(1);
    requests.shift()!.answer(null);
  });

  it('but what is new, or about something else, waits for nothing', async () => {
    const give = once<{ SessionId: string; Value: string }, void>('/Coupon', async () => async () => undefined);
    void give({ SessionId: 'wang', Value: '5' });
    // The second coupon goes to the same session, but it is an addition of its own and does not
    // replace the first.
    void give({ SessionId: 'wang', Value: '10' });
    void set('/HideTip')();
    void once<object, void>('/CheckIn', async () => async () => undefined)({});
    void enter<{ sId: string }, void>('/Chat/Read')({ sId: 'wang' });
    void set<{ SessionId: string }>('/Mute')({ SessionId: 'wang' });
    await settle();
    // Sorted because `once` opens its notes before it sends, so its requests come later than those
    // of the plain operations.
    expect(
      requests
        .splice(0)
        .map(({ url }) => url.slice('/mbl'.length))
        .sort(),
    ).toEqual(['/Chat/Read', '/CheckIn', '/Coupon', '/Coupon', '/HideTip', '/Mute']);
  });

  it('but waits no longer than the first one may take, of which the member is told', async () => {
    const first = choose({ pId: 'wang', joinGroupNo: 'A' }).catch(({ message }: Error) => message);
    void choose({ pId: 'wang', joinGroupNo: 'B' });
    await next('/Choose');
    // The first choice is left unanswered. After 30 seconds it is given up and reported as failed,
    // and only then is the second one sent.
    await jest.advanceTimersByTimeAsync(30_000);
    expect(await first).toBe('Network Error');
    await answer('/Choose', null);
  });
});

describe('what was sent arrives once', () => {
  const look = jest.fn<Promise<string | undefined>, [object, number]>();
  // The look is a mock shared by the tests of this block. No `retryTime` is given, so the default
  // applies.
  const order = once<{ ItemId: string; preViewId?: string }, string>('/Order', async () => look);
  const hasArrived = (found?: string) => look.mockResolvedValue(found);
  const ended = (sending: Promise<string>) => sending.catch(({ message }: Error) => `failed: ${message}`);

  beforeEach(() => {
    look.mockReset();
    // By default a look finds nothing. It must still return a promise, since `once` calls `catch`
    // on the result, and a reset mock returns none.
    hasArrived();
  });

  it('takes what has arrived for the lost answer', async () => {
    const sending = ended(order({ ItemId: 'cup' }));
    // May be set after sending, because the first attempt does not look before its request is
    // lost.
    hasArrived('order 1');
    await lose('/Order');
    expect(await sending).toBe('order 1');
  });

  it('looks again before the same is sent once more, and only then', async () => {
    const sending = order({ ItemId: 'cup', preViewId: 'a' }).catch((error: Error) => error);
    await lose('/Order');
    expect(await sending).toMatchObject({ message: 'Network Error', isAwaited: true });

    hasArrived('order 1');
    // This order has other content and no lost attempt behind it. It is sent without a look,
    // although the look would find something.
    const other = ended(order({ ItemId: 'pen' }));
    await answer('/Order', 'order 2');
    expect(await other).toBe('order 2');

    // `preViewId` is left out when requests are compared, so `b` is recognised as the retry of
    // `a`. The look finds the first order and nothing is sent.
    expect(await ended(order({ ItemId: 'cup', preViewId: 'b' }))).toBe('order 1');
    expect(requests).toEqual([]);
    const [[, since], [, sinceAgain]] = look.mock.calls;
    // Both looks search from the time of the first sending. A later start would miss an order that
    // arrived at the first attempt.
    expect(sinceAgain).toBe(since);

    // A third one is meant.
    const third = ended(order({ ItemId: 'cup' }));
    // Finding the order has removed its note. The same content now counts as a new wish and goes
    // out without a look.
    await answer('/Order', 'order 3');
    expect(await third).toBe('order 3');
  });

  it('knows a group again in whatever order it is picked', async () => {
    // The receivers are sorted before requests are compared, so the two lists below give the same
    // name.
    const give = once<{ To: string[] }, string>('/Give', async () => look);
    const sending = ended(give({ To: ['li', 'wang'] }));
    await lose('/Give');
    await sending;
    hasArrived('gift 1');
    expect(await ended(give({ To: ['wang', 'li'] }))).toBe('gift 1');
    expect(requests).toEqual([]);
  });

  it('sends nothing again as long as nobody can tell whether it has arrived', async () => {
    const sending = ended(order({ ItemId: 'cup' }));
    await lose('/Order');
    await sending;
    // An error without a status means that the server was not reached. The look has then found out
    // nothing, and sending again could place a second order.
    look.mockRejectedValue(new RequestError('offline'));
    expect(await ended(order({ ItemId: 'cup' }))).toBe('failed: offline');
    expect(requests).toEqual([]);
  });

  it('sends again when the look is refused, or stumbles over an odd answer', async () => {
    const withoutContent = get('/Orders')().catch((error: Error) => error);
    await answer('/Orders', null);
    const odd = [new TypeError('rows.find is not a function'), await withoutContent];
    // The status 200 shows that the server was reached, and a `TypeError` is no `RequestError`.
    // `unlessUnreachable` takes either for a look that has found nothing, so the order may be sent
    // again.
    for (const failure of [new RequestError('no such chat', 200), ...odd]) {
      const sending = ended(order({ ItemId: 'cup' }));
      await lose('/Order');
      await sending;
      // Only the look before the second attempt fails. The one right after the loss still answers
      // that nothing was found.
      look.mockRejectedValueOnce(failure);
      const again = ended(order({ ItemId: 'cup' }));
      await answer('/Order', 'order 1');
      expect(await again).toBe('order 1');
    }
  });

  it.each([
    ['at once in a browser without a connection', false, 0],
    ['soon over a bad connection', true, 5000],
  ])('fails %s when the code of the look is yet to be fetched', async (_, onLine, wait) => {
    Object.assign(global, { navigator: { onLine } });
    isConnected = onLine;
    // The code of this look does not arrive, so only the time limit can end the wait for it.
    const invite = once<object, string>('/Invite', () => new Promise(() => {}));
    // The first round sends its request and loses it, which leaves a note. Because of that note,
    // the second round has to look first, and it fails without sending anything.
    for (const isLost of [true, false]) {
      const sending = ended(invite({}));
      if (isLost) await lose('/Invite');
      await jest.advanceTimersByTimeAsync(wait);
      // The member hears `no answer` only if the request may have left over a connection and the
      // look failed afterwards. In the other cases the usual network error is shown.
      expect(await sending).toBe(`failed: ${isLost && onLine ? 'no answer' : 'Network Error'}`);
    }
    expect(requests).toEqual([]);
    Object.assign(global, { navigator: undefined });
    isConnected = true;
  });

  it('knows again what an expired session or the end of the application has cut short, unless the member signs out', async () => {
    for (const isExpired of [true, false]) {
      void order({ ItemId: `cup ${isExpired}` });
      // Takes the request and leaves it open, as if the application had ended before an answer
      // came. The note was written before sending, so it exists already.
      await next('/Order');
      clearMemberData({ isExpired });
      await settle();
      hasArrived('order 1');
      void order({ ItemId: `cup ${isExpired}` });
      await settle();
      // After an expired session, the note leads to a look that finds the order, so nothing is
      // sent. After signing out, the note is gone: the count of looks stays at one and the order
      // is sent as a new one.
      expect([look.mock.calls.length, requests.length]).toEqual(isExpired ? [1, 0] : [1, 1]);
    }
  });

  it('does not look for what the server has refused, nor keeps anybody waiting for a look that hangs', async () => {
    const refused = ended(order({ ItemId: 'cup' }));
    (await next('/Order')).refuse('sold out');
    expect(await refused).toBe('failed: sold out');
    // A refusal is a decision of the server, so there is nothing left to find out.
    expect(look).not.toHaveBeenCalled();

    look.mockReturnValue(new Promise(() => {}));
    const sending = ended(order({ ItemId: 'cup' }));
    await lose('/Order');
    // The look itself hangs here, not the loading of its code. It is given up after a limited time
    // as well, and whether the order has arrived stays open.
    await jest.advanceTimersByTimeAsync(5000);
    expect(await sending).toBe('failed: no answer');
  });

  it('tells the member that it may have arrived when nobody can tell', async () => {
    const sendUnheard = async (ItemId: string) => {
      const sending = ended(order({ ItemId }));
      await lose('/Order');
      return sending;
    };
    // Here the look has worked and found nothing, so the ordinary network error is right.
    expect(await sendUnheard('cup')).toBe('failed: Network Error');
    look.mockRejectedValue(new RequestError('offline'));
    // Here the look could not reach the server, so the order may be there. The message has to say
    // so, or the member might place it twice.
    expect(await sendUnheard('pen')).toBe('failed: no answer');
    isConnected = false;
    // The phone knew before sending that it was offline, so the request is not reported as
    // possibly arrived.
    expect(await sendUnheard('mug')).toBe('failed: Network Error');
    isConnected = true;
  });

  it('takes the same for a retry until ten minutes after the last try, be that only a look', async () => {
    const MINUTE = 60_000;
    const sending = ended(order({ ItemId: 'cup' }));
    await lose('/Order');
    await sending;
    look.mockRejectedValue(new RequestError('offline'));
    // Each attempt starts the ten minutes anew, even if it only got as far as the look. With 9
    // minutes between attempts, the last one still counts as a retry 27 minutes after the first.
    for (const minutes of [9, 9]) {
      await jest.advanceTimersByTimeAsync(minutes * MINUTE);
      await ended(order({ ItemId: 'cup' }));
    }
    await jest.advanceTimersByTimeAsync(9 * MINUTE);
    look.mockReset();
    hasArrived('order 1');
    expect(await ended(order({ ItemId: 'cup' }))).toBe('order 1');
    expect(requests).toEqual([]);
  });

  it('looks for a text first however late it is sent again, since nobody writes the same twice', async () => {
    // With `Infinity` a note does not run out, so a whole day later the same text still leads to a
    // look before anything is sent.
    const write = once<object, string>('/Text', async () => look, { retryTime: Infinity });
    const sending = ended(write({ Content: 'Hello' }));
    await lose('/Text');
    await sending;
    await jest.advanceTimersByTimeAsync(24 * 3_600_000);
    hasArrived('text 1');
    expect(await ended(write({ Content: 'Hello' }))).toBe('text 1');
    expect(requests).toEqual([]);
  });

  it('sends the same again when it is meant anew: late, or once the first is known to have arrived', async () => {
    const sendUnheard = async () => {
      // The look after the loss must find nothing, so that the attempt fails and its note stays.
      // Only afterwards does the server show the first order.
      hasArrived(undefined);
      const sending = ended(order({ ItemId: 'cup' }));
      await lose('/Order');
      await sending;
      hasArrived('the first');
    };
    const last = { sent: { ItemId: 'cup' }, at: Date.now() };
    const THREE_WEEKS = 3 * 7 * 24 * 3_600_000;
    // Two ways lead to a new order: the time for a retry has run out, or `findTry` has found the
    // first one and removed its note.
    for (const pass of [() => jest.advanceTimersByTimeAsync(THREE_WEEKS), () => order.findTry(last)]) {
      await sendUnheard();
      await pass();
      const second = ended(order({ ItemId: 'cup' }));
      // The order is really sent. If the note were still valid, the look would return `the first`
      // and no request would be there to answer.
      await answer('/Order', 'the second');
      expect(await second).toBe('the second');
    }
  });

  it('finds the last try of a draft, unless the next one looks for it anyway', async () => {
    const last = { sent: { ItemId: 'cup' }, at: Date.now() };
    const sending = ended(order(last.sent));
    await lose('/Order');
    await sending;
    // The look finds nothing yet, so the note of the lost attempt stays in place.
    expect(await order.findTry(last)).toBeUndefined();
    hasArrived('order 1');
    // The next request is the same and still counts as a retry. `findTry` leaves the search to it,
    // although the look would now find the order.
    expect(await order.findTry(last, { ItemId: 'cup' })).toBeUndefined();
    // Neither the end of a session nor that of the application changes that.
    clearMemberData({ isExpired: true });
    // A different draft would not look for the cup, so `findTry` has to do it here.
    expect(await order.findTry(last, { ItemId: 'pen' })).toBe('order 1');
    // The time comes from the draft and not from the notes, so the search also works for an
    // attempt whose note is gone.
    expect(look).toHaveBeenLastCalledWith(last.sent, last.at);
  });

  it('looks for what another window has sent without an answer', async () => {
    const sending = ended(order({ ItemId: 'cup' }));
    await lose('/Order');
    await sending;
    // Puts the stored text aside while it contains the lost order. Brought back later, it acts as
    // what another window has written.
    const notedThere = kept;
    clearMemberData({ isExpired: false });
    // This order makes the present window open its notes, which know nothing of the cup. They are
    // opened once for each member, so a later change in storage reaches them only through the
    // handler.
    const other = ended(order({ ItemId: 'pen' }));
    await answer('/Order', 'order 1');
    await other;
    kept = notedThere;
    hearOfOtherWindow();
    await settle();
    hasArrived('order 2');
    expect(await ended(order({ ItemId: 'cup' }))).toBe('order 2');
    expect(requests).toEqual([]);
  });

  it('takes no second press while the first is on its way', async () => {
    const first = ended(order({ ItemId: 'cup' }));
    // The second press fails at once with its own message and sends nothing. The first one goes on
    // undisturbed.
    expect(await ended(order({ ItemId: 'cup' }))).toBe('failed: still sending');
    await answer('/Order', 'order 1');
    expect(await first).toBe('order 1');
  });

  it('sends nothing where another phone has added the same, of which there can be only one', async () => {
    const bookmark = once<object, string>('/Bookmark', async () => look, { isUnique: true });
    hasArrived('bookmark 1');
    // With `isUnique` the look comes before the first sending too, although no attempt was lost on
    // this phone.
    expect(await ended(bookmark({ EntityId: 'course' }))).toBe('bookmark 1');
    hasArrived(undefined);
    const adding = ended(bookmark({ EntityId: 'other' }));
    await answer('/Bookmark', 'bookmark 2');
    expect(await adding).toBe('bookmark 2');
  });

  it('sends what takes no parameters', async () => {
    // Called without an argument, the operation falls back to an empty object, from which its name
    // is built.
    const sending = once('/CheckIn', async () => look)();
    await answer('/CheckIn', 'day 4');
    expect(await sending).toBe('day 4');
  });
});

it('removes something once more when the answer gets lost, and not after a refusal', async () => {
  const unbookmark = remove<{ BookmarkId: string }>('/Unbookmark');
  const ended = () =>
    unbookmark({ BookmarkId: 'b1' }).then(
      () => 'removed',
      ({ message }: Error) => message,
    );
  const lost = ended();
  await lose('/Unbookmark');
  // The repetition follows without any pause. Removing the same thing twice leaves the same
  // result, so no look is needed in between.
  await answer('/Unbookmark', null);
  expect(await lost).toBe('removed');
  const refused = ended();
  (await next('/Unbookmark')).refuse('no right');
  expect(await refused).toBe('no right');
  // The refusal was final: no second attempt has been sent.
  expect(requests).toEqual([]);
});

it('signs in with a new password whose answer was lost, at once or at the next try, and not after a refusal', async () => {
  // The name is part of the address, so the tests can see when a sign-in is tried and for whom.
  const setPassword = newPassword('/Password', ({ UserName }: { UserName: string }) =>
    account<object, string>(`/Login/${UserName}`)({}),
  );
  const ended = () => setPassword({ UserName: 'li' }).catch(({ message }: Error) => message);
  const refuse = async (url: string, reason: string) => {
    (await next(url)).refuse(reason);
    await settle();
  };

  const refused = ended();
  // The server has decided, so no sign-in with the new password is tried.
  await refuse('/Password', 'too short');
  expect(await refused).toBe('too short');

  const lost = ended();
  await lose('/Password');
  // The sign-in works, which proves that the password was set. Its reply stands in for the lost
  // one.
  await answer('/Login/li', 'session 1');
  expect(await lost).toBe('session 1');

  const offline = ended();
  await lose('/Password');
  // With the sign-in lost as well, it remains unknown whether the password was set. The next try
  // has to remember that.
  await lose('/Login/li');
  expect(await offline).toBe('Network Error');
  // The code is used up, and the token may have ended.
  const again = ended();
  // The next try begins with the sign-in and does not send the password again once that succeeds.
  await answer('/Login/li', 'session 2');
  expect(await again).toBe('session 2');

  // It had never arrived.
  const neverSet = ended();
  await lose('/Password');
  // A refused sign-in settles the question: the new password is not valid. The member is told of
  // the original network error, not of a wrong password.
  await refuse('/Login/li', 'wrong password');
  expect(await neverSet).toBe('Network Error');
  const last = ended();
  // Nothing is open any more, so this try sends the password straight away without signing in
  // first.
  await refuse('/Password', 'too short');
  expect(await last).toBe('too short');
  expect(requests).toEqual([]);
});

it('lets nothing follow in the next member’s name', async () => {
  const followed: string[] = [];
  const follow = (name: string) => () => void followed.push(name);
  void price().then(follow('read'));
  // Both handlers are given, because after the end of the member's work neither a success nor a
  // failure may be passed on.
  void save().then(follow('changed'), follow('failed'));
  void account('/Logout')().then(follow('signed out'));
  const [read, change, signOut] = requests.splice(0);
  endMembersWork();
  read.answer(null);
  change.lose();
  signOut.answer(null);
  await settle();
  // Only signing out may still report back, since it is an `account` operation and not part of the
  // member's work.
  expect(followed).toEqual(['signed out']);
});

it('sends nothing again for a member who has signed out while the code of the look was fetched', async () => {
  let fetched = () => {};
  const fetchLook = () =>
    new Promise<() => Promise<undefined>>((resolve) => (fetched = () => resolve(async () => undefined)));
  const order = once<object, void>('/Order', fetchLook);
  const first = order({}).catch(() => undefined);
  await lose('/Order');
  // Lets the first attempt fail for want of the look's code. Its note stays, so the second attempt
  // has to look before it may send.
  await jest.advanceTimersByTimeAsync(5000);
  await first;
  void order({});
  endMembersWork();
  // The code arrives only after the member has gone. The waiting attempt must not wake up and send
  // the order under another name.
  fetched();
  await settle();
  expect(requests).toEqual([]);
});
