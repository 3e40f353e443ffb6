import type { MeetingKit } from './meetingKit';

/** Browsers have no such kit, and a page must not hold the secret that it takes. */
export const meetingKit: MeetingKit | undefined = undefined;
