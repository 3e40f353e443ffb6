import { serverTime } from '../../../services/api/http';
import { getOwnSummary } from '../../../state/accounts/ownSummary';
import type { NewPost, Repost } from '../../../state/feeds/actions';
import { ActivitiesType, CreatorType, FeedEntityType, Lang } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import type { GroupDetail } from '../../../state/group/groupDetail';
import type { RootState } from '../../../state/rootReducer';

/** What stands in the feeds until the server has answered. */
const sending = () => ({ FeedItemId: `sending-${Date.now()}`, CanDelete: true });

/** The new post as its author sees it at once. Its pictures follow with the server's record, once they are stored. */
export function previewOf(state: RootState, post: NewPost, group?: Partial<GroupDetail>): FeedItem {
  const { kqvId: Id = '', GroupName, Name, LogoFilename, LogoVersion } = group ?? {};
  return {
    ...sending(),
    EntityType: FeedEntityType.Post,
    ActivityType: ActivitiesType.Create,
    Creator: getOwnSummary(state),
    CreatorType: group ? CreatorType.Institution : CreatorType.Individual,
    Institution: group && { Id, Name: Name ?? GroupName, LogoFilename, LogoVersion },
    CreatedDate: new Date(serverTime()).toISOString(),
    ContentSummary: post.Content,
    ContentLang: Lang.und,
    Tags: post.Tags,
    Url: post.Url,
    UrlPreview: post.Url
      ? { title: post.UrlPreviewTitle, description: post.UrlPreviewDescription, image: post.UrlPreviewImage }
      : undefined,
  };
}

export const repostPreviewOf = (state: RootState, original: FeedItem, { FeedItemId, Note }: Repost): FeedItem => ({
  ...original,
  ...sending(),
  ActivityType: ActivitiesType.Share,
  ActivityUser: getOwnSummary(state),
  ActivityNote: Note,
  NoteLang: Lang.und,
  OriginalId: FeedItemId,
  NewsFeedViewCount: 0,
  LikeCount: 0,
  CommentCount: 0,
  ILiked: false,
});
