import { type ComponentProps, type ComponentType, useCallback, useRef } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { ORIGIN_TYPE_NAME } from '../../services/constants/lists';
import type { Language } from '../../services/constants/locale';
import { FeedEntityType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { followRecords } from '../../state/followedRecords';
import { createStyles } from '../../theme/styleSheet';
import { FeedItemPlaceholder } from '../CustomPlaceholder/FeedItemPlaceholder';
import { ArticleCardView } from '../FeedCard/ArticleCardView';
import type { ActionHandler } from '../FeedCard/cardProps';
import { CommonList, type CommonListHandle } from '../List/CommonList';

interface CardProps {
  item: FeedItem;
  index: number;
  language: Language;
  userId?: string;
  actionHandler: ActionHandler;
}

export interface ArticleListProps {
  /** What the list is part of; it decides what the server is asked for. */
  type?: string;
  /** The operation that reads a page. */
  fetchData?: (query: never) => Promise<unknown>;
  isPostMethed?: boolean;
  /** The field of the reply that holds the articles, when the reply is no list. */
  dataKey?: string;
  ItemComponent?: ComponentType<CardProps>;
  /** Leaves a band above the first article. */
  showSeparator?: boolean;
  TagId?: string;
  tId?: string;
  tagIds?: readonly string[];
  /** The related tag whose page the list is. */
  relatedId?: string;
  SortCol?: string;
  searchTerm?: string;
  userId?: string;
  /** Runs on every pull to refresh. */
  fetchTags?: () => void;
}

function queryOf({ type, TagId, tId, tagIds = [], relatedId, SortCol, searchTerm }: ArticleListProps): object {
  switch (type) {
    case ORIGIN_TYPE_NAME.MedicalCase:
      return { TagIds: TagId ? [tId, TagId] : [tId], EntityType: FeedEntityType.Article };
    case ORIGIN_TYPE_NAME.AcademyWithTagIds:
      return { TagIds: relatedId ? [...tagIds, relatedId] : tagIds, SortCol, SearchTerm: searchTerm };
    case ORIGIN_TYPE_NAME.Default:
      return { entityType: FeedEntityType.Article, searchTerm, tagId: TagId ?? '' };
    default:
      return {};
  }
}

/** What a card tells of its article. Reactions come through the store, so that they count once. */
function useCardReports() {
  const list = useRef<CommonListHandle>(null);
  const actionHandler = useCallback<ActionHandler>((report) => {
    const { FeedItemId, ILiked: _isLiked, LikeCount: _likes, CommentCount: _comments, ...params } = report;
    list.current?.syncItemForDataList({ itemId: 'FeedItemId', changeId: FeedItemId, params });
  }, []);
  return { list, actionHandler };
}

const followArticles: ComponentProps<typeof CommonList<FeedItem>>['follow'] = (edit) => followRecords('FeedItem', edit);
const keyOf = ({ FeedItemId }: FeedItem) => FeedItemId;

/** A paged list of articles, chosen by tags or by a searched text. */
export function CommonArticleList(props: ArticleListProps) {
  const { type = ORIGIN_TYPE_NAME.Default, fetchData = api.getTaggedNewsFeed, userId, fetchTags } = props;
  const { ItemComponent = ArticleCardView, showSeparator = true } = props;
  useTheme();
  const language = useLanguage();
  const { list, actionHandler } = useCardReports();
  const isOpened = useRef(false);
  const renderCard = useCallback(
    ({ item, index }: { item: FeedItem; index: number }) => (
      <ItemComponent item={item} index={index} language={language} userId={userId} actionHandler={actionHandler} />
    ),
    [ItemComponent, language, userId, actionHandler],
  );
  return (
    <CommonList<FeedItem>
      ref={list}
      skeleton={<FeedItemPlaceholder animate="fade" itemCount={5} />}
      follow={followArticles}
      testID="article_list"
      requestFunc={fetchData}
      requestParams={queryOf({ ...props, type })}
      dataKey={props.dataKey}
      isPostMethed={props.isPostMethed}
      onRefresh={() => {
        if (isOpened.current) fetchTags?.();
        isOpened.current = true;
      }}
      renderItem={renderCard}
      keyExtractor={keyOf}
      style={styles.list}
      ListHeaderComponent={showSeparator ? <View style={styles.separator} /> : null}
    />
  );
}

const styles = createStyles({
  list: { backgroundColor: '$backgroundColor' },
  separator: { height: '$grid' },
});
