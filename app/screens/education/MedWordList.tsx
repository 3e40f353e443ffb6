/*
 * Shows a paged list of words and treats a reply from the server as proof that the member has
 * learned today. Each page passes through load, which asks for the rows, notes the check-in and
 * then hands the rows to the paging hook. The check-in is written to the store at once and read
 * again from the server afterwards, so the screens that use it need not wait for that second
 * reply.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { rowsOf, usePages } from '../../components/List/usePages';
import { MedWordListItem } from '../../components/MedicalEnglish/MedWordListItem';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { useFollowedRecords } from '../../state/followedRecords';
import { getCheckedInInfo, syncCheckedInInfo } from '../../state/medicalEnglish/actions';
import type { MedWord } from '../../state/medicalEnglish/medWord';
import { DEFAULT_TAKE } from '../../state/medicalEnglish/medWordConstants';
import { quietly } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { WordsPlaceholder } from './WordsPlaceholder';

interface Props {
  /** Shows the words of one category in place of those of the day. */
  tId?: string;
  hideRightBtn?: boolean;
  /** Is called when the list has checked the member in. */
  fetchData?: () => void;
}

/**
 * Declared outside the component so that its identity stays the same between renders and the
 * separators are not mounted anew.
 */
const Gap = () => <View style={styles.gap} />;

/** The words themselves. The server takes the first list of a day for the day's check-in. */
function WordList({ tId, hideRightBtn, fetchData }: Props) {
  useTheme();
  const language = useLanguage();
  // The store itself is taken in place of a selector: the check-in is needed only when a reply
  // arrives, and its changes need not render the list again.
  const store = useStore<RootState>();
  const { rows, status, refreshing, pages } = usePages<MedWord>({ pageSize: DEFAULT_TAKE, keepsRows: true });
  useFollowedRecords(pages, 'MedWord');

  // Runs after every page, but goes past the guard only while the store does not yet say that
  // today is done. An unknown status counts as not done.
  const noteCheckIn = () => {
    const { todayStatus, totalDays } = store.getState().medicalEnglish;
    if (todayStatus) return;
    // A known total of 4 becomes 5. An unknown total is left out altogether, because adding 1 to
    // undefined would give NaN.
    store.dispatch(
      syncCheckedInInfo({ ...(totalDays !== undefined && { totalDays: totalDays + 1 }), todayStatus: true }),
    );
    // Loads the check-ins again: the earlier response may be missing, or may still arrive without this day.
    store.dispatch(quietly(getCheckedInInfo()));
    fetchData?.();
  };
  const load = () =>
    pages.start(async (_page, skip) => {
      const reply = await api.getDailyMedWords({ tId, skip, take: DEFAULT_TAKE });
      // Stands after the await, so a request that rejects never counts as a check-in.
      noteCheckIn();
      return rowsOf<MedWord>(reply, 'MedWords');
    });
  useBeforePaint(load, tId);

  // The function changes only with the language or the button setting, so a render for another
  // reason, such as a new page, hands the list the same one.
  const renderWord = useCallback(
    ({ item, index }: { item: MedWord; index: number }) => (
      <MedWordListItem {...item} index={index} language={language} hideRightBtn={hideRightBtn} style={styles.word} />
    ),
    [language, hideRightBtn],
  );
  // While there are no rows yet, refreshing is passed as false, so the refresh sign belongs to
  // reloads of a list that already shows words.
  return (
    <CustomFlatList
      data={rows}
      status={status}
      refreshing={refreshing && Boolean(rows?.length)}
      skeleton={<WordsPlaceholder />}
      onRefresh={load}
      onEndReached={pages.more}
      keyExtractor={({ kqvId }) => kqvId}
      ItemSeparatorComponent={Gap}
      renderItem={renderWord}
    />
  );
}

/** Words to learn. */
function MedWordList(params: Props) {
  useTheme();
  useLanguage();
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('medWord.word_list')} />
      <WordList {...params} />
    </View>
  );
}

export default withNoInternet(MedWordList);

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  gap: { height: 8 },
  word: { padding: 16, backgroundColor: '$backgroundThirdColor' },
});
