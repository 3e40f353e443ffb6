import { serverTime, settings } from './http';

/** Who sends the same still later after the last try means it anew. */
const RETRY_TIME = 600_000;

/** Stands for what was sent without telling it. Should two have the same, only a look is made in vain. */
const numberOf = (name: string) => {
  let number = 0;
  for (let at = 0; at < name.length; at++) number = (Math.imul(number, 31) + name.charCodeAt(at)) | 0;
  return number;
};

interface Try {
  first: number;
  last: number;
}

/**
 * When a member has tried to send what got no answer. It outlives the end of the application and an expired session, as the
 * texts do that may be sent again after that.
 */
export async function openUnanswered() {
  const read = async () => JSON.parse((await settings.memory?.read()) ?? '[]') as [number, Try][];
  const tries = new Map(await read().catch(() => []));
  return {
    /** Since when it may have arrived: each further try leaves as much time for the next one. */
    since(name: string) {
      const { first, last = -Infinity } = tries.get(numberOf(name)) ?? {};
      return serverTime() - last < RETRY_TIME ? first : undefined;
    },
    /** Without a time it is answered. */
    note(name: string, first?: number) {
      if (first === undefined) tries.delete(numberOf(name));
      else tries.set(numberOf(name), { first, last: serverTime() });
      void settings.memory?.write(JSON.stringify([...tries])).catch(() => undefined);
    },
  };
}
