import type { ValueOf } from '../../utils/valueOf';
import { SHARE_TYPE, SHARE_WAY, type ShareType, type ShareWay } from './share';

const { wechatFriends, wechatCircle } = SHARE_WAY;
const ANY_WAY = [wechatFriends, wechatCircle];

export const SHARE_IMG_TYPE = {
  Default: 'defaultImgUrl',
  Profile: 'profileImgUrl',
  Course: 'courseImgUrl',
  Activity: 'activityImgUrl',
  Opportunity: 'opportunityImgUrl',
  Invite: 'inviteImgUrl',
  Group: 'groupImgUrl',
  Conference: 'conferenceImgUrl',
  MedWord: 'medWordImgUrl',
  CustomAcademy: 'customAcademyImgUrl',
  TagPageList: 'tagPageListImgUrl',
  InvitePatient: 'invitePatientImgUrl',
} as const;

interface ShareImageRule {
  shareType: ShareType;
  /** Whether the item or its creator has an avatar version. */
  AvatarVersion: readonly boolean[];
  shareId: readonly ShareWay[];
  imgType: ValueOf<typeof SHARE_IMG_TYPE>;
}

/** Which thumbnail a share card gets: the first row that fits, else `SHARE_IMG_TYPE.Default`. */
export const SHARE_IMG_ACTION: readonly ShareImageRule[] = [
  { shareType: SHARE_TYPE.Profile, AvatarVersion: [true], shareId: ANY_WAY, imgType: SHARE_IMG_TYPE.Profile },
  { shareType: SHARE_TYPE.Course, AvatarVersion: [true, false], shareId: ANY_WAY, imgType: SHARE_IMG_TYPE.Course },
  { shareType: SHARE_TYPE.Activity, AvatarVersion: [true, false], shareId: ANY_WAY, imgType: SHARE_IMG_TYPE.Activity },
  {
    shareType: SHARE_TYPE.Opportunity,
    AvatarVersion: [true, false],
    shareId: [wechatFriends],
    imgType: SHARE_IMG_TYPE.Opportunity,
  },
  { shareType: SHARE_TYPE.Invite, AvatarVersion: [false], shareId: ANY_WAY, imgType: SHARE_IMG_TYPE.Invite },
  { shareType: SHARE_TYPE.GroupDetail, AvatarVersion: [true], shareId: ANY_WAY, imgType: SHARE_IMG_TYPE.Group },
  {
    shareType: SHARE_TYPE.ConferenceDetail,
    AvatarVersion: [false],
    shareId: ANY_WAY,
    imgType: SHARE_IMG_TYPE.Conference,
  },
  { shareType: SHARE_TYPE.MedWordDetail, AvatarVersion: [false], shareId: ANY_WAY, imgType: SHARE_IMG_TYPE.MedWord },
  {
    shareType: SHARE_TYPE.CustomAcademy,
    AvatarVersion: [false],
    shareId: ANY_WAY,
    imgType: SHARE_IMG_TYPE.CustomAcademy,
  },
  { shareType: SHARE_TYPE.TagPageList, AvatarVersion: [false], shareId: ANY_WAY, imgType: SHARE_IMG_TYPE.TagPageList },
  {
    shareType: SHARE_TYPE.InvitePatient,
    AvatarVersion: [false],
    shareId: ANY_WAY,
    imgType: SHARE_IMG_TYPE.InvitePatient,
  },
];

export const SHARE_INFO_TYPE = {
  Default: 'default_ALL',
  Summary_ALL: 'summaryShareInfo_All',
  Guide_ALL: 'guideShareInfo_All',
  Course_ALL: 'courseShareInfo_All',
  Profile_Friends: 'profileShareInfo_Friends',
  Profile_Circle: 'profileShareInfo_Circle',
  Opportunity_Friends: 'opportunityShareInfo_Friends',
  Opportunity_Circle: 'opportunityShareInfo_Circle',
  Activity_Friends: 'activityShareInfo_Friends',
  Activity_Circle: 'activityShareInfo_Circle',
  Invite_Friends: 'inviteShareInfo_Friends',
  Invite_Circle: 'inviteShareInfo_Circle',
  GroupDetail_All: 'groupDetail_All',
  Conference_Friends: 'conference_Friends',
  Conference_Circle: 'conference_Circle',
  MedWord_Friends: 'medWord_Friends',
  MedWord_Circle: 'medWord_Circle',
  CustomAcademy_Friends: 'customAcademy_Friends',
  CustomAcademy_Circle: 'customAcademy_Circle',
  TagPageList_Friends: 'tagPageList_Friends',
  TagPageList_Circle: 'tagPageList_Circle',
  InvitePatient_Friends: 'invitePatient_Friends',
  InvitePatient_Circle: 'invitePatient_Circle',
  NavbarWebView_Friends: 'navbarWebView_Friends',
  NavbarWebView_Circle: 'navbarWebView_Circle',
} as const;

interface ShareTextRule {
  shareType: ShareType;
  shareId: readonly ShareWay[];
  shareInfoType: ValueOf<typeof SHARE_INFO_TYPE>;
}

const bothWays = (shareType: ShareType, shareInfoType: ShareTextRule['shareInfoType']): ShareTextRule[] => [
  { shareType, shareId: ANY_WAY, shareInfoType },
];

const eachWay = (
  shareType: ShareType,
  toFriend: ShareTextRule['shareInfoType'],
  toMoments: ShareTextRule['shareInfoType'],
): ShareTextRule[] => [
  { shareType, shareId: [wechatFriends], shareInfoType: toFriend },
  { shareType, shareId: [wechatCircle], shareInfoType: toMoments },
];

/** Which texts a share card gets: the first row that fits, else `SHARE_INFO_TYPE.Default`. */
export const SHARE_INFO_ACTION: readonly ShareTextRule[] = [
  ...bothWays(SHARE_TYPE.Summary, SHARE_INFO_TYPE.Summary_ALL),
  ...bothWays(SHARE_TYPE.Guide, SHARE_INFO_TYPE.Guide_ALL),
  ...bothWays(SHARE_TYPE.Course, SHARE_INFO_TYPE.Course_ALL),
  ...eachWay(SHARE_TYPE.Profile, SHARE_INFO_TYPE.Profile_Friends, SHARE_INFO_TYPE.Profile_Circle),
  ...eachWay(SHARE_TYPE.Opportunity, SHARE_INFO_TYPE.Opportunity_Friends, SHARE_INFO_TYPE.Opportunity_Circle),
  ...eachWay(SHARE_TYPE.Activity, SHARE_INFO_TYPE.Activity_Friends, SHARE_INFO_TYPE.Activity_Circle),
  ...eachWay(SHARE_TYPE.Invite, SHARE_INFO_TYPE.Invite_Friends, SHARE_INFO_TYPE.Invite_Circle),
  ...bothWays(SHARE_TYPE.GroupDetail, SHARE_INFO_TYPE.GroupDetail_All),
  ...eachWay(SHARE_TYPE.ConferenceDetail, SHARE_INFO_TYPE.Conference_Friends, SHARE_INFO_TYPE.Conference_Circle),
  ...eachWay(SHARE_TYPE.MedWordDetail, SHARE_INFO_TYPE.MedWord_Friends, SHARE_INFO_TYPE.MedWord_Circle),
  ...eachWay(SHARE_TYPE.CustomAcademy, SHARE_INFO_TYPE.CustomAcademy_Friends, SHARE_INFO_TYPE.CustomAcademy_Circle),
  ...eachWay(SHARE_TYPE.TagPageList, SHARE_INFO_TYPE.TagPageList_Friends, SHARE_INFO_TYPE.TagPageList_Circle),
  ...eachWay(SHARE_TYPE.InvitePatient, SHARE_INFO_TYPE.InvitePatient_Friends, SHARE_INFO_TYPE.InvitePatient_Circle),
  ...eachWay(SHARE_TYPE.NavbarWebView, SHARE_INFO_TYPE.NavbarWebView_Friends, SHARE_INFO_TYPE.NavbarWebView_Circle),
];
