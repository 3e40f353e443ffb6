import { BaseColors, ThemeColors } from '../palette';
import { icon, iconByMode } from './icon';

const planMembers = iconByMode(require('lucide-static/icons/users-round.svg'));
const planStart = iconByMode(require('lucide-static/icons/calendar-clock.svg'));
const planItems = iconByMode(require('lucide-static/icons/list-checks.svg'));

const clock = require('lucide-static/icons/clock.svg');
const down = require('lucide-static/icons/chevron-down.svg');
const up = require('lucide-static/icons/chevron-up.svg');
const edit = icon(require('lucide-static/icons/square-pen.svg'), '$themeColor');
const checked = require('../pictures/controls/checked.svg');
const file = require('../pictures/files/other.svg');
const pdf = require('../pictures/files/pdf.svg');

export const patientCare = {
  icon_patient_registration: icon(require('lucide-static/icons/clipboard-plus.svg'), '$themeColor'),
  icon_female: icon(require('lucide-static/icons/venus.svg'), ThemeColors.txtMainRed),
  refund_warn: icon(require('lucide-static/icons/triangle-alert.svg'), ThemeColors.orangeTip),
  icon_male: icon(require('lucide-static/icons/mars.svg'), ThemeColors.dffColor),
  bg_my_QRCode: require('../pictures/practice/codeGround.svg'),
  consultation_pending: icon(clock, ThemeColors.notCheckInTextColor),
  consultation_completed: require('../pictures/controls/done.svg'),
  consultation_tips: icon(require('lucide-static/icons/lightbulb.svg'), '$themeColor'),
  toast_warning: icon(require('lucide-static/icons/circle-alert.svg'), ThemeColors.orangeTip),
  consultation_doctorsadvice: icon(require('lucide-static/icons/clipboard-pen-line.svg'), '$themeColor'),
  icon_comment: icon(require('lucide-static/icons/message-square-text.svg'), '$themeColor'),
  comment_star: icon(require('../pictures/glyphs/star.svg'), ThemeColors.orangeTip),
  doctor_advice_message: icon(require('lucide-static/icons/clipboard-check.svg'), '$themeColor'),
  default_patient_male: require('../pictures/avatars/male.svg'),
  default_patient_female: require('../pictures/avatars/female.svg'),
  patient_type_edit: edit,
  type_edit: edit,
  bottom_icon: icon(down, '$iconColor'),
  top_icon: icon(up, '$iconColor'),
  log_days: icon(require('lucide-static/icons/calendar-days.svg'), '$themeColor'),
  log_notes: icon(require('lucide-static/icons/notebook-pen.svg'), '$themeColor'),
  average_pain_level: icon(require('lucide-static/icons/activity.svg'), '$themeColor'),
  average_activity_level: icon(require('lucide-static/icons/person-walking.svg'), '$themeColor'),
  empty_report: require('../pictures/empty/painLog.svg'),
  dark_empty_report: require('../pictures/empty/painLogDark.svg'),
  pain_sites: icon(require('lucide-static/icons/person-standing.svg'), '$themeColor'),
  // Also the warning mark of unpaid and refused orders.
  pain_triggers: icon(require('lucide-static/icons/circle-alert.svg'), ThemeColors.orangeTip),
  checked,
  pending: icon(clock, ThemeColors.notCheckInTextColor),
  rp_pending: icon(require('lucide-static/icons/clipboard-clock.svg'), ThemeColors.notCheckInTextColor),
  rp_verified: icon(require('lucide-static/icons/clipboard-check.svg'), BaseColors.rise),
  survey_card_back: require('../pictures/practice/surveyCard.svg'),
  icon_survey_forms: icon(require('lucide-static/icons/clipboard-list.svg'), '$themeColor'),
  icon_med_record: icon(require('lucide-static/icons/file-heart.svg'), '$themeColor'),
  icon_unpreview_file: file,
  pdf,
  follow_up_msg: icon(require('lucide-static/icons/calendar-check.svg'), '$themeColor'),
  fp_item_card_bg: require('../pictures/practice/planCard.svg'),
  fp_header_bg: require('../pictures/practice/planHeader.svg'),
  fp_chat_card_bg: require('../pictures/practice/planChatCard.svg'),
  fp_user_count_light: planMembers.light,
  fp_user_count_dark: planMembers.dark,
  fp_start_time_light: planStart.light,
  fp_start_time_dark: planStart.dark,
  fp_items_light: planItems.light,
  fp_items_dark: planItems.dark,
  icon_file: file,
  icon_no_med_record: require('../pictures/empty/records.svg'),
  Abdomen: require('../pictures/body/abdomen.svg'),
  Back: require('../pictures/body/back.svg'),
  Chest: require('../pictures/body/chest.svg'),
  Nates: require('../pictures/body/buttocks.svg'),
  Elbow: require('../pictures/body/elbow.svg'),
  Foot: require('../pictures/body/foot.svg'),
  Forearm: require('../pictures/body/forearm.svg'),
  Hand: require('../pictures/body/hand.svg'),
  Head: require('../pictures/body/head.svg'),
  Hip: require('../pictures/body/hip.svg'),
  ic_more: icon(require('lucide-static/icons/ellipsis.svg'), '$iconColor'),
  icon_enter: icon(require('lucide-static/icons/chevron-right.svg'), '$iconColor'),
  icon_logDetails: icon(require('lucide-static/icons/scroll-text.svg'), '$themeColor'),
  icon_painArea: icon(require('lucide-static/icons/person-standing.svg'), '$themeColor'),
  icon_painTrend: icon(require('lucide-static/icons/chart-line.svg'), '$themeColor'),
  icon_possibleFactor: icon(require('lucide-static/icons/zap.svg'), '$themeColor'),
  Knee: require('../pictures/body/knee.svg'),
  Neck: require('../pictures/body/neck.svg'),
  Calf: require('../pictures/body/calf.svg'),
  Thigh: require('../pictures/body/thigh.svg'),
  Throat: require('../pictures/body/throat.svg'),
  Arm: require('../pictures/body/upperArm.svg'),
  Waist: require('../pictures/body/waist.svg'),
  consultation_progress: icon(require('lucide-static/icons/timer.svg'), '$themeColor'),
  consultation_warning: icon(require('lucide-static/icons/clock-alert.svg'), ThemeColors.gray),
};

export const medicine = {
  empty_box: require('../pictures/medicine/boxEmpty.svg'),
  active_box: require('../pictures/medicine/box.svg'),
  insert_into_box: require('../pictures/medicine/boxFilling.webp'),
  pandect: icon(require('lucide-static/icons/book-open-text.svg'), '$themeColor'),
};

export const chronicPain = {
  chronic_pain_header_bg: require('../pictures/practice/painHeader.svg'),
  chronicPainStudio_headerBg: require('../pictures/practice/studioHeader.svg'),
  chronicPainStudio_headerBg_dark: require('../pictures/practice/studioHeaderDark.svg'),
  qrcode_icon: icon(require('lucide-static/icons/qr-code.svg'), ThemeColors.white),
  patient_consultation_studio: require('../pictures/studio/consultationsCard.svg'),
  follow_up_message_studio: require('../pictures/studio/messagesCard.svg'),
  me_patients_studio: require('../pictures/studio/patients.svg'),
  patient_education_studio: require('../pictures/studio/education.svg'),
  practiceInfo_studio: require('../pictures/studio/settings.svg'),
  edc_choose_studio: require('../pictures/studio/diagnosis.svg'),
  care_report: require('../pictures/studio/reports.svg'),
  phone_consul_enter: require('../pictures/studio/phone.svg'),
  survey_studio: require('../pictures/studio/forms.svg'),
  practice_info: require('../pictures/studio/practice.svg'),
  empty_checkList: require('../pictures/empty/tasks.svg'),
  patient_manage: require('../pictures/studio/manage.svg'),
  add_income: require('../pictures/studio/income.svg'),
  doctor_brand: require('../pictures/studio/brand.svg'),
  studio_default_avatar: require('../pictures/avatars/studio.svg'),
  service_verification: require('../pictures/practice/verification.svg'),
  service_verification_dark: require('../pictures/practice/verificationDark.svg'),
  empty_my_consultations: require('../pictures/empty/consultations.svg'),
  empty_my_patients: require('../pictures/empty/patients.svg'),
  empty_patient_message: require('../pictures/empty/messages.svg'),
  add_wechat_upload_article: require('../pictures/empty/articles.svg'),
  service_consultation_active: require('../pictures/studio/consultations.svg'),
  service_signup_active: require('../pictures/studio/signUp.svg'),
  phone_call: icon(require('lucide-static/icons/phone-call.svg'), '$themeColor'),
  server_setting_phone: require('../pictures/studio/phone.svg'),
  filter_time: icon(require('lucide-static/icons/calendar-clock.svg'), '$iconColor'),
  follow_up_plan_studio: require('../pictures/studio/followUp.svg'),
  icon_authenticate: icon(require('lucide-static/icons/badge-check.svg'), '$themeColor'),
  add_patient: icon(require('lucide-static/icons/circle.svg'), '$iconColor'),
  added_patient: checked,
  edc_file_empty: icon(require('lucide-static/icons/file-x.svg'), '$iconColor'),
  edc_file_upload: require('../pictures/practice/upload.svg'),
  edc_file_image: require('../pictures/files/image.svg'),
  edc_file_pdf: pdf,
  edc_file_word: require('../pictures/files/word.svg'),
  edc_issue_agree: require('../pictures/practice/agreement.svg'),
  edc_success: require('../pictures/practice/requested.svg'),
};

const pill = require('lucide-static/icons/pill.svg');

export const prescription = {
  electro_prescription_icon: icon(pill, '$themeColor'),
  icon_prescription_pending: icon(clock, ThemeColors.notCheckInTextColor),
  bg_prescription_msg: require('../pictures/practice/prescriptionCard.svg'),
  icon_prescription_msg: icon(pill, '$themeColor'),
};

export const survey = {
  bg_survey_header: require('../pictures/practice/surveyHeader.svg'),
  icon_survey_select: icon(require('lucide-static/icons/check.svg'), '$themeColor'),
  icon_survey_result: icon(require('lucide-static/icons/clipboard-check.svg'), '$themeColor'),
  icon_close_select: icon(down, '$themeColor'),
  icon_close_unselect: icon(down, '$iconColor'),
  icon_open_select: icon(up, '$themeColor'),
  icon_open_unselect: icon(up, '$iconColor'),
};

const advice = require('lucide-static/icons/pill-bottle.svg');

/** The corner pictures and icons of prescription and medication-advice cards, settled and open. */
export const rx = {
  rx_dtcs: require('../pictures/practice/prescriptionPaid.svg'),
  rx_dths: require('../pictures/practice/prescriptionOpen.svg'),
  rx_yyjydths: require('../pictures/practice/adviceOpen.svg'),
  rx_yyjyhs: icon(advice, ThemeColors.gray),
  rx_yyjydtcs: require('../pictures/practice/advicePaid.svg'),
  rx_yyjycs: icon(advice, BaseColors.rise),
  rx_hztx: require('../pictures/avatars/member.svg'),
  rx_yyjyIcon: icon(advice, '$themeColor'),
};
