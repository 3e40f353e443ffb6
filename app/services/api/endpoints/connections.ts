import type { SearchQuery } from '../../../state/connection/actions';
import type {
  ConnectionSummary,
  FriendRequest,
  ListedMember,
  MemberSummary,
} from '../../../state/connection/memberSummary';
import type * as ask from '../../../state/connection/serverRequests';
import type { MainFeedSuggests } from '../../../state/feeds/actions';
import type { Paging } from '../../../state/paging';
import type { SocialShare } from '../../../state/shares';
import type { FollowedTag } from '../../../state/tag/tagRecords';
import type { NameByLanguage } from '../../translations/byLanguage';
import type { Subscription } from '../../../state/subscribe/actions';
import { get, post } from '../http';

/** Reserves a seat in a live course. */
type CourseSubscription = { EntityId: string; ObjectName?: NameByLanguage; Type: 'Course' };

export const connections = {
  // Connection
  getFriendNumber: get<{ mid?: string }, number>('/Connection/GetFriendNumber'),
  searchConnection: get<SearchQuery, ListedMember[] | null>('/Connection/Search'),
  searchConnectionV2: get('/Connection/Search_v2'),
  getFollowers: get<ask.FriendsQuery, ask.FollowedMember[] | null>('/Connection/GetFollowers'),
  getFollowees: get<ask.FriendsQuery, ask.FollowedMember[] | null>('/Connection/GetFollowees'),
  getFollowedGroups: get<ask.MemberQuery, ask.FollowedInstitution[] | null>('/Connection/GetFollowedGroups'),
  isFollowedByMe: get<{ mId: string }, boolean>('/Connection/IsFollowedByMe'),
  getSummary: get<{ mId?: string }, ConnectionSummary | null>('/Connection/GetSummary'),
  getFriends: get('/Connection/GetFriends'),
  getAndSearchFriends: get<ask.FriendsQuery, ListedMember[] | null>('/Connection/GetAndSearchFriends'),
  getMyFriendRequest: get<Paging, { Friends?: FriendRequest[]; TotalNumber?: number } | null>(
    '/Connection/GetMyFriendRequest',
  ),
  getRecentContacts: get<Paging, { Contacts?: ListedMember[] } | null>('/Connection/GetRecentContacts'),
  getFollowedTags: get<ask.MemberQuery, FollowedTag[] | null>('/Connection/GetFollowedTags'),
  getFollowHotTags: get<{ ro: boolean; take: number }, FollowedTag[]>('/Connection/GetFollowedTags'),
  getMainFeedSuggests: get<{ FollowTake: number; GroupTake: number }, MainFeedSuggests>(
    '/Connection/GetMainFeedSuggests',
  ),
  getMySubscription: get<object, string[] | null>('/Connection/GetMySubscription'),
  followGroup: post<{ GroupIdToFollow: string }, void>('/Connection/FollowGroup'),
  unFollowGroup: post<{ GroupIdToUnfollow: string }, void>('/Connection/UnfollowGroup'),
  subscribeCourse: post<CourseSubscription, void>('/Connection/Subscribe'),
  inviteUserByEmail: post<{ Email: string; StagedUserId: string }, void>('/Connection/InviteStagedUser'),
  follow: post<{ MemberIdToFollow: string }, void>('/Connection/Follow'),
  followTopic: post('/Connection/FollowTopic'),
  unfollow: post<{ MemberIdToUnfollow: string }, void>('/Connection/Unfollow'),
  addFriend: post<{ MemberIdToAdd: string }, void>('/Connection/AddFriend'),
  delFriend: post<{ MemberIdToDefriend: string }, void>('/Connection/Defriend'),
  accept: post<{ RequestId: string }, void>('/Connection/Accept'),
  ignore: post<{ RequestId: string }, void>('/Connection/Ignore'),
  skipFriends: post<{ MemberIdToSkip: string }, void>('/Connection/Skip'),
  block: post<{ MemberIdToBlock: string }, void>('/Connection/Block'),
  unblock: post<{ MemberIdToUnblock: string }, void>('/Connection/Unblock'),
  getFollowSuggests: post<{ Take?: number; ExistingUserIds?: string[] }, MemberSummary[]>(
    '/Connection/GetFollowSuggests',
  ),
  getFriendSuggests: post<{ Take?: number; ExistingUserIds?: string[] }, MemberSummary[] | null>(
    '/Connection/GetFriendSuggests',
  ),
  checkFriendsByPhoneContacts: post<{ PhoneContacts: ask.PhoneContact[] }, ask.MatchedContacts | null>(
    '/Connection/CheckFriendsByPhoneContacts',
  ),
  inviteByPhone: post<{ PhoneNumber: string; ContactFullName: string }, void>('/Connection/InviteByPhone'),
  followTags: post<{ TagIds: string[] }, void>('/Connection/FollowTags'),
  unfollowTags: post<{ TagIds: string[] }, void>('/Connection/UnfollowTags'),
  followTag: post<{ TagId: string }, void>('/Connection/FollowTag'),
  unFollowTag: post<{ TagId: string }, void>('/Connection/UnfollowTag'),
  remindInviteeVerify: post<{ UserIdToRemind: string }, void>('/Connection/RemindInviteeVerify'),
  subscribe: post<Subscription, void>('/Connection/Subscribe'),
  unsubscribe: post<Subscription, void>('/Connection/Unsubscribe'),

  // Voucher
  shareInvite: post<SocialShare & { VoucherId: string }, void>('/Voucher/ShareSocial'),
};
