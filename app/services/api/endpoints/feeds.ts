import { get, post } from '../http';

export const feeds = {
  // FeedItem
  getNewsFeed: get('/FeedItem/GetNewsFeed'),
  getFeedItemDetail: get('/FeedItem/GetFeedItemDetail'),
  getFeedItemDetailInfo: get('/FeedItem/GetFeedItemDetailInfo'),
  getMedicalEnglishArticles: get('/FeedItem/GetMedicalEnglishArticles'),
  getDailyMedicalEnglishArticles: get('/FeedItem/GetDailyMedicalEnglishArticles'),
  getFeedItemsForWmp: get('/FeedItem/GetFeedItemsForWmp'),
  getMyWmpFeedItems: get('/FeedItem/GetMyWmpFeedItems'),
  getComments: get('/FeedItem/GetComments'),
  getLikes: get('/FeedItem/GetLikes'),
  getActivities: get('/FeedItem/GetMemberActivity'),
  getTaggedNewsFeed: get('/FeedItem/GetNewsFeedByTagId'),
  getSubjectuserArticles: get('/FeedItem/GetSubjectuserArticles'),
  getUserActivity: get('/FeedItem/GetUserActivity'),
  getItemsBySubjectuserMId: get('/FeedItem/GetItemsBySubjectuserMId'),
  getUserCreatedAndSharedFeeds: get('/FeedItem/GetUserCreatedAndSharedFeeds'),
  getMainFeed: get('/FeedItem/GetMainFeed'),
  getMyFeed: get('/FeedItem/GetMyFeed'),
  getGroupNewsFeed: get('/FeedItem/GetGroupNewsFeed'),
  getNewsFeedByTagId: get('/FeedItem/GetNewsFeedByTagId'),
  getFeedItemsByTagIdsForWmp: get('/FeedItem/GetFeedItemsByTagIdsForWmp'),
  getFeedItemsByCircleId: get('/FeedItem/GetFeedItemsByCircleId'),
  getNewsFeedByAllTagIds: post('/FeedItem/GetNewsFeedByAllTagIds'),
  shareFeedItemWithPatient: post('/FeedItem/ShareFeedItemWithPatient'),
  shareFeedItemWithPatients: post('/FeedItem/ShareFeedItemWithPatients'),
  shareFeedItemWithAllPatients: post('/FeedItem/ShareFeedItemWithAllPatients'),
  submitFeedReport: post('/FeedItem/Report'),
  deleteItem: post('/FeedItem/DeleteItem'),
  unshareItem: post('/FeedItem/UnshareItem'),
  likePost: post('/FeedItem/Like'),
  unLikePost: post('/FeedItem/Unlike'),
  commentPost: post('/FeedItem/Comment'),
  sharePost: post('/FeedItem/Share'),
  shareSocial: post('/FeedItem/ShareSocial'),
  shareToChatSessions: post('/FeedItem/ShareToChatSessions'),
  shareWithFriends: post('/FeedItem/ShareWithFriends'),
  translate: post('/FeedItem/Translate'),
  shareTranslate: post('/FeedItem/ShareTranslate'),
  groupCommentPost: post('/FeedItem/CommentOnbehalfGroup'),
  replyComment: post('/FeedItem/ReplyComment'),
  replyCommentOnbehalfGroup: post('/FeedItem/ReplyCommentOnbehalfGroup'),

  // Comment
  getUserComments: get('/Comment/GetUserComments'),
  submitCommentReport: post('/Comment/Report'),
  deleteMyComment: post('/Comment/DeleteComment'),
  commentTranslate: post('/Comment/Translate'),

  // Post
  savePost: post('/Post/SavePost'),

  // Tag
  getTagLookup: get('/Tag/Lookup'),
  getHomePageTabs: get('/Tag/GetHomePageTabs'),
  search: get('/Tag/Search'),
  countRelevantDataByTagId: get('/Tag/CountRelevantDataByTagId'),
  getTagDetails: get('/Tag/GetTagDetails'),
  getHotTag: get('/Tag/GetRecommended'),
  getTagDetailByName: get('/Tag/GetTagDetailByName'),
  getTagsBySpecialUsage: get('/Tag/GetTagsBySpecialUsage'),
  shareTagToChatSessions: post('/Tag/ShareToChatSessions'),
  shareTagWithFriends: post('/Tag/ShareWithFriends'),
  shareTagSocial: post('/Tag/ShareSocial'),

  // Circle
  getCircleById: get('/Circle/GetCircleById'),
  searchCircle: get('/Circle/Search'),

  // OpEvent
  getMainFeedEvents: get('/OpEvent/GetMainFeedEvents'),
  getEventsBySpotCode: get('/OpEvent/GetEventsListBySpotCode'),
  getMedicalEnglishEventsListByCode: get('/OpEvent/GetMedicalEnglishEventsListByCode'),
  getAcademicSpot: get('/OpEvent/GetAcademicSpot'),
  getSpotImage: get('/OpEvent/GetSpotImage'),

  // Popup
  getUpToDateReminderByMemberId: get('/Popup/GetUpToDateReminderByMemberId'),
  getUpToDateSummaryByMemberId: get('/Popup/GetUpToDateSummaryByMemberId'),
  getFollowedTagByMemberId: get('/Popup/GetFollowedTagByMemberId'),
  getPopupEventByMemberId: get('/Popup/GetPopupEventByMemberId'),

  // MedicalEvent
  getMedicineDetailById: get('/MedicalEvent/GetMedicineDetailById'),
  getMedicineDetailByDate: get('/MedicalEvent/GetMedicineDetailByDate'),
  getMedicalEvents: get('/MedicalEvent/GetMedicalEvents'),
  shareImageToChatSessions: post('/MedicalEvent/ShareImageToChatSessions'),
  shareImageWithFriends: post('/MedicalEvent/ShareImageWithFriends'),

  // Bookmark
  getBookmarks: get('/Bookmark/GetBookmarks'),
  addBookmark: post('/Bookmark/AddBookmark'),
  unbookmark: post('/Bookmark/Unbookmark'),
};
