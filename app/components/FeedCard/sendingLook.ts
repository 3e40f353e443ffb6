import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';

const styles = createStyles({ sending: { opacity: 0.6, pointerEvents: 'none' } });

/** Until the server has answered with its record, nothing can be done to the member's own new item. */
export const sendingLook = ({ sending }: FeedItem) => sending && styles.sending;
