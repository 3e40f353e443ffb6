/*
 * Lists the opportunities kept in the store, under a menu that narrows them to one kind. The
 * chosen kind is local state, and a change of it runs loadFirst again, which asks for the first
 * page and for the number of new opportunities. Reaching the end asks only for more rows. Answers
 * come back through the selectors and not from dispatch, so the component never handles a result
 * itself.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { OpportunityPlaceholder } from '../../components/CustomPlaceholder/OpportunityPlaceholder';
import { OpportunityItem } from '../../components/FeedCard/OpportunityItem';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useOpportunityTypes } from '../../components/Opportunity/useOpportunityTypes';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene } from '../../navigations/navigation';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { getNewOpportunityNumber } from '../../state/notifications/actions';
import { getOpportunities } from '../../state/opportunity/actions';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { OpportunityType } from './OpportunityType';

/**
 * Must equal the key of the first item in OpportunityType, or the menu would mark nothing as
 * chosen while all are listed.
 */
const ALL = '';

/** All opportunities, or those of one kind. */
function OpportunityList() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { types } = useOpportunityTypes();
  const opportunities = useSelector(({ opportunity }: RootState) => opportunity.dataList);
  const status = useSelector(({ opportunity }: RootState) => opportunity.dataListStatus);
  // The last question tells a reload from a further page. While loading with a skip of 0 and ten
  // rows on screen, the list shows as refreshing. With a skip of 10 it does not, nor with no rows
  // at all.
  const asked = useSelector(({ opportunity }: RootState) => opportunity.askedOpportunities);
  const [tp, setType] = useState(ALL);

  // Without a skip no offset is passed, and where to go on is left to the action. The kind is the
  // one of the current render, so the function must not be kept across a change of it.
  const load = (skip?: number) => void dispatch(getOpportunities({ skip, st: '', tp }));
  // Neither request waits for the other, so the rows do not depend on the number being there.
  const loadFirst = () => {
    load(0);
    dispatch(getNewOpportunityNumber());
  };
  // Passing the kind makes a new choice load at once, without the menu calling loadFirst. Choosing
  // the current kind again leaves the state as it is and loads nothing.
  useBeforePaint(loadFirst, tp);

  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('feeds.top_opportunity')}
        imageSourceRight={Images.feed.searchIcon}
        rightLabel={strings('opportunity.search_opportunity')}
        onPressRight={() => openScene('opportunitySearch')}
      />
      <CustomFlatList
        skeleton={<OpportunityPlaceholder animate="fade" itemCount={4} />}
        data={opportunities}
        status={status}
        // The rows of one kind stay until those of another are there.
        refreshing={status === LIST_PAGE_STATUS.LOADING && asked.skip === 0 && opportunities.length > 0}
        keyExtractor={({ kqvId }) => kqvId}
        onEndReachedThreshold={0.3}
        onRefresh={loadFirst}
        onEndReached={() => load()}
        ListHeaderComponent={
          <OpportunityType
            opportunityTypes={types}
            language={language}
            tp={tp}
            onSelectAll={() => setType(ALL)}
            onSelectType={({ Name }) => setType(Name)}
          />
        }
        renderItem={({ item }) => <OpportunityItem item={item} language={language} style={styles.card} />}
      />
    </View>
  );
}

export default withNoInternet(OpportunityList);

/**
 * The space between cards is their bottom margin alone. The first card therefore has its distance
 * from the menu's own padding.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  card: { marginHorizontal: 12, marginBottom: 16 },
});
