/*
 * Draws the bookmarks of one kind below the tips of the academy. `useBookmarks` supplies the rows,
 * the status and the actions; the list calls `load` to refresh and `more` at its end. A swiped
 * card hands its bookmark back to `remove`.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { FeedItemPlaceholder } from '../../../components/CustomPlaceholder/FeedItemPlaceholder';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import type { Language } from '../../../services/constants/locale';
import type { Bookmark } from '../../../state/feeds/bookmark';
import { createStyles } from '../../../theme/styleSheet';
import { BookmarkListCard, type BookmarkKind } from './BookmarkListCard';
import { BookmarkTips } from './BookmarkTips';
import { useBookmarks } from './useBookmarks';

interface Props {
  type: BookmarkKind;
  language: Language;
  customAcademyId?: string;
  tips?: string;
}

/**
 * The id of the item and not that of the bookmark, because `useBookmarks` overwrites `kqvId` when
 * a bookmark is removed or set again.
 */
const keyOf = ({ EntityId }: Bookmark) => EntityId;

/** The member's bookmarks of one kind. */
export function BookmarkList({ type, language, customAcademyId, tips }: Props) {
  const { bookmarks, status, load, more, remove } = useBookmarks(type, customAcademyId);
  // Only articles have a compact form, and only in the list of an academy.
  const isCompact = type === 'Article' && Boolean(customAcademyId);
  // Stays the same function until a listed value changes, so a new page or status alone does not
  // give the list another renderer.
  const renderItem = useCallback(
    ({ item, index }: { item: Bookmark; index: number }) => (
      <BookmarkListCard
        kind={type}
        bookmark={item}
        index={index}
        language={language}
        isCompact={isCompact}
        onRemove={remove}
      />
    ),
    [type, language, isCompact, remove],
  );
  return (
    <View style={styles.page}>
      <BookmarkTips text={tips} academyId={customAcademyId} />
      <CustomFlatList
        data={bookmarks}
        keyExtractor={keyOf}
        renderItem={renderItem}
        status={status}
        onRefresh={load}
        onEndReached={more}
        skeleton={<FeedItemPlaceholder animate="fade" itemCount={5} />}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
});
