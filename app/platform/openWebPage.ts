import { openScene } from '../navigations/navigation';
import { strings } from '../services/translations';
import { showRootToast } from '../utils/rootToast';

const HAS_SCHEME = /^[a-z][a-z\d+.-]*:\/\//i;
/** Without a scheme it has to look like a host: "tel:123" does not. */
const HOST = /^[^/:@\s]+\.[^/:@\s]+([/:?#]|$)/;

/**
 * The full address of a web page, or `undefined` if the text is none. An address with a user name is refused, because
 * members could take the name for the host.
 */
export function webAddressOf(given: string) {
  // Addresses come out of rich text, too.
  const text = given.trim().replaceAll('&amp;', '&');
  if (!HAS_SCHEME.test(text) && !HOST.test(text)) return undefined;
  try {
    const { protocol, username, password, href } = new URL(HAS_SCHEME.test(text) ? text : `https://${text}`);
    return /^https?:$/.test(protocol) && !username && !password ? href : undefined;
  } catch {
    return undefined;
  }
}

/** The only way to a page of the web: links come from other members, from articles and from the server. */
export function openWebPage(address: string, title?: string) {
  const url = webAddressOf(address);
  if (url) openScene('navbarWebView', { url, title });
  else showRootToast(strings('common.error_link'), true);
}
