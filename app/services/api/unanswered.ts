import { serverTime, settings } from './http';

/** Who sends the same still later means it anew. */
const RETRY_TIME = 600_000;

/** Stands for what was sent without telling it. Should two have the same, only a look is made in vain. */
const numberOf = (name: string) => {
  let number = 0;
  for (let at = 0; at < name.length; at++) number = (Math.imul(number, 31) + name.charCodeAt(at)) | 0;
  return number;
};

/**
 * Since when what a member has sent is without an answer. It outlives the end of the application and an expired session,
 * as the texts do that may be sent again after that.
 */
export async function openUnanswered() {
  const read = async () => JSON.parse((await settings.memory?.read()) ?? '[]') as [number, number][];
  const times = new Map(await read().catch(() => []));
  return {
    since(name: string) {
      const time = times.get(numberOf(name)) ?? -Infinity;
      return serverTime() - time < RETRY_TIME ? time : undefined;
    },
    /** Without a time it is answered. */
    note(name: string, time?: number) {
      if (time === undefined) times.delete(numberOf(name));
      else times.set(numberOf(name), time);
      void settings.memory?.write(JSON.stringify([...times])).catch(() => undefined);
    },
  };
}
