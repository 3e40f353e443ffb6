/*
 * Searches guidelines by one text and shows everything found in a single list. A submitted text
 * becomes a fetch function that is given to usePages, which holds the rows and the status that the
 * result list draws. Nothing is requested until a text with more than spaces is submitted.
 */
import { useCallback } from 'react';
import { Keyboard, View } from 'react-native';
import { GuideListItem } from '../../components/Guide/GuideListItem';
import { usePages } from '../../components/List/usePages';
import { SearchInput } from '../../components/Search/SearchInput';
import { SearchResultList } from '../../components/Search/SearchResultList';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { goBack } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { GuideSummary } from '../../state/academy/guideSummary';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';
import { ShownError } from '../../utils/shownError';

/** All that is found, at once. */
async function findGuides(text: string) {
  // The same text goes out as title and as author. A rejected call becomes null here, so a failure
  // and an empty reply take the same path to one translated error.
  const reply = await api.getGuideList({ SearchTermTitle: text, SearchTermSetter: text }).catch(() => null);
  if (!reply) throw new ShownError(strings('common.fetchError'));
  const rows = reply.Guides ?? [];
  // The total equals the number of rows, so there is never a further page to ask for: 7 guidelines
  // give a total of 7, and a reply without Guides gives 0.
  return { rows, total: rows.length };
}
const keyOf = ({ kqvId }: GuideSummary) => kqvId;

/** Finds guidelines by title or author, once the member has written what to look for. */
export default function GuideSearch() {
  useTheme();
  const language = useLanguage();
  const { rows, status, pages } = usePages<GuideSummary>();
  const search = (text: string) => {
    // Blank text stops here, before the keyboard closes or the shown results are touched. The
    // trimmed form serves just this test; the text is sent as written.
    if (!text.trim()) return;
    Keyboard.dismiss();
    // The function given to start closes over this text, so running it again searches for the same
    // words.
    pages.start(() => findGuides(text), true);
  };
  // The function stays the same between renders until the language changes, so rows need not be
  // drawn anew for every other update.
  const renderRow = useCallback(
    ({ item, index }: { item: GuideSummary; index: number }) => (
      <GuideListItem item={item} index={index} language={language} />
    ),
    [language],
  );
  return (
    <View style={styles.screen}>
      <SearchInput
        searchBarContainer={adaptStyles.navWrap}
        inputTestID="guide_search_input"
        btnTestID="guide_search_cancel"
        searchplaceholder={strings('academy.search_guide')}
        onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
        searchAgain={search}
        onBtnPress={goBack}
      />
      <SearchResultList
        data={rows}
        keyExtractor={keyOf}
        renderItem={renderRow}
        status={status}
        style={styles.list}
        onRefresh={pages.restart}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  list: { backgroundColor: '$backgroundThirdColor' },
});
