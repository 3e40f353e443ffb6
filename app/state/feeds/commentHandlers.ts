import type { Draft } from 'immer';
import { type Handler, on } from '../requests';
import { loadingFlag } from '../sliceHandlers';
import * as feed from './actions';
import type { FeedComment } from './feedComment';
import type { FeedsState } from './feedsState';

const commentsOf = (state: Draft<FeedsState>, fId: string) => (state.comments[fId] ??= { data: [], total: 0 });

const changeComment = (state: Draft<FeedsState>, fId: string, id: string, changes: Partial<FeedComment>) => {
  const comment = state.comments[fId]?.data.find(({ kqvId }) => kqvId === id);
  if (comment) Object.assign(comment, changes);
};

export const commentHandlers: Handler<FeedsState>[] = [
  ...loadingFlag<FeedsState>(feed.GET_COMMENTS, 'loadingComments'),
  on(feed.GET_COMMENTS.REQUEST, (state, { params: { fId, skip } }) => {
    const comments = commentsOf(state, fId);
    if (!skip) comments.data = [];
  }),
  on(feed.GET_COMMENTS.SUCCESS, (state, { data: page, fId }) => {
    const comments = commentsOf(state, fId);
    const added = page?.Comments ?? [];
    const known = new Set(added.map(({ kqvId }) => kqvId));
    const held = comments.data.filter(({ kqvId }) => !known.has(kqvId));
    // Those written here meanwhile stay last until the server brings them itself.
    comments.data = [...held.filter((one) => !one.postedHere), ...added, ...held.filter((one) => one.postedHere)];
    comments.total = page?.Total ?? 0;
  }),

  on(feed.COMMENT_POST.SUCCESS, (state, { item, FeedItemId }) => {
    const comments = commentsOf(state, FeedItemId);
    comments.data.push({ ...item, postedHere: true });
    comments.total += 1;
  }),
  on(feed.DELETE_COMMENT.REQUEST, (state, { kqvId, fId }) => {
    const comments = commentsOf(state, fId);
    const kept = comments.data.filter((comment) => comment.kqvId !== kqvId);
    comments.total = Math.max(0, comments.total - (comments.data.length - kept.length));
    comments.data = kept;
    state.commentDeleted = false;
  }),
  on(feed.DELETE_COMMENT.SUCCESS, (state, { fId }) => {
    state.commentDeleted = true;
    state.deletedComments[fId] = (state.deletedComments[fId] ?? 0) + 1;
  }),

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
