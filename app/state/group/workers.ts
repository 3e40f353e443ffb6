import { call, put } from 'typed-redux-saga';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { ShownError } from '../../utils/shownError';
import { setfollowSummary } from '../connection/actions';
import { COMMENT_POST } from '../feeds/actions';
import { readPages } from '../pagedList';
import { action, every, latest, latestPer, quietly } from '../requests';
import { idAs, shareWorker } from '../shares';
import * as groups from './actions';
import { DefaultTake } from './groupConstants';
import { moderationWorkers } from './moderationWorkers';

const group = ({ gId }: { gId: string }) => gId;
const listOf = ({ data }: { data: { gId: string } }) => data.gId;

/** What the page of an institution shows. */
const pageWorkers = [
  latestPer(groups.GET_GROUP, group, function* ({ gId }) {
    const groupDetail = yield* call(api.getGroup, { gId });
    if (!groupDetail) throw new ShownError(strings('common.fetchError'));
    return { gId, groupDetail };
  }),
  readPages(groups.GET_GROUP_NEWSFEED, {
    listOf,
    held: ({ group: { pages } }, { data }) => pages[data.gId]?.groupActivities.length ?? 0,
    read: async (window, { data }) => (await api.getGroupNewsFeed({ ...data, ...window })).Feeds,
    take: DefaultTake,
  }),
  readPages(groups.GET_GROUP_OPPORTUNITY, {
    listOf,
    held: ({ group: { pages } }, { data }) => pages[data.gId]?.groupOpportunity.length ?? 0,
    async read(window, { data }) {
      const page = await api.getGroupOpportunity({ ...data, ...window });
      return { rows: page.Opportunities, total: page.Total };
    },
    take: DefaultTake,
  }),
  readPages(groups.GET_ASSOCIATION_MEMBERS, {
    listOf: ({ data }) => data.aId,
    held: ({ group: { pages } }, { data }) => pages[data.aId]?.groupMembers.length ?? 0,
    async read(window, { data }) {
      const page = await api.getAssociationMembers({ st: '', ...data, ...window });
      return { rows: page.Members, total: page.Total };
    },
    take: DefaultTake,
  }),
  latestPer(
    groups.GET_USER_GROUP_ALERT_NUM,
    ({ rgId }) => rgId,
    function* ({ rgId }) {
      return { rgId, num: yield* call(api.getUserGroupNewAlertNumber, { rgId }) };
    },
  ),
  every(groups.CLAIM_GROUP, function* ({ gId }) {
    yield* call(api.claimGroup, { GroupIdToClaim: gId });
    showRootToast(strings('group.apply_successful'));
    return { gId };
  }),
  latestPer(
    groups.JOIN_ASSOCIATION,
    ({ rgId }) => rgId,
    function* ({ rgId, isFollowingGroup }) {
      yield* call(api.joinAssociation, { AssociationIdToJoin: rgId });
      if (!isFollowingGroup) yield* put(quietly(groups.followGroup(rgId)));
      showRootToast(strings('group.success_submited'));
    },
  ),
  latest(groups.GROUP_SUGGEST, function* ({ take }) {
    return { list: yield* call(api.getGroupSuggests, { take }) };
  }),
  every(groups.SUPPRESS_CLAIM_ALERT, async () => {
    await api.suppressClaimAlert();
    return {};
  }),
  every(groups.SUPPRESS_VERIFY_ALERT, async () => {
    await api.suppressVerifyAlert();
    return {};
  }),
];

export const groupWorkers = [
  ...pageWorkers,
  ...moderationWorkers,
  latestPer(groups.FOLLOW_GROUP, group, function* ({ gId }) {
    yield* call(api.followGroup, { GroupIdToFollow: gId });
    yield* put(setfollowSummary({ deltaFolloweeNum: 1, id: gId }));
    return {};
  }),
  latestPer(groups.UNFOLLOW_GROUP, group, function* ({ gId }) {
    yield* call(api.unFollowGroup, { GroupIdToUnfollow: gId });
    yield* put(setfollowSummary({ deltaFolloweeNum: -1, id: gId }));
    return {};
  }),
  every(groups.GROUP_COMMENT_POST, function* ({ comment, preview }) {
    const item = yield* call(comment.CommentId ? api.replyCommentOnbehalfGroup : api.groupCommentPost, comment);
    const { FeedItemId } = comment;
    yield* put(action(groups.GROUP_COMMENT_POST.SUCCESS, { item, FeedItemId }));
    yield* put(action(COMMENT_POST.SUCCESS, { item, FeedItemId, previewId: preview?.kqvId }));
    analytics.onEvent('num_tap_feed_comment');
  }),

  latest(groups.GET_USER_INSTITUTIONS, function* () {
    const { Institution = {}, Associations = [], ...others } = yield* call(api.getUserInstitutions);
    return { userInstitutions: { Institution, Associations, ...others } };
  }),
  latest(groups.GET_USER_INSTITUTIONS_SUMMARY, function* () {
    return { institutionsSummary: yield* call(api.getUserInstitutionsSummary) };
  }),
  latest(groups.GET_USER_INSTITUTIONS_BELL_ALERT_NUMS, function* () {
    return { allNums: yield* call(api.getUserInstitutionsBellAlertNums) };
  }),

  shareWorker(groups.SHARE_GROUP_TO_CHAT_SESSION, api.shareGroupToChatSessions, idAs('GroupId')),
  shareWorker(groups.SHARE_GROUP_WITH_FRIENDS, api.shareGroupWithFriends),
  every(groups.SHARE_GROUP_SOCIAL, ({ params }) => api.shareGroupSocial(params)),
];
