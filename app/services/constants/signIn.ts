import type { ValueOf } from '../../utils/valueOf';

/** Input limits of the sign-in and binding forms. `Phone` counts the two blanks of the shown number. */
export const AUTH_LENGTH = { Phone: 13, Code: 4, MinPwd: 6, Email: 60 } as const;

export const LOGIN_TYPE = { PHONE: 'phone', EMAIL: 'email' } as const;

/** The left button of the sign-in screens' bar: a close mark or a back arrow. */
export const LOGIN_BACK_TYPE = { Close: 'close', Back: 'back' } as const;
export type LoginBackType = ValueOf<typeof LOGIN_BACK_TYPE>;
