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
  /** When a draft was seen that still holds it. */
  const held = new Map<number, number>();
  return {
    since(name: string) {
      const time = times.get(numberOf(name)) ?? -Infinity;
      return serverTime() - (held.get(numberOf(name)) ?? time) < RETRY_TIME ? time : undefined;
    },
    /** However late its draft is sent again, it is the same. */
    hold: (name: string) => void (times.has(numberOf(name)) && held.set(numberOf(name), serverTime())),
    /** Without a time it is answered. */
    note(name: string, time?: number) {
      held.delete(numberOf(name));
      if (time === undefined) times.delete(numberOf(name));
      else times.set(numberOf(name), time);
      void settings.memory?.write(JSON.stringify([...times])).catch(() => undefined);
    },
  };
}
