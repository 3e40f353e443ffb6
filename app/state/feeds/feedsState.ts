import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import type { MemberSummary } from '../connection/memberSummary';
import type { SuggestedInstitution } from '../group/institution';
import type { MedWord } from '../medicalEnglish/medWord';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';
import type { PagedList } from '../pagedList';
import type { FollowedTag, HomeTab, HotTag, MedicalCaseTag, TagLabel } from '../tag/tagRecords';
import type { FeedComment } from './feedComment';
import type { FeedItem, FeedTranslation, LikeRecord } from './feedItem';
import type { SpotEvent } from './spotEvent';

type ByTag<Value> = Record<string, Value>;
type ByItem<Value> = Record<string, Value>;

export interface FeedsState {
  /** The main feed, the home feed's "Featured" tab. */
  dataList: FeedItem[];
  feedStatus: ListPageStatus;
  /** The last page of the main or the follow feed put another item first. */
  hasLoadNewFeed: boolean;

  homePageTags: HomeTab[];
  loadingHomePageTags: boolean;
  /** The articles of the other home tabs; a tab has no entry before it is first shown. */
  newsDataListObj: ByTag<PagedList<FeedItem>>;

  /** What followed members and tags bring. */
  followFeedList: FeedItem[];
  followFeedStatus: ListPageStatus;

  /** Saved with the feed. Nothing fills it yet. */
  feedBanner: SpotEvent[];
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
  createdFeedsStatus: ListPageStatus;
  userLikeActivity: FeedItem[];
  likeActivityStatus: ListPageStatus;

  comments: ByItem<{
    data: FeedComment[];
    /** Comments that stay in view while the first page is read again, and are then replaced. */
    outdated: string[];
    total: number;
    status: ListPageStatus;
  }>;
  /** The last deletion of a comment has succeeded. */
  commentDeleted: boolean;
  /** Of the item translated last alone. */
  contentTranslated: ByItem<FeedTranslation>;

  startPost: boolean;
  /** In bytes. */
  uploadTotalSize: number;

  /** The tags that the composer offers. */
  hashTags: TagLabel[];
  /** The tags whose pages are open; cards name them without a link. */
  tagTypeArr: string[];
  hotTagList: HotTag[];
  hotTagStatus: ListPageStatus;
  followHotTagList: FollowedTag[];
  medicalCaseTags: MedicalCaseTag[];

  likeList: LikeRecord[];
  /** The likes that the server has not answered yet, true, and those taken back, false. */
  ownLikes: ByItem<boolean>;
  /** The item liked or unliked last. The lists that screens keep themselves follow it by `useFollowedRecords`. */
  syncLikeFeedId: string;
  syncLikeFlag: boolean;
  /** The item last seen in detail. */
  syncFeedData: { FeedItemId?: string; data?: FeedItem };

  error?: unknown;
}

const { LOADING } = LIST_PAGE_STATUS;

export const initialState: FeedsState = {
  dataList: [],
  feedStatus: LOADING,
  hasLoadNewFeed: false,
  homePageTags: [],
  loadingHomePageTags: true,
  newsDataListObj: {},
  followFeedList: [],
  followFeedStatus: LOADING,
  feedBanner: [],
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
  createdFeedsStatus: LOADING,
  userLikeActivity: [],
  likeActivityStatus: LOADING,
  comments: {},
  commentDeleted: false,
  contentTranslated: {},
  startPost: false,
  uploadTotalSize: 0,
  hashTags: [],
  tagTypeArr: [],
  hotTagList: [],
  hotTagStatus: LOADING,
  followHotTagList: [],
  medicalCaseTags: [],
  likeList: [],
  ownLikes: {},
  syncLikeFeedId: '',
  syncLikeFlag: false,
  syncFeedData: {},
};
