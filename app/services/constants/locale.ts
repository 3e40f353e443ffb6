import type { ValueOf } from '../../utils/valueOf';

/** `CN` is the session's value; the server is sent `CHINA` in its place. */
export const Country = { USA: 'USA', CN: 'CN', CHINA: 'China' } as const;
export type Country = ValueOf<typeof Country>;

export const Language = { EN: 'en', ZH: 'zh' } as const;
export type Language = ValueOf<typeof Language>;
