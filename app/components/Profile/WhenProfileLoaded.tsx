import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { getProfile } from '../../state/profile/actions';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';
import { useSending } from '../../utils/useSending';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { LoadingView } from '../LoadingView';

/** What a notification opens may be there before the own profile is, and must not take it for an empty one. */
export function WhenProfileLoaded({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const isLoaded = useSelector(({ profile }: RootState) => profile.loadedProfile);
  const [load, isLoading] = useSending(() => ask(dispatch, getProfile()));
  const loadMissing = () => {
    if (!isLoaded) void load();
  };
  useBeforePaint(loadMissing);
  useReconnected(loadMissing);

  if (isLoaded) return children;
  return isLoading ? <LoadingView /> : <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={load} />;
}
