import { onSignOut, untilSignOut } from '../../state/signOut';
import { type Method, type Options, RequestError, send, settings } from './http';

/** The kinds of rows in the endpoint table, apart from `once`. Each keeps its promises, whoever calls it. */

const UPLOAD_TIMEOUT = 300_000;
/** How long a read waits for a change that may be missing in its answer. */
const CHANGE_WAIT = 1000;
/** A change that takes longer hangs, as a rule since the connection was gone, and holds up no read any more. */
const CHANGE_LIMIT = 5000;
/** How long a member waits to hear whether what got no answer has arrived all the same. */
export const LOOK_WAIT = 5000;

export interface Operation<Params, Reply> {
  path: string;
  method: Method;
  /** Only for the type: what is asked and answered. */
  readonly exchange?: { params: Params; reply: Reply };
}
/** One operation of the server: called with its parameters, it yields the payload or fails with a `RequestError`. */
type Entry<Params, Reply> = Operation<Params, Reply> &
  ((...params: object extends Params ? [params?: Params] : [params: Params]) => Promise<Reply>);

export const entry = <Params, Reply>(path: string, method: Method, ask: (params?: object) => Promise<unknown>) =>
  Object.assign(ask, { path, method }) as Entry<Params, Reply>;

interface Change {
  path: string;
  about?: string;
  /** The operations that may tell something else afterwards. */
  concerns: RegExp;
}
export const ALL = /^/;
/** Where the server tells how many messages are new. */
const NEW_MESSAGES = /^\/(Chat|CareChat|Consultation|Notification)\//;

/** What one member's requests know of each other. */
const newMember = () => ({
  /** Changes on their way with what they are about, and which operations may tell something else since the others. */
  changes: new Map<Promise<unknown>, Change & { since: number }>(),
  ended: [] as RegExp[],
  /** How many reads have been answered, and how many of them before the last change. */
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
 * Only asks. What was changed while the answer was on its way may be missing in it: then the server is asked anew. A
 * further page is not, since it has to follow the rows that are held. `join` keeps what only the first answer can tell.
 *
 * Where there may be nothing to tell, its row says `Record | null`; everything else is asked for by `get`.
 */
export const getIfAny = <Params = object, Reply = unknown>(
  path: string,
  method: Method = 'GET',
  join = (_first: Reply, later: Reply) => later,
) =>
  entry<Params, Reply>(path, method, async (params: { skip?: number } = {}) => {
    const ask = () => untilSignOut(send(method, path, params) as Promise<Reply>);
    let before = member.ended.length;
    let reply = await ask();
    for (let left = params.skip ? 0 : 2; left; left--) {
      const running = freshChanges(path);
      if (!running.length && !member.ended.slice(before).some((concerned) => concerned.test(path))) break;
      await untilSignOut(Promise.race([Promise.allSettled(running), pause(CHANGE_WAIT)]));
      before = member.ended.length;
      reply = await ask()
        .then((later) => join(reply, later))
        .catch(() => reply);
    }
    member.answered += 1;
    return reply;
  });

/** The server has answered, unlike without a connection, but has decided nothing. */
const NO_CONTENT = 502;

/** Asks in the same way for what there is: an answer without content would read as "none", and is a failure. */
export const get = <Params = object, Reply = unknown>(...row: Parameters<typeof getIfAny<Params, Reply>>) => {
  const ask = getIfAny(...row);
  return entry<Params, Reply>(ask.path, ask.method, async (params?: object) => {
    const reply = (await ask(params as never)) ?? undefined;
    if (reply === undefined) throw new RequestError(settings.describeBadReply(), NO_CONTENT);
    return reply;
  });
};

/**
 * Loads what takes several reads: when something was changed after one of them had been answered, all are asked once more.
 */
export async function loadTogether<Loaded>(load: () => Promise<Loaded>) {
  const answeredBefore = member.answered;
  const loaded = await load();
  return member.outdated > answeredBefore ? load().catch(() => loaded) : loaded;
}

/** Whoever reads meanwhile asks anew once the change has ended. An upload, which has no `name`, is not waited for. */
export function change<Reply>(request: Promise<Reply>, name?: Change) {
  const own = member;
  const end = () => {
    own.changes.delete(request);
    own.ended.push(name?.concerns ?? ALL);
    own.outdated = own.answered;
  };
  if (name) own.changes.set(request, { ...name, since: performance.now() });
  request.then(end, end);
  return request;
}

/** Whoever has sent something waits to hear what became of it, also when the same has just failed before. */
export const failAwaited = (error: unknown): never => {
  throw Object.assign(error as RequestError, { isAwaited: true });
};

/**
 * Changes something, and leaves it the same however often it arrives. Opposite changes, such as a like and its end, are
 * about the same values: each waits for the other, so that the last one counts.
 */
export const set = <Params = object, Reply = unknown>(path: string, method: Method = 'POST', concerns = ALL) =>
  entry<Params, Reply>(path, method, (params = {}) => {
    // The fields of the two have other names, and may come in another order.
    const values = Object.values(params).map((value) => JSON.stringify(value));
    const about = values.sort().join();
    const opposite = [...member.changes].findLast(([, other]) => other.about === about && other.path !== path)?.[0];
    const sendNow = () => send(method, path, params);
    const request = opposite ? untilSignOut(opposite).then(sendNow, sendNow) : sendNow();
    const answer = untilSignOut(change(request, { path, about, concerns }));
    // A chat enters itself, as often as it takes.
    return concerns === ALL ? answer.catch(failAwaited) : answer;
  });

/** A `set` that reads messages: nothing else is asked anew for it. */
export const enter = <Params, Reply>(path: string, method?: Method) => set<Params, Reply>(path, method, NEW_MESSAGES);

export const upload = <Reply = unknown>(path: string) =>
  entry<FormData, Reply>(path, 'POST', (form) =>
    untilSignOut(change(send('POST', path, form, { timeout: UPLOAD_TIMEOUT }))),
  );

/**
 * Changes nothing that anybody reads anew: it is only counted, or shows in a chat by itself. What the server tells a
 * member only once is one, too: a second question would lose it.
 */
export const tell = <Params = object, Reply = unknown>(path: string, method: Method = 'POST', options?: Options) =>
  entry<Params, Reply>(path, method, (params) => untilSignOut(send(method, path, params, options)));

/** Decides who is signed in, so that its answer counts after a sign-out, too. */
export const account = <Params = object, Reply = unknown>(path: string) =>
  entry<Params, Reply>(path, 'POST', (params) => send('POST', path, params));

/** Asks in the name of an earlier session. */
export const sendAs = (token: string, { method, path }: Operation<object, unknown>) =>
  send(method, path, undefined, { token });
