import { memo } from 'react';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { THEME_MODE } from '../../services/constants/theme';
import { FeedActionType, FeedLike } from '../../state/feeds/feedEnums';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import type { LikeChange } from './cardProps';
import { type CountLooks, FeedCounts } from './FeedCounts';

interface Props extends CountLooks {
  feedId: string;
  count?: number;
  isLike?: boolean;
  language?: string;
  onPress?: (action: typeof FeedLike, change: LikeChange) => void;
  testID?: string;
  index?: number;
}

const { liked, dark_liked, unLike } = Images.feed;
const heart = (iconSrc: typeof liked) => ({ type: FeedActionType.Like, countField: 'LikeCount', iconSrc }) as const;
const notLiked = heart(unLike);
const likedIn = { [THEME_MODE.LIGHT]: heart(liked), [THEME_MODE.DARK]: heart(dark_liked) };

/**
 * The heart with the number of likes. It shows the member's own like at once, before the record that it is given knows
 * of it.
 */
export const FeedCardHeart = memo(function FeedCardHeart({ feedId, count, isLike, onPress, ...props }: Props) {
  const theme = useTheme();
  const own = useSelector((state: RootState) => state.feeds.ownLikes[feedId]);
  const wasLiked = Boolean(isLike);
  const ILiked = own ?? wasLiked;
  const LikeCount = Math.max(0, (count ?? 0) + Number(ILiked) - Number(wasLiked));
  return (
    <FeedCounts
      {...props}
      type={ILiked ? likedIn[theme] : notLiked}
      data={{ LikeCount }}
      selected={ILiked}
      textStyle={[props.textStyle, ILiked && theme === THEME_MODE.DARK && styles.liked]}
      onPress={() =>
        onPress?.(FeedLike, {
          FeedItemId: feedId,
          ILiked: !ILiked,
          LikeCount: Math.max(0, LikeCount + (ILiked ? -1 : 1)),
        })
      }
    />
  );
});

const styles = createStyles({ liked: { color: '$themeColor' } });
