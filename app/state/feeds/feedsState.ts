import type { MemberSummary } from '../connection/memberSummary';
import type { SuggestedInstitution } from '../group/institution';
import type { MedWord } from '../medicalEnglish/medWord';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';
import type { FollowedTag, HomeTab, HotTag, MedicalCaseTag, TagLabel } from '../tag/tagRecords';
import type { NewComment, SentPost, UnsentRepost } from './actions';
import type { FeedComment } from './feedComment';
import type { FeedItem, FeedTranslation, LikeRecord } from './feedItem';
import type { SpotEvent } from './spotEvent';

type ByTag<Value> = Record<string, Value>;
type ByItem<Value> = Record<string, Value>;

export interface FeedsState {
  /** The main feed, the home feed's "Featured" tab. */
  dataList: FeedItem[];
  loadingFeeds: boolean;
  canLoadFeed: boolean;
  /** The last page of the main or the follow feed put another item first. */
  hasLoadNewFeed: boolean;

  homePageTags: HomeTab[];
  loadingHomePageTags: boolean;
  /** The articles of the other home tabs; a tab has no entries before its first page. */
  newsDataListObj: ByTag<FeedItem[]>;
  loadingNewsObj: ByTag<boolean>;
  canLoadNewsObj: ByTag<boolean>;

  /** What followed members and tags bring. */
  followFeedList: FeedItem[];
  loadingFollowFeeds: boolean;
  canLoadFollowFeed: boolean;

  homeFeedBanner: SpotEvent[];
  loadingBanner: boolean;
  homeGrid: SpotEvent[];
  loadingHomeGrid: boolean;
  homePageAcademy: SpotEvent[];
  loadingHomePageAcademy: boolean;

  groupSuggests: SuggestedInstitution[];
  suggestList: OpportunitySummary[];
  friendSuggestList: MemberSummary[];
  feedMedWordList: MedWord[];

  /** The feed's list is to scroll to its first item, once. */
  scrollToTop: boolean;

  userCreatedFeeds: FeedItem[];
  loadingCreatedFeeds: boolean;
  canLoadMoreCreatedFeeds: boolean;
  userLikeActivity: FeedItem[];
  loadingLikeActivity: boolean;
  canLoadMoreLikeActivity: boolean;

  comments: ByItem<{
    data: FeedComment[];
    total: number;
    /** What the member wrote last, when it could not be sent. */
    unsent?: NewComment;
  }>;
  loadingComments?: boolean;
  /** The last deletion of a comment has succeeded. */
  commentDeleted: boolean;
  /** How many comments of an item were deleted here. */
  deletedComments: ByItem<number>;
  /** Of the item translated last alone. */
  contentTranslated: ByItem<FeedTranslation>;

  startPost: boolean;
  /** In bytes. */
  uploadTotalSize: number;
  /** Those that failed, the oldest first. */
  unsentPosts: SentPost[];
  /** Those that failed, by the reposted item. */
  unsentReposts: ByItem<UnsentRepost>;

  /** The tags that the composer offers. */
  hashTags: TagLabel[];
  /** The tags whose pages are open; cards name them without a link. */
  tagTypeArr: string[];
  hotTagList: HotTag[];
  skipHotTagList: number;
  loadingHotTagList: boolean;
  canLoadHotTagList: boolean;
  followHotTagList: FollowedTag[];
  medicalCaseTags: MedicalCaseTag[];

  likeList: LikeRecord[];
  /** What the member did to items here, whether the server has answered or not. */
  ownLikes: ByItem<boolean>;
  /** The item liked or unliked last, for lists that screens keep themselves. */
  syncLikeFeedId: string;
  syncLikeFlag: boolean;
  /** The item last seen in detail, for the same lists. */
  syncFeedData: { FeedItemId?: string; data?: FeedItem };

  error?: unknown;
}

export const initialState: FeedsState = {
  dataList: [],
  loadingFeeds: false,
  canLoadFeed: true,
  hasLoadNewFeed: false,
  homePageTags: [],
  loadingHomePageTags: true,
  newsDataListObj: {},
  loadingNewsObj: {},
  canLoadNewsObj: {},
  followFeedList: [],
  loadingFollowFeeds: false,
  canLoadFollowFeed: false,
  homeFeedBanner: [],
  loadingBanner: false,
  homeGrid: [],
  loadingHomeGrid: true,
  homePageAcademy: [],
  loadingHomePageAcademy: true,
  groupSuggests: [],
  suggestList: [],
  friendSuggestList: [],
  feedMedWordList: [],
  scrollToTop: false,
  userCreatedFeeds: [],
  loadingCreatedFeeds: false,
  canLoadMoreCreatedFeeds: false,
  userLikeActivity: [],
  loadingLikeActivity: false,
  canLoadMoreLikeActivity: false,
  comments: {},
  commentDeleted: false,
  deletedComments: {},
  contentTranslated: {},
  startPost: false,
  uploadTotalSize: 0,
  unsentPosts: [],
  unsentReposts: {},
  hashTags: [],
  tagTypeArr: [],
  hotTagList: [],
  skipHotTagList: 0,
  loadingHotTagList: false,
  canLoadHotTagList: true,
  followHotTagList: [],
  medicalCaseTags: [],
  likeList: [],
  ownLikes: {},
  syncLikeFeedId: '',
  syncLikeFlag: false,
  syncFeedData: {},
};
