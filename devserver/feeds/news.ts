/*
 * Tells members what happened to items and comments, by stored alerts and by pushes to readers.
 * The `tellOf` functions pick an owner, stay silent if the actor wrote the thing concerned, store
 * the alert, and then push the same event to each person who looks after it. `tellColleagues`
 * stores alerts only. `announcing` wraps a change to an item and compares the follow feeds before
 * and after it, so the change has to run inside its callback and not ahead of it.
 */
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { AlertSender, BellAlert } from '../../app/state/notifications/bellAlert';
import { type Account, accounts } from '../accounts/accounts';
import { institutions, institutionSummary } from '../groups/institutions';
import { addAlert, addSender } from '../notifications/alerts';
import { summaryOf } from '../people/members';
import { connectedMembers, push } from '../realtime/connections';
import { followRowsOf } from './feedLists';
import { canSee, feedItems, originalOf, type StoredComment, type StoredItem } from './feedItems';

/**
 * Items, comments and bare ids all fit this shape, so the helpers below serve each of them.
 */
type Writer = Pick<StoredItem, 'memberId' | 'institutionId'>;

const LONGEST_PREVIEW = 80;

/** How an alert shows the item that it is about. */
export function previewOf(item: StoredItem): Partial<BellAlert> {
  // A repost has no content of its own, so the preview is taken from the post or article behind
  // it.
  const { content, text } = originalOf(item);
  return {
    PreviewTitle: content.Title ?? text?.text.slice(0, LONGEST_PREVIEW),
    PreviewPictureName: content.CoverImageFileName ?? content.PictureFileNames?.[0],
    GroupId: content.GroupId,
    DateBucket: content.DateBucket,
  };
}

export const senderOf = ({ memberId, institutionId }: Writer): AlertSender => ({
  ...summaryOf(memberId),
  Institution: institutionSummary(institutionId),
});

/**
 * The institution's name wins over the member's, so what is written in its name does not show who
 * wrote it here.
 */
const nameOf = ({ memberId, institutionId }: Writer): NameByLanguage =>
  institutionSummary(institutionId)?.Name ?? summaryOf(memberId)?.DisplayName ?? {};

/** The alerts of an institution are kept once, for all who look after it. */
const ownerOf = ({ memberId, institutionId }: Writer) => institutionId ?? memberId;
/**
 * Alerts are stored once per owner, but pushes go to people: for an institution to each of its
 * moderators, otherwise to the one member.
 */
const readersOf = ({ memberId = '', institutionId }: Writer) =>
  institutions.get(institutionId)?.moderators ?? [memberId];

/**
 * The actor may be among the moderators and is skipped. Ids without an account are passed over.
 */
function tell(writer: Writer, actor: Account, Type: string, FeedItemId: string) {
  for (const id of readersOf(writer)) {
    const reader = accounts.get(id);
    if (reader && reader.id !== actor.id) push(reader, { Type, FeedItemId });
  }
}

/**
 * Each pair holds the English and the Chinese ending that follows the name of the actor.
 */
const reactionTexts = { like: ['liked your post', '赞了你的动态'], share: ['shared your post', '转发了你的动态'] };

/** Tells the author of a like or a repost. Several likes of one item are one alert. */
export function tellOfReaction(actor: Account, item: StoredItem, reaction: keyof typeof reactionTexts) {
  const owner = ownerOf(item);
  if (!owner || item.memberId === actor.id) return;
  const Type = item.institutionId
    ? MESSAGE_TYPE.LIKE_COMMENT_INSTITUTION_FEEDITEM
    : MESSAGE_TYPE.LIKE_COMMENT_FEED_ITEM;
  const [en, zh] = reactionTexts[reaction];
  const name = nameOf({ memberId: actor.id });
  // English counts the others and Chinese counts everybody. With three senders and Ann as the
  // actor, the texts read "Ann and 2 more liked your post" and "Ann等3人赞了你的动态".
  addSender(owner, senderOf({ memberId: actor.id }), ({ length }) => ({
    EntityType: 'FeedItem',
    EntityId: item.id,
    NotificationTypeName: reaction === 'share' ? MESSAGE_TYPE.SHARE_FEED_ITEM : Type,
    Content:
      length > 1
        ? { en: `${name.en} and ${length - 1} more ${en}`, zh: `${name.zh}等${length}人${zh}` }
        : { en: `${name.en} ${en}`, zh: `${name.zh}${zh}` },
    ...previewOf(item),
  }));
  tell(item, actor, Type, item.id);
}

/** Tells the author of the answered comment, or else of the item, what was written. */
export function tellOfComment(actor: Account, item: StoredItem, comment: StoredComment, answered?: StoredComment) {
  // A reply is told to the writer of the answered comment only; the author of the item gets no
  // alert for it.
  const addressee: Writer = answered ?? item;
  const owner = ownerOf(addressee);
  // The comparison is between persons, so a moderator who answers a comment that they wrote for
  // the institution raises no alert, not even for the other moderators.
  if (!owner || addressee.memberId === actor.id) return;
  const isInstitution = Boolean(addressee.institutionId);
  const Type = answered
    ? isInstitution
      ? MESSAGE_TYPE.REPLY_INSTITUTION_COMMENT
      : MESSAGE_TYPE.REPLY_COMMENT
    : isInstitution
      ? MESSAGE_TYPE.LIKE_COMMENT_INSTITUTION_FEEDITEM
      : MESSAGE_TYPE.LIKE_COMMENT_FEED_ITEM;
  const name = nameOf(comment);
  // `EntityId` is the id of the item, although the entity type is a comment.
  addAlert(owner, {
    EntityType: 'Comment',
    EntityId: item.id,
    NotificationTypeName: Type,
    Content: answered
      ? { en: `${name.en} replied to your comment`, zh: `${name.zh}回复了你的评论` }
      : { en: `${name.en} commented on your post`, zh: `${name.zh}评论了你的动态` },
    Note: comment.text,
    LatestSender: senderOf(comment),
    ...previewOf(item),
  });
  tell(addressee, actor, Type, item.id);
}

/** Tells the writer of a comment that somebody else has removed it. */
export function tellOfRemovedComment(actor: Account, item: StoredItem, comment: StoredComment) {
  if (comment.memberId === actor.id) return;
  addAlert(comment.memberId, {
    EntityType: 'Comment',
    EntityId: item.id,
    NotificationTypeName: MESSAGE_TYPE.DELETE_COMMENT,
    Content: { en: 'Your comment was removed', zh: '你的评论已被删除' },
    Note: comment.text,
    ...previewOf(item),
  });
  // Only the member is passed on, without the institution of the comment, so the push reaches the
  // person who wrote it and not the moderators. The alert above goes to the same person.
  tell({ memberId: comment.memberId }, actor, MESSAGE_TYPE.DELETE_COMMENT, item.id);
}

/** Everybody of an institution gets a notice of its internal posts. */
export function tellColleagues(actor: Account, item: StoredItem) {
  const name = institutionSummary(item.audience)?.Name;
  // Posts without an audience end here, so callers need not check for one first.
  if (!name) return;
  const text = item.text?.text.slice(0, LONGEST_PREVIEW) ?? '';
  for (const reader of accounts.filter((account) => account.id !== actor.id && canSee(account, item))) {
    addAlert(reader.id, {
      EntityType: 'FeedItem',
      EntityId: item.id,
      NotificationTypeName: MESSAGE_TYPE.GROUP_FEED,
      Content: { en: `${name.en}: ${text}`, zh: `${name.zh}：${text}` },
    });
  }
}

/** Changes an item, and notifies the connected members in whose feeds it appears because of that change. */
export function announcing<Result>(actor: Account, itemId: string, change: () => Result) {
  const others = connectedMembers().filter(({ id }) => id !== actor.id);
  const before = feedItems.get(itemId);
  // This must be worked out before the change. For a new item there is no earlier state, so the
  // set stays empty and every reader whose feed it enters is told.
  const hadIt = new Set(others.filter((reader) => before && followRowsOf(reader)(before)));
  const result = change();
  const item = feedItems.get(itemId);
  // Nothing is left to announce if the change has removed the item.
  if (!item) return result;
  for (const reader of others.filter((other) => canSee(other, item))) {
    if (item.featuredAt && !before)
      push(reader, { Type: MESSAGE_TYPE.GROUP_WIDE_FEED_ITEM_CREATED, FeedItemId: itemId });
    // When a followed member comments, the item enters the reader's feed and one push goes out. A
    // second comment finds the reader in `hadIt` and stays silent. An item that is new and
    // featured can cause both pushes.
    if (followRowsOf(reader)(item) && !hadIt.has(reader))
      push(reader, { Type: item.audience ? MESSAGE_TYPE.GROUP_FEED : MESSAGE_TYPE.NEW_FEED, FeedItemId: itemId });
  }
  return result;
}
