import { useEffect, useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { SearchInput } from '../../components/Search/SearchInput';
import { HistoryList } from '../../components/UpToDate/HistoryList';
import { ManualLoginModal } from '../../components/UpToDate/ManualLoginModal';
import { PreCheckLogin } from '../../components/UpToDate/PreCheckLogin';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { getStatusBarHeight } from '../../platform/screen';
import { strings } from '../../services/translations';
import { delSearchHistory, getSearchHistory } from '../../state/accounts/actions';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { LoginTip } from './LoginTip';
import { UpToDateFeatures } from './UpToDateFeatures';

/** The tab of the clinical reference: a search, what was searched for earlier, and the ways to its other pages. */
export default function UpToDate() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const request = useStoreRequests();
  const history = useSelector(({ users }: RootState) => users.updHistory);
  const isLogin = useSelector(({ uptodate }: RootState) => uptodate.isLogin);
  const [searchTerm, setSearchTerm] = useState('');
  const [isModalVisible, setModalVisible] = useState(false);

  useEffect(() => request(getSearchHistory()), [request]);

  const search = (text: string) => {
    const term = text.trim();
    setSearchTerm(term ? '' : text);
    if (!term) return;
    Keyboard.dismiss();
    openScene('updSearch', { searchTerm: term });
  };
  return (
    <View style={styles.screen} onStartShouldSetResponder={() => true} onResponderRelease={Keyboard.dismiss}>
      <PressableOpacity testID="upd_my_study" style={styles.study} onPress={() => openScene('myStudy')}>
        <Picture source={Images.uptodate.my_study_entry} style={styles.studyIcon} />
        <Text style={styles.studyText}>{strings('control.my_study')}</Text>
      </PressableOpacity>
      <Text accessibilityRole="header" style={styles.title}>
        {strings('upd.search')}
      </Text>
      <LoginTip openLogin={() => setModalVisible(true)} />
      <SearchInput
        autoFocus={false}
        hasSearchIcon={false}
        showNavBarShadow={false}
        inputRightSearchIcon
        inputTestID="upToDate_search_bar_input"
        iconTestID="upToDate_search_bar_button"
        value={searchTerm}
        enablesReturnKeyAutomatically
        submitBehavior={searchTerm ? 'blurAndSubmit' : 'submit'}
        onChangeText={setSearchTerm}
        onSubmitEditing={({ nativeEvent }) => {
          if (nativeEvent.text.trim()) search(nativeEvent.text);
          else setSearchTerm('');
        }}
        pressRightIcon={() => search(searchTerm)}
      />
      <UpToDateFeatures />
      <HistoryList history={history} search={search} deleteHistory={(which) => dispatch(delSearchHistory(which))} />
      {!isLogin && <PreCheckLogin />}
      <ManualLoginModal visible={isModalVisible} onEnd={() => setModalVisible(false)} />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, paddingTop: getStatusBarHeight(true) + 14, backgroundColor: '$backgroundThirdColor' },
  study: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    height: 36,
    paddingLeft: 12,
    paddingRight: 16,
    borderTopLeftRadius: 18,
    borderBottomLeftRadius: 18,
    backgroundColor: '$backgroundColor',
  },
  studyIcon: { width: 18, height: 18, marginRight: 6 },
  studyText: { fontSize: 14, color: '$themeColor' },
  title: {
    marginTop: 20,
    marginBottom: 14,
    marginHorizontal: 16,
    fontSize: 24,
    lineHeight: 32,
    ...FontStyles.style.bold,
    color: '#2E9E5B',
  },
});
