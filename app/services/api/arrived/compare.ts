/** Texts as they are written: some operations of the server leave out the blanks around them. */
export const isSameText = (held = '', sent = '') => held.trim() === sent.trim();

/** The server writes some of its times as texts and some in milliseconds. */
export const isSince = (time: string | number | undefined, since: number) => Number(new Date(time ?? NaN)) >= since;
