import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { HotTopics } from '../../components/GlobalSearch/HotTopics';
import { Predictions, predictionText } from '../../components/GlobalSearch/Predictions';
import { SearchHistory } from '../../components/GlobalSearch/SearchHistory';
import { usePredictions } from '../../components/GlobalSearch/usePredictions';
import { SearchInput } from '../../components/Search/SearchInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene, popScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { saveLocalSearch } from '../../state/accounts/actions';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';

const TYPING_PAUSE = 300;

/** Where a search begins: recommended topics, earlier searches, and proposals while the member types. */
function GlobalSearch() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  /** "Cancel" first ends the typing, and only then leaves. */
  const [isTyping, setTyping] = useState(false);
  const { keyWord, predictions, askAfterPause, hide } = usePredictions(TYPING_PAUSE);
  const typed = text.trim();
  const foundNothing = keyWord === typed && !predictions.length;

  const changeText = (next: string) => {
    setText(next);
    setTyping(Boolean(next.trim()));
    askAfterPause(next);
  };
  const search = (st: string) => {
    if (!st.trim()) return;
    dispatch(saveLocalSearch(st));
    openScene('globalSearchResut', { st });
  };
  const cancel = () => {
    if (!isTyping || foundNothing) {
      popScene();
      return;
    }
    setTyping(false);
    hide();
  };

  return (
    <View style={styles.screen}>
      <SearchInput
        value={text}
        searchplaceholder={strings('feeds.global_search')}
        searchBarContainer={adaptStyles.navWrap}
        inputTestID="global_search_input"
        onChangeText={changeText}
        searchAgain={changeText}
        onSubmitEditing={() => search(text)}
        onBtnPress={cancel}
      />
      <View style={styles.body}>
        <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          <HotTopics language={language} />
          <SearchHistory onPressTerm={search} />
        </ScrollView>
        {isTyping && predictions.length > 0 && (
          <View style={StyleSheet.absoluteFill}>
            <Predictions
              predictions={predictions}
              keyWord={typed}
              onItemPress={(prediction) => search(predictionText(prediction))}
            />
          </View>
        )}
      </View>
    </View>
  );
}

export default withNoInternet(GlobalSearch);

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  body: { flex: 1 },
});
