import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { GlobalSearchEmpty } from '../../components/Empty/GlobalSearchEmpty';
import { GlobalItemPlaceholder } from '../../components/GlobalSearch/GlobalItemPlaceholder';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import { Refresh } from '../../components/List/Refresh';
import { usePages } from '../../components/List/usePages';
import { withNoInternet } from '../../hoc/withNoInternet';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { followRecords } from '../../state/followedRecords';
import { GlobalSearchDataArr } from '../../state/search/searchTypes';
import { commonStyles } from '../../theme/commonStyles';
import { useReconnected } from '../../utils/useReconnected';
import { FoundBlock, type FoundSection, foundIn, isKnown } from './FoundBlock';
import type { FoundType, ResultPageProps } from './listTypes';
import { searchFor } from './searchFor';
import { useEachSearch } from './useEachSearch';

/** One more than a block shows: it tells whether there is more. */
const TAKE = 4;
const FOLLOWED = ['FeedItem', 'Opportunity', 'Course'] as const;

interface Props extends ResultPageProps {
  /** Shows the tab of that kind. */
  switchTabView: (type: FoundType) => void;
}

/** Everything that the search found, a block for each kind. */
function AllTypeList({ searchValue, language, switchTabView }: Props) {
  const {
    rows: sections = [],
    status,
    refreshing,
    pages,
  } = usePages<FoundSection>({
    pageSize: Infinity,
    keepsRows: true,
  });
  const scroller = useRef<ScrollView>(null);

  const load = () =>
    pages.start(async () => {
      const reply = await searchFor({ st: searchValue, skip: 0, take: TAKE });
      return Object.entries(reply)
        .map(([key, section]) => ({ ...section, key }))
        .filter(isKnown);
    });
  useEachSearch(searchValue, () => {
    pages.clear();
    load();
    scroller.current?.scrollTo({ y: 0 });
  });

  useReconnected(load);
  useEffect(() => {
    const stops = FOLLOWED.map((kind) =>
      followRecords<never>(kind, (mirror) =>
        pages.edit((held) =>
          held.map((section) => {
            const found = section.key === kind && foundIn(section);
            return found ? { ...section, [GlobalSearchDataArr[kind]]: mirror(found) } : section;
          }),
        ),
      ),
    );
    return () => stops.forEach((stop) => stop());
  }, [pages]);

  const isEmpty = sections.every((section) => foundIn(section)?.length === 0);
  return (
    <ScrollView
      ref={scroller}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      contentContainerStyle={commonStyles.flexGrow1}
      refreshControl={<Refresh refreshing={refreshing && !isEmpty} onRefresh={load} />}
    >
      {sections.map((section) => (
        <FoundBlock
          key={section.key}
          section={section}
          language={language}
          searchValue={searchValue}
          onPressMore={switchTabView}
        />
      ))}
      {isEmpty &&
        (status === LIST_PAGE_STATUS.LOADING ? (
          <GlobalItemPlaceholder itemCount={8} animate="fade" />
        ) : status === LIST_PAGE_STATUS.FAILED ? (
          <ListFooterComponent status={status} onRefresh={load} />
        ) : (
          <GlobalSearchEmpty />
        ))}
    </ScrollView>
  );
}

export default withNoInternet(AllTypeList);
