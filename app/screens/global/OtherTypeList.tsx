import { useCallback } from 'react';
import { type Entity, type EntityKind, entityKey, EntityRow } from '../../components/EntityRow';
import { withNoInternet } from '../../hoc/withNoInternet';
import { useFollowedRecords } from '../../state/followedRecords';
import { GlobalSearchDataArr } from '../../state/search/searchTypes';
import { FoundList } from './FoundList';
import type { ResultPageProps } from './listTypes';
import { useSearchPages } from './useSearchPages';

/** What the search found of one kind. */
function OtherTypeList({ type, searchValue, language }: ResultPageProps & { type: EntityKind }) {
  const found = useSearchPages(type, searchValue, (section) => {
    const lists = section as Record<string, readonly Entity[]> | undefined;
    return lists?.[GlobalSearchDataArr[type]] ?? [];
  });
  const { highlightWords, rows, pages } = found;
  useFollowedRecords(pages, rows.length ? type : undefined);

  const renderItem = useCallback(
    ({ item, index }: { item: Entity; index: number }) => (
      <EntityRow
        kind={type}
        item={item}
        index={index}
        language={language}
        searchValue={searchValue}
        highlightWords={highlightWords}
      />
    ),
    [type, language, searchValue, highlightWords],
  );
  return <FoundList found={found} rows={rows} keyExtractor={entityKey} renderItem={renderItem} />;
}

export default withNoInternet(OtherTypeList);
