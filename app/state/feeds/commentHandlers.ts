/*
 * Keeps the comments of each feed item, held under the item's id, in step with reading, posting,
 * deleting and translating. A new comment enters the list on REQUEST as a preview; SUCCESS puts
 * the server's record in its place, and FAILURE takes it out again. `total` has to move together
 * with `data`, because comparing the two after a read decides whether another page is left to
 * load.
 */
import type { Draft } from 'immer';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { GROUP_COMMENT_POST } from '../group/actions';
import { type Handler, on } from '../requests';
import * as feed from './actions';
import type { FeedComment } from './feedComment';
import type { FeedsState } from './feedsState';

/**
 * Makes the entry on first use, so a comment can be posted before any page was read. What it
 * returns is part of the state and is changed in place.
 */
const commentsOf = (state: Draft<FeedsState>, fId: string) =>
  (state.comments[fId] ??= { data: [], outdated: [], total: 0, status: LIST_PAGE_STATUS.LOADING });

const idOf = ({ kqvId }: FeedComment) => kqvId;

/**
 * Unlike `commentsOf` this creates nothing: an answer for a comment that has gone meanwhile is
 * dropped.
 */
const changeComment = (state: Draft<FeedsState>, fId: string, id: string, changes: Partial<FeedComment>) => {
  const comment = state.comments[fId]?.data.find(({ kqvId }) => kqvId === id);
  if (comment) Object.assign(comment, changes);
};

/** The member's own comment shows at once, whatever the server takes to answer. */
const showPreview = (state: Draft<FeedsState>, { FeedItemId }: feed.NewComment, preview?: FeedComment) => {
  if (!preview) return;
  const comments = commentsOf(state, FeedItemId);
  // `sending` keeps the preview out of `outdated`, so a refresh before the answer does not remove
  // it.
  comments.data.push({ ...preview, postedHere: true, sending: true });
  comments.total += 1;
};

const takeBack = (state: Draft<FeedsState>, params?: feed.NewComment, preview?: FeedComment) => {
  if (!params) return;
  const comments = commentsOf(state, params.FeedItemId);
  // Counted down only while the preview is still listed; without a preview, nothing matches and
  // `total` stays.
  if (comments.data.some(({ kqvId }) => kqvId === preview?.kqvId)) comments.total -= 1;
  comments.data = comments.data.filter(({ kqvId }) => kqvId !== preview?.kqvId);
};

export const commentHandlers: Handler<FeedsState>[] = [
  on(feed.GET_COMMENTS.REQUEST, (state, { params: { fId, skip } }) => {
    const comments = commentsOf(state, fId);
    comments.status = LIST_PAGE_STATUS.LOADING;
    // A read from the start marks the settled comments but leaves them in view until the page
    // arrives. A later page (skip 20, say) replaces none of them.
    comments.outdated = skip ? [] : comments.data.filter(({ sending }) => !sending).map(idOf);
  }),
  on(feed.GET_COMMENTS.SUCCESS, (state, { data: page, fId }) => {
    const comments = commentsOf(state, fId);
    const added = page?.Comments ?? [];
    // Ids in the new page count as replaced too, so a comment held already is not listed twice.
    const replaced = new Set([...comments.outdated, ...added.map(idOf)]);
    const held = comments.data.filter(({ kqvId }) => !replaced.has(kqvId));
    // Those written here meanwhile stay last until the server brings them itself.
    comments.data = [...held.filter((one) => !one.postedHere), ...added, ...held.filter((one) => one.postedHere)];
    // Comments still being sent are added to the server's count: a Total of 12 with one on its way
    // gives 13.
    comments.total = (page?.Total ?? 0) + held.filter(({ sending }) => sending).length;
    comments.status = comments.data.length < comments.total ? LIST_PAGE_STATUS.IDLE : LIST_PAGE_STATUS.FINISH;
  }),
  on(feed.GET_COMMENTS.FAILURE, (state, { params }) => {
    if (params) commentsOf(state, params.fId).status = LIST_PAGE_STATUS.FAILED;
  }),

  on(feed.COMMENT_POST.REQUEST, (state, { params, preview }) => showPreview(state, params, preview)),
  on(GROUP_COMMENT_POST.REQUEST, (state, { comment, preview }) => showPreview(state, comment, preview)),
  on(feed.COMMENT_POST.FAILURE, (state, { params, preview }) => takeBack(state, params, preview)),
  on(GROUP_COMMENT_POST.FAILURE, (state, { comment, preview }) => takeBack(state, comment, preview)),
  on(feed.COMMENT_POST.SUCCESS, (state, { item, FeedItemId, previewId }) => {
    const comments = commentsOf(state, FeedItemId);
    const own = { ...item, postedHere: true };
    const isListed = comments.data.some(({ kqvId }) => kqvId === item.kqvId);
    const hasPreview = comments.data.some(({ kqvId }) => kqvId === previewId);
    // A page read before this answer may have brought the comment already; then only the preview
    // goes.
    if (isListed) comments.data = comments.data.filter(({ kqvId }) => kqvId !== previewId);
    else if (hasPreview) comments.data = comments.data.map((one) => (one.kqvId === previewId ? own : one));
    else comments.data.push(own);
    // Swapping a preview gives 1 - 1 = 0, a comment already listed beside its preview gives -1,
    // and one with neither gives +1.
    comments.total += Number(!isListed) - Number(hasPreview);
  }),
  on(feed.DELETE_COMMENT.REQUEST, (state, { kqvId, fId }) => {
    changeComment(state, fId, kqvId, { deleting: true });
    // Cleared first, so that the success of an earlier deletion is not taken for this one.
    state.commentDeleted = false;
  }),
  on(feed.DELETE_COMMENT.SUCCESS, (state, { kqvId, fId }) => {
    const comments = commentsOf(state, fId);
    const kept = comments.data.filter((comment) => comment.kqvId !== kqvId);
    // Lowers `total` by what was really removed, which is 0 if the comment had already gone.
    comments.total -= comments.data.length - kept.length;
    comments.data = kept;
    state.commentDeleted = true;
  }),
  on(feed.DELETE_COMMENT.FAILURE, (state, { kqvId = '', fId = '' }) =>
    changeComment(state, fId, kqvId, { deleting: false }),
  ),

  on(feed.COMMENT_TRANSLATE.REQUEST, (state, { params: { fId, CommentId } }) =>
    changeComment(state, fId, CommentId, { translating: true, viewOriginal: false }),
  ),
  on(feed.COMMENT_TRANSLATE.SUCCESS, (state, { translation, CommentId, fId }) =>
    changeComment(state, fId, CommentId, { ...translation, translating: false, viewOriginal: true }),
  ),
  on(feed.COMMENT_TRANSLATE.FAILURE, (state, { params }) => {
    if (params) changeComment(state, params.fId, params.CommentId, { translating: false, viewOriginal: false });
  }),
  on(feed.CHECK_ORIGINAL.REQUEST, (state, { params: { fId, CommentId, status } }) =>
    changeComment(state, fId, CommentId, { viewOriginal: status }),
  ),
];
