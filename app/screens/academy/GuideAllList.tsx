/*
 * Shows the departments as a two-column grid of cards, each opening the list of its guidelines.
 * The departments themselves live in the store under academy.guideGrids, while the screen keeps
 * just the outcome of its latest read. Load dispatches the read and notes that outcome; it runs on
 * mount, is handed to useReconnected, and serves as the retry of the failure footer. Stored
 * departments take precedence over the outcome, so a failed read is visible only when there is
 * nothing to show. Before a first outcome the area under the bar stays blank.
 */
import { useEffect, useState } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { bannerPicture } from '../../components/Banner/bannerPicture';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { getGuideGrids } from '../../state/academy/actions';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { ask, type Outcome } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useReconnected } from '../../utils/useReconnected';

interface SectionCardProps {
  /**
   * The key of the card is the section's own kqvId, whereas the scene it opens gets the TagId from
   * RouteData.
   */
  section: SpotEvent;
  index: number;
  language: Language;
}

/** A department, which opens its guidelines. */
function SectionCard({ section, index, language }: SectionCardProps) {
  // Two cards share a row: 43 is the padding of 16 on both sides plus 11 between the cards. At a
  // width of 375 each is (375 - 43) / 2 = 166 wide, and 166 + 11 + 166 + 32 fills the screen
  // again. Change it together with padding and rowGap in the styles.
  const { width } = useWindowDimensions();
  const title = inEitherLanguage(section.Title, language);
  // Without a tag in text form a press does nothing, since the list could not tell which
  // department to read. The title goes along in the language of this moment.
  const open = () => {
    const kqvId = section.RouteData?.TagId;
    if (typeof kqvId === 'string') openScene('guideItemList', { title, kqvId, language });
  };
  return (
    <PressableOpacity
      testID={`clinical_guidelines_${index}`}
      style={[styles.card, { width: (width - 43) / 2 }]}
      onPress={open}
    >
      <Picture source={bannerPicture(section, language)} style={styles.icon} />
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </PressableOpacity>
  );
}

/**
 * Empty entries are skipped but still counted, so the index in a testID is the place in data, not
 * among the visible cards.
 */
const GuideCardList = ({ data, language }: { data: readonly SpotEvent[]; language: Language }) => (
  <ScrollView contentContainerStyle={styles.cards}>
    {data.map(
      (section, index) =>
        section && <SectionCard key={section.kqvId} section={section} index={index} language={language} />,
    )}
  </ScrollView>
);

/** The departments that have guidelines. */
function GuideAllList() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const sections = useSelector(({ academy }: RootState) => academy.guideGrids);
  // Undefined until the first read has ended, which keeps an unfinished read from passing for an
  // empty list.
  const [outcome, setOutcome] = useState<Outcome>();
  // The void makes load return undefined. The effect below uses load directly, and React would
  // take a returned promise for a cleanup function.
  const load = () => void ask(dispatch, getGuideGrids()).then(setOutcome);
  useEffect(load, [dispatch]);
  useReconnected(load);
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={strings('academy.clinical_practice_guidelines')}
        imageSourceRight={Images.nav.searchIcon}
        rightLabel={strings('common.search')}
        onPressRight={() => openScene('guideSearch')}
      />
      {sections.length ? (
        <GuideCardList data={sections} language={language} />
      ) : (
        <>
          {outcome === 'done' && <EmptyWithoutButton />}
          {outcome === 'failed' && <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={load} />}
        </>
      )}
    </View>
  );
}

export default withNoInternet(GuideAllList);

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', padding: 16, rowGap: 11 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: '$backgroundThirdColor',
  },
  icon: { width: 36, height: 36 },
  title: { flex: 1, marginLeft: 10, fontSize: 14, lineHeight: 19, color: '$fontColor2' },
});
