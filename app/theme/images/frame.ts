import { ThemeColors } from '../palette';
import { icon } from './icon';

/** The same line icon for the light and for the dark mode, unselected, with its selected picture. */
const tabPictures = (outline: number, selected: number) => ({
  light: [icon(outline, ThemeColors.font9b), selected] as const,
  dark: [icon(outline, ThemeColors.darkFont3), selected] as const,
});

const feeds = tabPictures(require('lucide-static/icons/house.svg'), require('../pictures/tabs/home.svg'));
const message = tabPictures(
  require('lucide-static/icons/message-circle.svg'),
  require('../pictures/tabs/messages.svg'),
);
const circle = tabPictures(require('lucide-static/icons/compass.svg'), require('../pictures/tabs/discover.svg'));
const uptodate = tabPictures(require('lucide-static/icons/book-open.svg'), require('../pictures/tabs/reference.svg'));
const academy = tabPictures(require('lucide-static/icons/graduation-cap.svg'), require('../pictures/tabs/academy.svg'));
const profile = tabPictures(require('lucide-static/icons/user-round.svg'), require('../pictures/tabs/profile.svg'));
const practice = tabPictures(
  require('lucide-static/icons/briefcase-medical.svg'),
  require('../pictures/tabs/studio.svg'),
);
const hospital = tabPictures(require('lucide-static/icons/hospital.svg'), require('../pictures/tabs/hospital.svg'));

/** Each tab has its unselected and its selected picture. */
export const tab = {
  feeds_public_light: feeds.light,
  message_public_light: message.light,
  circle_public_light: circle.light,
  uptodate_public_light: uptodate.light,
  academy_public_light: academy.light,
  profile_public_light: profile.light,
  residency_public_light: practice.light,
  studio_public_light: practice.light,
  feeds_customer_light: hospital.light,
  message_customer_light: message.light,
  uptodate_customer_light: uptodate.light,
  academy_customer_light: academy.light,
  profile_customer_light: profile.light,
  feeds_public_dark: feeds.dark,
  circle_public_dark: circle.dark,
  uptodate_public_dark: uptodate.dark,
  academy_public_dark: academy.dark,
  profile_public_dark: profile.dark,
  residency_public_dark: practice.dark,
  studio_public_dark: practice.dark,
};

const back = require('lucide-static/icons/chevron-left.svg');
const close = require('lucide-static/icons/x.svg');
const more = require('lucide-static/icons/ellipsis.svg');
const search = require('lucide-static/icons/search.svg');
const share = require('lucide-static/icons/share-2.svg');

export const nav = {
  back_white: icon(back, ThemeColors.white),
  nav_white_back: icon(back, ThemeColors.white),
  back: icon(back, '$fontColor'),
  dark_back: icon(back, ThemeColors.darkFont),
  close: icon(close, '$fontColor'),
  close_dark: icon(close, ThemeColors.darkFont),
  searchIcon: icon(search, '$iconColor'),
  searchIcon_white: icon(search, ThemeColors.white),
  more: icon(more, '$fontColor'),
  dark_more: icon(more, ThemeColors.darkFont),
  more_white: icon(more, ThemeColors.white),
  notice: icon(require('lucide-static/icons/bell.svg'), '$fontColor'),
  share: icon(share, '$iconColor'),
  invite_share: icon(share, '$fontColor'),
  white_share: icon(share, ThemeColors.white),
  contact: icon(require('lucide-static/icons/users-round.svg'), '$fontColor'),
};

const bookmark = require('lucide-static/icons/bookmark.svg');
const bookmarked = require('../pictures/glyphs/bookmark.svg');

export const common = {
  close: nav.close,
  delete: require('../pictures/controls/delete.svg'),
  nav_white_back: nav.nav_white_back,
  nav_back: nav.back,
  home_popup_close: icon(require('lucide-static/icons/circle-x.svg'), ThemeColors.white),
  link_icon_news: require('../pictures/link/news.svg'),
  bookmarked: icon(bookmarked, '$themeColor'),
  bookmark: icon(bookmark, '$fontColor2'),
  icon_video_bookmark: icon(bookmark, '$iconColor'),
  icon_video_bookmarked: icon(bookmarked, '$themeColor'),
  event_share: nav.white_share,
  logo: require('../pictures/brand/logo.svg'),
  defalutAvatar: require('../pictures/avatars/member.svg'),
  add_more: icon(require('lucide-static/icons/circle-plus.svg'), '$themeColor'),
  delete_input: require('../pictures/controls/clear.svg'),
  contacts_icon_selected: require('../pictures/controls/checked.svg'),
  contacts_icon_uncheck: icon(require('lucide-static/icons/circle.svg'), '$iconColor'),
};

const right = require('lucide-static/icons/chevron-right.svg');

export const arrow = {
  module_header_right_arrow: icon(right, '$iconColor'),
  right_arrow_white: icon(right, ThemeColors.white),
  gray_arrow: icon(require('../pictures/glyphs/chevronNarrow.svg'), '$iconTintColor'),
  next: icon(right, '$iconColor'),
  detail_icon_right: icon(right, '$iconColor'),
  daily_english: icon(right, '$iconColor'),
  membersButton_right: icon(right, '$iconColor'),
  profile_label_right_arrow: icon(right, '$iconColor'),
  enter_medicine: icon(right, '$iconColor'),
  events_right: icon(right, '$iconColor'),
  drop_arrow: icon(require('lucide-static/icons/chevron-down.svg'), '$iconColor'),
  me_top_arrow: icon(require('lucide-static/icons/chevron-up.svg'), '$iconColor'),
};
