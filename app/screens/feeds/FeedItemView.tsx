import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { FeedCardItem } from '../../components/FeedCard/FeedCardItem';
import type { Language } from '../../services/constants/locale';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { RootState } from '../../state/rootReducer';

interface Props {
  item: FeedItem;
  index: number;
  language: Language;
  /** Another time lets the modules between the items load anew. */
  refreshTime?: number;
  style?: StyleProp<ViewStyle>;
}

/** A row of the home feed and of the follow feed. */
export const FeedItemView = memo(function FeedItemView(props: Props) {
  const userId = useSelector(({ users }: RootState) => users.userId);
  return <FeedCardItem {...props} userId={userId ?? undefined} />;
});
