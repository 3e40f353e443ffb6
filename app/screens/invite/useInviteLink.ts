import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { api } from '../../services/api';
import type { InviteLink } from '../../state/connection/serverRequests';

/** What the invitation's pages hand on; missing until the server has given it. */
export interface Invitation {
  inviteUrl: string;
  voucherId: string;
}

/** The member's invitation link: the one that the page was opened with, else the server is asked for it. */
export function useInviteLink({ inviteUrl, voucherId = '' }: Partial<Invitation> = {}) {
  const known: InviteLink | null = inviteUrl ? { Url: inviteUrl, VoucherId: voucherId } : null;
  const request = useApiRequest(async () => known ?? (await api.getMyInviteUrl()));
  const link = request.data ?? known;
  return { ...request, data: link?.Url ? link : null };
}
