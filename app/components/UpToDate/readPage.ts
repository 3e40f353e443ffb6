import { api } from '../../services/api';
import { search_domain } from '../../state/uptodate/utdConstants';
import { decodeSafely } from '../../utils/decodeSafely';

/** Counts an article as read. The member is not told when that fails. */
export function readPage(address: string) {
  if (!address.startsWith(`${search_domain}/`)) return;
  api.readUtd({ Url: decodeSafely(address) }).catch(() => undefined);
}
