import { getOwnSummary } from '../../../state/accounts/ownSummary';
import type { NewPost } from '../../../state/feeds/actions';
import { ActivitiesType, CreatorType, FeedEntityType, Lang } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import type { GroupDetail } from '../../../state/group/groupDetail';
import type { RootState } from '../../../state/rootReducer';

/** The new post as its author sees it at once. Its pictures follow with the server's record, once they are stored. */
export function previewOf(state: RootState, post: NewPost, group?: Partial<GroupDetail>): FeedItem {
  const { kqvId: Id = '', GroupName, Name, LogoFilename, LogoVersion } = group ?? {};
  return {
    FeedItemId: `sending-${Date.now()}`,
    EntityType: FeedEntityType.Post,
    ActivityType: ActivitiesType.Create,
    Creator: getOwnSummary(state),
    CreatorType: group ? CreatorType.Institution : CreatorType.Individual,
    Institution: group && { Id, Name: Name ?? GroupName, LogoFilename, LogoVersion },
    CreatedDate: new Date().toISOString(),
    CanDelete: true,
    ContentSummary: post.Content,
    ContentLang: Lang.und,
    Tags: post.Tags,
    Url: post.Url,
    UrlPreview: post.Url
      ? { title: post.UrlPreviewTitle, description: post.UrlPreviewDescription, image: post.UrlPreviewImage }
      : undefined,
  };
}
