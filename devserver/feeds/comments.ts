import { randomUUID } from 'node:crypto';
import { COMMENT_TYPE, CreatorType } from '../../app/state/feeds/feedEnums';
import type { FeedComment, MemberComment } from '../../app/state/feeds/feedComment';
import type { Account } from '../accounts/accounts';
import { institutionSummary, isModerator } from '../groups/institutions';
import { Refusal } from '../handlers';
import { summaryOf } from '../people/members';
import { canSee, feedItems, isoTime, originalOf, type StoredComment, type StoredItem } from './feedItems';
import { writtenText } from './texts';

const LONGEST_COMMENT = 1000;

const creatorType = (institutionId: string | undefined) =>
  institutionId ? CreatorType.Institution : CreatorType.Individual;

/** The writer, the author of the item and those who look after their institutions may take a comment away. */
const canDeleteComment = ({ id }: Account, item: StoredItem, comment: StoredComment) =>
  comment.memberId === id ||
  item.memberId === id ||
  isModerator(id, comment.institutionId) ||
  isModerator(id, item.institutionId);

export function commentFor(reader: Account, item: StoredItem, comment: StoredComment): FeedComment {
  const { id, at, memberId, institutionId, text, lang, answers } = comment;
  return {
    ...(summaryOf(memberId) ?? { UserId: memberId, MemberId: memberId }),
    kqvId: id,
    CommentorType: creatorType(institutionId),
    Institution: institutionSummary(institutionId),
    CreatedDate: isoTime(at),
    Text: text,
    TextLang: lang,
    CanDelete: canDeleteComment(reader, item, comment),
    ...(answers && {
      EntityType: 'Comment',
      PreCommentor: {
        MemberId: answers.memberId,
        DisplayName: summaryOf(answers.memberId)?.DisplayName,
        InstitutionId: answers.institutionId,
        InstitutionName: institutionSummary(answers.institutionId)?.Name,
      },
    }),
  };
}

interface CommentDraft {
  text: string;
  answers?: string;
  institutionId?: string;
}

export function addComment(member: Account, item: StoredItem, { text, answers, institutionId }: CommentDraft) {
  if (institutionId && !isModerator(member.id, institutionId))
    throw new Refusal('You may not write in the name of this institution.', '您不能以该机构的名义发布内容。');
  const answered = item.comments.find(({ id }) => id === answers);
  if (answers && !answered) throw new Refusal('This comment has been removed', '该评论已被删除');
  const comment: StoredComment = {
    id: randomUUID(),
    at: Date.now(),
    memberId: member.id,
    institutionId,
    answers: answered && { id: answered.id, memberId: answered.memberId, institutionId: answered.institutionId },
    ...writtenText(text, LONGEST_COMMENT),
  };
  feedItems.change(item.id, { comments: [...item.comments, comment] });
  return { comment, answered };
}

const itemWith = (commentId: string) => feedItems.find(({ comments }) => comments.some(({ id }) => id === commentId));

/** The comment with the item that it stands under, for one who may see it. */
export function theComment(reader: Account, commentId: string) {
  const item = itemWith(commentId);
  const comment = item?.comments.find(({ id }) => id === commentId);
  if (!item || !comment || !canSee(reader, item)) throw new Refusal('This comment has been removed', '该评论已被删除');
  return { item, comment };
}

/** Deleting a missing comment is no error: the response to an earlier request may have been lost. */
export function removeComment(member: Account, commentId: string) {
  if (!itemWith(commentId)) return undefined;
  const { item, comment } = theComment(member, commentId);
  if (!canDeleteComment(member, item, comment))
    throw new Refusal('You may not delete this comment.', '您不能删除该评论。');
  feedItems.change(item.id, { comments: item.comments.filter(({ id }) => id !== commentId) });
  return { item, comment };
}

/** A comment as the list of all that a member wrote shows it, with a glimpse of the item. */
export function memberComment(
  item: StoredItem,
  { id, at, memberId, institutionId, text, answers }: StoredComment,
): MemberComment {
  const { content, text: itemText } = originalOf(item);
  const writer = summaryOf(memberId);
  return {
    CommentId: id,
    CommentType: answers ? COMMENT_TYPE.Recomment : COMMENT_TYPE.Comment,
    CommentorId: memberId,
    CommentorAvatarVersion: writer?.AvatarVersion,
    CommentorStatus: writer?.UserStatus,
    CommentorType: creatorType(institutionId),
    CommentorDisplayName: writer?.DisplayName,
    CreatedDate: isoTime(at),
    Text: text,
    RepComment: answers && {
      MemberId: answers.memberId,
      CommentorType: creatorType(answers.institutionId),
      Institution: institutionSummary(answers.institutionId),
      CommentorDisplayName: summaryOf(answers.memberId)?.DisplayName,
    },
    FeedItemId: item.id,
    EntityType: content.EntityType,
    Title: content.Title,
    CoverImageFileName: content.CoverImageFileName,
    ContentSummary: itemText?.text,
    PictureFileNames: content.PictureFileNames,
    FeedItemGroupId: content.GroupId,
    DateBucket: content.DateBucket,
  };
}
