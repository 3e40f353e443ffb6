import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { GlobalSearchQuery, GlobalSearchReply } from '../../state/search/searchReply';
import { ShownError } from '../../utils/shownError';

/** What the server found. No answer must not look as if there was nothing to be found. */
export async function searchFor(query: GlobalSearchQuery): Promise<GlobalSearchReply> {
  const reply = (await api.globalSearch(query)) as GlobalSearchReply | null;
  if (!reply) throw new ShownError(strings('common.fetchError'));
  return reply;
}
