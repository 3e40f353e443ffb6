import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useFeaturedKinds } from '../../../components/Kol/useFeaturedKinds';
import { useStoreRequests } from '../../../components/LoadedPage/useStoreRequest';
import { getUserAwards } from '../../../state/achievement/actions';
import { getActivities, getSummary } from '../../../state/connection/actions';
import { getUserEducations, getUserProfessions } from '../../../state/experience/actions';
import { getAwardSummary, getProfile, getPublicationSummary } from '../../../state/profile/actions';
import type { RootState } from '../../../state/rootReducer';
import { useReconnected } from '../../../utils/useReconnected';

const FIRST_LOAD_AFTER = 3000;
export const FIRST_PAGE = { skip: 0, take: 10 };

/** Loads the data of the own profile, and whether the member has featured content. All of it can be loaded again. */
export function useOwnProfile(mId: string | undefined, isPublic: boolean) {
  const request = useStoreRequests();
  const { getState } = useStore<RootState>();
  const [isFeatured, askForFeatured] = useFeaturedKinds(mId);

  const load = () => {
    const uId = getState().users.userId;
    if (!uId) return;
    request(
      ...(isPublic ? [] : [getActivities({ mId, ...FIRST_PAGE })]),
      getSummary(mId),
      getUserEducations({ uId, ...FIRST_PAGE }),
      getUserProfessions({ uId, ...FIRST_PAGE }),
      getUserAwards(FIRST_PAGE),
      getAwardSummary(uId, true),
      getPublicationSummary(uId, true),
    );
    void askForFeatured();
  };
  const refresh = () => {
    request(getProfile());
    load();
  };

  // The profile itself was requested at the start. The rest waits, so that the page opens without delay.
  useEffect(() => {
    setTimeout(() => getState().settings.isConnected && load(), FIRST_LOAD_AFTER);
    // oxlint-disable-next-line react/exhaustive-deps -- once
  }, []);
  useReconnected(refresh);
  return { isFeatured, refresh };
}
