import type { NamedFile } from '../../services/uploads/folders';
import type { PickedFile } from '../../utils/pickedFile';
import type { MemberSummary } from '../connection/memberSummary';
import type { SuggestedInstitution } from '../group/institution';
import type { MedWord } from '../medicalEnglish/medWord';
import type { Page } from '../pagedList';
import type { Paging } from '../paging';
import { action, actionType, createRequestTypes } from '../requests';
import type { SocialShare } from '../shares';
import { DISABLED_FEEDS_GUIDE } from '../shell/storageSlice';
import type { FollowedTag, HomeTab, HotTag, MedicalCaseTag, TagLabel } from '../tag/tagRecords';
import type { CommentPage, FeedComment } from './feedComment';
import type { FeedItem, FeedTranslation, LikeRecord } from './feedItem';
import type { SpotEvent } from './spotEvent';

// Lists

/** Without a `skip` of 0 the page after those held is asked for. */
export interface FeedQuery {
  skip?: number;
  /** The member refreshes. */
  rf?: boolean;
}
export interface ActivityQuery extends Paging {
  /** Empties the list at once. */
  initial?: boolean;
  mId?: string;
  userId?: string;
}
const pagesOf = <Request, Row = FeedItem>(base: string) => createRequestTypes<Request, Request & Page<Row>>(base);

export const GET_FEEDS = pagesOf<{ data?: FeedQuery }>('GET_FEEDS');
export const GET_FOLLOW_FEED_LIST = pagesOf<{ data?: FeedQuery }>('GET_FOLLOW_FEED_LIST');
export const GET_HOME_PAGE_TABS = createRequestTypes<object, { data: HomeTab[] }>('GET_HOME_PAGE_TABS');
export const GET_HOME_TAB_NEWS = pagesOf<{ data: FeedQuery & { TagId: string } }>('GET_HOME_TAB_NEWS');
export const GET_CREATED_NEWSFEEDS = pagesOf<{ params: ActivityQuery }>('GET_CREATED_NEWSFEEDS');
export const GET_USER_LIKE_ACTIVITY = pagesOf<{ params: ActivityQuery }>('GET_USER_LIKE_ACTIVITY');

export const getFeeds = (data?: FeedQuery) => action(GET_FEEDS.REQUEST, { data });
export const getFollowFeedList = (data?: FeedQuery) => action(GET_FOLLOW_FEED_LIST.REQUEST, { data });
export const getHomePageTabs = () => action(GET_HOME_PAGE_TABS.REQUEST);
export const getHomeTabNews = (data: FeedQuery & { TagId: string }) => action(GET_HOME_TAB_NEWS.REQUEST, { data });
export const getUserCreatedNewsFeeds = (params: ActivityQuery) => action(GET_CREATED_NEWSFEEDS.REQUEST, { params });
export const getUserLikeActivity = (params: ActivityQuery) => action(GET_USER_LIKE_ACTIVITY.REQUEST, { params });

// What stands above and between the items

export interface MainFeedSuggests {
  Group?: SuggestedInstitution[];
  Connection?: MemberSummary[];
}

export const GET_HOME_BANNER = createRequestTypes<object, { list: SpotEvent[] }>('GET_HOME_BANNER');
export const GET_HOME_ACADEMY = createRequestTypes<object, { list: SpotEvent[] }>('GET_HOME_ACADEMY');
export const GET_MAIN_FEED_EVENTS = createRequestTypes<object, { data?: { HomeGrid?: SpotEvent[] } }>(
  'GET_MAIN_FEED_EVENTS',
);
export const GET_MAIN_FEED_SUGGESTS = createRequestTypes<object, { data?: MainFeedSuggests }>('GET_MAIN_FEED_SUGGESTS');
export const GET_FEED_MED_WORD_MODULE = createRequestTypes<
  { payload?: { rf?: boolean } },
  { data?: { MedWords?: MedWord[] } }
>('GET_FEED_MED_WORD_MODULE');

export const getHomeBanner = () => action(GET_HOME_BANNER.REQUEST);
export const getHomeAcademy = () => action(GET_HOME_ACADEMY.REQUEST);
export const getMainFeedEvents = () => action(GET_MAIN_FEED_EVENTS.REQUEST);
export const getMainFeedSuggests = () => action(GET_MAIN_FEED_SUGGESTS.REQUEST);
export const getMedWordModule = (payload?: { rf?: boolean }) => action(GET_FEED_MED_WORD_MODULE.REQUEST, { payload });

// Tags

export const GET_HOT_TAG = pagesOf<{ params: Paging }, HotTag>('GET_HOT_TAG');
export const GET_FOLLOW_HOT_TAGS = createRequestTypes<object, { Tags: FollowedTag[] }>('GET_FOLLOW_HOT_TAGS');
export const GET_TAGS_BY_SPECIAL_USAGE = createRequestTypes<
  { payload?: Paging & { su?: string } },
  { Tags: MedicalCaseTag[] }
>('GET_TAGS_BY_SPECIAL_USAGE');
/** The tags that the composer offers. */
export const GET_HASH_TAG = createRequestTypes<object, { Tags: TagLabel[] }>('GET_HASH_TAG');
export const FOLLOW_HOT_TAG = createRequestTypes<{ TagId: string }>('FOLLOW_HOT_TAG');
export const ADD_HISTORY_TYPE = createRequestTypes<{ tagId: string }>('ADD_HISTORY_TYPE');
export const DELETE_HISTORY_TYPE = createRequestTypes<{ tagId: string }>('DELETE_HISTORY_TYPE');

export const getHotTag = (params: Paging) => action(GET_HOT_TAG.REQUEST, { params });
export const getFollowHotTags = () => action(GET_FOLLOW_HOT_TAGS.REQUEST);
export const getTagsBySpecialUsage = (payload?: Paging & { su?: string }) =>
  action(GET_TAGS_BY_SPECIAL_USAGE.REQUEST, { payload });
export const getHashTag = () => action(GET_HASH_TAG.REQUEST);
/** Shows a hot tag as followed, or no longer; the server is told elsewhere. */
export const followHotTag = (TagId: string) => action(FOLLOW_HOT_TAG.REQUEST, { TagId });
/** A tag's page opens: until it closes, cards name the tag without a link. */
export const addHistoryType = (tagId: string) => action(ADD_HISTORY_TYPE.REQUEST, { tagId });
export const deleteHistoryType = (tagId: string) => action(DELETE_HISTORY_TYPE.REQUEST, { tagId });

// Posting

export interface NewPost {
  Content: string;
  GroupWidePost?: boolean;
  IsRestrictedToInstitution?: boolean;
  Tags?: TagLabel[];
  /** The institution in whose name the member posts. */
  RepGroupId?: string;
  PictureFileNames?: string[];
  DateBucket?: string;
  Url?: string;
  UrlPreviewTitle?: string;
  UrlPreviewDescription?: string;
  UrlPreviewImage?: string;
}
export type PostPicture = PickedFile & Pick<NamedFile, 'fileFullName'>;

/** A post on its way, and one that failed: the composer offers that again. */
export interface SentPost {
  images?: PostPicture[];
  data: NewPost;
}
/** An item that the member passes on, with what the member says to it. */
export type Repost = { FeedItemId: string; Note: string };

export const CREATE_POST = createRequestTypes<
  SentPost & {
    totalSize: number;
    /** Stands in the feeds until the server has answered. */
    preview?: FeedItem;
  },
  { item: FeedItem; isGroupWidePost: boolean; previewId?: string }
>('CREATE_POST');
export const CREATE_PERSONAL_FEED = createRequestTypes<object, { item: FeedItem }>('CREATE_PERSONAL_FEED');
export const CREATE_GROUP_FEED = createRequestTypes<object, { item: FeedItem }>('CREATE_GROUP_FEED');
export const SHARE_POST = createRequestTypes<
  { share: Repost; preview?: FeedItem },
  { item?: FeedItem; previewId?: string }
>('SHARE_POST');
export const SET_SCROLL_TOP = createRequestTypes<{ isScrollToTop: boolean }>('SET_SCROLL_TOP');

/** `totalSize` is what the upload progress is measured against, in bytes. */
export const createPost = (images: PostPicture[] | undefined, data: NewPost, totalSize: number, preview?: FeedItem) =>
  action(CREATE_POST.REQUEST, { images, data, totalSize, preview });
export const sharePost = (share: Repost, preview?: FeedItem) => action(SHARE_POST.REQUEST, { share, preview });
export const setScrollTop = (isScrollToTop: boolean) => action(SET_SCROLL_TOP.REQUEST, { isScrollToTop });

// What is done to an item

export interface TapOnItem {
  feedItemId: string;
  /** The scene from which it was done. */
  fromSence?: string;
}
type ToChatSessions = { FeedItemId: string; SessionIds: string[] };
type WithFriends = { FeedItemId: string; MemberIds: string[] };
type Social = SocialShare & { FeedItemId: string };
type TranslationQuery = { FeedItemId: string; LangCode: string };

export const LIKE_POST = createRequestTypes<TapOnItem, { item: LikeRecord }>('LIKE_POST');
export const UN_LIKE_POST = createRequestTypes<TapOnItem, { item: LikeRecord }>('UN_LIKE_POST');
export const DELETE_FEED = createRequestTypes<{ feedItemId: string }, { feedItemId: string }>('DELETE_FEED');
export const UN_SHARE_FEED = createRequestTypes<{ feedItemId: string }, { feedItemId: string }>('UN_SHARE_FEED');
/** The server has it no more, whoever took it away. */
export const FEED_GONE = actionType<{ feedItemId: string }>('FEED_GONE');
export const DELETE_FEEDS_BY_MEMBERID = createRequestTypes<object, { memberId: string }>('DELETE_FEEDS_BY_MEMBERID');
export const SHARE_SOCIAL_FEED = createRequestTypes<{ params: Social }>('SHARE_SOCIAL_FEED');
export const SHARE_TO_CHAT_SESSION = createRequestTypes<{ params: ToChatSessions }>('SHARE_TO_CHAT_SESSION');
export const SHARE_WITH_FRIENDS = createRequestTypes<{ params: WithFriends }>('SHARE_WITH_FRIENDS');
export const UPDATE_ITEM_SHARE_COUNT = createRequestTypes<{ FeedItemId: string }>('UPDATE_ITEM_SHARE_COUNT');
export const TRANSLATE_POST = createRequestTypes<
  { params: TranslationQuery },
  { item: FeedTranslation; FeedItemId: string }
>('TRANSLATE_POST');

export const like = (feedItemId: string, fromSence?: string) => action(LIKE_POST.REQUEST, { feedItemId, fromSence });
export const unLike = (feedItemId: string, fromSence?: string) =>
  action(UN_LIKE_POST.REQUEST, { feedItemId, fromSence });
export const deleteItem = (feedItemId: string) => action(DELETE_FEED.REQUEST, { feedItemId });
export const unshareItem = (feedItemId: string) => action(UN_SHARE_FEED.REQUEST, { feedItemId });
export const shareSocial = (params: Social) => action(SHARE_SOCIAL_FEED.REQUEST, { params });
export const shareToChatSession = (params: ToChatSessions) => action(SHARE_TO_CHAT_SESSION.REQUEST, { params });
export const shareWithFriends = (params: WithFriends) => action(SHARE_WITH_FRIENDS.REQUEST, { params });
export const translate = (params: TranslationQuery) => action(TRANSLATE_POST.REQUEST, { params });

// Signals for lists that screens keep themselves

export const SYNC_FEED_LIKE = createRequestTypes<{ FeedItemId: string; like: boolean }>('SYNC_FEED_LIKE');
export const SYNC_FEED_VIEW = createRequestTypes<{ FeedItemId: string; NewsFeedViewCount?: number }>('SYNC_FEED_VIEW');
export const SYNC_FEED = createRequestTypes<{ data: FeedItem }>('SYNC_FEED');

export const syncFeedView = (FeedItemId: string, NewsFeedViewCount?: number) =>
  action(SYNC_FEED_VIEW.REQUEST, { FeedItemId, NewsFeedViewCount });
export const syncFeed = (data: FeedItem) => action(SYNC_FEED.REQUEST, { data });

// Comments

export interface NewComment {
  FeedItemId: string;
  Text: string;
  /** The comment that is answered. */
  CommentId?: string;
}
type CommentQuery = Paging & { fId: string };
type CommentTranslation = { CommentId: string; LangCode: string; fId: string };
type CommentView = { CommentId: string; status: boolean; fId: string };
type CommentOfItem = { kqvId: string; fId: string };

export const GET_COMMENTS = createRequestTypes<{ params: CommentQuery }, { data?: CommentPage; fId: string }>(
  'GET_COMMENTS',
);
export const COMMENT_POST = createRequestTypes<
  { params: NewComment; preview?: FeedComment },
  { item: FeedComment; FeedItemId: string; previewId?: string }
>('COMMENT_POST');
export const DELETE_COMMENT = createRequestTypes<CommentOfItem, CommentOfItem>('DELETE_COMMENT');
export const COMMENT_TRANSLATE = createRequestTypes<
  { params: CommentTranslation },
  { translation: Partial<FeedComment>; CommentId: string; fId: string }
>('COMMENT_TRANSLATE');
export const CHECK_ORIGINAL = createRequestTypes<{ params: CommentView }>('CHECK_ORIGINAL');

export const getComments = (params: CommentQuery) => action(GET_COMMENTS.REQUEST, { params });
/** `preview` stands among the comments until the server has answered. */
export const addComment = (params: NewComment, preview?: FeedComment) =>
  action(COMMENT_POST.REQUEST, { params, preview });
export const deleteComment = (kqvId: string, fId: string) => action(DELETE_COMMENT.REQUEST, { kqvId, fId });
export const commentTranslate = (params: CommentTranslation) => action(COMMENT_TRANSLATE.REQUEST, { params });
/** Switches between a comment's text and its translation. */
export const checkOriginal = (params: CommentView) => action(CHECK_ORIGINAL.REQUEST, { params });

/** The first-use guide of the feed was seen. */
export const enabledGuide = () => action(DISABLED_FEEDS_GUIDE);
