/*
 * Draws the rows of one activity tab, whether feed items or comments, in a CustomFlatList. For
 * each row renderItem picks a card: comments are told apart first, then shares with a note, then
 * articles, then other shares, and the rest get the common card. Paging and status pass through to
 * the list. The feed cards are given no bottom margin, because Band already makes the gaps.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { UserComments } from '../../../components/Comment/UserComments';
import { FeedItemPlaceholder } from '../../../components/CustomPlaceholder/FeedItemPlaceholder';
import { ActivityFeedCard } from '../../../components/FeedCard/ActivityFeedCard';
import { ArticleCardView } from '../../../components/FeedCard/ArticleCardView';
import { CommonFeedCard } from '../../../components/FeedCard/CommonFeedCard';
import { ShareFeedCard } from '../../../components/FeedCard/ShareFeedCard';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { useTheme } from '../../../context/ThemeManager';
import type { ListPageStatus } from '../../../services/constants/lists';
import type { Language } from '../../../services/constants/locale';
import { ActivitiesType, FeedEntityType, type UserFeedType } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import type { MemberComment } from '../../../state/feeds/feedComment';
import { createStyles } from '../../../theme/styleSheet';

type Row = FeedItem | MemberComment;

interface Props {
  data: readonly Row[];
  /** The kind of the tab. Some cards look different depending on it. */
  kind: UserFeedType;
  memberId: string;
  userId?: string;
  language: Language;
  status?: ListPageStatus;
  onEndReached: () => void;
  onRefresh: () => void;
}

/**
 * Goes by a truthy CommentType, so a comment without one would be treated as a feed item.
 */
const isComment = (row: Row): row is MemberComment => Boolean((row as MemberComment).CommentType);
const idOf = (row: Row) => (isComment(row) ? row.CommentId : row.FeedItemId);

function Band() {
  useTheme();
  return <View style={styles.band} />;
}

/** What a member did, of one kind. */
export function ActivityTabList({ data, kind, memberId, userId, language, ...list }: Props) {
  useTheme();
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => {
      if (isComment(item)) return <UserComments item={item} language={language} memberId={memberId} />;
      const card = { item, language, index };
      const isShared = item.ActivityType === ActivitiesType.Share;
      // Has to precede the article check: a shared article with a note becomes a ShareFeedCard,
      // the same article without a note an ArticleCardView.
      if (isShared && item.ActivityNote) return <ShareFeedCard {...card} customStyles={closeCard} />;
      if (item.EntityType === FeedEntityType.Article) {
        return <ArticleCardView {...card} type={kind} userId={userId} style={styles.close} />;
      }
      // Reached by shares that have no note and are not articles.
      if (isShared) return <ActivityFeedCard {...card} customStyles={closeCard} />;
      return <CommonFeedCard {...card} style={styles.close} />;
    },
    [kind, language, memberId, userId],
  );

  return (
    <CustomFlatList
      {...list}
      data={data}
      keyExtractor={idOf}
      renderItem={renderItem}
      skeleton={<FeedItemPlaceholder animate="fade" itemCount={5} />}
      ListHeaderComponent={Band}
      ItemSeparatorComponent={Band}
    />
  );
}

const styles = createStyles({
  band: { height: '$grid', backgroundColor: '$backgroundColor' },
  close: { marginBottom: 0 },
});
/**
 * Built once, so the cards get the same object on each render; it has to follow styles, which
 * cannot be read before it is set.
 */
const closeCard = { cardContainer: styles.close };
