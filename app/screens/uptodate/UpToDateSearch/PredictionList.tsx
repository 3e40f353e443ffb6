/*
 * Lists what a search finds for one audience, page by page. A new term clears the list or starts
 * it over; `findArticles` fills the pages, and `useListEnd` asks for more near the end of the
 * list. The first hits among all articles are told to the parent, and a tapped result opens in the
 * `updDetail` scene.
 */
import { Keyboard } from 'react-native';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { Predictions } from '../../../components/GlobalSearch/Predictions';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { useListEnd } from '../../../components/List/useListEnd';
import { usePages } from '../../../components/List/usePages';
import { LoadingView } from '../../../components/LoadingView';
import type { TabPageProps } from '../../../components/ScrollableTabView/TabViewNavbar';
import { readPage } from '../../../components/UpToDate/readPage';
import {
  type Audience,
  cleanedTerm,
  findArticles,
  RESULTS_PER_PAGE,
  type SiteResult,
} from '../../../components/UpToDate/siteSearch';
import { useScene } from '../../../navigations/useScene';
import { Language } from '../../../services/constants/locale';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { search_domain } from '../../../state/uptodate/utdConstants';
import { createStyles } from '../../../theme/styleSheet';
import { build } from '../../../utils/buildAddress';
import { useBeforePaint } from '../../../utils/useBeforePaint';

interface Search {
  term: string;
  audience: Audience;
  /** The term has found something among all articles. */
  onFound: (term: string) => void;
}

const { LOADING, FAILED } = LIST_PAGE_STATUS;

/** What the clinical reference has on a term, for one audience. */
export function PredictionList({ data, language = Language.EN }: TabPageProps<Search>) {
  const { term, audience, onFound } = data;
  const { rows, status, pages } = usePages<SiteResult>({ pageSize: RESULTS_PER_PAGE });
  const scene = useScene();

  useBeforePaint(() => {
    const cleaned = cleanedTerm(term);
    if (!cleaned) return pages.clear();
    pages.start(async (_, held) => {
      const found = await findArticles(cleaned, audience, language, held);
      // The tabs share a term and each can load several pages. Only the `ALL` tab reports, only
      // while nothing is held yet and only with hits, so paging does not report the term again.
      // The term goes out as given, not as cleaned.
      if (audience === 'ALL' && !held && found.length) onFound(term);
      return found;
    });
  }, term);
  const endProps = useListEnd({}, { rows, status, threshold: 0.1, more: pages.more });

  const open = ({ url }: SiteResult) => {
    Keyboard.dismiss();
    if (!url) return;
    // The first `%7E` becomes a plain tilde again: an address ending in `/a%7Eb` is opened as
    // `/a~b`.
    const address = build({ base: search_domain, path: url }).replace('%7E', '~');
    scene.open('updDetail', { url: address });
    readPage(address);
  };
  // The loading view is for an empty list alone; while further pages load, the rows stay.
  if (!rows?.length && status === LOADING) return <LoadingView containerStyle={styles.loading} />;
  // After a failure the empty notice is left out, since nothing is known about the results; the
  // footer gets the status and `pages.more` to try again.
  return (
    <Predictions
      predictions={rows ?? []}
      keyWord={term.trim()}
      showSearchIcon={false}
      itemStyle={styles.row}
      onItemPress={open}
      {...endProps}
      ListEmptyComponent={status === FAILED ? null : <EmptyWithoutButton />}
      ListFooterComponent={<ListFooterComponent status={status} dataList={rows} onRefresh={pages.more} />}
    />
  );
}

const styles = createStyles({
  loading: { backgroundColor: '$backgroundThirdColor' },
  row: { minHeight: 40 },
});
