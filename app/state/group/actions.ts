import type { NewComment } from '../feeds/actions';
import type { FeedComment } from '../feeds/feedComment';
import type { FeedItem, LikeRecord } from '../feeds/feedItem';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';
import type { PageFamily } from '../pagedList';
import type { Paging } from '../paging';
import { action, createRequestTypes, quietly } from '../requests';
import type { SocialShare, ToChatSessions } from '../shares';
import type { GroupChanges, GroupDetail, GroupMember, JoinApplication, UserInstitutions } from './groupDetail';
import type { SuggestedInstitution } from './institution';

type GroupPaging = Paging & { gId: string };
type MembersQuery = Paging & { aId: string; st?: string };
type CandidatesQuery = Paging & { rgId: string; st?: string };
interface GroupRecords {
  groupDetail: Partial<GroupDetail>;
  groupAlertNum: number;
  groupActivities: FeedItem[];
}

// The institution's page

/** `isNews`: only what has changed is asked for, and a page that is read meanwhile stays. */
export const GET_GROUP = createRequestTypes<
  { gId: string; isNews?: boolean },
  { gId: string; groupDetail: GroupDetail }
>('GET_GROUP');
export const GET_GROUP_NEWSFEED: PageFamily<{ data: GroupPaging }, FeedItem> = createRequestTypes('GET_GROUP_NEWSFEED');
export const GET_GROUP_OPPORTUNITY: PageFamily<{ data: GroupPaging }, OpportunitySummary> =
  createRequestTypes('GET_GROUP_OPPORTUNITY');
export const GET_ASSOCIATION_MEMBERS: PageFamily<{ data: MembersQuery }, GroupMember> =
  createRequestTypes('GET_ASSOCIATION_MEMBERS');
export const FOLLOW_GROUP = createRequestTypes<{ gId: string }>('FOLLOW_GROUP');
export const UNFOLLOW_GROUP = createRequestTypes<{ gId: string }>('UNFOLLOW_GROUP');
export const CLAIM_GROUP = createRequestTypes<{ gId: string }, { gId: string }>('CLAIM_GROUP');
export const JOIN_ASSOCIATION = createRequestTypes<{ rgId: string; isFollowingGroup?: boolean }>('JOIN_ASSOCIATION');
export const GROUP_SUGGEST = createRequestTypes<{ take?: number }, { list: SuggestedInstitution[] }>('GROUP_SUGGEST');
/** A comment in the name of an institution; the feeds count it with all others. */
export const GROUP_COMMENT_POST = createRequestTypes<
  { comment: NewComment & { RepGroupId: string }; preview?: FeedComment },
  { item: FeedComment; FeedItemId: string }
>('GROUP_COMMENT_POST');
/** An item was liked on the institution's own page. */
export const SYNC_GROUP_FEED_LIKE = createRequestTypes<{ data: LikeRecord }>('SYNC_GROUP_FEED_LIKE');
export const SYNC_GROUP_FEED_UNLIKE = createRequestTypes<{ data: LikeRecord }>('SYNC_GROUP_FEED_UNLIKE');
/** Forgets what is known of an institution's page, or puts other records in its place. */
export const RESET_GROUP_DATA = createRequestTypes<{ gId: string; data?: Partial<GroupRecords> }>('RESET_GROUP_DATA');
export const SUPPRESS_CLAIM_ALERT = createRequestTypes('SUPPRESS_CLAIM_ALERT');
export const SUPPRESS_VERIFY_ALERT = createRequestTypes('SUPPRESS_VERIFY_ALERT');

export const getGroup = (gId: string, isNews?: boolean) => action(GET_GROUP.REQUEST, { gId, isNews });
export const getGroupNewsFeed = (data: GroupPaging) => action(GET_GROUP_NEWSFEED.REQUEST, { data });
export const getGroupOpportunity = (data: GroupPaging) => action(GET_GROUP_OPPORTUNITY.REQUEST, { data });
export const getAssociationMembers = (data: MembersQuery) => action(GET_ASSOCIATION_MEMBERS.REQUEST, { data });
export const followGroup = (gId: string) => action(FOLLOW_GROUP.REQUEST, { gId });
export const unFollowGroup = (gId: string) => action(UNFOLLOW_GROUP.REQUEST, { gId });
export const claimGroup = (gId: string) => action(CLAIM_GROUP.REQUEST, { gId });
/** Whoever joins follows the association, too. */
export const joinAssociation = (rgId: string, isFollowingGroup?: boolean) =>
  action(JOIN_ASSOCIATION.REQUEST, { rgId, isFollowingGroup });
export const getGroupSuggests = (take?: number) => action(GROUP_SUGGEST.REQUEST, { take });
export const groupCommentPost = (comment: NewComment & { RepGroupId: string }, preview?: FeedComment) =>
  action(GROUP_COMMENT_POST.REQUEST, { comment, preview });
export const syncGroupFeedLike = (data: LikeRecord) => action(SYNC_GROUP_FEED_LIKE.REQUEST, { data });
export const syncGroupFeedUnLike = (data: LikeRecord) => action(SYNC_GROUP_FEED_UNLIKE.REQUEST, { data });
export const resetGroupData = (gId: string, data?: Partial<GroupRecords>) =>
  action(RESET_GROUP_DATA.REQUEST, { gId, data });
export const suppressClaimAlert = () => action(SUPPRESS_CLAIM_ALERT.REQUEST);
export const suppressVerifyAlert = () => action(SUPPRESS_VERIFY_ALERT.REQUEST);

// The member's own institutions

export const GET_USER_INSTITUTIONS = createRequestTypes<object, { userInstitutions: UserInstitutions }>(
  'GET_USER_INSTITUTIONS',
);
/** How many institutions the member has. */
export interface InstitutionsSummary {
  InstitutionsSum?: number;
}
export const GET_USER_INSTITUTIONS_SUMMARY = createRequestTypes<object, { institutionsSummary: InstitutionsSummary }>(
  'GET_USER_INSTITUTIONS_SUMMARY',
);
/** New alerts by institution. */
export const GET_USER_INSTITUTIONS_BELL_ALERT_NUMS = createRequestTypes<object, { allNums: Record<string, number> }>(
  'GET_USER_INSTITUTIONS_BELL_ALERT_NUMS',
);
export const GET_USER_GROUP_ALERT_NUM = createRequestTypes<{ rgId: string }, { num: number; rgId: string }>(
  'GET_USER_GROUP_ALERT_NUM',
);
/** The member may no longer look after the page of an institution, or may from now on. */
export const NO_MODERATOR_AUTH = createRequestTypes<{ rgId?: string }>('NO_MODERATOR_AUTH');
export const SET_MODERATOR_AUTH = createRequestTypes<{ rgId?: string }>('SET_MODERATOR_AUTH');

export const getUserInstitutions = () => action(GET_USER_INSTITUTIONS.REQUEST);
export const getUserInstitutionsSummary = () => action(GET_USER_INSTITUTIONS_SUMMARY.REQUEST);
export const getUserInstitutionsBellAlertNums = () => quietly(action(GET_USER_INSTITUTIONS_BELL_ALERT_NUMS.REQUEST));
export const getUserGroupNewAlertNumber = (rgId: string) => quietly(action(GET_USER_GROUP_ALERT_NUM.REQUEST, { rgId }));
export const noModeratorAuth = (rgId?: string) => action(NO_MODERATOR_AUTH.REQUEST, { rgId });
export const setModeratorAuth = (rgId?: string) => action(SET_MODERATOR_AUTH.REQUEST, { rgId });

// Looking after an institution

export const UPDATE_INFO = createRequestTypes<{ params: GroupChanges }, { params: GroupChanges }>('UPDATE_INFO');
/** These name no institution: the server takes the one that the member works for. */
interface OfOwnGroup {
  groupId: string;
}
export const UPDATE_LOGO = createRequestTypes<{ source: FormData }, OfOwnGroup & { result: { LogoVersion: number } }>(
  'UPDATE_LOGO',
);
export interface StoredLogo {
  logoVersion: string | number;
  filename: string;
}
export const UPDATE_LOGO_DATA = createRequestTypes<
  { source: FormData; kqvId: string },
  { result: StoredLogo; groupId: string }
>('UPDATE_LOGO_DATA');
type ModeratorsQuery = { params: { rgId: string } };
export const GET_MODERATORS = createRequestTypes<
  ModeratorsQuery,
  ModeratorsQuery & { list: GroupMember[]; currentUserId?: string | null }
>('GET_MODERATORS');
type NewModerator = { userId: string; user: GroupMember; repGroupId: string };
export const ADD_MODERATOR = createRequestTypes<
  { params: NewModerator },
  { params: NewModerator; userData: GroupMember }
>('ADD_MODERATOR');
type FormerModerator = { UserId: string; RepGroupId: string };
export const REMOVE_MODERATORS = createRequestTypes<
  { params: FormerModerator },
  { params: FormerModerator; userId: string }
>('REMOVE_MODERATORS');
/** Moderators who give up the task themselves. */
export const QUIT_MODERATORS = createRequestTypes<
  { params: { RepGroupId: string } },
  { params: { RepGroupId: string }; userId: string }
>('QUIT_MODERATORS');
export const GET_MODERATORS_CANDIDATES: PageFamily<{ params: CandidatesQuery }, GroupMember> =
  createRequestTypes('GET_MODERATORS_CANDIDATES');
type Appointed = { userItem: GroupMember; UserId: string };
export const APPOINT_MODERATOR = createRequestTypes<
  { params: { MemberId: string; userItem: GroupMember } },
  OfOwnGroup & Appointed
>('APPOINT_MODERATOR');
export const DISMISS_MODERATOR = createRequestTypes<
  { params: Appointed & { MemberId: string } },
  OfOwnGroup & Appointed
>('DISMISS_MODERATOR');

export const updateInfo = (params: GroupChanges) => action(UPDATE_INFO.REQUEST, { params });
export const updateLogo = (source: FormData) => action(UPDATE_LOGO.REQUEST, { source });
export const updateLogoData = (source: FormData, kqvId: string) => action(UPDATE_LOGO_DATA.REQUEST, { source, kqvId });
export const getModerators = (params: { rgId: string }) => action(GET_MODERATORS.REQUEST, { params });
export const addModerator = (params: NewModerator) => action(ADD_MODERATOR.REQUEST, { params });
export const removeModerator = (params: FormerModerator) => action(REMOVE_MODERATORS.REQUEST, { params });
export const quitModerator = (params: { RepGroupId: string }) => action(QUIT_MODERATORS.REQUEST, { params });
export const getModeratorCandidates = (params: CandidatesQuery) =>
  action(GET_MODERATORS_CANDIDATES.REQUEST, { params });
export const appointModerator = (params: { MemberId: string; userItem: GroupMember }) =>
  action(APPOINT_MODERATOR.REQUEST, { params });
export const dismissModerator = (params: Appointed & { MemberId: string }) =>
  action(DISMISS_MODERATOR.REQUEST, { params });

// Applications to join an association

export const ADD_JOIN_ASSOCIATION_NUM = createRequestTypes<{ aId?: string }>('ADD_JOIN_ASSOCIATION_NUM');
export const COUNT_JOIN_ASSOCIATION_APPLICATIONS = createRequestTypes<{ aId: string }, { aId: string; count: number }>(
  'COUNT_JOIN_ASSOCIATION_APPLICATIONS',
);
export const GET_ASSOCIATION_MEMBER_APPLICATIONS = createRequestTypes<
  { gId: string },
  { gId: string; Total: number; Petitions: JoinApplication[] }
>('GET_ASSOCIATION_MEMBER_APPLICATIONS');
export const APPROVE_ASSOCIATION_MEMBER_APPLICATION = createRequestTypes<{ pId: string; gId: string }>(
  'APPROVE_ASSOCIATION_MEMBER_APPLICATION',
);
export interface Denial {
  PetitionId: string;
  Reason?: string;
  Comment?: string;
}
export const DENY_ASSOCIATION_MEMBER_APPLICATION = createRequestTypes<{ objMsg: Denial; gId: string }>(
  'DENY_ASSOCIATION_MEMBER_APPLICATION',
);
export const ARCHIVE_ASSOCIATION_MEMBER_APPLICATION = createRequestTypes<{ item: JoinApplication; gId: string }>(
  'ARCHIVE_ASSOCIATION_MEMBER_APPLICATION',
);

export const addJoinAssociationNum = (aId?: string) => action(ADD_JOIN_ASSOCIATION_NUM.REQUEST, { aId });
export const countJoinAssociationApplications = (aId: string) =>
  quietly(action(COUNT_JOIN_ASSOCIATION_APPLICATIONS.REQUEST, { aId }));
export const getAssociationMemberApplications = (gId: string) =>
  action(GET_ASSOCIATION_MEMBER_APPLICATIONS.REQUEST, { gId });
export const approveAssociationMemberApplication = (pId: string, gId: string) =>
  action(APPROVE_ASSOCIATION_MEMBER_APPLICATION.REQUEST, { pId, gId });
export const denyAssociationMemberApplication = (objMsg: Denial, gId: string) =>
  action(DENY_ASSOCIATION_MEMBER_APPLICATION.REQUEST, { objMsg, gId });
export const archiveAssociationMemberApplication = (item: JoinApplication, gId: string) =>
  action(ARCHIVE_ASSOCIATION_MEMBER_APPLICATION.REQUEST, { item, gId });

// Shares

type WithFriends = { GroupId: string; MemberIds: string[] };
type Social = Partial<SocialShare> & { GroupId: string };

export const SHARE_GROUP_TO_CHAT_SESSION = createRequestTypes<{ params: ToChatSessions }>(
  'SHARE_GROUP_TO_CHAT_SESSION',
);
export const SHARE_GROUP_WITH_FRIENDS = createRequestTypes<{ params: WithFriends }>('SHARE_GROUP_WITH_FRIENDS');
export const SHARE_GROUP_SOCIAL = createRequestTypes<{ params: Social }>('SHARE_GROUP_SOCIAL');

export const shareGroupToChatSession = (params: ToChatSessions) =>
  action(SHARE_GROUP_TO_CHAT_SESSION.REQUEST, { params });
export const shareGroupWithFriends = (params: WithFriends) => action(SHARE_GROUP_WITH_FRIENDS.REQUEST, { params });
export const shareGroupSocial = (params: Social) => action(SHARE_GROUP_SOCIAL.REQUEST, { params });
