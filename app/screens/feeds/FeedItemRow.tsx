import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { FeedCardItem } from '../../components/FeedCard/FeedCardItem';
import type { Language } from '../../services/constants/locale';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { RootState } from '../../state/rootReducer';

export interface FeedItemRowProps {
  item: FeedItem;
  index: number;
  language: Language;
  /** The modules between the items load again when this changes. */
  refreshTime?: number;
  style?: StyleProp<ViewStyle>;
}

export default function FeedItemRow(props: FeedItemRowProps) {
  const userId = useSelector(({ users }: RootState) => users.userId);
  return <FeedCardItem {...props} userId={userId ?? undefined} />;
}
