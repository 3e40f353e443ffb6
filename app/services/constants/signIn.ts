import type { ValueOf } from '../../utils/valueOf';

/**
 * Limits of the sign-in and binding forms. A phone number counts with its blanks. Registration by e-mail takes longer
 * passwords than a change does.
 */
export const AUTH_LENGTH = { Phone: 13, Code: 4, MinPwd: 6, MaxPwd: 30, Email: 60 } as const;

export const LOGIN_TYPE = { PHONE: 'phone', EMAIL: 'email' } as const;

/** The left button of the sign-in screens' bar: a close mark or a back arrow. */
export const LOGIN_BACK_TYPE = { Close: 'close', Back: 'back' } as const;
export type LoginBackType = ValueOf<typeof LOGIN_BACK_TYPE>;
