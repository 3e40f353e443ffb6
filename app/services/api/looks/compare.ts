/** Texts as they are written: some operations of the server leave out the blanks around them. */
export const isSameText = (held = '', sent = '') => held.trim() === sent.trim();

export const isSince = (time: string | undefined, since: number) => Date.parse(time ?? '') >= since;
