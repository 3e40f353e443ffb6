import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Predictions, predictionText } from '../../components/GlobalSearch/Predictions';
import { usePredictions } from '../../components/GlobalSearch/usePredictions';
import { NoNetWork } from '../../components/NoNetWork';
import { Pager } from '../../components/ScrollableTabView/Pager';
import { ScrollableTabBarView } from '../../components/ScrollableTabView/ScrollableTabBarView';
import { SearchInput } from '../../components/Search/SearchInput';
import { isWorthSearching } from '../../components/Search/useSearchKit';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScenes, popScene } from '../../navigations/navigation';
import { usePlacedState } from '../../navigations/usePlace';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { saveLocalSearch } from '../../state/accounts/actions';
import type { RootState } from '../../state/rootReducer';
import { clearSearchData } from '../../state/search/actions';
import { SearchPreditionType } from '../../state/search/searchTypes';
import { getConnectState } from '../../state/settings/selectors';
import { displayError } from '../../state/shell/toastSlice';
import { adaptStyles } from '../../theme/adaptStyles';
import { unreachable } from '../../theme/covered';
import { FontStyles } from '../../theme/fonts';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { TYPING_PAUSE } from '../../utils/useLater';
import AllTypeList from './AllTypeList';
import { publicListTypes, type ResultType, titleOf } from './listTypes';
import OtherTypeList from './OtherTypeList';
import UserList from './UserList';

const BANNER_DURATION = 5000;

const predictionKinds: Partial<Record<ResultType, string>> = SearchPreditionType;

/** Back to where the search was opened, past the screen on which it began. */
const leave = () => popScene(openScenes().at(-2) === 'globalSearch' ? 2 : 1);

/** What a search found: an overview, and a tab for each kind. */
export default function SearchResults({ st }: { st: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const isConnected = useSelector(getConnectState);
  const isClearData = useSelector((state: RootState) => state.search.isClearData);
  const [searchValue, setSearchValue] = usePlacedState('term', st);
  const [text, setText] = useState(searchValue);
  const [placeholder, setPlaceholder] = useState<string>();
  const [type, setType] = usePlacedState<ResultType>('tab', 'Common');
  /** A tab searches once it is first shown. */
  const [shownTypes, setShownTypes] = useState<readonly ResultType[]>([type]);
  const { keyWord, predictions, ask, askAfterPause, hide } = usePredictions(TYPING_PAUSE);

  const kind = predictionKinds[type];
  const changeText = (next: string) => {
    setText(next);
    askAfterPause(kind ? next : '', kind);
  };
  const search = (next: string, typed = next) => {
    hide();
    setText(next);
    if (next === searchValue) return;
    setSearchValue(next);
    setPlaceholder(typed);
    setShownTypes([type]);
    dispatch(saveLocalSearch(typed));
    dispatch(clearSearchData(!isClearData));
  };
  const submit = () => {
    if (!isConnected) dispatch(displayError(<NoNetWork />, BANNER_DURATION));
    const next = text.trim();
    if (next && isWorthSearching(next)) search(next, text);
    else hide();
  };

  const showType = useCallback(
    (next: ResultType) => {
      setType(next);
      setShownTypes((shown) => (shown.includes(next) ? shown : [...shown, next]));
    },
    [setType],
  );
  const pressTab = ({ i }: { i: number }) => {
    showType(publicListTypes[i]);
    analytics.onWrapperAttrEvent('tap_search_result_tab', publicListTypes[i]);
  };

  const pageOf = (page: ResultType) => {
    if (!shownTypes.includes(page)) return null;
    const props = { searchValue, language };
    if (page === 'Common') return <AllTypeList {...props} switchTabView={showType} />;
    return page === 'User' ? <UserList {...props} /> : <OtherTypeList {...props} type={page} />;
  };
  return (
    <View style={styles.screen}>
      <SearchInput
        autoFocus={false}
        value={text}
        searchplaceholder={placeholder ?? strings('feeds.global_search')}
        searchBarContainer={adaptStyles.navWrap}
        showNavBarShadow={false}
        inputTestID="global_search_result_input"
        onChangeText={changeText}
        onFocus={() => void ask(kind ? text.trim() : '', kind)}
        onSubmitEditing={submit}
        onBtnPress={predictions.length ? hide : leave}
      />
      <View style={styles.body}>
        {predictions.length > 0 && (
          <View style={styles.proposals}>
            <Predictions
              predictions={predictions}
              keyWord={keyWord}
              onItemPress={(prediction) => search(predictionText(prediction))}
            />
          </View>
        )}
        <View style={styles.body} {...(predictions.length > 0 && unreachable)}>
          <ScrollableTabBarView
            data={publicListTypes.map((tab) => ({ kqvId: tab, Title: { [language]: titleOf(tab) } }))}
            language={language}
            showAll={false}
            index={publicListTypes.indexOf(type)}
            changeTab={pressTab}
            tabBarStyle={styles.tabs}
            inactiveTextColor={styleVariable('$grayDarkFont3')}
            activeTextColor={styleVariable('$fontColor2')}
            activeTabTextStyle={styles.activeTab}
          />
          <Pager locked page={publicListTypes.indexOf(type)} onChangePage={(page) => showType(publicListTypes[page])}>
            {publicListTypes.map((page) => (
              <View key={page} style={styles.body}>
                {pageOf(page)}
              </View>
            ))}
          </Pager>
        </View>
      </View>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  body: { flex: 1 },
  proposals: { ...StyleSheet.absoluteFill, zIndex: 1 },
  tabs: { borderBottomWidth: 0.5, borderBottomColor: '$borderColor', backgroundColor: '$backgroundThirdColor' },
  activeTab: FontStyles.style.bold,
});
