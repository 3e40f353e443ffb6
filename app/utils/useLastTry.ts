import { serverTime } from '../services/api/http';
import type { Try } from '../services/api/once';
import { useKeptText } from './useKeptText';

/** How long somebody who opens a form waits to hear whether its last try has arrived. */
const PATIENCE = 5000;

interface Operation<Sent, Reply> {
  findTry(last: Try<Sent>, next?: Sent): Promise<Reply | undefined>;
}

/**
 * What was sent last from a form and may have arrived without an answer. It outlives the end of the application, and goes
 * when the form with this key is forgotten.
 */
export function useLastTry<Sent extends object, Reply>(key: string, operation: Operation<Sent, Reply>) {
  const { load, setText } = useKeptText(`${key}.lastTry`);
  const parse = (text?: string) => (text ? (JSON.parse(text) as Try<Sent>) : undefined);
  const isOf = (sent: Sent, text: string) => JSON.stringify(parse(text)?.sent) === JSON.stringify(sent);
  const read = async () => parse(await load());
  /** What has arrived of it; `next` is about to be sent. */
  const find = async (next?: Sent) => {
    const last = await read();
    const reply = last && (await operation.findTry(last, next));
    return reply && { sent: last.sent, reply };
  };
  return {
    read,
    find,
    /** Sent once more, it may have arrived the first time. */
    keep: (sent: Sent) =>
      setText((text) => (isOf(sent, text) ? text : JSON.stringify({ sent, at: serverTime() } satisfies Try<Sent>))),
    /** Another one that was sent since then stays. */
    forget: (sent?: Sent) => setText((text) => (sent && !isOf(sent, text) ? text : '')),
    /**
     * Whether there is nothing left to send. What was changed since is, and without a connection nobody can tell.
     */
    async hasArrived(changedAt = 0) {
      const last = await read();
      if (!last || last.at < changedAt) return false;
      const patience = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE));
      return Boolean(await Promise.race([find().catch(() => undefined), patience]));
    },
  };
}
