import { ThemeColors } from '../palette';
import { icon, iconByMode } from './icon';

const image = iconByMode(require('lucide-static/icons/image.svg'));
const muted = require('lucide-static/icons/bell-off.svg');
const phrase = iconByMode(require('lucide-static/icons/message-square-text.svg'));
const keyboard = iconByMode(require('lucide-static/icons/keyboard.svg'));
const microphone = iconByMode(require('lucide-static/icons/mic.svg'));
const ready = iconByMode(require('../pictures/glyphs/voice.svg'));
const add = iconByMode(require('lucide-static/icons/circle-plus.svg'));
const customerService = iconByMode(require('lucide-static/icons/headset.svg'));
const patient = iconByMode(require('lucide-static/icons/contact-round.svg'));

const album = iconByMode(require('../pictures/chat/album.svg'));
const camera = iconByMode(require('../pictures/chat/camera.svg'));
const forms = iconByMode(require('../pictures/chat/forms.svg'));
const prescription = iconByMode(require('../pictures/chat/prescription.svg'));
const advice = iconByMode(require('../pictures/chat/advice.svg'));
const phrases = iconByMode(require('../pictures/chat/phrases.svg'));
const servicePackage = iconByMode(require('../pictures/chat/package.svg'));
const education = iconByMode(require('../pictures/chat/education.svg'));
const coupon = iconByMode(require('../pictures/chat/coupon.svg'));
const followUp = iconByMode(require('../pictures/chat/followUp.svg'));

export const chat = {
  choose_img_light: image.light,
  choose_img_dark: image.dark,
  share_img: require('../pictures/chat/shareCover.svg'),
  mute: icon(muted, ThemeColors.font9b),
  mute_dark: icon(muted, ThemeColors.darkFont3),
  phrase_light: phrase.light,
  phrase_dark: phrase.dark,
  send: require('../pictures/chat/send.svg'),
  keyboard_light: keyboard.light,
  keyboard_dark: keyboard.dark,
  audio_cancel: icon(require('lucide-static/icons/trash-2.svg'), '$dangerFont'),
  audio_button: icon(require('lucide-static/icons/mic.svg'), ThemeColors.white),
  audio_warning: icon(require('lucide-static/icons/circle-alert.svg'), ThemeColors.orangeTip),
  switch_audio_light: microphone.light,
  switch_audio_dark: microphone.dark,
  audio_text_gif_light: require('../pictures/chat/dotsLight.webp'),
  audio_text_gif_dark: require('../pictures/chat/dotsDark.webp'),
  playing_record_light: require('../pictures/chat/voicePlayingLight.webp'),
  playing_record_dark: require('../pictures/chat/voicePlayingDark.webp'),
  ready_play_record_light: ready.light,
  ready_play_record_dark: ready.dark,
  recording_img: require('../pictures/chat/recording.webp'),
  icon_add: add.light,
  icon_add_dark: add.dark,
  icon_album_light: album.light,
  icon_album_dark: album.dark,
  icon_take_photo_light: camera.light,
  icon_take_photo_dark: camera.dark,
  icon_survey_light: forms.light,
  icon_survey_dark: forms.dark,
  icon_prescription_light: prescription.light,
  icon_prescription_dark: prescription.dark,
  icon_advice_light: advice.light,
  icon_advice_dark: advice.dark,
  icon_phrase_light: phrases.light,
  icon_phrase_dark: phrases.dark,
  icon_service_light: servicePackage.light,
  icon_service_dark: servicePackage.dark,
  icon_patient_education_light: education.light,
  icon_patient_education_dark: education.dark,
  icon_patient_coupon_light: coupon.light,
  icon_patient_coupon_dark: coupon.dark,
  content_icon_resend: icon(require('lucide-static/icons/circle-alert.svg'), '$dangerFont'),
  bg_questionnaire: require('../pictures/chat/questionnaire.svg'),
  message_coupon: require('../pictures/chat/couponCard.svg'),
  message_coupon_expire: require('../pictures/chat/couponCardExpired.svg'),
  icon_expire: require('../pictures/chat/expired.svg'),
  icon_followUpPlan_light: followUp.light,
  icon_followUpPlan_dark: followUp.dark,
  icon_chat_contact_dark: customerService.dark,
  icon_chat_patient_dark: patient.dark,
  icon_chat_contact_light: customerService.light,
  icon_chat_patient_light: patient.light,
};
