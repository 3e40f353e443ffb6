import { onSignOut, untilSignOut } from '../../state/signOut';
import { isDecided, NETWORK_ERROR, RequestError, send, serverTime, settings } from './http';
import { ALL, change, entry, failAwaited, LOOK_WAIT, pause } from './operations';
import { openUnanswered } from './unanswered';

const newMember = () => ({
  /** What is being sent. */
  sending: new Set<string>(),
  /** Since when what was sent is without an answer. */
  unanswered: undefined as ReturnType<typeof openUnanswered> | undefined,
});
let member = newMember();
onSignOut(() => {
  member = newMember();
});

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
