import type { SessionMessage } from '../../../state/chat/chatRecords';
import type { Circle, CirclePage, HotCircle } from '../../../state/circle/circleTypes';
import type { MemberQuery } from '../../../state/connection/serverRequests';
import type { SharedPicture } from '../../../state/events/actions';
import type { MedicalEvent } from '../../../state/events/medicalEvent';
import type { ActivityQuery, FeedQuery, NewComment, NewPost } from '../../../state/feeds/actions';
import type { CommentPage, FeedComment, MemberComment } from '../../../state/feeds/feedComment';
import type { FeedItem, FeedTranslation, Liker, LikeRecord } from '../../../state/feeds/feedItem';
import type { Bookmark } from '../../../state/feeds/bookmark';
import type { SpotEvent } from '../../../state/feeds/spotEvent';
import type { Paging } from '../../../state/paging';
import type { SocialShare } from '../../../state/shares';
import type { FeaturedQuery } from '../../../state/kol/actions';
import type { FeaturedColumn } from '../../../state/medicalEnglish/medWordEvents';
import type {
  HomeTab,
  HotTag,
  MedicalCaseTag,
  Tag,
  TagCounts,
  TagDetails,
  TagLabel,
} from '../../../state/tag/tagRecords';
import type { EduArticle } from '../../../state/patientCare/eduResources';
import { get, getIfAny, remove, set, tell } from '../operations';
import { nowhere, once, seen } from '../once';
import { intoChats, toFriends } from './sharing';
import type { AllPatients } from './patients';

const looks = () => import('../arrived/feeds');
const keptLooks = () => import('../arrived/kept');
const careChatLooks = () => import('../arrived/careChats');
const patientLooks = () => import('../arrived/patients');

export interface TaggedFeedQuery extends Paging {
  tagId?: string;
  entityType?: string;
  searchTerm?: string;
}

/** Asks for the articles that carry all of these tags. */
export interface AllTagsQuery {
  TagIds?: string[];
  /** In place of the ids, the name of one tag. */
  TagName?: string;
  EntityType?: string;
  SortCol?: string;
  SearchTerm?: string;
  Skip?: number;
  Take?: number;
}

interface SpotQuery extends Paging {
  code: string;
}

export interface CircleFeedsQuery extends Paging {
  cId?: string;
  rec?: boolean | null;
  rf?: boolean;
}

interface DetailQuery {
  fId: string;
  /** The scene from which the item was opened. */
  prevScene?: string | false;
  source?: string;
}

/** Of type "Icd" are the diseases. */
interface TagSearch extends Paging {
  st?: string;
  type?: string;
  enableDiagnosisCode?: boolean;
}

export interface Report {
  EntityId: string;
  Reason: { zh: string; en: string };
  Comment: string;
}

export interface NewBookmark {
  EntityId: string;
  EntityType: string;
  /** Kept among the resources for patients. */
  PatientResource?: boolean;
}

export interface BookmarkRemoval {
  BookmarkId: string;
  EntityType?: string;
  PatientResource?: boolean;
}

/** Narrows material for patients: to a topic, or by a text. */
export interface EduQuery extends Paging {
  tId?: string;
  st?: string;
}
/** Spelled as the server sends it. */
type EduArticlePage = { Feeditems?: EduArticle[] };

export const feeds = {
  // FeedItem
  getNewsFeed: get<Paging & { rec?: boolean }, FeedItem[]>('/FeedItem/GetNewsFeed'),
  getFeedItemDetail: get<DetailQuery, FeedItem>('/FeedItem/GetFeedItemDetail'),
  getFeedItemDetailInfo: get<{ fId: string; refreshFeedDetail?: boolean }, Partial<FeedItem>>(
    '/FeedItem/GetFeedItemDetailInfo',
  ),
  getMedicalEnglishArticles: get<Paging, { FeedItems?: FeedItem[] }>('/FeedItem/GetMedicalEnglishArticles'),
  getDailyMedicalEnglishArticles: get('/FeedItem/GetDailyMedicalEnglishArticles'),
  getFeedItemsForWmp: get('/FeedItem/GetFeedItemsForWmp'),
  getMyWmpFeedItems: get<Paging, EduArticlePage>('/FeedItem/GetMyWmpFeedItems'),
  getComments: get<Paging & { fId: string }, CommentPage>('/FeedItem/GetComments'),
  getLikes: get<Paging & { fId: string }, Liker[]>('/FeedItem/GetLikes'),
  getActivities: get<MemberQuery, FeedItem[]>('/FeedItem/GetMemberActivity'),
  getTaggedNewsFeed: get<TaggedFeedQuery, FeedItem[]>('/FeedItem/GetNewsFeedByTagId'),
  getSubjectuserArticles: get('/FeedItem/GetSubjectuserArticles'),
  getUserActivity: get<ActivityQuery & { activityType: string }, FeedItem[]>('/FeedItem/GetUserActivity'),
  getItemsBySubjectuserMId: get<FeaturedQuery, { FeedItems?: FeedItem[]; Total?: number }>(
    '/FeedItem/GetItemsBySubjectuserMId',
  ),
  getUserCreatedAndSharedFeeds: get<ActivityQuery, FeedItem[]>('/FeedItem/GetUserCreatedAndSharedFeeds'),
  getMainFeed: get<FeedQuery & { v?: string }, FeedItem[]>('/FeedItem/GetMainFeed'),
  getMyFeed: get<FeedQuery, FeedItem[]>('/FeedItem/GetMyFeed'),
  getGroupNewsFeed: get<Paging & { gId: string }, { Feeds?: FeedItem[] }>('/FeedItem/GetGroupNewsFeed'),
  getNewsFeedByTagId: get<TaggedFeedQuery, FeedItem[]>('/FeedItem/GetNewsFeedByTagId'),
  getFeedItemsByTagIdsForWmp: get<EduQuery, EduArticlePage>('/FeedItem/GetFeedItemsByTagIdsForWmp'),
  getFeedItemsByCircleId: get<CircleFeedsQuery, CirclePage>('/FeedItem/GetFeedItemsByCircleId'),
  getNewsFeedByAllTagIds: get<AllTagsQuery, FeedItem[]>('/FeedItem/GetNewsFeedByAllTagIds', 'POST'),
  shareFeedItemWithPatient: once<{ FeedItemId: string; SessionId: string }, { Message?: SessionMessage } | null>(
    '/FeedItem/ShareFeedItemWithPatient',
    seen(careChatLooks, 'article'),
  ),
  shareFeedItemWithPatients: once<{ FeedItemId: string; PatientIds: string[] }, void>(
    '/FeedItem/ShareFeedItemWithPatients',
    seen(patientLooks, 'received'),
  ),
  shareFeedItemWithAllPatients: once<{ FeedItemId: string } & AllPatients, void>(
    '/FeedItem/ShareFeedItemWithAllPatients',
    seen(patientLooks, 'received'),
  ),
  submitFeedReport: once<Report, void>('/FeedItem/Report', nowhere),
  deleteItem: once<{ FeedItemId: string }, void>('/FeedItem/DeleteItem', seen(looks, 'removal')),
  unshareItem: once<{ FeedItemId: string }, void>('/FeedItem/UnshareItem', seen(looks, 'removal')),
  likePost: set<{ FeedItemId: string }, LikeRecord>('/FeedItem/Like'),
  unLikePost: set<{ FeedItemId: string }, LikeRecord>('/FeedItem/Unlike'),
  commentPost: once<NewComment, FeedComment>('/FeedItem/Comment', seen(looks, 'comment'), { retryTime: Infinity }),
  sharePost: once<{ FeedItemId: string; Note: string }, void>('/FeedItem/Share', seen(looks, 'repost'), {
    retryTime: Infinity,
  }),
  shareSocial: tell<SocialShare & { FeedItemId: string }, void>('/FeedItem/ShareSocial'),
  shareToChatSessions: intoChats<{ FeedItemId: string }>('/FeedItem/ShareToChatSessions'),
  shareWithFriends: toFriends<{ FeedItemId: string }>('/FeedItem/ShareWithFriends'),
  translate: get<{ FeedItemId: string; LangCode: string }, FeedTranslation>('/FeedItem/Translate', 'POST'),
  shareTranslate: get<{ ShareId: string; LangCode: string }, { NoteTranslate?: Record<string, string> }>(
    '/FeedItem/ShareTranslate',
    'POST',
  ),
  groupCommentPost: once<NewComment & { RepGroupId: string }, FeedComment>(
    '/FeedItem/CommentOnbehalfGroup',
    seen(looks, 'comment'),
    { retryTime: Infinity },
  ),
  replyComment: once<NewComment, FeedComment>('/FeedItem/ReplyComment', seen(looks, 'comment'), {
    retryTime: Infinity,
  }),
  replyCommentOnbehalfGroup: once<NewComment & { RepGroupId: string }, FeedComment>(
    '/FeedItem/ReplyCommentOnbehalfGroup',
    seen(looks, 'comment'),
    { retryTime: Infinity },
  ),

  // Comment
  getUserComments: get<Paging & { userId?: string }, { Comments?: MemberComment[] }>('/Comment/GetUserComments'),
  submitCommentReport: once<Report, void>('/Comment/Report', nowhere),
  deleteMyComment: set<{ CommentId: string }, void>('/Comment/DeleteComment'),
  commentTranslate: get<{ CommentId: string; LangCode: string; fId: string }, Partial<FeedComment>>(
    '/Comment/Translate',
    'POST',
  ),

  // Post
  savePost: once<NewPost, FeedItem>('/Post/SavePost', seen(looks, 'post'), { retryTime: Infinity }),

  // Tag
  getTagLookup: get<object, { Tags?: TagLabel[] }>('/Tag/Lookup'),
  getHomePageTabs: get<object, HomeTab[]>('/Tag/GetHomePageTabs'),
  search: get<TagSearch, { Tags?: Pick<TagLabel, 'TagId' | 'TagName'>[] }>('/Tag/Search'),
  countRelevantDataByTagId: get<{ tId: string }, TagCounts>('/Tag/CountRelevantDataByTagId'),
  getTagDetails: get<{ tId: string }, TagDetails>('/Tag/GetTagDetails'),
  getHotTag: get<Paging, { Tags?: HotTag[]; Total?: number }>('/Tag/GetRecommended'),
  getTagDetailByName: getIfAny<{ tagName: string }, Tag | null>('/Tag/GetTagDetailByName'),
  getTagsBySpecialUsage: get<Paging & { su: string }, { Tags?: MedicalCaseTag[] }>('/Tag/GetTagsBySpecialUsage'),
  shareTagToChatSessions: intoChats<{ TagId: string }>('/Tag/ShareToChatSessions'),
  shareTagWithFriends: toFriends<{ TagId: string }>('/Tag/ShareWithFriends'),
  shareTagSocial: tell<SocialShare & { TagId: string }, void>('/Tag/ShareSocial'),

  // Circle
  getCircleById: get<{ cId: string }, Circle>('/Circle/GetCircleById'),
  searchCircle: get<Paging & { rec?: boolean }, { Circles?: HotCircle[] }>('/Circle/Search'),

  // OpEvent
  getMainFeedEvents: get<{ hgTake: number }, { HomeGrid?: SpotEvent[] }>('/OpEvent/GetMainFeedEvents'),
  /** Nothing for a spot where editors have placed nothing. */
  getEventsBySpotCode: getIfAny<SpotQuery, SpotEvent[] | null>('/OpEvent/GetEventsListBySpotCode'),
  getMedicalEnglishEventsListByCode: getIfAny<SpotQuery, FeaturedColumn[] | null>(
    '/OpEvent/GetMedicalEnglishEventsListByCode',
  ),
  getAcademicSpot: get('/OpEvent/GetAcademicSpot'),
  getSpotImage: get<{ spotCode: string; version: string }, { Files?: object[] }>('/OpEvent/GetSpotImage'),

  // Popup
  getUpToDateReminderByMemberId: get('/Popup/GetUpToDateReminderByMemberId'),
  getUpToDateSummaryByMemberId: get<object, { UpToDateSummary?: boolean }>('/Popup/GetUpToDateSummaryByMemberId'),
  getFollowedTagByMemberId: get('/Popup/GetFollowedTagByMemberId'),
  getPopupEventByMemberId: getIfAny('/Popup/GetPopupEventByMemberId'),

  // MedicalEvent
  getMedicineDetailById: get<{ eventId: string }, MedicalEvent>('/MedicalEvent/GetMedicineDetailById'),
  getMedicineDetailByDate: getIfAny<{ date: string }, Partial<MedicalEvent> | null>(
    '/MedicalEvent/GetMedicineDetailByDate',
  ),
  getMedicalEvents: get<{ mon: number }, { Events?: MedicalEvent[] }>('/MedicalEvent/GetMedicalEvents'),
  shareImageToChatSessions: intoChats<SharedPicture>('/MedicalEvent/ShareImageToChatSessions'),
  shareImageWithFriends: toFriends<SharedPicture>('/MedicalEvent/ShareImageWithFriends'),

  // Bookmark
  getBookmarks: get<Paging & { et: string; aId?: string }, Bookmark[]>('/Bookmark/GetBookmarks'),
  addBookmark: once<NewBookmark, { kqvId: string }>('/Bookmark/AddBookmark', seen(keptLooks, 'bookmark'), {
    isUnique: true,
  }),
  unbookmark: remove<BookmarkRemoval>('/Bookmark/Unbookmark'),
};
