import type { GroupDetail, OwnInstitution } from '../../app/state/group/groupDetail';
import { GROUP_DETAIL_TYPE, GroupBusinessType } from '../../app/state/group/groupConstants';
import { type Account, accounts } from '../accounts/accounts';
import { feedItems } from '../feeds/feedItems';
import { opportunities } from '../opportunities/opportunities';
import { followsOf } from '../people/follows';
import { belongsTo, type Institution, institutions, isModerator } from './institutions';

const isAssociation = ({ BusinessType }: Institution) => BusinessType === GroupBusinessType.Association;
const isOpenCustomer = ({ facts }: Institution) => facts?.Classification === GROUP_DETAIL_TYPE.OpenCustomer;

/** Lists of one's own institutions name id and name otherwise than searches do. */
const rowOf = ({ summary }: Institution) => {
  const { Id: kqvId, Name: GroupName, ...others } = summary;
  return { kqvId, GroupName, ...others };
};

/** Unlike the member's own hospital, an association has to be joined. */
function canDo(institution: Institution, account: Account): GroupDetail['CanDoList'] {
  const { Id } = institution.summary;
  if (isModerator(account.id, Id)) return { Maintain: true };
  if (!belongsTo(account.id, Id)) return { Join: isAssociation(institution) };
  if (account.profile.Status !== 'Verified') return { NeedVerify: true };
  return { Claim: institution.moderators.length === 0 };
}

export function groupDetail(institution: Institution, account: Account): GroupDetail {
  const { Id } = institution.summary;
  return {
    ...rowOf(institution),
    ...institution.facts,
    BusinessType: institution.BusinessType,
    Intro: institution.Description,
    CountMembers: accounts.filter((member) => belongsTo(member.id, Id)).length,
    IsGroupMember: belongsTo(account.id, Id),
    IsPendingMember: Boolean(institution.applicants?.includes(account.id)),
    OpportunityNumber: opportunities.filter(({ summary }) => summary.Institution?.Id === Id).length,
    FeedItemNumber: feedItems.filter(({ institutionId }) => institutionId === Id).length,
    FollowingGroup: followsOf(account.id).institutions.includes(Id),
    FollowerNumber: accounts.filter((member) => followsOf(member.id).institutions.includes(Id)).length,
    CanDoList: canDo(institution, account),
  };
}

/** Where the member works, and what the member has joined or looks after. */
export function ownInstitutions(account: Account) {
  const own = institutions.filter(({ summary }) => belongsTo(account.id, summary.Id));
  const rows = (matches: (institution: Institution) => boolean): OwnInstitution[] =>
    own.filter(matches).map((institution) => ({
      ...rowOf(institution),
      IsModerator: isModerator(account.id, institution.summary.Id),
    }));
  return {
    Institution: rows(({ summary }) => summary.Id === account.about?.Affiliation?.Id)[0] ?? {},
    Associations: rows((institution) => isAssociation(institution) && !isOpenCustomer(institution)),
    OpenCustomers: rows(isOpenCustomer),
  };
}
