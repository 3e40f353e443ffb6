import { onSignOut, untilSignOut } from '../../state/signOut';
import { isDecided, type Method, type Options, RequestError, send, serverTime, settings } from './http';
import { isByItself, lostReads, noteFailedChange, noteLoss } from './losses';

/** The kinds of operations in the endpoint table. `once` and `newPassword` have files of their own. */

const UPLOAD_TIMEOUT = 300_000;
/** How long a read waits for a running change before it asks the server again. */
const CHANGE_WAIT = 1000;
/** Reads no longer wait for a change that takes longer than this: as a rule its connection is lost. */
const CHANGE_LIMIT = 5000;
/** How long a read that got no response waits until it is sent again. */
const READ_PAUSES = [500, 2000];
/** A read that began longer ago is not sent again: somebody has been waiting long enough to be told. */
const READ_LIMIT = 8000;
/** How long a member waits while we find out whether a request without a response has arrived. */
export const LOOK_WAIT = 5000;

export interface Operation<Params, Reply> {
  path: string;
  method: Method;
  /** Never set. It only carries the types of the parameters and the response. */
  readonly exchange?: { params: Params; reply: Reply };
}
/** One operation of the server: called with its parameters, it yields the payload or fails with a `RequestError`. */
type Entry<Params, Reply> = Operation<Params, Reply> &
  ((...params: object extends Params ? [params?: Params] : [params: Params]) => Promise<Reply>);

export const entry = <Params, Reply>(path: string, method: Method, ask: (params?: object) => Promise<unknown>) =>
  Object.assign(ask, { path, method }) as Entry<Params, Reply>;

interface Change {
  /** What it changes. Of two changes that share an entry, the later one waits. */
  subjects: string[];
  /** The paths of the operations whose responses may differ after this change. */
  concerns: RegExp;
}
const ALL = /^/;
/** Where the server tells how many messages are new. */
const NEW_MESSAGES = /^\/(Chat|CareChat|Consultation|Notification)\//;

/** What one member's requests know of each other. */
const newMember = () => ({
  /** The changes that are still running. `ended` holds the `concerns` of those that are over. */
  changes: new Map<Promise<unknown>, Change & { since: number }>(),
  ended: [] as RegExp[],
  /** How many reads have been answered. `outdated` is the same number at the end of the last change. */
  answered: 0,
  outdated: 0,
});
let member = newMember();
onSignOut(() => {
  member = newMember();
});

export const pause = (time: number) => new Promise<undefined>((resolve) => setTimeout(resolve, time));

const freshChanges = (path: string) =>
  [...member.changes].flatMap(([request, { since, concerns }]) =>
    concerns.test(path) && performance.now() - since < CHANGE_LIMIT ? request : [],
  );

/**
 * Sends a read again when it gets lost, as on any phone that has just woken up. Only reads can bear that. What gets lost
 * for good is loaded again later.
 */
async function sendRead(method: Method, path: string, params: object, wasByItself: boolean) {
  const begun = serverTime();
  const isWorthwhile = () => settings.isConnected() && serverTime() - begun < READ_LIMIT;
  const pauses = [...READ_PAUSES];
  const read = path + JSON.stringify(params);
  for (;;) {
    try {
      const reply = await untilSignOut(send(method, path, params));
      lostReads.delete(read);
      return reply;
    } catch (error) {
      const wait = !isDecided(error as RequestError) && isWorthwhile() && pauses.shift();
      if (wait) await untilSignOut(pause(wait));
      // The phone may have slept meanwhile.
      if (!wait || !isWorthwhile()) {
        noteLoss(error, read);
        throw wasByItself ? Object.assign(error as RequestError, { isQuiet: true }) : error;
      }
    }
  }
}

/**
 * Reads something. A change that was made meanwhile may be missing in the response, so the server is then asked again.
 * If that fails, so does the read: the old response must not pass for the present state.
 * A further page is not asked for again, since it has to follow the rows that are held. `join` keeps what only the
 * first response can tell.
 *
 * This is for reads that may find nothing: their type is `Record | null`. All others use `get`.
 */
export const getIfAny = <Params = object, Reply = unknown>(
  path: string,
  method: Method = 'GET',
  join = (_first: Reply, later: Reply) => later,
) =>
  entry<Params, Reply>(path, method, async (params: { skip?: number } = {}) => {
    const wasByItself = isByItself;
    const ask = () => sendRead(method, path, params, wasByItself) as Promise<Reply>;
    let before = member.ended.length;
    let reply = await ask();
    for (let left = params.skip ? 0 : 2; left; left--) {
      const running = freshChanges(path);
      if (!running.length && !member.ended.slice(before).some((concerned) => concerned.test(path))) break;
      await untilSignOut(Promise.race([Promise.allSettled(running), pause(CHANGE_WAIT)]));
      before = member.ended.length;
      reply = await ask().then((later) => join(reply, later));
    }
    member.answered += 1;
    return reply;
  });

/** Tells that the server was reached, but that the same request may succeed later. */
const NO_CONTENT = 502;

/**
 * Like `getIfAny`, for something that must be there. A response without content is a failure: it would read as "none".
 */
export const get = <Params = object, Reply = unknown>(...row: Parameters<typeof getIfAny<Params, Reply>>) => {
  const ask = getIfAny(...row);
  return entry<Params, Reply>(ask.path, ask.method, async (params?: object) => {
    const reply = (await ask(params as never)) ?? undefined;
    if (reply === undefined) throw new RequestError(settings.describeBadReply(), NO_CONTENT);
    return reply;
  });
};

/**
 * Loads something that takes several reads. If a change has ended after one of them was answered, all are repeated
 * once.
 */
export async function loadTogether<Loaded>(load: () => Promise<Loaded>) {
  const answeredBefore = member.answered;
  const loaded = await load();
  return member.outdated > answeredBefore ? load() : loaded;
}

/**
 * Notes a change while it runs, so that reads made meanwhile are repeated afterwards. Reads do not wait for an upload,
 * which has no `name`.
 */
function note<Reply>(request: Promise<Reply>, name?: Change) {
  const own = member;
  const end = () => {
    own.changes.delete(request);
    own.ended.push(name?.concerns ?? ALL);
    own.outdated = own.answered;
  };
  if (name) own.changes.set(request, { ...name, since: performance.now() });
  request.then(end, end);
  return untilSignOut(request);
}

/** Tells which thing a request is about, by fields such as `PatientId`, `TagIds` and `MemberIdToFollow`. */
const idsIn = (params: object) =>
  JSON.stringify(
    Object.entries(params)
      .filter(([field]) => /ids?(To\w+)?$/i.test(field))
      .sort(),
  );

/**
 * Sends a change. If an earlier one of the same thing is still running, this one waits for its end, so that the last one
 * counts. Such changes are opposites, such as a like and its end, and have the same values. Or they go to the same path,
 * unless each adds something new (`isNew`), such as a coupon.
 */
export function change(method: Method, path: string, params: object, { concerns = ALL, isNew = false } = {}) {
  // The fields of opposites have other names, and may come in another order.
  const values = Object.values(params).map((value) => JSON.stringify(value));
  const subjects = [values.sort().join(), isNew ? '' : path + idsIn(params)].filter(Boolean);
  // A chat is entered although another request about it may hang.
  const own = { concerns, subjects: concerns === ALL ? subjects : [] };
  const earlier = [...member.changes].findLast(([, other]) => own.subjects.some((one) => other.subjects.includes(one)));
  const sendNow = () => send(method, path, params);
  return note(earlier ? untilSignOut(earlier[0]).then(sendNow, sendNow) : sendNow(), own);
}

/**
 * Marks an error as the outcome of something that the member has sent. It is then shown even if the same text has just
 * been shown.
 */
export const failAwaited = (error: unknown): never => {
  throw Object.assign(error as RequestError, { isAwaited: true });
};

export const failChange = (error: unknown): never => {
  noteFailedChange(error);
  return failAwaited(error);
};

/** Changes something. Sent twice, it has the same result as sent once. */
export const set = <Params = object, Reply = unknown>(path: string, method: Method = 'POST', concerns = ALL) =>
  entry<Params, Reply>(path, method, (params = {}) => {
    const answer = change(method, path, params, { concerns });
    // Chats are entered automatically, and again after a failure. The member does not wait to hear of it.
    return concerns === ALL ? answer.catch(failChange) : answer;
  });

/** Removes something by its own id, which nothing newer can have. So this is sent again when it gets lost. */
export const remove = <Params = object>(path: string) =>
  entry<Params, void>(path, 'POST', (params = {}) => {
    const send = () => change('POST', path, params);
    const sendAgain = (error: RequestError) => (isDecided(error) ? Promise.reject(error) : send());
    return send().catch(sendAgain).catch(failChange);
  });

/** A `set` that marks messages as read. Only reads that count new messages are repeated after it. */
export const enter = <Params, Reply>(path: string, method?: Method) => set<Params, Reply>(path, method, NEW_MESSAGES);

export const upload = <Reply = unknown>(path: string) =>
  entry<FormData, Reply>(path, 'POST', (form) => note(send('POST', path, form, { timeout: UPLOAD_TIMEOUT })));

/**
 * For requests after which nothing has to be read again: the server only counts them, or the result appears in a chat
 * by itself. Also for anything that the server tells only once, since a second request would lose it.
 */
export const tell = <Params = object, Reply = unknown>(path: string, method: Method = 'POST', options?: Options) =>
  entry<Params, Reply>(path, method, (params) => untilSignOut(send(method, path, params, options)));

/** Decides who is signed in, so that its answer counts after a sign-out, too. */
export const account = <Params = object, Reply = unknown>(path: string) =>
  entry<Params, Reply>(path, 'POST', (params) => send('POST', path, params).catch(failAwaited));

/** Asks in the name of an earlier session. */
export const sendAs = (token: string, { method, path }: Operation<object, unknown>) =>
  send(method, path, undefined, { token });
