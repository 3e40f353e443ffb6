/*
 * Stacks the modules above the news: banners, grid, academy, broadcasts and topics, closed by the
 * title of the news. The first three get only the language, while broadcasts and topics get their
 * entries from here, together with a title and a way to the full list. The same store values are
 * handed to the boundary around each module. The height of the whole stack is reported through
 * onLayout, and it changes as modules fill.
 */
import { memo } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { Placeholder, PlaceholderBlock, PlaceholderLine } from '../../../components/CustomPlaceholder/Placeholder';
import { RowBoundary } from '../../../components/List/RowBoundary';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { AcademyTopics } from './AcademyTopics';
import { BroadCastModule } from './BroadCastModule';
import { FeedAcademy } from './FeedAcademy';
import { FeedBannerView } from './FeedBannerView';
import { HomeGridView } from './HomeGridView';

/**
 * Both openers stand outside the component, so the modules get the same function at each render.
 */
const openBroadCasts = () => openScene('broadCastList');
const openTopics = () => openScene('topicList');

interface Props {
  language: Language;
  /** Tells how high the modules are. */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** What stands above the items of the home feed. Each module shows as soon as it has something to show. */
export const FeedListHeader = memo(function FeedListHeader({ language, onLayout }: Props) {
  useTheme();
  // This selects the whole academy state, so a change to any field of it renders the header again.
  const { broadCastCourses, loadingBroadCast, academyTopics, loadingTopic } = useSelector(
    ({ academy }: RootState) => academy,
  );
  // The next three values are read only for the boundaries.
  const banners = useSelector(({ feeds }: RootState) => feeds.homeFeedBanner);
  const homeGrid = useSelector(({ feeds }: RootState) => feeds.homeGrid);
  const homePageAcademy = useSelector(({ feeds }: RootState) => feeds.homePageAcademy);
  return (
    <View style={styles.modules} onLayout={onLayout}>
      <RowBoundary item={banners}>
        <FeedBannerView language={language} />
      </RowBoundary>
      <RowBoundary item={homeGrid}>
        <HomeGridView language={language} />
      </RowBoundary>
      <RowBoundary item={homePageAcademy}>
        <FeedAcademy language={language} />
      </RowBoundary>
      {!broadCastCourses.length && loadingBroadCast && <ModulePlaceholder height={123} />}
      <RowBoundary item={broadCastCourses}>
        <BroadCastModule
          data={broadCastCourses}
          language={language}
          title={strings('academy.live_broad_cast')}
          seeMore={openBroadCasts}
        />
      </RowBoundary>
      {!academyTopics.length && loadingTopic && <ModulePlaceholder height={198} />}
      <RowBoundary item={academyTopics}>
        <AcademyTopics data={academyTopics} language={language} title={strings('feeds.topics')} seeMore={openTopics} />
      </RowBoundary>
      <CustomModuleHeader title={strings('feeds.newsHome')} containerStyle={styles.newsTitle} />
    </View>
  );
});

/**
 * Stands in for a module that is still loading and has no entries yet; with entries present, a
 * further load does not bring it back. The styles add 54 above the block: 20 of padding, a margin
 * of 3, a line of 16 and a margin of 15. The height given is therefore that of the content without
 * its title.
 */
const ModulePlaceholder = ({ height }: { height: number }) => (
  <Placeholder
    animate="fade"
    style={styles.placeholder}
    shapes={
      <>
        <PlaceholderLine width={96} height={16} style={styles.placeholderTitle} />
        <PlaceholderBlock height={height} />
      </>
    }
  />
);

const styles = createStyles({
  modules: { backgroundColor: '$backgroundThirdColor' },
  newsTitle: { paddingTop: 24, paddingHorizontal: 16 },
  placeholder: { paddingTop: 20, paddingHorizontal: 16 },
  placeholderTitle: { marginTop: 3, marginBottom: 15 },
});
