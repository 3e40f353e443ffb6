import type { ValueOf } from '../../utils/valueOf';

export { CREATE_TYPE_ENUM as CreatorType } from '../../services/constants/share';
export { BellAlertStatus, EntityType } from '../notifications/bellAlert';

/** A full page of the main feed and of the follow feed: a shorter one ends the list. */
export const defaultFeedLen = 25;
export const ImageWidth = 500;

/** What a row of a feed is about; the card is chosen by it. */
export const FeedEntityType = {
  FriendSuggests: 'FriendSuggests',
  Post: 'Post',
  OpportunitySuggests: 'OpportunitySuggests',
  GroupSuggests: 'GroupSuggests',
  Article: 'Article',
  Opportunity: 'Opportunity',
  Course: 'Course',
  Guide: 'Guide',
  Feed: 'Feed',
  LearnStandings: 'LearnStandings',
  Recognition: 'Recognition',
  MedWord: 'MedWord',
  Meetup: 'Meetup',
  User: 'User',
  Expert: 'Expert',
  MedWordModule: 'MedWordModule',
} as const;
export type FeedEntityType = ValueOf<typeof FeedEntityType>;

/** What somebody did that brought the row into the feed. */
export const ActivitiesType = { Create: 'Create', Comment: 'Comment', Like: 'Like', Share: 'Share' } as const;

export const NotificationType = {
  OutboudApplicationComment: 'OutboudApplicationComment',
  InboudApplicationComment: 'InboudApplicationComment',
  ApplicationSubmitted: 'ApplicationSubmitted',
  MakeOffer: 'MakeOffer',
  RepDecline: 'RepDecline',
  DeclineOffer: 'DeclineOffer',
  AcceptOffer: 'AcceptOffer',
  TriggerBellAlert: 'TriggerBellAlert',
  SummaryLearnUpToDate: 'SummaryLearnUpToDate',
  Subscription: 'Subscription',
} as const;

/** The actions at the foot of a card. */
export const FeedActionType = { Like: 'like', Comment: 'comment', Share: 'share' } as const;
export type FeedActionType = ValueOf<typeof FeedActionType>;
/** What a press of the heart reports to the list. */
export const FeedLike = 'Like';
/** The counted actions beside the heart, with their picture among those of the feed. */
export const FeedAction = [
  { type: FeedActionType.Comment, icon: 'home_icon_comments', countField: 'CommentCount' },
  { type: FeedActionType.Share, icon: 'home_icon_share', countField: 'ShareCount' },
] as const;

/** Where the featured content of a key opinion leader comes from. */
export const KOL = 'kol';

export const ReportType = {
  Unkind: 'Unkind',
  Junk: 'Junk',
  Illegal: 'Illegal',
  Advertising: 'Advertising',
  Other: 'Other',
} as const;
export type ReportType = ValueOf<typeof ReportType>;

export const ReportAction = [
  { type: ReportType.Unkind, text: { en: 'Unkind content', zh: '不友善内容' } },
  { type: ReportType.Junk, text: { en: 'Junk information', zh: '垃圾信息' } },
  { type: ReportType.Illegal, text: { en: 'Illegal content', zh: '违法违规内容' } },
  { type: ReportType.Advertising, text: { en: 'Advertising', zh: '广告内容' } },
  { type: ReportType.Other, text: { en: 'Other', zh: '其它' } },
] as const;

/** The fixed first tab of the home feed; every other one is a tag. */
export const HOME_TAB_BAR_TYPE = { Featured: 'Featured' } as const;

export const ShareDestination = { sendToWeChat: 'WeChatFriend', sendToWeChatCircle: 'WeChatMoment' } as const;
export type ShareDestination = ValueOf<typeof ShareDestination>;

/** The language of a text that could not be determined; it is not offered for translation. */
export const Lang = { und: 'und' } as const;

/** Who sees a new post. */
export const FeedArea = { public: 'public', member: 'member', topNews: 'topNews' } as const;
export type FeedArea = ValueOf<typeof FeedArea>;

/** The English name of a tag that cards of medical cases leave out. */
export const UPTODATE = 'UpToDate';

/** The tabs of a member's activity. */
export const USER_FEED_TYPE = { POST: 'Post', COMMENT: 'Comment', LIKE: 'Like' } as const;
export type UserFeedType = ValueOf<typeof USER_FEED_TYPE>;

/** The layouts of a post's pictures. */
export const FEED_IMAGE_GROUP_TYPE = { Share: 'share', AddFeed: 'addFeed', Common: 'common' } as const;
export type FeedImageGroupType = ValueOf<typeof FEED_IMAGE_GROUP_TYPE>;

export const COMMENT_TYPE = { Recomment: 'Recomment', Comment: 'Comment' } as const;
export const COMMENTOR_TYPE = { Institution: 'Institution' } as const;

/** Where an article comes from. */
export const COPYRIGHT_TYPE = { Original: 'Original', Reprinted: 'Reprinted', Default: 'Default' } as const;

/** The lists in the replies that answer with guides or courses. */
export const LIST_KEY_IN_RESPONSE = { Guides: 'Guides', Courses: 'Courses' } as const;
