/*
 * Runs a page of tabs above one list, where the tabs share a single set of rows in the store.
 * Choosing a tab, or pulling to refresh, calls load for the first rows and loadMore for the rest
 * of the page; reaching the end calls load alone. Because the store may still hold another tab's
 * rows, isNew hides them behind the loading state until a load has ended. The parent owns the data
 * and the status and feeds them back as props.
 */
import { type ReactElement, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { OpportunityListTab } from '../../../components/Control/OpportunityListTab';
import { CommonNavBar, type CommonNavBarProps } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../../services/constants/lists';
import { DefaultTake as take } from '../../../state/opportunity/opportunityTypes';
import type { Paging } from '../../../state/paging';
import { commonStyles } from '../../../theme/commonStyles';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useStaysCurrent } from '../../../utils/useReconnected';
import { OpportunityListContainer } from './OpportunityListContainer';

interface Props<Row, Status extends string> extends Pick<
  CommonNavBarProps,
  'title' | 'imageSourceRight' | 'rightLabel' | 'onPressRight' | 'onPressLeft'
> {
  /**
   * An unread number of 0 or undefined becomes null before it reaches the tabs as a badge.
   */
  tabs: readonly { label: string; status: Status; unread?: number }[];
  data: readonly Row[];
  status: ListPageStatus;
  /**
   * The first rows are asked for with a skip of 0. On reaching the end skip is undefined, and the
   * receiver has to work out where to go on.
   */
  load: (query: Paging & { status: Status }) => void;
  /** Loads the other data of the page, together with the first rows. */
  loadMore?: () => void;
  renderItem: (row: Row) => ReactElement;
}

/** Rows of one status at a time. */
export function StatusTabPage<Row extends { kqvId: string }, Status extends string>({
  tabs,
  data,
  status,
  load,
  loadMore,
  renderItem,
  ...bar
}: Props<Row, Status>) {
  useTheme();
  const [selectedIndex, select] = useState(0);
  /** The rows of the selected tab are not loaded yet: the store may still hold those of another tab. */
  const [isNew, setNew] = useState(true);
  // Remembers the loading state of the previous render, so that the end of a load can be told from
  // a status that was never loading.
  const [wasLoading, setWasLoading] = useState(false);
  const isLoading = status === LIST_PAGE_STATUS.LOADING;
  // Setting state while rendering makes React render again at once, before the children, and the
  // comparison stops it from looping. After a change of tab the status may still be idle from the
  // last load, and isNew stays true; it becomes true for LOADING, and only the step from loading
  // to anything else, failure included, clears isNew.
  if (isLoading !== wasLoading) {
    setWasLoading(isLoading);
    if (!isLoading) setNew(false);
  }

  const loadPage = (index: number, skip?: number) => load({ skip, take, status: tabs[index].status });
  const loadFirst = (index: number) => {
    loadPage(index, 0);
    loadMore?.();
  };
  useBeforePaint(() => loadFirst(selectedIndex));
  // Reloads the first rows of the current tab with isNews set. It leaves isNew alone, so rows
  // already shown are not swapped for the placeholder.
  useStaysCurrent(() => {
    load({ skip: 0, take, status: tabs[selectedIndex].status, isNews: true });
    loadMore?.();
  });
  // The index is handed on because selectedIndex still holds the old tab within this call. Setting
  // isNew together with it means that the old rows are never drawn under the new tab.
  const changeTab = (index: number) => {
    select(index);
    setNew(true);
    loadFirst(index);
  };

  return (
    <View style={styles.page}>
      <CommonNavBar {...bar} showShadowStyle={false} />
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={commonStyles.flexGrow1}>
          <OpportunityListTab
            values={tabs.map(({ label }) => label)}
            badges={tabs.map(({ unread }) => unread || null)}
            tabsContainerStyle={commonStyles.flexGrow1}
            tabStyle={styles.tab}
            selectedIndex={selectedIndex}
            onTabPress={changeTab}
          />
        </ScrollView>
      </View>
      <OpportunityListContainer
        data={isNew ? [] : data}
        status={isNew ? LIST_PAGE_STATUS.LOADING : status}
        onRefresh={() => loadFirst(selectedIndex)}
        onEndReached={() => loadPage(selectedIndex)}
        renderItem={renderItem}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  /** At least as wide as its text: five of them share a small phone. */
  tab: { flex: 0, flexGrow: 1, flexShrink: 0, paddingHorizontal: 6 },
});
