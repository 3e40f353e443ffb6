import { numberOf } from '../../utils/texts';
import { serverTime, settings } from './http';

/** In milliseconds. The same content sent later than this after the last try is meant as something new. */
export const RETRY_TIME = 600_000;

interface Try {
  first: number;
  last: number;
}

/**
 * Remembers when a member sent the requests that got no response. This survives a restart and an expired session, as do
 * the texts that may be sent again afterwards.
 */
export async function openUnanswered() {
  const read = async () => new Map(JSON.parse((await settings.memory?.read()) ?? '[]') as [number, Try][]);
  // By the number of the request, so that its content is not stored. If two share one, that costs a needless look.
  let tries = await read().catch(() => new Map<number, Try>());
  const readAgain = async () => {
    tries = await read().catch(() => tries);
  };
  // What got no response in one window may be sent again from another one.
  settings.memory?.onWrittenElsewhere?.(() => void readAgain());
  return {
    /**
     * When the request was first sent, or undefined if sending it now is no retry. Each further try extends the time
     * for the next one.
     */
    since(name: string, retryTime = RETRY_TIME) {
      const { first, last = -Infinity } = tries.get(numberOf(name)) ?? {};
      return serverTime() - last < retryTime ? first : undefined;
    },
    /** Notes when a request was first sent. Without a time, the request counts as answered. */
    note(name: string, first?: number) {
      if (first === undefined) tries.delete(numberOf(name));
      else tries.set(numberOf(name), { first, last: serverTime() });
      void settings.memory?.write(JSON.stringify([...tries])).catch(() => undefined);
    },
  };
}
