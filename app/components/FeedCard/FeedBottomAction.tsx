import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FeedAction, FeedActionType, type FeedLike } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import type { LikeChange } from './cardProps';
import { FeedCardHeart } from './FeedCardHeart';
import { type CountLooks, type CountType, FeedCounts } from './FeedCounts';

/** A press of the heart brings the changed like, one of the others the row itself. */
export type PressCount = (action: typeof FeedLike | CountType, data: LikeChange | FeedItem) => void;

export interface BottomActionProps extends Pick<CountLooks, 'touchContainerStyle' | 'itemContainerStyle'> {
  data: FeedItem;
  language?: string;
  index?: number;
  /** In place of the row's own count. */
  likeCount?: number;
  onPressCount?: PressCount;
  containerStyle?: StyleProp<ViewStyle>;
}

const counted = FeedAction.map(({ type, icon, countField }) => ({ type, countField, iconSrc: Images.feed[icon] }));

/** The three things that can be done to an item: like it, comment on it, share it. */
export const FeedBottomAction = memo(function FeedBottomAction(props: BottomActionProps) {
  const { data, language, likeCount, onPressCount, touchContainerStyle, itemContainerStyle } = props;
  const looks = { language, touchContainerStyle, itemContainerStyle };
  return (
    <View style={[styles.row, props.containerStyle]}>
      <FeedCardHeart
        {...looks}
        testID="like_icon"
        feedId={data.FeedItemId}
        count={likeCount || data.LikeCount}
        isLike={data.ILiked}
        onPress={onPressCount}
      />
      {counted.map((type) => (
        <FeedCounts
          {...looks}
          key={type.type}
          testID={`${type.type}_icon`}
          type={type}
          data={data}
          ignoreAuth={type.type === FeedActionType.Share}
          onPress={onPressCount}
        />
      ))}
    </View>
  );
});

const styles = createStyles({ row: { flexDirection: 'row', alignItems: 'center', height: 44 } });
