/*
 * Creates, passes on and removes items. Requests that write first settle who is acting and what
 * that member may do, and refuse before anything is stored. New items are stored through
 * `announcing`, so connected readers hear of them, and the alerts follow once the item is in
 * place. A repost is an item of its own with empty content that points to the original, and it
 * disappears together with it.
 */
import { randomUUID } from 'node:crypto';
import { FeedEntityType } from '../../app/state/feeds/feedEnums';
import type { FeedItem } from '../../app/state/feeds/feedItem';
import type { NewPost } from '../../app/state/feeds/actions';
import type { Account } from '../accounts/accounts';
import { acting, mayDo } from '../accounts/acting';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { isModerator } from '../groups/institutions';
import { tags } from '../tags/tags';
import { canDelete, feedItemFor, feedItems, itemFor, sharedItemFor, type StoredItem } from './feedItems';
import { announcing, tellColleagues, tellOfReaction } from './news';
import { writtenText } from './texts';

const LONGEST_POST = 5000;
const LONGEST_NOTE = 5000;

/**
 * The given fields come last and override the defaults, even where they are undefined. The id is
 * made here because `publish` needs it before the item is stored.
 */
const newItem = (fields: Pick<StoredItem, 'memberId' | 'content'> & Partial<StoredItem>): StoredItem => ({
  id: randomUUID(),
  at: Date.now(),
  tagIds: [],
  likes: [],
  comments: [],
  views: 0,
  shares: 0,
  ...fields,
});

/**
 * Storing happens inside the callback so that `announcing` finds no earlier item under this id.
 * That is how it recognises a new one and announces it if it is featured.
 */
const publish = (member: Account, item: StoredItem) => announcing(member, item.id, () => feedItems.put(item.id, item));

/** A post has pictures or a link, never both. */
function attachment(member: Account, post: NewPost): Partial<FeedItem> {
  const { PictureFileNames = [], DateBucket, Url } = post;
  // Pictures win: a link that is sent along with them is dropped.
  if (PictureFileNames.length)
    return { PictureFileNames, DateBucket, GroupId: member.profile.UserContext?.CurrentGroupId };
  if (!Url) return {};
  // Only the start is checked, in upper or lower case. A bare host name or any other scheme is
  // refused.
  if (!/^https?:\/\//i.test(Url)) throw new Refusal('Please enter the correct link address', '请输入正确的链接地址');
  const UrlPreview = {
    title: post.UrlPreviewTitle,
    description: post.UrlPreviewDescription,
    image: post.UrlPreviewImage,
  };
  return { Url, UrlPreview };
}

/**
 * Only the people of this institution may see the post. It is the one in whose name the post is written, else the
 * author's own.
 */
function audienceOf(member: Account, post: NewPost) {
  if (!post.IsRestrictedToInstitution) return undefined;
  const audience = post.RepGroupId || member.about?.Affiliation?.Id;
  // Going on without an audience would show a post that was meant for colleagues to everybody.
  if (!audience) throw new Refusal('You belong to no institution yet.', '您还没有加入任何机构。');
  return audience;
}

/** The member, if allowed to write posts and to pass on those of others. */
function posting(asker: MemberAsker) {
  // The right to post is checked on the account that `acting` returns, and the callers use that
  // same account as the author.
  const member = acting(asker);
  if (!mayDo(member, 'CreatePost')) throw new Refusal('Verify your account before you post.', '请先完成认证再发帖。');
  return member;
}

/** Takes an item away together with what passed it on. */
function remove(item: StoredItem) {
  // One level is enough, because `sharePost` points each repost at the post or article itself and
  // never at another repost. For a repost this loop finds nothing.
  for (const repost of feedItems.filter(({ repostOf }) => repostOf === item.id)) feedItems.delete(repost.id);
  feedItems.delete(item.id);
}

export const postHandlers: Handlers = {
  savePost(post, asker) {
    const member = posting(asker);
    // An empty id becomes undefined, since `??` in the alerts would otherwise take it for an
    // institution.
    const institutionId = post.RepGroupId || undefined;
    if (post.GroupWidePost && !mayDo(member, 'GroupWidePost'))
      throw new Refusal('You may not post to the top news.', '您没有发布头条的权限。');
    if (institutionId && !isModerator(member.id, institutionId))
      throw new Refusal('You may not write in the name of this institution.', '您不能以该机构的名义发布内容。');
    const content = { EntityType: FeedEntityType.Post, ...attachment(member, post) };
    // Without pictures or a link, `content` has `EntityType` as its single key, and the text goes
    // through `writtenText` even if it is blank. With an attachment, a blank text is simply left
    // out.
    const hasText = post.Content.trim() || Object.keys(content).length === 1;
    // Tag ids that are not known are dropped without a refusal. `audienceOf` can still refuse
    // here, which is before anything is stored.
    const item = newItem({
      memberId: member.id,
      institutionId,
      content,
      text: hasText ? writtenText(post.Content, LONGEST_POST) : undefined,
      tagIds: (post.Tags ?? []).map(({ TagId }) => TagId).filter((id) => tags.get(id)),
      featuredAt: post.GroupWidePost ? Date.now() : undefined,
      audience: audienceOf(member, post),
    });
    publish(member, item);
    tellColleagues(member, item);
    return feedItemFor(member, item);
  },
  sharePost({ FeedItemId, Note }, asker) {
    const member = posting(asker);
    const original = sharedItemFor(member, FeedItemId);
    // Passing on a repost counts for the original, and the alert below goes to the original's
    // author, not to the member who shared it in between.
    feedItems.change(original.id, { shares: original.shares + 1 });
    const text = Note?.trim() ? writtenText(Note, LONGEST_NOTE) : undefined;
    // The empty content keeps the repost out of `isWritten`; `feedItemFor` fills it in from the
    // original.
    publish(member, newItem({ memberId: member.id, content: {}, text, repostOf: original.id }));
    tellOfReaction(member, original, 'share');
  },
  shareSocial({ FeedItemId }, { account }) {
    // Called only for its refusals: the item must be visible to the member and not limited to an
    // institution.
    sharedItemFor(account, FeedItemId);
    feedItems.change(FeedItemId, { shares: itemFor(account, FeedItemId).shares + 1 });
  },
  deleteItem({ FeedItemId }, asker) {
    const member = acting(asker);
    const item = itemFor(member, FeedItemId);
    if (!canDelete(member, item)) throw new Refusal('You may not delete this item.', '您不能删除该内容。');
    remove(item);
  },
  unshareItem({ FeedItemId }, asker) {
    const member = acting(asker);
    const item = itemFor(member, FeedItemId);
    // The id has to be that of the member's own repost; the id of the original is refused.
    if (!item.repostOf || item.memberId !== member.id)
      throw new Refusal('You have not shared this item.', '您没有转发过该内容。');
    remove(item);
  },
};
