import { useCallback } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FeedItemPlaceholder } from '../../components/CustomPlaceholder/FeedItemPlaceholder';
import { FeedCardItem } from '../../components/FeedCard/FeedCardItem';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { usePages } from '../../components/List/usePages';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { FeedItem } from '../../state/feeds/feedItem';
import { useFollowedRecords } from '../../state/followedRecords';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

const TAKE = 10;

const fetchPage = (_page: number, skip: number) => api.getNewsFeed({ rec: true, skip, take: TAKE });
const idOf = ({ FeedItemId }: FeedItem) => FeedItemId;

/** What the server recommends to the member. */
export default function RecommendFeedList() {
  useTheme();
  const language = useLanguage();
  const userId = useSelector(({ users }: RootState) => users.userId) ?? undefined;
  const { rows, status, pages } = usePages<FeedItem>({ pageSize: TAKE, keepsRows: true });
  useFollowedRecords(pages, rows?.length ? 'FeedItem' : undefined);
  const load = () => pages.start(fetchPage);
  useBeforePaint(load);

  const renderCard = useCallback(
    ({ item, index }: { item: FeedItem; index: number }) => (
      <FeedCardItem item={item} index={index} language={language} userId={userId} />
    ),
    [language, userId],
  );

  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('common.recommend')} />
      <CustomFlatList
        testID="recommended_feed"
        data={rows}
        renderItem={renderCard}
        keyExtractor={idOf}
        status={status}
        onRefresh={load}
        onEndReached={pages.more}
        skeleton={<FeedItemPlaceholder itemCount={10} animate="fade" />}
        ListHeaderComponent={<View style={styles.gap} />}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  gap: { height: '$grid' },
});
