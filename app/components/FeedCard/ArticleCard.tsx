import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { ActivitiesType, FeedActionType, FeedLike, USER_FEED_TYPE } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { SocialShare } from '../../state/shares';
import { createStyles } from '../../theme/styleSheet';
import { share } from '../ShareAction/ShareAction';
import type { ActionHandler, CardProps, Marking } from './cardProps';
import { CommonArticleCard } from './CommonArticleCard';
import { FeedActivityTypeText } from './FeedActivityTypeText';
import type { PressCount } from './FeedBottomAction';
import { FeedCardBottom } from './FeedCardBottom';
import { FeedCommentBottom } from './FeedCommentBottom';
import { openComments, openItem, openMember } from './itemActions';
import { sendingLook } from './sendingLook';

export interface ArticleCardProps extends CardProps, Marking {
  /** The tab of a member's activity that shows the card. */
  type?: string;
  isHighLighter?: boolean;
  userId?: string | null;
  /** Two values of the list that the detail receives too. */
  fetchType?: unknown;
  actionHandler?: ActionHandler;
  like: (FeedItemId: string) => void;
  unLike: (FeedItemId: string) => void;
  shareSocial?: (report: SocialShare) => void;
}

/** A plain article needs no word on how it came here, and a member's own list of likes would repeat itself. */
function hasActivityLine({ ActivityType, ActivityNote }: FeedItem, type?: string) {
  if (type === USER_FEED_TYPE.COMMENT || type === USER_FEED_TYPE.LIKE) return false;
  return ActivityType === ActivitiesType.Share ? !ActivityNote : ActivityType !== ActivitiesType.Create;
}

export const ArticleCard = memo(function ArticleCard(props: ArticleCardProps) {
  const { item, language, index, style, type, userId, fetchType, actionHandler } = props;
  useTheme();
  const { FeedItemId } = item;
  const open = useGuardedPress(() => openItem(item, { fetchType, actionHandler }));

  const pressCount: PressCount = (action, change) => {
    if (action === FeedLike) {
      (change.ILiked ? props.like : props.unLike)(FeedItemId);
      actionHandler?.(change, action);
    } else if (action.type === FeedActionType.Share) {
      void share(item, { isSelf: Boolean(userId) && item.Creator?.UserId === userId, shareSocial: props.shareSocial });
    } else openComments(item, { fetchType, actionHandler });
  };

  return (
    <View style={[styles.card, sendingLook(item), style]}>
      <Pressable testID={`article_card_${index}`} accessibilityRole="button" onPress={() => open()}>
        {hasActivityLine(item, type) && <FeedActivityTypeText item={item} language={language} />}
        <CommonArticleCard
          item={item}
          isHighLighter={props.isHighLighter}
          searchValue={props.searchValue}
          highlightWords={props.highlightWords}
          containerStyle={styles.article}
        />
      </Pressable>
      <FeedCardBottom data={item} language={language} index={index} onPressCount={pressCount} />
      {!type && item.ActivityType === ActivitiesType.Comment && (
        <FeedCommentBottom item={item} language={language} onAvatarPress={() => openMember(item.ActivityUser)} />
      )}
    </View>
  );
});

const styles = createStyles({
  card: { marginBottom: '$grid', backgroundColor: '$backgroundThirdColor' },
  article: { paddingTop: 16, paddingHorizontal: 16 },
});
