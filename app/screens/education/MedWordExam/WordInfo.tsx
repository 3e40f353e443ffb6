/*
 * Stacks the word above a row with its phonetic spelling and the audio button, which gets the word
 * along with the address of its sound.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Audio } from '../../../components/MedicalEnglish/Audio';
import { useTheme } from '../../../context/ThemeManager';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

/**
 * Only the address is required. A missing word or spelling leaves its text empty, while the audio
 * button is still drawn.
 */
interface Props {
  word?: string;
  phoneticAlphabet?: string;
  /** Where it can be heard. */
  url: string;
  style?: StyleProp<ViewStyle>;
}

/** The word that is asked for. */
export function WordInfo({ word, phoneticAlphabet, url, style }: Props) {
  useTheme();
  return (
    <View style={style}>
      <Text style={styles.word}>{word}</Text>
      <View style={styles.row}>
        <Text style={styles.sound}>{phoneticAlphabet}</Text>
        <Audio url={url} word={word} imageStyle={styles.icon} />
      </View>
    </View>
  );
}

/**
 * The spelling may shrink, so a long one wraps and does not push the audio button out of the row.
 */
const styles = createStyles({
  word: { ...FontStyles.style.bold, fontSize: 28, lineHeight: 36, color: '$fontColor' },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  sound: { flexShrink: 1, marginRight: 12, fontSize: 15, lineHeight: 20, color: '$commonDarkFont2' },
  icon: { width: 20, height: 20 },
});
