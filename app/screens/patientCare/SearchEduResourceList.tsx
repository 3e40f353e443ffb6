/*
 * Searches one kind of patient material, articles or videos, and lists what it finds page by page.
 * Submitting the input starts a paged load whose loader calls the endpoint that fits the kind; the
 * same paging object then serves refreshing and scrolling to the end. Rows are drawn by the
 * renderer for that kind and target.
 */
import { View } from 'react-native';
import { usePages, rowsOf } from '../../components/List/usePages';
import { EduSeparator } from '../../components/PatientCare/EduResourceRow';
import { eduKeyOf, type EduResource, isVideoKind, useEduRows } from '../../components/PatientCare/useEduRows';
import { SearchInput } from '../../components/Search/SearchInput';
import { SearchResultList } from '../../components/Search/SearchResultList';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { popScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { DEFAULT_TAKE, ROWS_THAT_NEED_NO_END } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { SearchEduResourceParams } from '../../state/patientCare/sceneParams';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';

/** Finds articles or videos for patients by their titles. */
export default function SearchEduResourceList({ code, ...target }: SearchEduResourceParams) {
  // Everything in the scene's parameters apart from code is the target that the row renderer
  // needs.
  useTheme();
  useLanguage();
  // The page size here and the take in the query below are the same constant and must stay equal,
  // or the paging would misjudge what a full page is.
  const { rows, status, pages } = usePages<EduResource>({ pageSize: DEFAULT_TAKE });
  const renderItem = useEduRows(code, target);

  const search = (text: string) => {
    // The loader below closes over this trimmed text, so a later page asks for the words that were
    // submitted, whatever has been typed into the input since.
    const st = text.trim();
    pages.start(async (_, skip) => {
      const query = { st, skip, take: DEFAULT_TAKE };
      // The two endpoints answer with their rows under different keys, and videos need an extra
      // flag in the query. The kind therefore decides the call and the key together.
      return isVideoKind(code)
        ? rowsOf(await api.getCoursesForWmp({ ...query, pr: true }), 'Courses')
        : rowsOf(await api.getFeedItemsByTagIdsForWmp(query), 'Feeditems');
    });
  };
  return (
    <View style={styles.page}>
      <SearchInput
        inputTestID="edu_search"
        searchplaceholder={strings('patient.search_patient_edu')}
        searchBarContainer={adaptStyles.navWrap}
        onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
        onBtnPress={popScene}
      />
      <SearchResultList
        data={rows}
        status={status}
        keyExtractor={eduKeyOf}
        renderItem={renderItem}
        ItemSeparatorComponent={EduSeparator}
        onRefresh={pages.restart}
        onEndReached={pages.more}
        hideFooter={(rows?.length ?? 0) <= ROWS_THAT_NEED_NO_END}
        style={styles.list}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  list: { backgroundColor: '$backgroundThirdColor' },
});
