import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { showError } from '../../utils/rootToast';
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

/** Loads the page of the circles, and holds what only this page shows. */
export function useCirclePage() {
  const dispatch = useDispatch();
  const [hotCircleList, setHotCircles] = useState<readonly HotCircle[]>([]);
  const [loadingHotCircle, setLoadingHotCircle] = useState(true);
  const [bannerList, setBanners] = useState<readonly SpotEvent[]>([]);
  const [loadingBanner, setLoadingBanner] = useState(true);

  const load = (rf?: boolean) => {
    dispatch(getHotCircleFeedItems({ rec: true, skip: 0, rf }));
    dispatch(getNewCircleFeedItems({ skip: 0, rf }));
    dispatch(getFollowFeedList({ skip: 0, rf }));
    api
      .searchCircle({ rec: true, take: DEFAULT_TAKE })
      .then((reply) => setHotCircles(reply?.Circles ?? []), showError)
      .finally(() => setLoadingHotCircle(false));
    api
      .getEventsBySpotCode({ code: FEATURED.CircleSpot, take: BANNERS })
      .then((events) => setBanners(events ?? []), showError)
      .finally(() => setLoadingBanner(false));
    dispatch(getSuggests());
  };
  // Before the screen is painted, so that what is missing shows as loading from the start.
  useBeforePaint(load);
  return { load, hotCircleList, loadingHotCircle, bannerList, loadingBanner };
}
