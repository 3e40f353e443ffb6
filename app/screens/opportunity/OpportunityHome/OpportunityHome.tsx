/*
 * Shows one scrolling list whose rows are articles and whose header carries the search button,
 * banners, entries and recommended opportunities. loadLists starts two separate paged lists, once
 * before the first paint and again on each pull, while the banner rows are handed a new
 * refreshTime on a pull. Pages of articles depend on a tag id that page 1 looks up and a ref keeps
 * for the pages after it. The scroll offset decides whether the navigation bar offers the search
 * in place of the button that has scrolled away.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SearchButton } from '../../../components/Search/SearchButton';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { usePages } from '../../../components/List/usePages';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withImageBanner } from '../../../hoc/withImageBanner';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { FEATURED } from '../../../services/constants/featured';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { FeedEntityType } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { useFollowedRecords } from '../../../state/followedRecords';
import type { OpportunitySummary } from '../../../state/opportunity/opportunitySummary';
import { DefaultTake } from '../../../state/opportunity/opportunityTypes';
import { getProfile } from '../../../state/profile/actions';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { InstitutionalRanking, OpportunityApplyEntry } from './Entries';
import { OpportunityArticleCard } from './OpportunityArticleCard';
import { OpportunityModuleHeader } from './OpportunityModuleHeader';
import { RECOMMENDED, RecommendOpportunity } from './RecommendOpportunity';
import { OpportunityBannerView, RecommendGroupView } from './SpotRows';

/** The name of the tag under which articles on studying elsewhere are published, in either language. */
const ARTICLES_TAG = '进修攻略';
/**
 * The height of the search button, 40, plus its bottom margin, 16, as set in the styles below.
 * Change them together, or the bar takes over the search too early or too late.
 */
const SEARCH_AREA = 56;

/**
 * Both are wrapped once at module level. Wrapping them inside the component would make a new
 * component type on each render, and React would then remount the rows and drop their state.
 */
const Banners = withImageBanner(OpportunityBannerView, FEATURED.OpportunityBanner, 5);
const Groups = withImageBanner(RecommendGroupView, FEATURED.OpportunityGrid, 50);

const openSearch = () => openScene('opportunitySearch');
const openRequest = authDecorator(() => openScene('customOpportunity'));

/** The front page of the opportunities. */
function OpportunityHome() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // Stays undefined until the first pull, so a number here means that the member has refreshed at
  // least once.
  const [refreshTime, setRefreshTime] = useState<number>();
  const featured = usePages<OpportunitySummary>({ keepsRows: true });
  useFollowedRecords(featured.pages, 'Opportunity');
  const articles = usePages<FeedItem>({ pageSize: DefaultTake, keepsRows: true });
  // A ref, since only the loader of articles reads the id: storing it needs no new render, and
  // later pages see what page 1 stored.
  const tagId = useRef<string>(undefined);
  // True from an offset of 56 on: at 55 the bar has no shadow, icon or press handler, at 56 it has
  // all three. Scroll events between two crossings set the same value again, which React drops.
  const [isSearchPassed, setSearchPassed] = useState(false);

  const loadLists = () => {
    // The loader ignores the page and skip it could be given and asks for the same first three, so
    // this list is not meant to be paged further. An answer without opportunities counts as an
    // empty list.
    featured.pages.start(
      async () => (await api.getOpportunityFeed({ skip: 0, take: RECOMMENDED })).Opportunities ?? [],
    );
    articles.pages.start(async (page, skip) => {
      // The id is looked up anew on each page 1, so a refresh also replaces an id kept from
      // before. Further pages save that request.
      if (page === 1) tagId.current = (await api.getTagDetailByName({ tagName: ARTICLES_TAG }))?.kqvId;
      // Without a tag the page is empty, rather than a query sent with no tag to narrow it.
      if (!tagId.current) return [];
      // The take has to stay equal to the pageSize given to usePages above, as the skip of the
      // next page comes from there.
      const query = { tagId: tagId.current, entityType: FeedEntityType.Article, skip, take: DefaultTake };
      return await api.getNewsFeedByTagId(query);
    });
  };
  // The profile is asked for here and not in refresh, so a pull does not load it again.
  useBeforePaint(() => {
    loadLists();
    dispatch(getProfile());
  });
  // The lists are restarted directly, whereas the banner rows are reached only through the changed
  // prop.
  const refresh = () => {
    loadLists();
    setRefreshTime(Date.now());
  };

  // The header belongs to the list, so it scrolls with the articles. Empty views stand in for the
  // skeleton and the empty notice, which leaves the header alone on the page while there are no
  // articles. The recommended section counts as loading as long as its list has no status at all,
  // so it does not vanish before the first request has begun.
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('opportunity.top_title')}
        showShadowStyle={isSearchPassed}
        imageSourceRight={isSearchPassed ? Images.feed.searchIcon : undefined}
        rightLabel={strings('opportunity.search_opportunity')}
        onPressRight={isSearchPassed ? openSearch : undefined}
      />
      <CustomFlatList
        data={articles.rows}
        status={articles.status}
        keyExtractor={({ FeedItemId }) => FeedItemId}
        onEndReachedThreshold={0.1}
        onRefresh={refresh}
        onEndReached={articles.pages.more}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setSearchPassed(nativeEvent.contentOffset.y >= SEARCH_AREA)}
        skeleton={<View />}
        ListEmptyComponent={<View />}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchButton
              placeholder={strings('opportunity.search_opportunity')}
              containerStyle={styles.search}
              onPress={openSearch}
            />
            <Banners language={language} refreshTime={refreshTime} />
            <Groups language={language} refreshTime={refreshTime} />
            <InstitutionalRanking />
            <OpportunityApplyEntry onPress={openRequest} />
            <RecommendOpportunity
              language={language}
              data={featured.rows ?? []}
              loading={!featured.status || featured.status === LIST_PAGE_STATUS.LOADING}
            />
            {Boolean(articles.rows?.length) && (
              <View style={styles.news}>
                <OpportunityModuleHeader title={strings('opportunity.further_information')} />
              </View>
            )}
          </View>
        }
        renderItem={({ item }) => <OpportunityArticleCard item={item} language={language} />}
      />
    </View>
  );
}

export default withNoInternet(OpportunityHome);

/**
 * The margin of -12 takes back the bottom padding of 12 from OpportunityModuleHeader. What remains
 * above the first title is the header's 8 and the row's own 16.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  header: { paddingBottom: 8 },
  search: { height: 40, marginHorizontal: 16, marginBottom: 16, borderRadius: 20 },
  news: { marginTop: 40, marginBottom: -12 },
});
