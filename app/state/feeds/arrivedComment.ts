import { api } from '../../services/api';
import type { NewComment } from './actions';
import type { FeedComment } from './feedComment';
import { COMMENT_TYPE } from './feedEnums';

const MY_NEWEST = 20;

/**
 * A comment that was sent before, as the server has it; undefined when it has not arrived. When only the answer was
 * lost, it would stand there twice if it were sent again.
 */
export async function arrivedComment({ FeedItemId, Text, CommentId }: NewComment, preview?: FeedComment) {
  if (!preview?.isRepeated) return;
  const mine = (await api.getUserComments({ skip: 0, take: MY_NEWEST }))?.Comments;
  const arrived = mine?.find(
    (comment) =>
      comment.FeedItemId === FeedItemId &&
      comment.Text?.trim() === Text.trim() &&
      (comment.CommentType === COMMENT_TYPE.Recomment) === Boolean(CommentId),
  );
  return arrived && { ...preview, kqvId: arrived.CommentId, CreatedDate: arrived.CreatedDate, CanDelete: true };
}
