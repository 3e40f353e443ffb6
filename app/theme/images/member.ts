import { ThemeColors } from '../palette';
import { icon, iconByMode } from './icon';

const bookmarks = iconByMode(require('lucide-static/icons/bookmark.svg'));
const giftStore = iconByMode(require('lucide-static/icons/gift.svg'));
const invitations = iconByMode(require('lucide-static/icons/hand-coins.svg'));
const feedback = iconByMode(require('lucide-static/icons/message-square-more.svg'));
const settings = iconByMode(require('lucide-static/icons/settings.svg'));
const learningCenter = iconByMode(require('lucide-static/icons/chart-column-increasing.svg'));
const learning = iconByMode(require('lucide-static/icons/book-open-check.svg'));
const residencyBases = iconByMode(require('lucide-static/icons/hospital.svg'));
const institutions = iconByMode(require('lucide-static/icons/building-2.svg'));
const applications = iconByMode(require('lucide-static/icons/send.svg'));
const received = iconByMode(require('lucide-static/icons/inbox.svg'));
const published = iconByMode(require('lucide-static/icons/megaphone.svg'));
const medals = iconByMode(require('lucide-static/icons/medal.svg'));

export const my = {
  my_bookmarks_light: bookmarks.light,
  my_bookmarks_dark: bookmarks.dark,
  point_center_light: giftStore.light,
  point_center_dark: giftStore.dark,
  invitation_rewards_light: invitations.light,
  invitation_rewards_dark: invitations.dark,
  my_feedback_light: feedback.light,
  my_feedback_dark: feedback.dark,
  my_settings_light: settings.light,
  my_settings_dark: settings.dark,
  my_learning_center_light: learningCenter.light,
  my_learning_center_dark: learningCenter.dark,
  my_learning_light: learning.light,
  my_learning_dark: learning.dark,
  my_residency_bases_light: residencyBases.light,
  my_residency_bases_dark: residencyBases.dark,
  my_institutions_light: institutions.light,
  my_institutions_dark: institutions.dark,
  my_applications_light: applications.light,
  my_applications_dark: applications.dark,
  my_received_light: received.light,
  my_received_dark: received.dark,
  my_published_light: published.light,
  my_published_dark: published.dark,
  my_medal_light: medals.light,
  my_medal_dark: medals.dark,
  consultations: icon(require('lucide-static/icons/message-circle-more.svg'), '$commonDarkFont2'),
  my_patients: icon(require('lucide-static/icons/users-round.svg'), '$commonDarkFont2'),
  follow_up_messages: icon(require('lucide-static/icons/message-square-heart.svg'), '$commonDarkFont2'),
  patient_book: icon(require('lucide-static/icons/notebook-tabs.svg'), '$commonDarkFont2'),
  my_qr_code: icon(require('lucide-static/icons/qr-code.svg'), '$commonDarkFont2'),
  practice_information: icon(require('lucide-static/icons/id-card.svg'), '$commonDarkFont2'),
};

/** Readable on both grounds, since some lists show the dark picture in the light mode. */
const accentIcon = (source: number) => iconByMode(source, ThemeColors.theme, ThemeColors.btnBlue);

const experiences = accentIcon(require('lucide-static/icons/briefcase-business.svg'));
const education = accentIcon(require('lucide-static/icons/graduation-cap.svg'));
const expertise = accentIcon(require('lucide-static/icons/stethoscope.svg'));
const research = accentIcon(require('lucide-static/icons/microscope.svg'));
const accomplishment = accentIcon(require('lucide-static/icons/trophy.svg'));
const publications = accentIcon(require('lucide-static/icons/book-open-text.svg'));
const award = accentIcon(require('lucide-static/icons/award.svg'));

export const profile = {
  profile_icon_add: icon(require('lucide-static/icons/circle-plus.svg'), '$themeColor'),
  check_box_select: require('../pictures/controls/checked.svg'),
  check_box_unable: require('../pictures/controls/unavailable.svg'),
  check_box_nor: icon(require('lucide-static/icons/circle.svg'), '$iconColor'),
  experiences: experiences.light,
  experiences_dark: experiences.dark,
  education: education.light,
  education_dark: education.dark,
  expertise: expertise.light,
  expertise_dark: expertise.dark,
  research: research.light,
  research_dark: research.dark,
  accomplishment: accomplishment.light,
  accomplishment_dark: accomplishment.dark,
  publications: publications.light,
  publications_dark: publications.dark,
  award: award.light,
  award_dark: award.dark,
  moreEdit: icon(require('lucide-static/icons/ellipsis.svg'), '$iconColor'),
  iconEducation: require('../pictures/profile/school.svg'),
  iconInstitutionDefault: require('../pictures/profile/institution.svg'),
  address_gray: icon(require('lucide-static/icons/map-pin.svg'), '$iconColor'),
  icon_edit: icon(require('lucide-static/icons/pencil-line.svg'), '$themeColor'),
  icon_photo: require('../pictures/controls/camera.svg'),
  profile_label_certified: require('../pictures/controls/certified.svg'),
  icon_Prompt: icon(require('lucide-static/icons/info.svg'), '$iconColor'),
  verify_failed: icon(require('lucide-static/icons/circle-x.svg'), ThemeColors.deleteBack),
  verify_complete: require('../pictures/profile/verified.svg'),
  verify_example: icon(require('lucide-static/icons/image.svg'), '$themeColor'),
  base_info: icon(require('lucide-static/icons/id-card.svg'), '$themeColor'),
  authentication: icon(require('lucide-static/icons/badge-check.svg'), '$themeColor'),
  add_exp: icon(require('lucide-static/icons/briefcase-plus.svg'), '$themeColor'),
  add_edu: icon(require('lucide-static/icons/graduation-cap.svg'), '$themeColor'),
  hospital: require('../pictures/profile/hospital.svg'),
  set_signature: icon(require('lucide-static/icons/signature.svg'), '$iconColor'),
};

export const kol = {
  profile_banner_en: require('../pictures/profile/featuredEn.svg'),
  profile_banner_zh: require('../pictures/profile/featuredZh.svg'),
  expert: require('../pictures/profile/expert.svg'),
};

const firstComment = accentIcon(require('lucide-static/icons/message-circle.svg'));
const firstBookmark = accentIcon(require('lucide-static/icons/bookmark.svg'));
const firstLike = accentIcon(require('lucide-static/icons/heart.svg'));
const firstShare = accentIcon(require('lucide-static/icons/share-2.svg'));
const uploadAvatar = accentIcon(require('lucide-static/icons/camera.svg'));
const setName = accentIcon(require('lucide-static/icons/signature.svg'));
const firstPost = accentIcon(require('lucide-static/icons/square-pen.svg'));
const basicProfile = accentIcon(require('lucide-static/icons/id-card.svg'));
const verification = accentIcon(require('lucide-static/icons/badge-check.svg'));
const storeSparkle = require('../pictures/points/storeSparkle.webp');

export const point = {
  point_gift_store: { zh: require('../pictures/points/storeZh.svg'), en: require('../pictures/points/storeEn.svg') },
  point_gift_store_gif: { zh: storeSparkle, en: storeSparkle },
  point_icon_check_in: require('../pictures/points/checkedIn.svg'),
  point_icon_coin: require('../pictures/points/coin.svg'),
  point_icon_coin_shadow: require('../pictures/points/coinRaised.svg'),
  point_icon_coin_shadow_opacity: require('../pictures/points/coinFaded.svg'),
  point_icon_coins: require('../pictures/points/coins.svg'),
  point_icon_coins_opacity: require('../pictures/points/coinsFaded.svg'),
  point_icon_coin_bonus: require('../pictures/points/bonus.svg'),
  point_icon_coin_bonus_shadow: require('../pictures/points/bonusRaised.svg'),
  point_icon_pop: require('../pictures/points/medal.svg'),
  point_icon_check_in_pop: require('../pictures/points/checkIn.svg'),
  point_icon_first_comment_light: firstComment.light,
  point_icon_first_comment_dark: firstComment.dark,
  point_icon_first_bookmark_light: firstBookmark.light,
  point_icon_first_bookmark_dark: firstBookmark.dark,
  point_icon_first_like_light: firstLike.light,
  point_icon_first_like_dark: firstLike.dark,
  point_icon_first_share_light: firstShare.light,
  point_icon_first_share_dark: firstShare.dark,
  point_icon_upload_avatar_light: uploadAvatar.light,
  point_icon_upload_avatar_dark: uploadAvatar.dark,
  point_icon_set_name_light: setName.light,
  point_icon_set_name_dark: setName.dark,
  point_icon_first_feed_light: firstPost.light,
  point_icon_first_feed_dark: firstPost.dark,
  point_icon_basic_profile_light: basicProfile.light,
  point_icon_basic_profile_dark: basicProfile.dark,
  point_icon_user_verification_light: verification.light,
  point_icon_user_verification_dark: verification.dark,
  point_order_submitted_bg: require('../pictures/points/ordered.svg'),
};

/** The grounds and headers are partly transparent: they lie on the page's colours. */
export const invite = {
  weChat_friend: require('../pictures/share/wechat.svg'),
  weChat_circle: require('../pictures/share/moments.svg'),
  save_local: require('../pictures/invite/save.svg'),
  invite_friend_bg: require('../pictures/invite/poster.svg'),
  invite_grain_bg: require('../pictures/invite/grain.svg'),
  invite_ftf_header: require('../pictures/invite/faceToFace.svg'),
  invite_header: require('../pictures/invite/header.svg'),
  invite_go: icon(require('lucide-static/icons/circle-arrow-right.svg'), ThemeColors.white),
  invite_bottom_bg: require('../pictures/invite/panel.svg'),
  invite_process: require('../pictures/invite/steps.svg'),
  invite_icon_open_point: require('../pictures/invite/points.svg'),
  sms_icon: require('../pictures/invite/message.svg'),
  email_icon: require('../pictures/invite/email.svg'),
  wechat_icon: require('../pictures/share/wechat.svg'),
};
