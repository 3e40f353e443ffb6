/*
 * Lists the applications to one opportunity, page by page, and narrows them by a search text. The
 * rows, status and total live in the store, which holds the applications of one opportunity at a
 * time, so the page checks whose they are when it is returned to. Typing, refreshing, scrolling
 * and returning all go through the same load, which reads the text from a ref.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { OpportunityApplicationCard } from '../../components/Opportunity/OpportunityApplicationCard';
import { StaticSearchInput } from '../../components/Search/StaticSearchInput';
import { isWorthSearching } from '../../components/Search/useSearchKit';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { useReturn } from '../../navigations/useReturn';
import { strings } from '../../services/translations';
import { getApplicationsByOpportunity } from '../../state/opportunity/actions';
import type { Application } from '../../state/opportunity/application';
import { DefaultTake as take } from '../../state/opportunity/opportunityTypes';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { TYPING_PAUSE, useLater } from '../../utils/useLater';

const open = ({ kqvId }: Application) => openScene('applyDetail', { applicantId: kqvId });

/** Who has applied to one opportunity. */
export default function OpportunityApplicationList({ oId }: { oId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const applications = useSelector(({ opportunity }: RootState) => opportunity.applications);
  const status = useSelector(({ opportunity }: RootState) => opportunity.applicationsStatus);
  const total = useSelector(({ opportunity }: RootState) => opportunity.totalApplications);
  // getState is used for a check made outside rendering: when the page is returned to, it reads
  // the store as it stands then, not as it stood at the last render.
  const { getState } = useStore<RootState>();
  const later = useLater(TYPING_PAUSE);
  /** The text by which the current rows were found. The next page has to use the same text. */
  const st = useRef('');

  // load(0) asks for the rows from the start, while load() sends no skip and is what reaching the
  // end of the list calls. The text is read from the ref at the moment of the call, so no caller
  // has to pass it.
  const load = (skip?: number) => void dispatch(getApplicationsByOpportunity({ oId, skip, take, st: st.current }));
  useBeforePaint(() => load(0), oId);
  // A page above may have loaded the applications to another opportunity.
  useReturn(() => {
    // The ref outlives the visit to the other page, so this reload keeps the search text that was
    // in use before.
    if (getState().opportunity.applicationsOf !== oId) load(0);
  });
  // Text that is not worth searching hands over undefined in place of a job. Because st is written
  // inside the job and not here, scrolling on during the typing pause still asks with the text
  // that found the current rows.
  const search = (text: string) =>
    later(
      isWorthSearching(text)
        ? () => {
            // The text has to be stored before load(0), which reads it. After "abc" and the pause,
            // st becomes "abc", the first page is asked for with it, and so is each page that
            // follows until another search runs.
            st.current = text;
            load(0);
          }
        : undefined,
    );
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('control.applications', { num: total ?? 0 })} showShadowStyle={false} />
      <StaticSearchInput
        testID="search_applications"
        touchable={false}
        placeholder={strings('control.search_applications')}
        customerStyle={{ searchBarContainer: styles.search }}
        onChangeText={search}
      />
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        data={applications}
        status={status}
        keyExtractor={({ kqvId }) => kqvId}
        onEndReachedThreshold={0.3}
        onRefresh={() => load(0)}
        onEndReached={() => load()}
        renderItem={({ item }) => (
          <OpportunityApplicationCard data={item} language={language} numberOfLines={2} pressCard={open} />
        )}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  search: { backgroundColor: '$backgroundThirdColor' },
});
