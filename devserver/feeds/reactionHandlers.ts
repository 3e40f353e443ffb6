/*
 * Handles likes, comments, reports and translations of feed items. Each request on an item or its
 * comments looks it up on behalf of the asker, so what that member may not see is refused or left
 * out. Likes and comments are added inside `announcing`, since they can bring an item into the
 * feeds of followers, and only afterwards is the author told.
 */
import { randomUUID } from 'node:crypto';
import type { NewComment } from '../../app/state/feeds/actions';
import type { Report } from '../../app/services/api/endpoints/feeds';
import { acting } from '../accounts/acting';
import type { Handlers, MemberAsker } from '../handlers';
import { pageOf } from '../paging';
import { collection } from '../records';
import { addComment, commentFor, memberComment, removeComment, theComment } from './comments';
import { canSee, feedItems, itemFor, originalOf } from './feedItems';
import { newestFirst } from './feedLists';
import { announcing, tellOfComment, tellOfReaction, tellOfRemovedComment } from './news';
import { translationOf } from './texts';

const ACTIVITY_TAKE = 20;

const reports = collection<Report & { by: string; at: string }>('report');

/**
 * One handler serves posts and replies, whether in the member's own name or an institution's;
 * `CommentId` and `RepGroupId` make the difference.
 */
const comment = (
  { FeedItemId, Text, CommentId, RepGroupId }: NewComment & { RepGroupId?: string },
  asker: MemberAsker,
) => {
  const member = acting(asker);
  const item = itemFor(member, FeedItemId);
  const draft = { text: Text, answers: CommentId, institutionId: RepGroupId };
  const added = announcing(member, FeedItemId, () => addComment(member, item, draft));
  // `answered` decides who is told: the writer of that comment, or the author of the item if there
  // is none.
  tellOfComment(member, item, added.comment, added.answered);
  return commentFor(member, item, added.comment);
};

const report = ({ EntityId, Reason, Comment }: Report, asker: MemberAsker) => {
  // Each report gets a fresh id, so repeated reports of one entity are all kept. Only the named
  // fields are copied from the request.
  reports.put(randomUUID(), { EntityId, Reason, Comment, by: acting(asker).id, at: new Date().toISOString() });
};

export const reactionHandlers: Handlers = {
  likePost({ FeedItemId }, asker) {
    const member = acting(asker);
    const item = itemFor(member, FeedItemId);
    // A second like changes nothing and tells nobody, but gets the same answer as the first.
    if (!item.likes.some(({ memberId }) => memberId === member.id)) {
      // A new list is built instead of adding to the stored one, because `announcing` still has to
      // see the item without this like.
      const likes = [...item.likes, { memberId: member.id, at: Date.now() }];
      announcing(member, FeedItemId, () => feedItems.change(FeedItemId, { likes }));
      tellOfReaction(member, item, 'like');
    }
    return { EntityId: FeedItemId, CreatedBy: member.id };
  },
  unLikePost({ FeedItemId }, asker) {
    const member = acting(asker);
    const { likes } = itemFor(member, FeedItemId);
    // Taking a like away cannot bring the item into anybody's feed, so this needs no `announcing`.
    // Without a like of this member the list stays as it was.
    feedItems.change(FeedItemId, { likes: likes.filter(({ memberId }) => memberId !== member.id) });
    return { EntityId: FeedItemId, CreatedBy: member.id };
  },

  getComments({ fId, ...paging }, { account }) {
    const item = itemFor(account, fId);
    // Comments come in their stored order, and `Total` counts all of them, not just this page.
    const Comments = pageOf(item.comments, paging).map((written) => commentFor(account, item, written));
    return { Comments, Total: item.comments.length };
  },
  commentPost: comment,
  replyComment: comment,
  groupCommentPost: comment,
  replyCommentOnbehalfGroup: comment,
  deleteMyComment({ CommentId }, asker) {
    const member = acting(asker);
    const removed = removeComment(member, CommentId);
    // A member who removes their own comment gets no alert; `tellOfRemovedComment` sees to that.
    if (removed) tellOfRemovedComment(member, removed.item, removed.comment);
  },
  getUserComments({ userId, ...paging }, { account }) {
    const writer = userId || account.id;
    // Comments are stored within their items, so all items are searched. `at` is lifted to the top
    // of each entry because `newestFirst` sorts by it.
    const written = feedItems
      .all()
      .flatMap((item) => item.comments.map((entry) => ({ item, entry, at: entry.at })))
      .filter(({ item, entry }) => entry.memberId === writer && canSee(account, item));
    return {
      Comments: pageOf(newestFirst(written), paging, ACTIVITY_TAKE).map(({ item, entry }) =>
        memberComment(item, entry),
      ),
    };
  },

  // A repost shows the text of the original, so that is what gets translated here.
  translate: ({ FeedItemId, LangCode }, { account }) => ({
    ContentTranslate: translationOf(originalOf(itemFor(account, FeedItemId)).text, LangCode),
  }),
  // Here the repost's own text is wanted, which is the note, so `originalOf` is left out.
  shareTranslate: ({ ShareId, LangCode }, { account }) => ({
    NoteTranslate: translationOf(itemFor(account, ShareId).text, LangCode),
  }),
  commentTranslate: ({ CommentId, LangCode }, { account }) => ({
    TextTranslate: translationOf(theComment(account, CommentId).comment, LangCode),
  }),

  submitFeedReport: report,
  submitCommentReport: report,
};
