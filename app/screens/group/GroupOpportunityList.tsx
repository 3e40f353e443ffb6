/*
 * Lists the opportunities of one group, loaded a page at a time into the store. Rows and status
 * are both read back under `gId`, and the actions write there, so this page keeps no copy of its
 * own. Opening and refreshing start from the top; reaching the end asks for more.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { OpportunityPlaceholder } from '../../components/CustomPlaceholder/OpportunityPlaceholder';
import { OpportunityItem } from '../../components/FeedCard/OpportunityItem';
import { useOfGroup } from '../../components/Group/groupState';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { getGroupOpportunity } from '../../state/group/actions';
import { DefaultTake as take } from '../../state/opportunity/opportunityTypes';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

/** Everything that an institution offers. */
export default function GroupOpportunityList({ gId }: { gId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const status = useOfGroup(gId, 'groupOpportunityStatus');

  // `load(0)` starts anew, while `load()` leaves `skip` undefined and the position to the action.
  // `take` is the same for both, so pages keep one size.
  const load = (skip?: number) => void dispatch(getGroupOpportunity({ gId, skip, take }));
  useBeforePaint(() => load(0), gId);
  // `useOfGroup` is a hook and is called inside this JSX. That works as long as each render gets
  // here: an early return above would change the order of the hooks.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('feeds.top_opportunity')} />
      <CustomFlatList
        data={useOfGroup(gId, 'groupOpportunity')}
        status={status}
        keyExtractor={({ kqvId }) => kqvId}
        skeleton={<OpportunityPlaceholder animate="fade" itemCount={4} />}
        contentContainerStyle={styles.list}
        onRefresh={() => load(0)}
        onEndReached={() => load()}
        renderItem={({ item }) => <OpportunityItem item={item} language={language} style={styles.card} />}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  list: { padding: 16 },
  card: { marginBottom: 12 },
});
