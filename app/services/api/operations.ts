import { onSignOut, untilSignOut } from '../../state/signOut';
import {
  isDecided,
  type Method,
  NETWORK_ERROR,
  type Options,
  RequestError,
  renewsToken,
  send,
  serverTime,
  settings,
} from './http';
import { openUnanswered } from './unanswered';

/** What the rows of the endpoint table are. Each kind keeps the promises that belong to it, whoever calls it. */

const UPLOAD_TIMEOUT = 300_000;
/** How long a read waits for a change that may be missing in its answer. */
const CHANGE_WAIT = 1000;
/** A change that takes longer hangs, as a rule since the connection was gone, and holds up no read any more. */
const CHANGE_LIMIT = 5000;
/** How long a member waits to hear whether what got no answer has arrived all the same. */
const LOOK_WAIT = 5000;

export interface Operation<Params, Reply> {
  path: string;
  method: Method;
  /** Only for the type: what is asked and answered. */
  readonly exchange?: { params: Params; reply: Reply };
}
/** One operation of the server: called with its parameters, it yields the payload or fails with a `RequestError`. */
type Entry<Params, Reply> = Operation<Params, Reply> &
  ((...params: object extends Params ? [params?: Params] : [params: Params]) => Promise<Reply>);

const entry = <Params, Reply>(path: string, method: Method, ask: (params?: object) => Promise<unknown>) =>
  Object.assign(ask, { path, method }) as Entry<Params, Reply>;

interface Change {
  path: string;
  about?: string;
  /** The operations that may tell something else afterwards. */
  concerns: RegExp;
}
const ALL = /^/;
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
  /** What is being sent once, and since when what was sent is without an answer. */
  sending: new Set<string>(),
  unanswered: undefined as ReturnType<typeof openUnanswered> | undefined,
});
let member = newMember();
onSignOut(() => {
  member = newMember();
});

/** While a load begins its reads: how many reads had been answered with the first of them. */
let together: { answered?: number } | undefined;

const pause = (time: number) => new Promise<undefined>((resolve) => setTimeout(resolve, time));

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
    const others = together;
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
    if (others) others.answered ??= member.answered;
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
  const own: typeof together = {};
  const next = member.answered + 1;
  let loading;
  try {
    together = own;
    loading = load();
  } finally {
    together = undefined;
  }
  const loaded = await loading;
  return member.outdated >= (own.answered ?? next) ? load().catch(() => loaded) : loaded;
}

/** Whoever reads meanwhile asks anew once the change has ended. An upload, which has no `name`, is not waited for. */
function change<Reply>(request: Promise<Reply>, name?: Change) {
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
const failAwaited = (error: unknown): never => {
  throw Object.assign(error as RequestError, { isAwaited: true });
};

/**
 * Changes something, and leaves it the same however often it arrives. Opposite changes, such as a like and its end, are
 * about the same values: each waits for the other, so that the last one counts.
 */
export const set = <Params = object, Reply = unknown>(path: string, method: Method = 'POST', concerns = ALL) =>
  entry<Params, Reply>(path, method, (params = {}) => {
    const about = JSON.stringify(Object.values(params));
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

/**
 * An `account` that sets a password, whose reply brings another token. Without an answer the password may have been set
 * all the same; neither the code nor the old one is good for a second try then, but the new one signs in. Only for that
 * is there a `UserName`, which the server otherwise knows from the code or the token.
 */
export const newPassword = <Params extends { UserName: string }, Reply>(
  path: string,
  signIn: (params: Params) => Promise<Reply>,
) => {
  let isUnanswered = false;
  const findArrived = async (params: Params) => {
    try {
      const signedIn = await Promise.race([signIn(params), pause(LOOK_WAIT)]);
      isUnanswered = !signedIn;
      return signedIn;
    } catch (refusal) {
      isUnanswered = !isDecided(refusal as RequestError);
      return undefined;
    }
  };
  const setPassword = async (params: Params) => {
    // It may have ended the present token: whoever asks with that again is signed out.
    const arrived = isUnanswered && (await findArrived(params));
    if (arrived) return arrived;
    return send('POST', path, { ...params, UserName: undefined }).catch(async (error: RequestError) => {
      const reply = isDecided(error) ? undefined : await findArrived(params);
      if (!reply) throw error;
      return reply;
    });
  };
  return entry<Params, Reply>(path, 'POST', (params) => {
    const reply = setPassword(params as Params);
    renewsToken(path, reply);
    return reply;
  });
};

/** Asks in the name of an earlier session. */
export const sendAs = (token: string, { method, path }: Operation<object, unknown>) =>
  send(method, path, undefined, { token });

/**
 * Finds at the server what has arrived since then: the same content, from the same sender to the same receiver, and not
 * taken back. It stands in for the answer.
 */
export type Look<Params, Reply> = (
  sent: Params,
  since: number,
) => Promise<([Reply] extends [void] ? unknown : Reply) | undefined>;

/** A group is the same in whatever order it was picked. */
const inOneOrder = (_field: string, value: unknown) => (Array.isArray(value) ? [...value].sort() : value);

/** What a message looks like until it has been sent is not part of what is sent. */
const nameOf = (path: string, params?: object) =>
  path + JSON.stringify({ ...params, falureMsg: undefined, preViewId: undefined, resend: undefined }, inOneOrder);

/** A look that is refused, or stumbles over an odd answer, finds nothing. Without a connection nobody can tell. */
const unlessUnreachable = (error: unknown) => {
  if (error instanceof RequestError && !error.status) throw error;
  return undefined;
};

const failLater = (wait = LOOK_WAIT) =>
  pause(wait).then((): never => {
    throw new RequestError(NETWORK_ERROR);
  });
/** A browser without a connection asks for code again and again: nobody waits for that. */
const inTime = <Code>(fetching: Promise<Code>) =>
  Promise.race([fetching, failLater(globalThis.navigator?.onLine === false ? 0 : undefined)]);

/** What was sent last for a draft, and when it was first sent so. */
export interface Try<Sent> {
  sent: Sent;
  at: number;
}

/**
 * Adds something, which must not be there twice: what got no answer is looked for before anybody is told of a failure,
 * and before the same is sent again.
 */
export function once<Params extends object, Reply>(path: string, fetchLook: () => Promise<Look<Params, Reply>>) {
  const find = (sent: Params, since: number) =>
    untilSignOut(inTime(fetchLook()).then((look) => look(sent, since).catch(unlessUnreachable)));

  const sendOnce = entry<Params, Reply>(path, 'POST', async (params) => {
    const own = member;
    const sent = params as Params;
    const name = nameOf(path, sent);
    if (own.sending.has(name)) throw new RequestError(settings.describeStillSending(), 409);
    own.sending.add(name);

    // In a browser its code has to be there before the connection breaks.
    void fetchLook().catch(() => undefined);
    const unanswered = await untilSignOut((own.unanswered ??= openUnanswered()));
    const lost = unanswered.since(name);
    const since = lost ?? serverTime();
    unanswered.note(name, since);
    const canLeave = settings.isConnected();
    const sendNow = async () => {
      try {
        return await untilSignOut(change(send('POST', path, sent), { path, concerns: ALL }));
      } catch (error) {
        if (isDecided(error as RequestError)) throw error;
        const arrived = await untilSignOut(Promise.race([find(sent, since), failLater()])).catch(() => {
          throw canLeave ? new RequestError(settings.describeUnanswered()) : error;
        });
        if (arrived) return arrived;
        throw error;
      }
    };
    try {
      const reply = (lost !== undefined && (await find(sent, lost))) || (await sendNow());
      unanswered.note(name);
      return reply;
    } catch (error) {
      if (isDecided(error as RequestError)) unanswered.note(name);
      return failAwaited(error);
    } finally {
      own.sending.delete(name);
    }
  });

  /**
   * What a draft was last sent as, if that has arrived although no answer came. It can be from an earlier run of the
   * application. The same as `next`, which is about to be sent, is looked for by that as long as it passes for a retry.
   */
  async function findTry({ sent, at }: Try<Params>, next?: Params) {
    const unanswered = await untilSignOut((member.unanswered ??= openUnanswered()));
    const name = nameOf(path, sent);
    if (next && nameOf(path, next) === name && unanswered.since(name) !== undefined) return undefined;
    const reply = await find(sent, at);
    if (reply) unanswered.note(name);
    return reply as Reply | undefined;
  }
  return Object.assign(sendOnce, { findTry });
}

/** Names one of the looks of an area, which are fetched with the first sending that may need them. */
export const seen =
  <Looks, Name extends keyof Looks>(fetchLooks: () => Promise<Looks>, name: Name) =>
  async () =>
    (await fetchLooks())[name];

/** For what the server shows nowhere: sent again, it is there twice. */
export const nowhere = async () => async () => undefined;
