import { memo } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { ViewCount } from '../ViewCount';
import { type BottomActionProps, FeedBottomAction } from './FeedBottomAction';

/** The foot of a card: how often the item was seen, and what can be done to it. */
export const FeedCardBottom = memo(function FeedCardBottom(props: BottomActionProps) {
  return (
    <View style={styles.row}>
      <ViewCount count={props.data.NewsFeedViewCount} language={props.language} containerStyle={styles.views} />
      <FeedBottomAction {...props} />
    </View>
  );
});

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  views: { flex: 1, marginLeft: 16 },
});
