import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { createStyles } from '../theme/styleSheet';

interface Props {
  searchWords?: readonly string[] | null;
  textToHighlight?: string | null;
  /** Accepted from all callers: words are always taken literally. */
  autoEscape?: boolean;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
}

const escaped = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Cuts a text so that every second piece is one of the words, in whatever letter case. */
export function cutAtWords(text: string, words: readonly string[]) {
  const patterns = words
    .filter((word) => word?.trim())
    .sort((a, b) => b.length - a.length)
    .map(escaped);
  return patterns.length ? text.split(new RegExp(`(${patterns.join('|')})`, 'gi')) : [text];
}

/** A text in which the words that were searched for stand out. */
export function HeightLightWords({ searchWords, textToHighlight, numberOfLines, style, highlightStyle }: Props) {
  useTheme();
  return (
    <Text numberOfLines={numberOfLines} style={style}>
      {cutAtWords(textToHighlight ?? '', searchWords ?? []).map((piece, index) =>
        index % 2 ? (
          <Text key={index} style={[styles.marked, highlightStyle]}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}

const styles = createStyles({ marked: { color: '$themeColor' } });
