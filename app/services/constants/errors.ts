/** Codes that the server sends in place of a text to show. */
export const ERROR_MESSAGE = { invalidUserToken: 'usr.aut.iut', invalidUserTokenUTM: 'usr.aut.utm' } as const;
