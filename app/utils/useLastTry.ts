import { serverTime } from '../services/api/http';
import type { Try } from '../services/api/once';
import { useKeptText } from './useKeptText';

/** How long somebody who opens a form waits to hear whether its last try has arrived. */
const PATIENCE = 5000;

interface Operation<Sent, Reply> {
  findTry(last: Try<Sent>, next?: Sent): Promise<Reply | undefined>;
}

/** Whether a try has reached the server. False when the server does not answer in time. */
export async function hasReached<Sent, Reply>(operation: Operation<Sent, Reply>, last: Try<Sent>) {
  const patience = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE));
  return Boolean(await Promise.race([operation.findTry(last).catch(() => undefined), patience]));
}

/**
 * What a form sent last. It may have reached the server although no response came. It outlives the end of the
 * application, and is deleted when the form with this key is forgotten.
 */
export function useLastTry<Sent extends object, Reply>(key: string, operation: Operation<Sent, Reply>) {
  const { load, setText } = useKeptText(`${key}.lastTry`);
  const parse = (text?: string) => (text ? (JSON.parse(text) as Try<Sent>) : undefined);
  const isOf = (sent: Sent, text: string) => JSON.stringify(parse(text)?.sent) === JSON.stringify(sent);
  const read = async () => parse(await load());
  /** The last try and its reply, if it has reached the server. `next` is what is about to be sent. */
  const find = async (next?: Sent) => {
    const last = await read();
    const reply = last && (await operation.findTry(last, next));
    return reply && { sent: last.sent, reply };
  };
  return {
    read,
    find,
    /** The same content sent again keeps its first time, because the first try may have arrived. */
    keep: (sent: Sent, at = serverTime()) =>
      setText((text) => (isOf(sent, text) ? text : JSON.stringify({ sent, at } satisfies Try<Sent>))),
    /** Does nothing if something else has been sent since. */
    forget: (sent?: Sent) => setText((text) => (sent && !isOf(sent, text) ? text : '')),
    /** Whether the last try has reached the server, so that nothing is left to send. False after a later change. */
    async hasArrived(changedAt = 0) {
      const last = await read();
      return last !== undefined && last.at >= changedAt && hasReached(operation, last);
    },
  };
}
