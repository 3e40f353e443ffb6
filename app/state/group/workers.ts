import { call, put } from 'typed-redux-saga';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { setfollowSummary } from '../connection/actions';
import { COMMENT_POST } from '../feeds/actions';
import { action, every, latestPer } from '../requests';
import { FOLLOW_GROUP, GROUP_COMMENT_POST, UNFOLLOW_GROUP } from './actions';

const group = ({ gId }: { gId: string }) => gId;

export const groupWorkers = [
  latestPer(FOLLOW_GROUP, group, function* ({ gId }) {
    yield* call(api.followGroup, { GroupIdToFollow: gId });
    yield* put(setfollowSummary({ deltaFolloweeNum: 1 }));
    return {};
  }),
  latestPer(UNFOLLOW_GROUP, group, function* ({ gId }) {
    yield* call(api.unFollowGroup, { GroupIdToUnfollow: gId });
    yield* put(setfollowSummary({ deltaFolloweeNum: -1 }));
    return {};
  }),
  every(GROUP_COMMENT_POST, function* ({ comment, preview }) {
    const item = yield* call(comment.CommentId ? api.replyCommentOnbehalfGroup : api.groupCommentPost, comment);
    const { FeedItemId } = comment;
    yield* put(action(GROUP_COMMENT_POST.SUCCESS, { item, FeedItemId }));
    yield* put(action(COMMENT_POST.SUCCESS, { item, FeedItemId, previewId: preview?.kqvId }));
    analytics.onEvent('num_tap_feed_comment');
  }),
];
