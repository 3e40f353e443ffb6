import { useState } from 'react';
import { usePages } from '../../components/List/usePages';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import type { GlobalSearchReply } from '../../state/search/searchReply';
import { useNewest } from '../../utils/useNewest';
import type { FoundType } from './listTypes';
import { searchFor } from './searchFor';
import { useEachSearch } from './useEachSearch';

interface Matched {
  searchValue: string;
  words?: readonly string[];
}

/** What the search found of one kind, page by page. Another text starts anew, and no answer to an older one counts. */
export function useSearchPages<Type extends FoundType, Row>(
  type: Type,
  searchValue: string,
  rowsIn: (section: GlobalSearchReply[Type]) => readonly Row[],
) {
  const { rows = [], status, pages } = usePages<Row>({ pageSize: DEFAULT_TAKE, keepsRows: true });
  const [matched, setMatched] = useState<Matched>({ searchValue });
  const newest = useNewest(searchValue);

  const load = () => {
    const words = new Set<string>();
    pages.start(async (_, skip) => {
      const section = (await searchFor({ st: searchValue, skip, take: DEFAULT_TAKE, type }))[type];
      const known = words.size;
      for (const word of section?.Highlight ?? []) words.add(word);
      // Other words draw every row again.
      if (newest.current === searchValue && words.size > known) setMatched({ searchValue, words: [...words] });
      return rowsIn(section);
    });
  };
  useEachSearch(searchValue, () => {
    pages.clear();
    load();
  });

  return {
    rows,
    status,
    pages,
    refresh: load,
    highlightWords: matched.searchValue === searchValue ? matched.words : undefined,
  };
}
