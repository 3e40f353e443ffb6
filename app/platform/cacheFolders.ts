/** Emptied when a member signs out. */
export const RECORDINGS = 'recordings';
