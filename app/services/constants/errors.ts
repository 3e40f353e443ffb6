/** Codes that the server sends in place of a text to show. */
export const ERROR_MESSAGE = { invalidUserToken: 'usr.aut.iut', invalidUserTokenUTM: 'usr.aut.utm' } as const;

/** Whether a text holds a code that tells of an ended session. */
export const isSessionCode = (text: string) => Object.values(ERROR_MESSAGE).some((code) => text.includes(code));
