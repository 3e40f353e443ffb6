import type { Language } from '../../services/constants/locale';
import { TIMEOUT } from '../../services/api/http';
import { isByItself, noteLoss } from '../../services/api/losses';
import { strings } from '../../services/translations';
import {
  languageCode,
  PRIORITY_SP_TYPE,
  search_auto_complete_url,
  search_domain,
  search_list,
  utdRegExp,
} from '../../state/uptodate/utdConstants';
import { build } from '../../utils/buildAddress';
import { ShownError } from '../../utils/shownError';

export interface SiteResult {
  Text: string;
  url?: string;
}
export type Audience = keyof typeof PRIORITY_SP_TYPE;

export const RESULTS_PER_PAGE = 20;

/** The term as the site can take it. */
export const cleanedTerm = (term: string) => term.replace(utdRegExp, '').trim();

const notUnderstood = () => new ShownError(strings('common.webview_msg'));

/** Asks the site itself, which knows the member by the cookies that its pages have, too. */
async function ask<Reply>(path: string, query: object): Promise<Reply> {
  const wasByItself = isByItself;
  const address = build({ base: search_domain, path, query: { ...query } });
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIMEOUT);
  try {
    const reply = await fetch(address, {
      credentials: 'include',
      headers: { Accept: 'application/json' },
      signal: abort.signal,
    }).catch(() => {
      const error = new ShownError(strings('common.notnetwork_text'));
      // It is repeated once: the site may be gone for longer, while our server can be reached.
      if (!wasByItself) noteLoss(error);
      throw error;
    });
    if (!reply.ok) throw notUnderstood();
    // A site that wants a sign-in may answer with its page for that.
    return await reply.json().catch(() => {
      throw notUnderstood();
    });
  } catch (error) {
    throw Object.assign(error as ShownError, { isQuiet: wasByItself });
  } finally {
    clearTimeout(timer);
  }
}

/** The site is not ours: its lists can hold anything. */
const listOf = (value: unknown): unknown[] | undefined => (Array.isArray(value) ? value : undefined);

export async function findTerms(term: string) {
  const reply = await ask<{ searchTerms?: unknown } | null>(search_auto_complete_url, { term, limit: 10 });
  return listOf(reply?.searchTerms)?.filter((found) => typeof found === 'string');
}

export async function findArticles(term: string, audience: Audience, language: Language, held: number) {
  const reply = await ask<{ searchResults?: unknown } | null>(search_list, {
    autoComplete: false,
    index: '1~20',
    max: RESULTS_PER_PAGE,
    searchControl: 'TOP_PULLDOWN',
    searchType: 'PLAIN_TEXT',
    source: 'USER_INPUT',
    sp: PRIORITY_SP_TYPE[audience],
    autoCompleteTerm: term,
    search: term,
    searchOffset: held + 1,
    language: languageCode[language],
  });
  const results = reply && listOf(reply.searchResults ?? []);
  if (!results) throw notUnderstood();
  return results.flatMap((found): SiteResult[] => {
    const { title, url } = (found ?? {}) as Record<string, unknown>;
    return typeof title === 'string' ? [{ Text: title, url: typeof url === 'string' ? url : undefined }] : [];
  });
}
