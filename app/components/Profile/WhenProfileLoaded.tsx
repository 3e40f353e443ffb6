import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { getProfile } from '../../state/profile/actions';
import type { RootState } from '../../state/rootReducer';
import { commonStyles } from '../../theme/commonStyles';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { LoadingView } from '../LoadingView';

interface Props {
  children: ReactNode;
  /** The navigation bar while the profile is loading, for a page that later shows its own. */
  bar?: ReactNode;
}

/**
 * Shows a page only once the own profile is loaded. A notification can open the page earlier, and the page must not
 * take a missing profile for an empty one.
 */
export function WhenProfileLoaded({ children, bar }: Props) {
  const dispatch = useDispatch();
  const isLoaded = useSelector(({ profile }: RootState) => profile.loadedProfile);
  const hasFailed = useSelector(({ profile }: RootState) => profile.loadingProfile === false);
  const load = () => dispatch(getProfile());
  const loadMissing = () => {
    if (!isLoaded) load();
  };
  useBeforePaint(loadMissing);
  useReconnected(loadMissing);

  if (isLoaded) return children;
  return (
    <View style={commonStyles.flex1}>
      {bar}
      {hasFailed ? <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={load} /> : <LoadingView />}
    </View>
  );
}
