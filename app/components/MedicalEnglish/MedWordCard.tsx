/*
 * Lays out one medical word: the word itself, its phonetics with the translation, and a bottom row
 * with the sound button and the number of learners. showAll decides both whether texts are cut to
 * one line and whether the translation may move to a line of its own. The pronunciation goes
 * through buildAudio to Audio, which does the playing, so the card holds no state. Style props are
 * gathered in looks and handed to the part they belong to.
 */
import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { MedWord } from '../../state/medicalEnglish/medWord';
import { buildAudio } from '../../state/medicalEnglish/medWordConstants';
import { createStyles } from '../../theme/styleSheet';
import { Audio, type AudioProps } from './Audio';

/**
 * Every field is optional, so a card can be drawn from part of a word. kqvId is left out because
 * drawing doesn't need it; MedWordListItem asks for it itself.
 */
type Word = Omit<Partial<MedWord>, 'kqvId'>;

/**
 * Takes the looks of Audio but not its url, word and sentence: the card fills the first two from
 * the word and passes no sentence, so a tap is reported as a word.
 */
interface Props extends Word, Omit<AudioProps, 'url' | 'word' | 'sentence'> {
  /** How many members have learned the word. */
  showCount?: boolean;
  /** Shows all texts in full. */
  showAll?: boolean;
  /** The widest that the phonetics may run. */
  soundWidth?: number;
  /** The gap behind the phonetics. */
  mrRight?: number;
  /** A change of the language draws the card again. */
  language?: string;
  style?: StyleProp<ViewStyle>;
  bottomStyle?: StyleProp<ViewStyle>;
  descStyle?: StyleProp<ViewStyle>;
  wordStyle?: StyleProp<TextStyle>;
  soundStyle?: StyleProp<TextStyle>;
  translationStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
  tipsStyle?: StyleProp<TextStyle>;
}

/** Texts longer than this leave no room beside each other. */
const LONG_SOUND = 25;
/**
 * Both limits count characters by length, not measured width: 8 still fits beside the phonetics, 9
 * doesn't.
 */
const LONG_TRANSLATION = 8;

/** A word of medical English: how it is written, said and translated. */
export const MedWordCard = memo(function MedWordCard({
  Word,
  PhoneticAlphabet = '',
  Translation = '',
  Pronunciation,
  NewsFeedViewCount,
  showCount = true,
  showAll = false,
  soundWidth = 168,
  mrRight = 16,
  ...looks
}: Props) {
  useTheme();
  // To Text, undefined means no limit on lines.
  const lines = showAll ? undefined : 1;
  // Without showAll this is false whatever the lengths. With it, phonetics of 25 and a translation
  // of 8 stay side by side, while 26 or 9 moves the translation below, where it may wrap. Beside
  // the phonetics it keeps to one line even with showAll.
  const isApart = showAll && (PhoneticAlphabet.length > LONG_SOUND || Translation.length > LONG_TRANSLATION);
  const { audioType, containerStyle, audioStyle, imageStyle } = looks;
  return (
    <View style={looks.style}>
      <Text numberOfLines={lines} style={[styles.word, looks.wordStyle]}>
        {Word}
      </Text>
      <View style={[styles.row, looks.descStyle]}>
        <Text
          numberOfLines={lines}
          style={[styles.sound, { maxWidth: soundWidth, marginRight: mrRight }, looks.soundStyle]}
        >
          {PhoneticAlphabet}
        </Text>
        {!isApart && (
          <Text numberOfLines={1} style={[styles.translation, looks.translationStyle]}>
            {Translation}
          </Text>
        )}
      </View>
      {isApart && <Text style={[styles.translation, styles.apart, looks.translationStyle]}>{Translation}</Text>}
      <View style={[styles.row, styles.bottom, looks.bottomStyle]}>
        <Audio
          url={buildAudio(Pronunciation)}
          word={Word}
          audioType={audioType}
          containerStyle={containerStyle}
          audioStyle={audioStyle}
          imageStyle={imageStyle}
        >
          <Text numberOfLines={1} style={[styles.tips, looks.tipsStyle]}>
            {strings('medWord.tips')}
          </Text>
        </Audio>
        {showCount && (
          <Text style={[styles.count, looks.countStyle]}>
            {strings('medWord.learned', { count: NewsFeedViewCount ?? 0 })}
          </Text>
        )}
      </View>
    </View>
  );
});

/**
 * The phonetics don't shrink and the translation does, so in a narrow row the translation is cut
 * first.
 */
const styles = createStyles({
  word: { fontSize: 18, lineHeight: 25, fontWeight: '500', color: '$fontColor2' },
  row: { flexDirection: 'row', alignItems: 'center' },
  sound: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
  translation: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
  apart: { marginTop: 4 },
  bottom: { marginTop: 10 },
  tips: { flex: 1, marginLeft: 8, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  count: { marginLeft: 12, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
