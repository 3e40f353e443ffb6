import { ThemeColors } from '../palette';
import { nav } from './frame';
import { icon } from './icon';

export const empty = {
  background: require('../pictures/empty/background.svg'),
  background_dark: require('../pictures/empty/backgroundDark.svg'),
  no_result: require('../pictures/empty/noResult.svg'),
  pdf: require('../pictures/empty/courseware.svg'),
  pdf_dark: require('../pictures/empty/coursewareDark.svg'),
  subtitle: require('../pictures/empty/captions.svg'),
  subtitle_dark: require('../pictures/empty/captionsDark.svg'),
};

const bookmarked = require('../pictures/glyphs/bookmark.svg');
const label = require('lucide-static/icons/tag.svg');
const labels = require('lucide-static/icons/tags.svg');
const more = require('lucide-static/icons/ellipsis.svg');
const original = require('lucide-static/icons/feather.svg');
const send = require('lucide-static/icons/send.svg');
const liked = icon(require('../pictures/glyphs/heart.svg'), ThemeColors.theme);
const addPost = require('../pictures/controls/add.svg');

export const feed = {
  followed_more: icon(more, '$iconColor'),
  topics_more_icon: icon(require('lucide-static/icons/chevron-right.svg'), '$iconColor'),
  news_icon_post: icon(require('lucide-static/icons/square-pen.svg'), '$themeColor'),
  searchIcon: nav.searchIcon,
  dark_searchIcon: nav.searchIcon_white,
  home_icon_comments: icon(require('lucide-static/icons/message-circle.svg'), '$iconColor'),
  home_icon_share: nav.share,
  original_label: require('../pictures/feed/original.svg'),
  original_label_detail: icon(original, ThemeColors.theme),
  dark_original_label_detail: icon(original, ThemeColors.btnBlue),
  dark_like_more: icon(more, ThemeColors.darkFont3),
  dark_details_comment_more: icon(more, ThemeColors.darkFont3),
  dark_details_label: icon(label, ThemeColors.darkFont3),
  details_icon_label: icon(label, '$iconColor'),
  details_icon_label_more: icon(labels, ThemeColors.font9b),
  dark_details_icon_label_more: icon(labels, ThemeColors.darkFont3),
  msg_icon_send_nor: icon(send, ThemeColors.c2Weak),
  msg_icon_send_pre: icon(send, ThemeColors.theme),
  dark_send_selected: icon(send, ThemeColors.theme),
  dark_send_unselectable: icon(send, ThemeColors.darkFont4),
  liked,
  dark_liked: liked,
  unLike: icon(require('lucide-static/icons/heart.svg'), '$iconColor'),
  booked: icon(bookmarked, ThemeColors.theme),
  unBookmark: icon(require('lucide-static/icons/bookmark.svg'), '$iconColor'),
  dark_booked: icon(bookmarked, ThemeColors.btnBlue),
  add_post: addPost,
  add_post_dark: addPost,
  topics_default_icon: require('../pictures/brand/topic.svg'),
};

export const opportunity = {
  detail_no_pic: require('../pictures/opportunity/header.svg'),
  time: icon(require('lucide-static/icons/clock.svg'), '$iconColor'),
  location: icon(require('lucide-static/icons/map-pin.svg'), '$iconColor'),
  department: icon(require('lucide-static/icons/building-2.svg'), '$iconColor'),
  opportunity_spots: icon(require('lucide-static/icons/users-round.svg'), '$iconColor'),
  opportunity_days: icon(require('lucide-static/icons/calendar-days.svg'), '$iconColor'),
};

export const contact = {
  friend: icon(require('lucide-static/icons/user-round-check.svg'), '$iconColor'),
  addFriend: icon(require('lucide-static/icons/user-round-plus.svg'), '$themeColor'),
  contact_img_adress: require('../pictures/invite/addressBook.svg'),
};

export const tag = { tag_logo: require('../pictures/brand/tag.svg') };

export const group = {
  group_home_default_bg: require('../pictures/group/header.svg'),
  group_news_feed_default_pic: require('../pictures/group/news.svg'),
  playButton: require('../pictures/video/play.svg'),
  group_home_back: require('../pictures/group/back.svg'),
  group_home_message: require('../pictures/group/message.svg'),
  group_home_more: require('../pictures/group/more.svg'),
  group_home_share: require('../pictures/group/share.svg'),
  moderator: icon(require('lucide-static/icons/user-round-cog.svg'), '$themeColor'),
  verify: require('../pictures/guide/verify.svg'),
  claim: require('../pictures/group/claim.svg'),
};

export const visitor = { logo: require('../pictures/brand/visitor.svg') };

/** Both lie on the circle's own colour. */
export const circle = {
  circle_header_bg: require('../pictures/circle/waves.svg'),
  circle_header_bg2: require('../pictures/circle/rings.svg'),
};

export const notification = {
  icon_alert_job: require('../pictures/notifications/job.svg'),
  icon_alert_certification: require('../pictures/notifications/verification.svg'),
  notice_icon_learn: require('../pictures/notifications/learning.svg'),
  icon_alert_permissions: require('../pictures/notifications/permissions.svg'),
  icon_alert_organization: require('../pictures/notifications/institution.svg'),
  message_icon_opportunity: require('../pictures/notifications/opportunity.svg'),
  message_recommend: require('../pictures/notifications/recommendation.svg'),
  icon_alert_system: require('../pictures/notifications/system.svg'),
  message_icon_news: require('../pictures/notifications/news.svg'),
  subscribe_notification: require('../pictures/notifications/subscription.svg'),
  live_remind: require('../pictures/notifications/live.svg'),
};
