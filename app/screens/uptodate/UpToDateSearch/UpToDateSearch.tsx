/*
 * Joins a search field, proposed terms and results in tabs by audience. `text` is what the field
 * says and `term` what the results are about: typing changes the first and asks for proposals,
 * while submitting or choosing a proposal sets both. Proposals lie over the results, which stay
 * mounted beneath, so leaving them shows the earlier results again. When a search has hits, the
 * `ALL` tab calls `save`, and the end of that saving, seen in the store, starts the reading time.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { Predictions } from '../../../components/GlobalSearch/Predictions';
import { TabViewNavbar } from '../../../components/ScrollableTabView/TabViewNavbar';
import { SearchInput } from '../../../components/Search/SearchInput';
import type { Audience } from '../../../components/UpToDate/siteSearch';
import { useReadingTime } from '../../../components/UpToDate/useReadingTime';
import { useTheme } from '../../../context/ThemeManager';
import { useScene } from '../../../navigations/useScene';
import type { Language } from '../../../services/constants/locale';
import { getLanguage, strings } from '../../../services/translations';
import { setSearchHistory } from '../../../state/accounts/actions';
import type { RootState } from '../../../state/rootReducer';
import { PRIORITY_TYPE } from '../../../state/uptodate/utdConstants';
import { adaptStyles } from '../../../theme/adaptStyles';
import { createStyles } from '../../../theme/styleSheet';
import { useReconnected } from '../../../utils/useReconnected';
import { PredictionList } from './PredictionList';
import { usePredictedTerms } from './usePredictedTerms';

interface ResultsProps {
  term: string;
  language: Language;
  onFound: (term: string) => void;
}

/** What was found, by the audience that it is for. */
function UTDScrollTab({ term, language, onFound }: ResultsProps) {
  // `text` changes at each keystroke and draws the scene again; the memo keeps the tabs and their
  // `data` the same objects until the term changes.
  const tabs = useMemo(() => {
    const audiences: [Audience, string][] = [
      ['ALL', strings('upd.all')],
      ['ADULT', strings('upd.adult')],
      ['PEDIATRIC', strings('upd.pediatric')],
      ['PATIENT', strings('upd.patient')],
    ];
    return audiences.map(([audience, title]) => ({
      key: PRIORITY_TYPE[audience],
      title,
      testID: `upd_results_${audience}`,
      component: PredictionList,
      data: { term, audience, onFound },
    }));
  }, [term, onFound]);
  return <TabViewNavbar hiddenCommonNav locked types={tabs} language={language} />;
}

/** Searches the clinical reference. The first search that is saved begins the time that counts as reading. */
export default function UpToDateSearch({ searchTerm: given = '' }: { searchTerm?: string }) {
  useTheme();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const scene = useScene();
  const [language] = useState(() => getLanguage() as Language);
  const [text, setText] = useState(given);
  /** What the results are about, while the field may say something else already. */
  const [term, setTerm] = useState(given);
  const { searching, terms, ask, predict, show, leave } = usePredictedTerms();
  const startReading = useReadingTime();
  const isInitial = useRef(true);

  // The effect does nothing on mounting: `Keyboard.dismiss` is returned as its cleanup and runs
  // when the scene is unmounted.
  useEffect(() => Keyboard.dismiss, []);
  useReconnected(() => {
    // Proposals shown without any terms are still awaited or have failed, so they are asked for at
    // once, without the typing pause.
    if (searching && !terms) void ask(text);
  });

  // Must keep its identity, because it is a dependency of the memo in `UTDScrollTab`.
  const save = useCallback((found: string) => void dispatch(setSearchHistory(found)), [dispatch]);
  // An article may be open by the time the search is saved, and a covered scene is not drawn.
  useEffect(() => {
    let wasSaving = false;
    return store.subscribe(() => {
      const { savingUptodateSearch: isSaving } = store.getState().users;
      // Looks for the flag falling from true to false. Readings of false, true, true, false start
      // the time at the fourth; the ref then bars later searches.
      if (wasSaving && !isSaving && isInitial.current) {
        isInitial.current = false;
        startReading();
      }
      wasSaving = isSaving;
    });
    // oxlint-disable-next-line react/exhaustive-deps -- an earlier `startReading` does the same
  }, []);

  const search = (next: string) => {
    setText(next);
    setTerm(next);
    leave();
    Keyboard.dismiss();
  };
  const type = (next: string) => {
    setText(next);
    if (!next.trim()) return leave();
    // Covers the results at once; `predict` waits for a pause in typing, and until its answer the
    // former terms stay.
    show();
    predict(next.trim());
  };
  const cancel = () => {
    Keyboard.dismiss();
    // The first press only takes the proposals away and puts the term back into the field; the
    // next one closes the scene. With `asthma` searched and `asthma ch` typed, the field says
    // `asthma` again.
    if (!searching) return scene.close();
    setText(term);
    leave();
  };
  return (
    <View style={styles.screen}>
      <SearchInput
        autoFocus={false}
        showNavBarShadow={false}
        enablesReturnKeyAutomatically
        submitBehavior={text ? 'blurAndSubmit' : 'submit'}
        searchBarContainer={adaptStyles.navWrap}
        inputTestID="upd_search_result_input"
        btnTestID="upd_search_cancel"
        value={text}
        onChangeText={type}
        onFocus={() => predict(text)}
        onSubmitEditing={({ nativeEvent }) => {
          // The event holds what was submitted. ` gout ` searches for `gout`; spaces alone empty
          // the field and close the proposals through `type`.
          const next = nativeEvent.text.trim();
          if (next) search(next);
          else type('');
        }}
        onBtnPress={cancel}
      />
      <View style={styles.content}>
        {term !== '' && <UTDScrollTab term={term} language={language} onFound={save} />}
        {searching && (
          <View style={styles.predictions}>
            {terms && (
              <Predictions
                predictions={terms}
                keyWord={text.trim()}
                itemStyle={styles.row}
                onItemPress={search}
                ListEmptyComponent={
                  <EmptyWithoutButton title={strings('upd.no_result')} desc={strings('upd.empty_result')} />
                }
              />
            )}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  content: { flex: 1 },
  predictions: { position: 'absolute', inset: 0, backgroundColor: '$backgroundThirdColor' },
  row: { height: 40 },
});
