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
import { get, set, tell } from '../operations';
import { nowhere, once, seen } from '../once';

const keptLooks = () => import('../arrived/kept');
const peopleLooks = () => import('../arrived/people');

/** Reserves a seat in a live course. */
type CourseSubscription = { EntityId: string; ObjectName?: NameByLanguage; Type: 'Course' };

export const connections = {
  // Connection
  getFriendNumber: get<{ mid?: string }, number>('/Connection/GetFriendNumber'),
  searchConnection: get<SearchQuery, ListedMember[]>('/Connection/Search'),
  searchConnectionV2: get('/Connection/Search_v2'),
  getFollowers: get<ask.FriendsQuery, ask.FollowedMember[]>('/Connection/GetFollowers'),
  getFollowees: get<ask.FriendsQuery, ask.FollowedMember[]>('/Connection/GetFollowees'),
  getFollowedGroups: get<ask.MemberQuery, ask.FollowedInstitution[]>('/Connection/GetFollowedGroups'),
  isFollowedByMe: get<{ mId: string }, boolean>('/Connection/IsFollowedByMe'),
  getSummary: get<{ mId?: string }, ConnectionSummary>('/Connection/GetSummary'),
  getFriends: get('/Connection/GetFriends'),
  getAndSearchFriends: get<ask.FriendsQuery, ListedMember[]>('/Connection/GetAndSearchFriends'),
  getMyFriendRequest: get<Paging, { Friends?: FriendRequest[]; TotalNumber?: number }>(
    '/Connection/GetMyFriendRequest',
  ),
  getRecentContacts: get<Paging, { Contacts?: ListedMember[] }>('/Connection/GetRecentContacts'),
  getFollowedTags: get<ask.MemberQuery, FollowedTag[]>('/Connection/GetFollowedTags'),
  getFollowHotTags: get<{ ro: boolean; take: number }, FollowedTag[]>('/Connection/GetFollowedTags'),
  getMainFeedSuggests: get<{ FollowTake: number; GroupTake: number }, MainFeedSuggests>(
    '/Connection/GetMainFeedSuggests',
  ),
  getMySubscription: get<object, string[]>('/Connection/GetMySubscription'),
  followGroup: set<{ GroupIdToFollow: string }, void>('/Connection/FollowGroup'),
  unFollowGroup: set<{ GroupIdToUnfollow: string }, void>('/Connection/UnfollowGroup'),
  subscribeCourse: once<CourseSubscription, void>('/Connection/Subscribe', seen(keptLooks, 'seat')),
  inviteUserByEmail: once<{ Email: string; StagedUserId: string }, void>('/Connection/InviteStagedUser', nowhere),
  follow: set<{ MemberIdToFollow: string }, void>('/Connection/Follow'),
  followTopic: set('/Connection/FollowTopic'),
  unfollow: set<{ MemberIdToUnfollow: string }, void>('/Connection/Unfollow'),
  addFriend: set<{ MemberIdToAdd: string }, void>('/Connection/AddFriend'),
  delFriend: set<{ MemberIdToDefriend: string }, void>('/Connection/Defriend'),
  accept: once<{ RequestId: string }, void>('/Connection/Accept', seen(peopleLooks, 'answeredRequest')),
  ignore: set<{ RequestId: string }, void>('/Connection/Ignore'),
  skipFriends: set<{ MemberIdToSkip: string }, void>('/Connection/Skip'),
  block: set<{ MemberIdToBlock: string }, void>('/Connection/Block'),
  unblock: set<{ MemberIdToUnblock: string }, void>('/Connection/Unblock'),
  getFollowSuggests: get<{ Take?: number; ExistingUserIds?: string[] }, MemberSummary[]>(
    '/Connection/GetFollowSuggests',
    'POST',
  ),
  getFriendSuggests: get<{ Take?: number; ExistingUserIds?: string[] }, MemberSummary[]>(
    '/Connection/GetFriendSuggests',
    'POST',
  ),
  checkFriendsByPhoneContacts: get<{ PhoneContacts: ask.PhoneContact[] }, ask.MatchedContacts>(
    '/Connection/CheckFriendsByPhoneContacts',
    'POST',
  ),
  inviteByPhone: once<{ PhoneNumber: string; ContactFullName: string }, void>('/Connection/InviteByPhone', nowhere),
  followTags: set<{ TagIds: string[] }, void>('/Connection/FollowTags'),
  unfollowTags: set<{ TagIds: string[] }, void>('/Connection/UnfollowTags'),
  followTag: set<{ TagId: string }, void>('/Connection/FollowTag'),
  unFollowTag: set<{ TagId: string }, void>('/Connection/UnfollowTag'),
  remindInviteeVerify: once<{ UserIdToRemind: string }, void>(
    '/Connection/RemindInviteeVerify',
    seen(peopleLooks, 'reminder'),
  ),
  subscribe: set<Subscription, void>('/Connection/Subscribe'),
  unsubscribe: set<Subscription, void>('/Connection/Unsubscribe'),

  // Voucher
  shareInvite: tell<SocialShare & { VoucherId: string }, void>('/Voucher/ShareSocial'),
};
