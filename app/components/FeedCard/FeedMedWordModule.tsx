import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { getMedWordModule } from '../../state/feeds/actions';
import type { MedWord } from '../../state/medicalEnglish/medWord';
import type { RootState } from '../../state/rootReducer';
import { onSignOut } from '../../state/signOut';
import { createStyles } from '../../theme/styleSheet';
import { HorizontalList } from '../List/HorizontalList';
import { CustomModuleHeader } from '../ModuleHeader/CustomModuleHeader';
import { FeedMedWordModuleCard } from './FeedMedWordModuleCard';

interface Props {
  /** Another time loads other words. */
  refreshTime?: number;
  style?: StyleProp<ViewStyle>;
}

/** Rows leave and enter the list as the member scrolls; the words stay until the next refresh. */
let loadedAt: number | undefined;
onSignOut(() => {
  loadedAt = undefined;
});

const renderWord = ({ item, index }: { item: MedWord; index: number }) => (
  <FeedMedWordModuleCard data={item} index={index} />
);

const openAllWords = () => {
  openScene('medicalEnglish');
  analytics.onEvent('num_feed_med_word_module_more');
};

/** The row of medical English words between the items of the home feed. */
export function FeedMedWordModule({ refreshTime, style }: Props) {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const words = useSelector(({ feeds }: RootState) => feeds.feedMedWordList);
  const isEmpty = !words.length;
  useEffect(() => {
    if (isEmpty) dispatch(getMedWordModule());
    else if (refreshTime !== loadedAt) dispatch(getMedWordModule({ rf: true }));
    loadedAt = refreshTime;
    // oxlint-disable-next-line react/exhaustive-deps -- only a refresh loads other words
  }, [refreshTime, dispatch]);

  if (isEmpty) return null;
  return (
    <View style={[styles.module, style]}>
      <CustomModuleHeader
        title={strings('feeds.quill_english')}
        containerStyle={styles.header}
        testID="feed_med_word_more"
        onPressMore={openAllWords}
      />
      <HorizontalList data={words} renderItem={renderWord} listStyle={styles.words} />
    </View>
  );
}

const styles = createStyles({
  module: { marginBottom: '$grid', paddingTop: 16, backgroundColor: '$backgroundThirdColor' },
  header: { marginBottom: 12, paddingHorizontal: 16 },
  // The cards have room of their own on either side.
  words: { paddingLeft: 10, paddingRight: 10 },
});
