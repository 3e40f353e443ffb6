import type { Store } from 'redux';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { SHARE_TYPE, type ShareType } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { deleteItem, like, shareSocial, unLike } from '../../state/feeds/actions';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { RootState } from '../../state/rootReducer';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { share } from '../ShareAction/ShareAction';

type Change = Pick<FeedItem, 'FeedItemId' | 'ILiked'>;

export const dispatchLike = ({ dispatch }: Store, { FeedItemId, ILiked }: Change) =>
  void dispatch(ILiked ? like(FeedItemId) : unLike(FeedItemId));

/** Opens the item in detail, which begins with what its row holds. */
export const openItem = (row: FeedItem, more?: object) =>
  openScene('feedItemDetail', { FeedItemId: row.FeedItemId, row, ...more });

/**
 * Opens the original of a repost. The repost's row holds the original's content, too, but its counts belong to the
 * repost.
 */
export function openOriginal({ OriginalId, ...repost }: FeedItem, more?: object) {
  if (!OriginalId) return;
  const ofRepost: Partial<FeedItem> = {
    ActivityType: undefined,
    NewsFeedViewCount: undefined,
    LikeCount: undefined,
    CommentCount: undefined,
    ILiked: undefined,
  };
  openItem({ ...repost, ...ofRepost, FeedItemId: OriginalId }, more);
}

/** Opens the item at its comments. */
export const openComments = (row: FeedItem, more?: object) => openItem(row, { from: 'comment', ...more });

export function openMember(member?: { MemberId?: string } | null) {
  if (member?.MemberId) openScene('friendDetail', { id: member.MemberId });
}

/** Offers the item for sharing; a member's own item cannot be reposted. */
export function shareItem({ getState, dispatch }: Store, item: FeedItem, shareType: ShareType = SHARE_TYPE.Activity) {
  const author = item.ActivityUser?.UserId ?? item.Creator?.UserId;
  if (!author) return;
  void share(item, {
    shareType,
    isSelf: author === (getState() as RootState).users.userId,
    shareSocial: (report) => dispatch(shareSocial({ ...report, FeedItemId: item.FeedItemId })),
  });
}

export const report = authDecorator((EntityId: string) => openScene('report', { EntityId }));

/** The one thing that a member can do to an item beside reacting to it: remove the own one, or report another's. */
export const showMenu = (FeedItemId: string, remove?: () => void) =>
  ActionSheet.show({
    itemTitles: [remove ? strings('common.del') : strings('contact.report')],
    selectionCallbacks: [remove ?? (() => report(FeedItemId))],
  });

export const showItemMenu = ({ dispatch }: Store, { FeedItemId, CanDelete }: FeedItem) =>
  showMenu(FeedItemId, CanDelete ? () => void dispatch(deleteItem(FeedItemId)) : undefined);
