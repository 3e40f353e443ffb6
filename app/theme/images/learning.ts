import { BaseColors, ThemeColors } from '../palette';
import { icon } from './icon';
import { patientCare } from './practice';

const right = require('lucide-static/icons/chevron-right.svg');

export const academy = {
  blue_bg: require('../pictures/academy/header.svg'),
  academy_icon_more: icon(right, '$iconColor'),
  pain_top_bg: require('../pictures/academy/painHeader.svg'),
  pain_top_bg_ipx: require('../pictures/academy/painHeaderTall.svg'),
  add_comment: icon(require('lucide-static/icons/message-square-plus.svg'), '$themeColor'),
  committee_member_right: require('../pictures/academy/ribbonRight.svg'),
  committee_member_left: require('../pictures/academy/ribbonLeft.svg'),
  committee_member_middle: require('../pictures/academy/ribbonMiddle.svg'),
  medical_english: require('../pictures/word/medicalEnglish.svg'),
  new: require('../pictures/academy/new.svg'),
};

const play = require('../pictures/video/play.svg');
const blueBars = require('../pictures/video/playingBarsBlue.webp');

export const video = {
  college_courses_play: play,
  course_live_upcoming: require('../pictures/video/upcoming.svg'),
  video_bookmark: icon(require('lucide-static/icons/bookmark.svg'), ThemeColors.white),
  video_bookmarked: icon(require('../pictures/glyphs/bookmark.svg'), ThemeColors.theme),
  video_nav_back: icon(require('lucide-static/icons/chevron-left.svg'), ThemeColors.white),
  video_share: icon(require('lucide-static/icons/share-2.svg'), ThemeColors.white),
  video_view: icon(require('lucide-static/icons/eye.svg'), '$iconColor'),
  video_chapters: icon(require('lucide-static/icons/list-video.svg'), '$iconColor'),
  video_class: icon(require('lucide-static/icons/graduation-cap.svg'), '$iconColor'),
  course_play: play,
  video_playing: blueBars,
  list_play: play,
  list_play_mermber: require('../pictures/video/playMember.svg'),
  live_upcoming: icon(require('lucide-static/icons/clock.svg'), ThemeColors.white),
  live_live: icon(require('lucide-static/icons/radio.svg'), ThemeColors.white),
  live_playback: icon(require('lucide-static/icons/history.svg'), ThemeColors.white),
  live_feature: icon(require('../pictures/glyphs/star.svg'), ThemeColors.white),
  live_enter_now: icon(require('lucide-static/icons/circle-play.svg'), ThemeColors.white),
  live_video_playback: icon(require('lucide-static/icons/history.svg'), '$themeColor'),
  live_video_upcoming: patientCare.consultation_pending,
  subscribe_live_icon: icon(require('lucide-static/icons/bell-plus.svg'), ThemeColors.white),
  add: icon(require('lucide-static/icons/plus.svg'), ThemeColors.white),
  video_full_screen: icon(require('lucide-static/icons/maximize.svg'), ThemeColors.white),
  video_small_screen: icon(require('lucide-static/icons/minimize.svg'), ThemeColors.white),
  video_volume_mute: icon(require('lucide-static/icons/volume-x.svg'), ThemeColors.white),
  video_volume: icon(require('lucide-static/icons/volume-2.svg'), ThemeColors.white),
  // Named after the state that the video is in: the picture shows what a press does.
  video_play: icon(require('../pictures/glyphs/pause.svg'), ThemeColors.white),
  video_paused: icon(require('../pictures/glyphs/play.svg'), ThemeColors.white),
  video_controls_bg: require('../pictures/video/controlsShade.svg'),
  bg_playback: require('../pictures/video/playbackGround.svg'),
  bg_upcoming: require('../pictures/video/upcomingGround.svg'),
  bg_living: require('../pictures/video/liveGround.svg'),
  blue_living: blueBars,
  white_living: require('../pictures/video/playingBarsWhite.webp'),
  lock: icon(require('lucide-static/icons/lock.svg'), ThemeColors.white),
  mask: require('../pictures/video/lockedShade.svg'),
};

export const learn = {
  pull_up: icon(require('lucide-static/icons/chevron-up.svg'), '$iconColor'),
  drop_down: icon(require('lucide-static/icons/chevron-down.svg'), '$iconColor'),
  pull_down: icon(require('lucide-static/icons/chevron-down.svg'), '$iconColor'),
  gradient: require('../pictures/learn/fade.svg'),
  dark_gradient: require('../pictures/learn/fadeDark.svg'),
  help: icon(require('lucide-static/icons/circle-question-mark.svg'), '$fontColor'),
  search_empty: require('../pictures/empty/search.svg'),
  viewStandingArrow: icon(right, '$themeColor'),
  standingEntry: require('../pictures/standings/zh.svg'),
  standingEntryEn: require('../pictures/standings/en.svg'),
  standingEntryDark: require('../pictures/standings/zhDark.svg'),
  standingEntryEnDark: require('../pictures/standings/enDark.svg'),
  calendar: icon(require('lucide-static/icons/calendar-days.svg'), '$iconColor'),
  standing_star: icon(require('../pictures/glyphs/star.svg'), ThemeColors.orangeTip),
  standing_empty: require('../pictures/empty/standings.svg'),
  standing_empty_dark: require('../pictures/empty/standingsDark.svg'),
  standings_more: require('../pictures/standings/more.svg'),
  learningEntryEn: require('../pictures/standings/learningEn.svg'),
  learningEntryZh: require('../pictures/standings/learningZh.svg'),
  rising: icon(require('lucide-static/icons/arrow-up.svg'), BaseColors.rise),
  falling: icon(require('lucide-static/icons/arrow-down.svg'), BaseColors.down),
  deptNotLearning: require('../pictures/empty/learning.svg'),
  medalBackground: require('../pictures/medals/header.svg'),
  medalBackground2: require('../pictures/medals/headerTall.svg'),
  badge_flower: require('../pictures/medals/flower.svg'),
  share_badge_flower: require('../pictures/medals/flowerShare.svg'),
  share_badge_background: require('../pictures/medals/share.svg'),
};

export const residencyBase = {
  residency_institutions: icon(require('lucide-static/icons/building-2.svg'), '$themeColor'),
  residency_members: icon(require('lucide-static/icons/users-round.svg'), '$themeColor'),
  residency_total_learning: icon(require('lucide-static/icons/clock.svg'), '$themeColor'),
  subscribe: icon(require('lucide-static/icons/bell-plus.svg'), '$themeColor'),
};

export const uptodate = {
  my_study_entry: icon(require('lucide-static/icons/book-open-check.svg'), '$themeColor'),
  summary_background: require('../pictures/reference/summary.svg'),
  trophyL: require('../pictures/medals/trophy.svg'),
  trophyS: require('../pictures/medals/trophySmall.svg'),
  opportunity_Source: icon(require('lucide-static/icons/megaphone.svg'), '$iconColor'),
  utd_manual_login: icon(require('lucide-static/icons/pointer.svg'), '$fontColor'),
  help_theme: icon(require('lucide-static/icons/circle-question-mark.svg'), '$themeColor'),
  upd_login_tips: require('../pictures/reference/signIn.svg'),
  upd_login_manual: require('../pictures/reference/manualSignIn.svg'),
  method_number: icon(require('lucide-static/icons/lightbulb.svg'), '$themeColor'),
};

const featuredRecap = {
  zh: require('../pictures/meetup/recapZh.svg'),
  en: require('../pictures/meetup/recapEn.svg'),
};

export const meetup = {
  select: icon(require('../pictures/glyphs/funnel.svg'), ThemeColors.white),
  unselect: icon(require('lucide-static/icons/funnel.svg'), ThemeColors.white),
  interested: icon(require('../pictures/glyphs/star.svg'), '$themeColor'),
  uninterested: icon(require('lucide-static/icons/star.svg'), '$iconColor'),
  my_meetup: icon(require('lucide-static/icons/calendar-heart.svg'), ThemeColors.white),
  featured_recap: featuredRecap,
  featured_recap_feed: featuredRecap,
  share: icon(require('lucide-static/icons/share-2.svg'), '$fontColor'),
};

export const subscribe = {
  zh_subscribe: require('../pictures/academy/subscribeZh.svg'),
  en_subscribe: require('../pictures/academy/subscribeEn.svg'),
};
