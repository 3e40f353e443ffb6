/** A browser lets no page set the cookies of other sites. */
export const cookieStore = { set: async (_address: string, _cookie: object) => false };
