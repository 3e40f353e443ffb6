import { ActivitiesType, CreatorType, FeedEntityType } from '../../app/state/feeds/feedEnums';
import type { FeedItem } from '../../app/state/feeds/feedItem';
import type { Account } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { belongsTo, institutionSummary, isModerator } from '../groups/institutions';
import { summaryOf } from '../people/members';
import { areApart } from '../people/relations';
import { collection } from '../records';
import { tagLabel } from '../tags/tags';

/** A text that members wrote, with the translations that are known of it. */
export interface WrittenText {
  text: string;
  lang: string;
  translations?: Record<string, string>;
}

export interface StoredComment extends WrittenText {
  id: string;
  at: number;
  memberId: string;
  /** The institution in whose name the member wrote it. */
  institutionId?: string;
  /** The comment that it answers, which may be gone by now. */
  answers?: Pick<StoredComment, 'id' | 'memberId' | 'institutionId'>;
}

export interface Like {
  memberId: string;
  at: number;
}

/** A row of the feeds as the server keeps it. What depends on the reader is worked out in `feedItemFor`. */
export interface StoredItem {
  id: string;
  at: number;
  memberId?: string;
  institutionId?: string;
  /** The fields that every reader gets alike. */
  content: Partial<FeedItem>;
  text?: WrittenText;
  /** The member whom an article portrays. */
  subjectId?: string;
  tagIds: string[];
  /** An article in the library for patients. */
  isForPatients?: boolean;
  likes: Like[];
  comments: StoredComment[];
  views: number;
  shares: number;
  /** Since when it is in the main feed. */
  featuredAt?: number;
  /** The institution whose people alone may see it. */
  audience?: string;
  /** The item that this one passes on, with its own text as the note. */
  repostOf?: string;
}

export const feedItems = collection<StoredItem>('feed-item');

/** Posts and articles, but not what passes them on. */
export const isWritten = ({ content }: StoredItem) =>
  content.EntityType === FeedEntityType.Post || content.EntityType === FeedEntityType.Article;

export function canSee(reader: Account, item: StoredItem): boolean {
  const { id } = reader;
  if (item.memberId && !item.institutionId && areApart(id, item.memberId)) return false;
  if (item.audience && item.memberId !== id && !belongsTo(id, item.audience)) return false;
  if (!item.repostOf) return true;
  const original = feedItems.get(item.repostOf);
  return Boolean(original && !original.audience && canSee(reader, original));
}

/** The item, for one who may see it; anybody else learns no more than that it is not there. */
export function itemFor(reader: Account, id: string | undefined) {
  const item = feedItems.get(id);
  if (!item || !canSee(reader, item)) throw new Refusal('This item has been removed', '该内容已被删除');
  return item;
}

export const canDelete = ({ id }: Account, { memberId, institutionId }: StoredItem) =>
  memberId === id || isModerator(id, institutionId);

/** The post or article itself, for an item that only passes it on. */
export const originalOf = (item: StoredItem) => feedItems.get(item.repostOf) ?? item;

/** The post or article for somebody who passes it on, or takes it out of the application. */
export function sharedItemFor(member: Account, id: string | undefined) {
  const item = originalOf(itemFor(member, id));
  if (item.audience)
    throw new Refusal('This post is only for the members of its institution.', '该动态仅对机构成员可见。');
  return item;
}

export const isoTime = (time: number) => new Date(time).toISOString();

/** The counts of an item, and what the reader may do or has done with it. They change more often than the content. */
export const countsFor = (reader: Account, item: StoredItem) => ({
  NewsFeedViewCount: item.views,
  LikeCount: item.likes.length,
  CommentCount: item.comments.length,
  ShareCount: item.shares,
  ILiked: item.likes.some(({ memberId }) => memberId === reader.id),
  CanDelete: canDelete(reader, item),
});

/** A comment or a like that brings somebody else's item into a feed. */
export interface Activity {
  type: 'Comment' | 'Like';
  memberId: string;
  at: number;
  comment?: StoredComment;
}

const asActivity = ({ type, memberId, at, comment }: Activity): Partial<FeedItem> => ({
  ActivityType: type,
  ActivityId: `${type}-${memberId}-${at}`,
  ActivityUser: summaryOf(memberId),
  ActivityDate: isoTime(at),
  ...(comment && { ActivityNote: comment.text, NoteLang: comment.lang }),
});

const asRepost = ({ id, at, memberId, repostOf, text }: StoredItem): Partial<FeedItem> => ({
  ActivityType: ActivitiesType.Share,
  ActivityId: id,
  ActivityUser: summaryOf(memberId),
  ActivityDate: isoTime(at),
  ActivityNote: text?.text ?? '',
  NoteLang: text?.lang,
  OriginalId: repostOf,
});

export function feedItemFor(reader: Account, item: StoredItem, activity?: Activity): FeedItem {
  const { id, content, text, at, memberId, institutionId, subjectId, tagIds, audience } = originalOf(item);
  return {
    ActivityType: ActivitiesType.Create,
    ...content,
    ...(text && { ContentSummary: text.text, ContentLang: text.lang }),
    ...(tagIds.length > 0 && { Tags: tagIds.flatMap((tagId) => tagLabel(tagId) ?? []) }),
    Creator: summaryOf(memberId),
    ...(subjectId && { SubjectUser: summaryOf(subjectId) }),
    CreatorType: institutionId ? CreatorType.Institution : CreatorType.Individual,
    Institution: institutionSummary(institutionId),
    IsRestrictedToInstitution: Boolean(audience),
    CreatedDate: isoTime(at),
    PublishTime: isoTime(at),
    ...(item.id !== id && asRepost(item)),
    ...(activity && asActivity(activity)),
    ...countsFor(reader, item),
    FeedItemId: item.id,
  };
}
