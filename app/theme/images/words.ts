import { ThemeColors } from '../palette';
import { icon, type TintedIcon } from './icon';

/** The three steps through which the loudspeaker goes while a word is heard; at rest it shows the last. */
const loudspeaker = (tint: TintedIcon['tint']) => ({
  init: icon(require('../pictures/glyphs/soundQuiet.svg'), tint),
  playing: icon(require('../pictures/glyphs/soundRising.svg'), tint),
  done: icon(require('../pictures/glyphs/sound.svg'), tint),
});

const medicalEnglishIcon = require('lucide-static/icons/languages.svg');
const banner = require('../pictures/word/banner.svg');

export const word = {
  default: loudspeaker('$themeColor'),
  white: loudspeaker(ThemeColors.white),
  feed: loudspeaker('$grayDarkFont3'),
  audio_word_big: banner,
  banner_default: banner,
  section_mascot: require('../pictures/word/mascot.svg'),
  medical_english: icon(medicalEnglishIcon, '$commonDarkFont2'),
  medical_english_dark: icon(medicalEnglishIcon, ThemeColors.darkFont2),
  med_word_bg_0: require('../pictures/word/card0.svg'),
  med_word_bg_1: require('../pictures/word/card1.svg'),
  med_word_bg_2: require('../pictures/word/card2.svg'),
  med_word_bg_3: require('../pictures/word/card3.svg'),
  share: icon(require('lucide-static/icons/share-2.svg'), '$fontColor'),
  quiz_banner: { zh: require('../pictures/word/quizZh.svg'), en: require('../pictures/word/quizEn.svg') },
  share_quiz_bg: require('../pictures/word/shareQuiz.svg'),
  quiz_bookmark: icon(require('lucide-static/icons/bookmark.svg'), '$iconColor'),
  quiz_bookmarked: icon(require('../pictures/glyphs/bookmark.svg'), '$themeColor'),
  ten_words: require('../pictures/word/tenWords.svg'),
  twenty_words: require('../pictures/word/twentyWords.svg'),
  calendar_gold: require('../pictures/word/calendar.svg'),
  footprint: require('../pictures/word/footprint.svg'),
  word_qr_code: require('../pictures/word/appCode.svg'),
  word_home_0: require('../pictures/word/tile0.svg'),
  word_home_1: require('../pictures/word/tile1.svg'),
  word_home_2: require('../pictures/word/tile2.svg'),
  word_home_3: require('../pictures/word/tile3.svg'),
  word_home_4: require('../pictures/word/tile4.svg'),
  word_home_5: require('../pictures/word/tile5.svg'),
  word_home_6: require('../pictures/word/tile6.svg'),
  word_home_7: require('../pictures/word/tile7.svg'),
  word_home_8: require('../pictures/word/tile8.svg'),
  word_home_9: require('../pictures/word/tile9.svg'),
};

export const medicalEnglish = {
  notCheckIn: require('../pictures/word/notCheckedIn.svg'),
  checkIn: require('../pictures/word/checkedIn.svg'),
};
