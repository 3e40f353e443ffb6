/**
 * The protected store that the application shares with its iOS extensions. This build has no extension and no such
 * store: the calls are accepted and nothing is kept, so a sign-in never fails for it.
 */
export const sharedGroupStore = {
  async setTokenAndBaseUrl(_group: string, _token: string, _baseUrl: string) {},
  async resetData(_group: string) {},
};
