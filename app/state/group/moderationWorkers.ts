import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { currentUser } from '../accounts/actions';
import { getCurrentUserId } from '../accounts/selectors';
import { readPages } from '../pagedList';
import { every, latestPer } from '../requests';
import * as groups from './actions';
import { DefaultTake } from './groupConstants';

const ownGroup = () => session.auth.currentGroupId ?? '';
const addedModerator = () => showRootToast(strings('group.add_moderator_success'));

/** What those who look after an institution do. */
export const moderationWorkers = [
  every(groups.UPDATE_INFO, async ({ params }) => {
    await api.uploadGroupInfo(params);
    return { params };
  }),
  every(groups.UPDATE_LOGO_DATA, async ({ source, kqvId }) => ({
    result: await api.uploadLogoData(source),
    groupId: kqvId,
  })),
  every(groups.UPDATE_LOGO, async ({ source }) => {
    await api.uploadLogo(source);
    showRootToast(strings('group.upload_success'));
    return { groupId: ownGroup(), result: { LogoVersion: Date.now() } };
  }),

  latestPer(
    groups.GET_MODERATORS,
    ({ params }) => params.rgId,
    function* ({ params }) {
      const list = yield* call(api.getModerators, params);
      return { params, list, currentUserId: yield* select(getCurrentUserId) };
    },
  ),
  every(groups.ADD_MODERATOR, async ({ params }) => {
    await api.addModerator({ UserIdToAdd: params.userId, RepGroupId: params.repGroupId });
    addedModerator();
    return { params, userData: params.user };
  }),
  every(groups.REMOVE_MODERATORS, async ({ params }) => {
    await api.removeModerator({ UserIdToRemove: params.UserId, RepGroupId: params.RepGroupId });
    return { params, userId: params.UserId };
  }),
  every(groups.QUIT_MODERATORS, function* ({ params }) {
    const userId = (yield* select(getCurrentUserId)) ?? '';
    yield* call(api.quitModerator, params);
    // Whose pages a member looks after stands in the member's own record.
    yield* put(currentUser());
    return { params, userId };
  }),
  readPages(groups.GET_MODERATORS_CANDIDATES, {
    listOf: ({ params }) => params.rgId,
    held: ({ group: { pages } }, { params }) => pages[params.rgId]?.moderatorCandidates.length ?? 0,
    read: (window, { params }) => api.getModeratorCandidates({ ...params, ...window }),
    take: DefaultTake,
  }),
  every(groups.APPOINT_MODERATOR, async ({ params: { MemberId, userItem } }) => {
    await api.appointModerator({ MemberIdToAppoint: MemberId });
    addedModerator();
    return { groupId: ownGroup(), userItem, UserId: userItem.UserId };
  }),
  every(groups.DISMISS_MODERATOR, async ({ params: { MemberId, userItem, UserId } }) => {
    await api.dismissModerator({ MemberIdToDismiss: MemberId });
    return { groupId: ownGroup(), userItem, UserId };
  }),

  latestPer(
    groups.COUNT_JOIN_ASSOCIATION_APPLICATIONS,
    ({ aId }) => aId,
    function* ({ aId }) {
      return { aId, count: yield* call(api.countJoinAssociationApplications, { aId }) };
    },
  ),
  latestPer(
    groups.GET_ASSOCIATION_MEMBER_APPLICATIONS,
    ({ gId }) => gId,
    function* ({ gId }) {
      const { Total = 0, Petitions = [] } = yield* call(api.getAssociationMemberApplications, { aId: gId });
      return { gId, Total, Petitions };
    },
  ),
  every(groups.APPROVE_ASSOCIATION_MEMBER_APPLICATION, ({ pId }) =>
    api.approveAssociationMemberApplication({ PetitionId: pId }),
  ),
  every(groups.DENY_ASSOCIATION_MEMBER_APPLICATION, async ({ objMsg }) => {
    await api.denyAssociationMemberApplication(objMsg);
    showRootToast(strings('common.submitted'));
  }),
  every(groups.ARCHIVE_ASSOCIATION_MEMBER_APPLICATION, ({ item }) =>
    api.archiveAssociationMemberApplication({ PetitionId: item.kqvId }),
  ),
];
