/** A browser lets a page set the cookies of its own host alone. */
export const cookieStore = {
  set: async (_address: string, _cookie: object) => false,
  async setFromResponse(address: string, header: string) {
    if (new URL(address).origin !== location.origin) return false;
    document.cookie = header;
    return document.cookie.includes(header.split(';')[0]);
  },
  async clear() {
    for (const cookie of document.cookie.split('; ')) document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
    return true;
  },
};
