import { NETWORK_ERROR, RequestError } from '../services/api/http';
import { strings } from '../services/translations';

/**
 * A second way to the server, for when the usual request fails. A build with a network module of its own asks it here;
 * this one sends the request without any of the usual preparations. It fails as the usual request does.
 */
export const nativeNetwork = {
  async getData(address: string, token: string | null | undefined, params: Record<string, string>): Promise<unknown> {
    const response = await fetch(`${address}?${new URLSearchParams(params)}`, {
      headers: token ? { Authorization: `Bearer ${token}` } : undefined,
    }).catch(() => {
      throw new RequestError(NETWORK_ERROR);
    });
    return response.json().catch(() => {
      throw new RequestError(strings('common.fetchError'), response.status);
    });
  },
};
