/**
 * A second way to the server, for when the usual request fails. A build with a network module of its own asks it here;
 * this one sends the request without any of the usual preparations.
 */
export const nativeNetwork = {
  async getData(address: string, token: string | null | undefined, params: Record<string, string>): Promise<unknown> {
    const response = await fetch(`${address}?${new URLSearchParams(params)}`, {
      headers: token ? { Authorization: `Bearer ${token}` } : undefined,
    });
    return response.json();
  },
};
