/*
 * Shows the latest posts of an institution as a card on its page. The card requests a short batch
 * itself and reads the posts and their status from the group's state, which it shares with the
 * full list. Depending on these it draws posts, placeholder rows or nothing at all. The header
 * leads on to the full list when there are enough posts to suggest more.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Placeholder, PlaceholderBlock, PlaceholderLine } from '../../../components/CustomPlaceholder/Placeholder';
import { CustomArticleFeedCard } from '../../../components/FeedCard/CustomArticleFeedCard';
import { useOfGroup } from '../../../components/Group/groupState';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { getGroupNewsFeed } from '../../../state/group/actions';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { cardStyles } from './cardStyles';

interface Props {
  gId: string;
  group: Partial<GroupDetail>;
  language: Language;
}

/**
 * One number for the batch requested, the posts drawn, the placeholder rows and the point from
 * which the way to the full list is offered. Changing it moves all four together.
 */
const SHOWN = 5;

/** What the institution has posted last. */
export function ActivityCard({ gId, group, language }: Props) {
  useTheme();
  const dispatch = useDispatch();
  // The cut is needed although no more than this is requested here: the full list fills the same
  // state, so 12 stored posts still give 5 on the card.
  const posts = useOfGroup(gId, 'groupActivities').slice(0, SHOWN);
  const status = useOfGroup(gId, 'groupActivitiesStatus');
  // Stands above the return of null, so the request goes out even while the card is invisible, and
  // the card can appear once a post arrives.
  useBeforePaint(() => void dispatch(getGroupNewsFeed({ gId, skip: 0, take: SHOWN })), gId);

  // The first one may have been published since the institution was read.
  const isLoading = !posts.length && Boolean(group.FeedItemNumber) && status === LIST_PAGE_STATUS.LOADING;
  // With FeedItemNumber 3, no posts and the status LOADING, placeholders are drawn. If loading
  // then ends without posts, isLoading turns false and the card disappears, header included.
  if (!posts.length && !isLoading) return null;
  // Five posts bring the way to the full list, four don't, as a batch that isn't full means there
  // is nothing further to show. Posts and placeholders exclude each other, because isLoading
  // requires an empty list.
  return (
    <View style={cardStyles.card}>
      <CustomModuleHeader
        testID="group_activities_more"
        title={strings('profile.activity')}
        containerStyle={styles.header}
        onPressMore={posts.length >= SHOWN ? () => openScene('groupActivitiesList', { gId }) : undefined}
      />
      {isLoading && <ActivityPlaceholder />}
      {posts.map((item) => (
        <CustomArticleFeedCard key={item.FeedItemId} data={item} language={language} gId={gId} />
      ))}
    </View>
  );
}

/**
 * Rows of fixed shape, so the index is good enough as a key: they are neither reordered nor
 * removed one by one.
 */
const ActivityPlaceholder = () => (
  <Placeholder
    animate="fade"
    shapes={Array.from({ length: SHOWN }, (_, index) => (
      <View key={index} style={styles.row}>
        <View style={styles.lines}>
          <PlaceholderLine height={20} />
          <PlaceholderLine width="70%" />
          <PlaceholderLine width="30%" />
        </View>
        <PlaceholderBlock width={80} height={80} />
      </View>
    ))}
  />
);

const styles = createStyles({
  header: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  lines: { flex: 1 },
});
