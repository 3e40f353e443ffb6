import { ConnectionStatusEnums } from '../../app/state/group/groupConstants';
import { acting } from '../accounts/acting';
import { feedItemFor } from '../feeds/feedItems';
import { type Handlers, Refusal } from '../handlers';
import { newAlertsOf } from '../notifications/alerts';
import { opportunityFor } from '../opportunities/applications';
import { pageOf } from '../paging';
import { memberSummary } from '../people/members';
import { areFriends, hasAsked } from '../people/relations';
import { matcher } from '../search/matching';
import { rankedGroups } from './rankings';
import { employeeSizes } from './employeeSizes';
import { groupDetail, isAssociation, membersOf, offeredBy, ownInstitutions, postsOf } from './groupRecords';
import { belongsTo, institutions, isModerator, theInstitution } from './institutions';
import { apply } from './joinApplications';
import { claim } from './moderators';

const LOOKUP_TAKE = 20;
const PAGE_TAKE = 20;

function connectionOf(viewer: string, member: string) {
  if (areFriends(viewer, member)) return ConnectionStatusEnums.Active;
  return hasAsked(viewer, member) ? ConnectionStatusEnums.Pending : undefined;
}

export const groupHandlers: Handlers = {
  getGroup: ({ gId }, { account }) => groupDetail(theInstitution(gId), account),
  getGroups({ st = '', ...paging } = {}) {
    const matches = matcher(st);
    const found = institutions.filter(({ summary: { Name, City } }) => !st.trim() || matches(Name, City));
    return pageOf(found, paging, LOOKUP_TAKE).map(({ summary }) => ({ ...summary, Name: summary.Name ?? {} }));
  },
  getGroupRankings: ({ rankingType, ...paging }) => pageOf(rankedGroups(rankingType), paging, LOOKUP_TAKE),
  getEmployeeSize: () => employeeSizes,
  getGroupNewsFeed: ({ gId, ...paging }, { account }) => ({
    Feeds: pageOf(postsOf(account, gId), paging, PAGE_TAKE).map((item) => feedItemFor(account, item)),
  }),
  getGroupOpportunity({ gId, ...paging }, { account }) {
    const offered = offeredBy(gId);
    return {
      Opportunities: pageOf(offered, paging, PAGE_TAKE).map((opportunity) => opportunityFor(account, opportunity)),
      Total: offered.length,
    };
  },
  getUserGroupNewAlertNumber: ({ rgId }, { account }) => (isModerator(account.id, rgId) ? newAlertsOf(rgId) : 0),

  /** Only those who belong to an institution learn who else does. */
  getAssociationMembers({ aId, st = '', ...paging }, { account }) {
    if (!belongsTo(account.id, aId)) return { Members: [], Total: 0 };
    const matches = matcher(st);
    const found = membersOf(aId)
      .filter(({ profile }) => !st.trim() || matches(profile.UserPersonal?.DisplayName))
      .sort((one, other) => Number(isModerator(other.id, aId)) - Number(isModerator(one.id, aId)));
    return {
      Members: pageOf(found, paging, PAGE_TAKE).map((member) => ({
        ...memberSummary(member),
        PubMemberId: member.id,
        IsModerator: isModerator(member.id, aId),
        ConnectionStatus: connectionOf(account.id, member.id),
      })),
      Total: found.length,
    };
  },
  joinAssociation({ AssociationIdToJoin }, asker) {
    const member = acting(asker);
    const association = theInstitution(AssociationIdToJoin);
    if (!isAssociation(association) || belongsTo(member.id, AssociationIdToJoin))
      throw new Refusal('You cannot join this institution.', '您无法加入该机构。');
    apply(member, association);
  },
  claimGroup({ GroupIdToClaim }, asker) {
    const member = acting(asker);
    if (!groupDetail(theInstitution(GroupIdToClaim), member).CanDoList?.Claim)
      throw new Refusal('You cannot apply for this institution.', '您无法申请管理该机构。');
    claim(member.id, GroupIdToClaim);
  },

  getUserInstitutions: (_, { account }) => ownInstitutions(account),
  getUserInstitutionsSummary(_, { account }) {
    const { Institution, Associations, OpenCustomers } = ownInstitutions(account);
    return { InstitutionsSum: Number('kqvId' in Institution) + Associations.length + OpenCustomers.length };
  },
  getUserInstitutionsBellAlertNums: (_, { account }) =>
    Object.fromEntries(
      institutions
        .filter(({ moderators }) => moderators.includes(account.id))
        .map(({ summary }) => [summary.Id, newAlertsOf(summary.Id)]),
    ),
};
