import type { MemberSummary } from '../../../state/connection/memberSummary';
import type { MainFeedSuggests } from '../../../state/feeds/actions';
import type { FollowedTag } from '../../../state/tag/tagRecords';
import { get, post } from '../http';

export const connections = {
  // Connection
  getFriendNumber: get('/Connection/GetFriendNumber'),
  searchConnection: get('/Connection/Search'),
  searchConnectionV2: get('/Connection/Search_v2'),
  getFollowers: get('/Connection/GetFollowers'),
  getFollowees: get('/Connection/GetFollowees'),
  getFollowedGroups: get('/Connection/GetFollowedGroups'),
  isFollowedByMe: get<{ mId: string }, boolean>('/Connection/IsFollowedByMe'),
  getSummary: get('/Connection/GetSummary'),
  getFriends: get('/Connection/GetFriends'),
  getAndSearchFriends: get('/Connection/GetAndSearchFriends'),
  getMyFriendRequest: get('/Connection/GetMyFriendRequest'),
  getRecentContacts: get('/Connection/GetRecentContacts'),
  getFollowedTags: get('/Connection/GetFollowedTags'),
  getFollowHotTags: get<{ ro: boolean; take: number }, FollowedTag[]>('/Connection/GetFollowedTags'),
  getMainFeedSuggests: get<{ FollowTake: number; GroupTake: number }, MainFeedSuggests>(
    '/Connection/GetMainFeedSuggests',
  ),
  getMySubscription: get('/Connection/GetMySubscription'),
  followGroup: post<{ GroupIdToFollow: string }, void>('/Connection/FollowGroup'),
  unFollowGroup: post<{ GroupIdToUnfollow: string }, void>('/Connection/UnfollowGroup'),
  subscribeCourse: post('/Connection/Subscribe'),
  inviteUserByEmail: post('/Connection/InviteStagedUser'),
  follow: post<{ MemberIdToFollow: string }, void>('/Connection/Follow'),
  followTopic: post('/Connection/FollowTopic'),
  unfollow: post<{ MemberIdToUnfollow: string }, void>('/Connection/Unfollow'),
  addFriend: post('/Connection/AddFriend'),
  delFriend: post('/Connection/Defriend'),
  accept: post('/Connection/Accept'),
  ignore: post('/Connection/Ignore'),
  skipFriends: post<{ MemberIdToSkip: string }, void>('/Connection/Skip'),
  block: post('/Connection/Block'),
  unblock: post('/Connection/Unblock'),
  getFollowSuggests: post<{ Take?: number; ExistingUserIds?: string[] }, MemberSummary[]>(
    '/Connection/GetFollowSuggests',
  ),
  getFriendSuggests: post('/Connection/GetFriendSuggests'),
  checkFriendsByPhoneContacts: post('/Connection/CheckFriendsByPhoneContacts'),
  inviteByPhone: post('/Connection/InviteByPhone'),
  followTags: post<{ TagIds: string[] }, void>('/Connection/FollowTags'),
  unfollowTags: post<{ TagIds: string[] }, void>('/Connection/UnfollowTags'),
  followTag: post<{ TagId: string }, void>('/Connection/FollowTag'),
  unFollowTag: post<{ TagId: string }, void>('/Connection/UnfollowTag'),
  remindInviteeVerify: post('/Connection/RemindInviteeVerify'),
  subscribe: post('/Connection/Subscribe'),
  unsubscribe: post('/Connection/Unsubscribe'),

  // Voucher
  shareInvite: post('/Voucher/ShareSocial'),
};
