/*
 * Lists the posts of an institution, with a skeleton for the list to show and more posts requested
 * as the end is reached. load dispatches getGroupNewsFeed, and the component reads the posts and
 * their status back from the group's state in the store. ActivityCard reads the same posts, so the
 * two share what has been loaded.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { FeedItemPlaceholder } from '../../components/CustomPlaceholder/FeedItemPlaceholder';
import { CustomArticleFeedCard } from '../../components/FeedCard/CustomArticleFeedCard';
import { useOfGroup } from '../../components/Group/groupState';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { getGroupNewsFeed } from '../../state/group/actions';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

/** Everything that an institution has posted. */
export default function GroupActivitiesList({ gId }: { gId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const status = useOfGroup(gId, 'groupActivitiesStatus');

  // load(0) asks from the start, on opening and on refresh. load() at the end of the list leaves
  // skip undefined, so the place to go on from is left to getGroupNewsFeed; this page doesn't
  // count the posts.
  const load = (skip?: number) => void dispatch(getGroupNewsFeed({ gId, skip }));
  // The id is passed along as well, since the posts belong to one group and another id calls for a
  // new first load.
  useBeforePaint(() => load(0), gId);
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('feeds.dynamic')} />
      <CustomFlatList
        data={useOfGroup(gId, 'groupActivities')}
        status={status}
        keyExtractor={({ FeedItemId }) => FeedItemId}
        skeleton={<FeedItemPlaceholder animate="fade" itemCount={6} />}
        onRefresh={() => load(0)}
        onEndReached={() => load()}
        renderItem={({ item }) => <CustomArticleFeedCard data={item} language={language} gId={gId} />}
      />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
