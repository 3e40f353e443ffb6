import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { getProfile } from '../../state/profile/actions';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { commonStyles } from '../../theme/commonStyles';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';
import { useSending } from '../../utils/useSending';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { LoadingView } from '../LoadingView';

interface Props {
  children: ReactNode;
  /** Stands above while the profile is on its way, for a page that brings its own bar later. */
  bar?: ReactNode;
}

/** What a notification opens may be there before the own profile is, and must not take it for an empty one. */
export function WhenProfileLoaded({ children, bar }: Props) {
  const dispatch = useDispatch();
  const isLoaded = useSelector(({ profile }: RootState) => profile.loadedProfile);
  const [load, isLoading] = useSending(() => ask(dispatch, getProfile()));
  const loadMissing = () => {
    if (!isLoaded) void load();
  };
  useBeforePaint(loadMissing);
  useReconnected(loadMissing);

  if (isLoaded) return children;
  return (
    <View style={commonStyles.flex1}>
      {bar}
      {isLoading ? <LoadingView /> : <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={load} />}
    </View>
  );
}
