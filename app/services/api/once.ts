import { onSignOut, untilSignOut } from '../../state/signOut';
import { isDecided, NETWORK_ERROR, RequestError, serverTime, settings } from './http';
import { change, entry, failChange, LOOK_WAIT, pause } from './operations';
import { openUnanswered } from './unanswered';

const newMember = () => ({
  /** What is being sent. */
  sending: new Set<string>(),
  /** The requests that got no response, and when they were sent. */
  unanswered: undefined as ReturnType<typeof openUnanswered> | undefined,
});
let member = newMember();
onSignOut(() => {
  member = newMember();
});

/**
 * Looks at the server for something that was sent since then: the same content, from the same sender to the same
 * receiver, and not taken back. The result stands in for the missing response.
 */
export type Look<Params, Reply> = (
  sent: Params,
  since: number,
) => Promise<([Reply] extends [void] ? unknown : Reply) | undefined>;

/** Sorts lists: the same receivers picked in another order are the same request. */
const inOneOrder = (_field: string, value: unknown) => (Array.isArray(value) ? [...value].sort() : value);

/**
 * Identifies a request by its path and content. The fields left out only describe how a message looks before it is
 * sent.
 */
const nameOf = (path: string, params?: object) =>
  path + JSON.stringify({ ...params, falureMsg: undefined, preViewId: undefined, resend: undefined }, inOneOrder);

/**
 * A look that fails has found nothing. Only when the server was not reached does the error go on, since nobody knows
 * then.
 */
export const unlessUnreachable = (error: unknown) => {
  if (error instanceof RequestError && !error.status) throw error;
  return undefined;
};

const failLater = (wait = LOOK_WAIT) =>
  pause(wait).then((): never => {
    throw new RequestError(NETWORK_ERROR);
  });
/** Limits the wait for the code of a look: a browser without a connection tries to fetch it again and again. */
const inTime = <Code>(fetching: Promise<Code>) =>
  Promise.race([fetching, failLater(globalThis.navigator?.onLine === false ? 0 : undefined)]);

/** The last attempt to send a draft, and when the draft was first sent with this content. */
export interface Try<Sent> {
  sent: Sent;
  at: number;
}

/**
 * Adds something that must not be there twice. When no response comes, this looks for it at the server before it
 * reports a failure, and again before the same is sent once more.
 *
 * After `retryTime` the same counts as new. Nobody writes the same text twice, so texts take `Infinity`. What is
 * unique may have been added on another phone, so this also looks for it before it sends anything.
 */
export function once<Params extends object, Reply>(
  path: string,
  fetchLook: () => Promise<Look<Params, Reply>>,
  { retryTime, isUnique = false }: { retryTime?: number; isUnique?: boolean } = {},
) {
  const find = (sent: Params, since: number) =>
    untilSignOut(inTime(fetchLook()).then((look) => look(sent, since).catch(unlessUnreachable)));

  const sendOnce = entry<Params, Reply>(path, 'POST', async (params = {}) => {
    const own = member;
    const sent = params as Params;
    const name = nameOf(path, sent);
    if (own.sending.has(name)) throw new RequestError(settings.describeStillSending(), 409);
    own.sending.add(name);

    // Fetches the code of the look now: a browser cannot do so once the connection is lost.
    void fetchLook().catch(() => undefined);
    const unanswered = await untilSignOut((own.unanswered ??= openUnanswered()));
    const lost = unanswered.since(name, retryTime);
    const since = lost ?? serverTime();
    unanswered.note(name, since);
    const canLeave = settings.isConnected();
    const sendNow = async () => {
      try {
        return await change('POST', path, sent, { isNew: true });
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
      const reply = ((isUnique || lost !== undefined) && (await find(sent, since))) || (await sendNow());
      unanswered.note(name);
      return reply;
    } catch (error) {
      if (isDecided(error as RequestError)) unanswered.note(name);
      return failChange(error);
    } finally {
      own.sending.delete(name);
    }
  });

  /**
   * Looks for the last attempt to send a draft, which may have arrived without a response. It can be from an earlier
   * run of the application.
   *
   * `next` is what is about to be sent. If it is the same request and still counts as a retry, this does nothing:
   * sending it looks for the earlier one anyway.
   */
  async function findTry({ sent, at }: Try<Params>, next?: Params) {
    const unanswered = await untilSignOut((member.unanswered ??= openUnanswered()));
    const name = nameOf(path, sent);
    if (next && nameOf(path, next) === name && unanswered.since(name, retryTime) !== undefined) return undefined;
    const reply = await find(sent, at);
    if (reply) unanswered.note(name);
    return reply as Reply | undefined;
  }
  return Object.assign(sendOnce, { findTry });
}

/** Picks one look of an area by its name. The looks are fetched when something is first sent that may need them. */
export const seen =
  <Looks, Name extends keyof Looks>(fetchLooks: () => Promise<Looks>, name: Name) =>
  async () =>
    (await fetchLooks())[name];

/** For things that the server shows nowhere, so that no look can find them. Sent again, they are there twice. */
export const nowhere = async () => async () => undefined;
