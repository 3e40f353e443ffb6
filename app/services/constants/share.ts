import type { ValueOf } from '../../utils/valueOf';

/** What is shared. The value is the path word of the share link, and of the deep link that opens it. */
export const SHARE_TYPE = {
  Activity: 'activity',
  ActivityLink: 'activityLink',
  Profile: 'userProfile',
  ProfileLink: 'userProfileLink',
  Opportunity: 'opportunity',
  OpportunityLink: 'opportunityLink',
  Guide: 'guide',
  GuideLink: 'guideLink',
  Course: 'course',
  CourseLink: 'courseLink',
  Summary: 'summary',
  UpToDateSummary: 'upToDateSummary',
  SummaryLink: 'summaryLink',
  Event: 'event',
  QuizImage: 'quizImage',
  Invite: 'invite',
  InviteImage: 'inviteImage',
  GroupDetail: 'groupDetail',
  GroupLink: 'groupLink',
  ConferenceDetail: 'conferenceDetail',
  ConferenceLink: 'conferenceLink',
  Badge: 'badge',
  MedWordDetail: 'medWordDetail',
  MedWordLink: 'medWordLink',
  CustomAcademy: 'customAcademy',
  'covid-19': 'covid-19',
  'covid-19-information-center': 'covid-19-information-center',
  TagPageList: 'tagPageList',
  ConsultationDetail: 'consultationDetailLink',
  AuthenticationLink: 'authenticationLink',
  PointCenterLink: 'pointCenterLink',
  CareChatLink: 'careChatLink',
  InvitePatient: 'invitePatient',
  NavbarWebView: 'navbarWebView',
} as const;
export type ShareType = ValueOf<typeof SHARE_TYPE>;

/** The field of the shared record whose value the share link carries as the id. */
export const SHARE_ID_MAP = {
  activity: 'FeedItemId',
  userProfile: 'MemberId',
  UserId: 'UserId',
  opportunity: 'kqvId',
  guide: 'kqvId',
  course: 'kqvId',
  summary: 'kqvId',
  event: 'kqvId',
  quizImage: 'kqvId',
  invite: 'voucherId',
  inviteImage: 'kqvId',
  groupDetail: 'kqvId',
  conferenceDetail: 'kqvId',
  badge: 'badgeId',
  medWordDetail: 'kqvId',
  customAcademy: 'kqvId',
  tagPageList: 'kqvId',
  invitePatient: 'kqvId',
  navbarWebView: 'link',
} as const;

/** Path words whose deep links open only for a signed-in member. */
export const NeedLoginPathList: readonly string[] = [
  SHARE_TYPE.PointCenterLink,
  SHARE_TYPE.AuthenticationLink,
  SHARE_TYPE.CareChatLink,
];

/** WeChat's own numbers for a chat with a friend and for moments. */
export const SHARE_WAY = { wechatFriends: 2, wechatCircle: 3 } as const;
export type ShareWay = ValueOf<typeof SHARE_WAY>;

export const SEND_TO_HALVORA_FRIEND = 'sendToHalvoraFriend';

/** Who created a shared or posted item. */
export const CREATE_TYPE_ENUM = { Institution: 'Institution', Individual: 'Individual' } as const;
