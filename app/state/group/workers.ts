import { call, put } from 'typed-redux-saga';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { setfollowSummary } from '../connection/actions';
import { COMMENT_POST } from '../feeds/actions';
import { arrivedComment } from '../feeds/arrivedComment';
import { action, every, latest, latestPer } from '../requests';
import { idAs, shareWorker } from '../shares';
import * as groups from './actions';

const group = ({ gId }: { gId: string }) => gId;

export const groupWorkers = [
  latestPer(groups.FOLLOW_GROUP, group, function* ({ gId }) {
    yield* call(api.followGroup, { GroupIdToFollow: gId });
    yield* put(setfollowSummary({ deltaFolloweeNum: 1 }));
    return {};
  }),
  latestPer(groups.UNFOLLOW_GROUP, group, function* ({ gId }) {
    yield* call(api.unFollowGroup, { GroupIdToUnfollow: gId });
    yield* put(setfollowSummary({ deltaFolloweeNum: -1 }));
    return {};
  }),
  every(groups.GROUP_COMMENT_POST, function* ({ comment, preview }) {
    const item =
      (yield* call(arrivedComment, comment, preview)) ??
      (yield* call(comment.CommentId ? api.replyCommentOnbehalfGroup : api.groupCommentPost, comment));
    const { FeedItemId } = comment;
    yield* put(action(groups.GROUP_COMMENT_POST.SUCCESS, { item, FeedItemId }));
    yield* put(action(COMMENT_POST.SUCCESS, { item, FeedItemId, previewId: preview?.kqvId }));
    analytics.onEvent('num_tap_feed_comment');
  }),

  latest(groups.GET_USER_INSTITUTIONS, function* () {
    const { Institution = {}, Associations = [], ...others } = (yield* call(api.getUserInstitutions)) ?? {};
    return { userInstitutions: { Institution, Associations, ...others } };
  }),
  latest(groups.GET_USER_INSTITUTIONS_SUMMARY, function* () {
    return { institutionsSummary: (yield* call(api.getUserInstitutionsSummary)) ?? {} };
  }),
  latest(groups.GET_USER_INSTITUTIONS_BELL_ALERT_NUMS, function* () {
    return { allNums: (yield* call(api.getUserInstitutionsBellAlertNums)) ?? {} };
  }),

  shareWorker(groups.SHARE_GROUP_TO_CHAT_SESSION, api.shareGroupToChatSessions, idAs('GroupId')),
  shareWorker(groups.SHARE_GROUP_WITH_FRIENDS, api.shareGroupWithFriends),
  every(groups.SHARE_GROUP_SOCIAL, ({ params }) => api.shareGroupSocial(params)),
];
