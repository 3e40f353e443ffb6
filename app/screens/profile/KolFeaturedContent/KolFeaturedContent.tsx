/*
 * Shows the featured content of one expert, with a tab for each kind that exists. A single request
 * returns flags, the flags filter the table of kinds, and the selected index picks the list
 * component to mount. That list then requests its own rows by mId. As long as no tab can be
 * selected, the page shows a loading view, a failure with a retry, or an empty notice instead.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { OpportunityListTab } from '../../../components/Control/OpportunityListTab';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { usePlacedState } from '../../../navigations/usePlace';
import { api } from '../../../services/api';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { refreshFeaturedData } from '../../../state/kol/actions';
import { NAV_BAR_HEIGHT } from '../../../theme/adaptStyles';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { FeaturedArticles, FeaturedCourses, FeaturedGuides } from './FeaturedList';

/**
 * The order here is the order of the tabs. Names are functions because this table is built once
 * when the module loads, while the text has to be looked up at each render to follow the language.
 * With "as const" the flags stay literal types, so they can index the response.
 */
const kinds = [
  { flag: 'ExistArticle', name: () => strings('me.article'), List: FeaturedArticles },
  { flag: 'ExistCourse', name: () => strings('control.courseBook'), List: FeaturedCourses },
  { flag: 'ExistGuide', name: () => strings('profile.handout'), List: FeaturedGuides },
] as const;

/** What is featured of an expert: articles, courses and handouts, as far as there are any. */
function KolFeaturedContent({ mId }: { mId: string }) {
  // The results of these two hooks are not needed. The calls make this component render again when
  // the theme or the language changes, so that the texts are looked up anew.
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const [selectedIndex, setSelectedIndex] = usePlacedState('tab', 0);
  const { data, loading, error, run } = useApiRequest(() => api.existFeaturedItems({ mId }), mId);
  // The selected index counts within this filtered list, not within kinds. If there are courses
  // and guides but no articles, index 0 means courses and index 1 guides.
  const shown = kinds.filter(({ flag }) => data?.[flag]);
  // Yields undefined when there is no data yet or the index lies beyond the tabs, for example
  // index 2 with two tabs. The page then takes the path without a selection instead of failing.
  const selected = shown.at(selectedIndex);

  // The refresh is dispatched while the former list is still mounted. The index change then mounts
  // the new list, which sends its own request, so that request comes after the refresh.
  const select = (index: number) => {
    dispatch(refreshFeaturedData());
    setSelectedIndex(index);
  };
  // A selection is checked before loading and error, so tabs that can be shown are not replaced by
  // a spinner or a failure while their data is there.
  const content = () => {
    if (selected) {
      // Needs the capital letter, since JSX takes a lowercase tag for a built-in element rather
      // than a variable.
      const { List } = selected;
      return (
        <>
          <View style={styles.banner}>
            <Picture source={Images.kol.expert} contentFit="cover" style={StyleSheet.absoluteFill} />
            <Text accessibilityRole="header" style={styles.title}>
              {strings('feeds.featured')}
            </Text>
          </View>
          <OpportunityListTab
            values={shown.map(({ name }) => name())}
            selectedIndex={selectedIndex}
            onTabPress={select}
          />
          <List key={selectedIndex} mId={mId} />
        </>
      );
    }
    if (loading) return <LoadingView />;
    if (error) return <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={run} />;
    // Reached when the request has ended without an error and none of the flags is set.
    return <EmptyWithoutButton title={strings('feeds.no_content')} desc={strings('feeds.deleted')} />;
  };

  // The bar floats over the content so that the banner picture can run up behind it, with a white
  // back arrow. Without a banner the content is padded by the height of the bar, otherwise its top
  // would lie beneath it.
  return (
    <View style={styles.page}>
      <CommonNavBar
        noTintColor
        showShadowStyle={false}
        imageSource={selected ? Images.nav.back_white : Images.nav.back}
        containerStyle={styles.bar}
      />
      <View style={[styles.content, !selected && styles.belowBar]}>{content()}</View>
    </View>
  );
}

export default withNoInternet(KolFeaturedContent);

/**
 * The banner adds 92 to the height of the bar and aligns its title to the bottom, which leaves the
 * title room below the floating bar.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { flex: 1 },
  belowBar: { paddingTop: NAV_BAR_HEIGHT, backgroundColor: '$backgroundThirdColor' },
  bar: { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: 'transparent' },
  banner: { justifyContent: 'flex-end', height: NAV_BAR_HEIGHT + 92, padding: 20 },
  title: { ...FontStyles.style.bold, fontSize: 26, lineHeight: 34, color: ThemeColors.white },
});
