import type { GroupDetail, OwnInstitution } from '../../app/state/group/groupDetail';
import { GROUP_DETAIL_TYPE, GroupBusinessType, ModeratorLength } from '../../app/state/group/groupConstants';
import { type Account, accounts } from '../accounts/accounts';
import { canSee, feedItems } from '../feeds/feedItems';
import { newestFirst } from '../feeds/feedLists';
import { publishedOpportunities } from '../opportunities/opportunities';
import { followsOf } from '../people/follows';
import { isShown } from '../people/members';
import { belongsTo, type Institution, institutions, isModerator } from './institutions';
import { hasApplied } from './joinApplications';
import { hasClaimed } from './moderators';

export const isAssociation = ({ BusinessType }: Institution) => BusinessType === GroupBusinessType.Association;
const isOpenCustomer = ({ facts }: Institution) => facts?.Classification === GROUP_DETAIL_TYPE.OpenCustomer;

/** Lists of a member's own institutions use other field names for id and name than searches do. */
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
  return { Claim: institution.moderators.length < ModeratorLength && !hasClaimed(account.id, Id) };
}

/** What the institution has posted, as far as the reader may see it. */
export const postsOf = (reader: Account, id: string) =>
  newestFirst(feedItems.filter((item) => item.institutionId === id && !item.repostOf && canSee(reader, item)));
export const offeredBy = (id: string) => publishedOpportunities(({ summary }) => summary.Institution?.Id === id);

export const membersOf = (id: string) => accounts.filter((member) => isShown(member) && belongsTo(member.id, id));

export function groupDetail(institution: Institution, account: Account): GroupDetail {
  const { Id } = institution.summary;
  return {
    ...rowOf(institution),
    ...institution.facts,
    BusinessType: institution.BusinessType,
    Intro: institution.Description,
    CountMembers: membersOf(Id).length,
    IsGroupMember: belongsTo(account.id, Id),
    IsPendingMember: hasApplied(account.id, Id),
    OpportunityNumber: offeredBy(Id).length,
    FeedItemNumber: postsOf(account, Id).length,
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
