/*
 * Searches courses as text is typed and shows the results page by page. Typed text waits for a
 * short pause, is trimmed and becomes `term`, and a search then fills `rows` through `usePages`.
 * Further pages and a pull to refresh go through the same `pages`, so the list has one source of
 * rows and status.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import CourseListItem from '../../components/Course/CourseListItem';
import { usePages } from '../../components/List/usePages';
import { SearchInput } from '../../components/Search/SearchInput';
import { SearchResultList } from '../../components/Search/SearchResultList';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { goBack } from '../../navigations/navigation';
import { api } from '../../services/api';
import { LIST_PAGE_STATUS, LONG_TAKE } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { CourseSummary } from '../../state/academy/courseSummary';
import { useFollowedRecords } from '../../state/followedRecords';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';
import { ShownError } from '../../utils/shownError';
import { useLater } from '../../utils/useLater';

const TYPING_PAUSE = 500;

async function findCourses(st: string, skip: number) {
  // A failed request and an empty reply end the same way, as one error with a translated text. A
  // reply without `Courses` is no error but a page with no rows.
  const reply = await api.getCourses({ st, skip, take: LONG_TAKE }).catch(() => null);
  if (!reply) throw new ShownError(strings('common.fetchError'));
  return reply.Courses ?? [];
}
const keyOf = ({ kqvId }: CourseSummary) => kqvId;

/** Finds courses by their titles, while the member types. */
export default function CourseSearch() {
  useTheme();
  const language = useLanguage();
  const { rows, status, pages } = usePages<CourseSummary>({ pageSize: LONG_TAKE, keepsRows: true });
  // No record type is passed until there are rows.
  useFollowedRecords(pages, rows && 'Course');
  // Undefined means that nothing has been typed yet, and the result list is not drawn at all. Once
  // text has been handled it is a string, even if the field is cleared.
  const [term, setTerm] = useState<string>();
  const later = useLater(TYPING_PAUSE);

  // `areOthers` is true for typed text. A pull passes false when it repeats the current term, and
  // true when the term is empty.
  const search = (st: string, areOthers: boolean) => pages.start((_, skip) => findCourses(st, skip), areOthers);
  const changeText = (text: string) =>
    later(() => {
      // " knee " is searched as "knee". Text of spaces alone empties the term but starts no
      // request.
      const st = text.trim();
      setTerm(st);
      if (st) search(st, true);
    });
  // The function stays the same until the language changes, so a redraw caused by typing does not
  // hand the list a new row renderer.
  const renderRow = useCallback(
    ({ item }: { item: CourseSummary }) => <CourseListItem item={item} language={language} />,
    [language],
  );
  return (
    <View style={styles.screen}>
      <SearchInput
        searchBarContainer={adaptStyles.navWrap}
        inputTestID="course_search_input"
        btnTestID="course_search_cancel"
        searchplaceholder={strings('academy.search_course')}
        onChangeText={changeText}
        searchAgain={changeText}
        onBtnPress={goBack}
      />
      {term !== undefined && (
        <SearchResultList
          data={rows ?? []}
          keyExtractor={keyOf}
          renderItem={renderRow}
          status={status ?? LIST_PAGE_STATUS.FINISH}
          style={styles.list}
          onEndReached={pages.more}
          // Without a text a pull brings all courses.
          onRefresh={() => search(term, !term)}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  list: { backgroundColor: '$backgroundThirdColor' },
});
