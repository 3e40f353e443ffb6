import { memo } from 'react';
import { FeedItemPlaceholder } from '../../components/CustomPlaceholder/FeedItemPlaceholder';
import { fetchedLater } from '../../hoc/fetchedLater';
import type { FeedItemRowProps } from './FeedItemRow';

/** The first screen shows what stands above the items, so their many kinds of cards are fetched after it. */
const FeedItemRow = fetchedLater(() => import('./FeedItemRow'));

/** A row of the home feed and of the follow feed. */
export const FeedItemView = memo(function FeedItemView(props: FeedItemRowProps) {
  return <FeedItemRow fallback={<FeedItemPlaceholder itemCount={1} />} {...props} />;
});
