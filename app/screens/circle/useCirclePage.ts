/*
 * Loads what the page of the circles needs from two sides: the feeds and suggestions go into the
 * store, while the circles and banners stay in this hook. `load` repeats both sides, and is what
 * the screen uses for refreshing.
 */
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { api } from '../../services/api';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { FEATURED } from '../../services/constants/featured';
import { getHotCircleFeedItems, getNewCircleFeedItems } from '../../state/circle/actions';
import type { HotCircle } from '../../state/circle/circleTypes';
import { getFollowFeedList } from '../../state/feeds/actions';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { getSuggests } from '../../state/profile/actions';
import { useBeforePaint } from '../../utils/useBeforePaint';

const BANNERS = 5;
/**
 * Shared constants, because `CircleScreen` memoizes its header on these lists. A fresh `[]` on
 * each render would rebuild the header each time.
 */
const NO_CIRCLES: readonly HotCircle[] = [];
const NO_BANNERS: readonly SpotEvent[] = [];

/** Loads the page of the circles, and holds what only this page shows. */
export function useCirclePage() {
  const request = useStoreRequests();
  const circles = useApiRequest(async () => (await api.searchCircle({ rec: true, take: DEFAULT_TAKE })).Circles);
  const banners = useApiRequest(() => api.getEventsBySpotCode({ code: FEATURED.CircleSpot, take: BANNERS }));

  // `skip: 0` asks for the first page of each feed. `rf` is passed on to the three feeds but not
  // to the suggestions.
  const loadLists = (rf?: boolean) =>
    request(
      getHotCircleFeedItems({ rec: true, skip: 0, rf }),
      getNewCircleFeedItems({ skip: 0, rf }),
      getFollowFeedList({ skip: 0, rf }),
      getSuggests(),
    );
  // Before the screen is painted, so that what is missing shows as loading from the start.
  useBeforePaint(loadLists);
  // The loading flags are true only while there is no data yet, so a refresh keeps the old circles
  // and banners on screen instead of showing them as loading.
  return {
    load(rf?: boolean) {
      loadLists(rf);
      void circles.run();
      void banners.run();
    },
    hotCircleList: circles.data ?? NO_CIRCLES,
    loadingHotCircle: !circles.data && circles.loading,
    bannerList: banners.data ?? NO_BANNERS,
    loadingBanner: !banners.data && banners.loading,
  };
}
