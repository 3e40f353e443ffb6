import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { Caret } from './Caret';

interface Props {
  character?: string;
  /** The next one to fill. */
  isNext: boolean;
  /** A dot stands in place of the character. */
  isCovered?: boolean;
  coverColor?: string;
  codeViewStyle?: StyleProp<ViewStyle>;
  codeStyle?: StyleProp<TextStyle>;
}

/** One box of a code: a line to write on. */
export const CodeView = ({ character, isNext, isCovered, coverColor, codeViewStyle, codeStyle }: Props) => (
  <View style={[styles.box, isNext && styles.next, codeViewStyle]}>
    {isNext && <Caret />}
    {isCovered ? (
      <View style={[styles.cover, coverColor !== undefined && { backgroundColor: coverColor }]} />
    ) : (
      <Text style={[styles.character, codeStyle]}>{character}</Text>
    )}
  </View>
);

const styles = createStyles({
  box: {
    flex: 2,
    flexDirection: 'row',
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1.5,
    borderBottomColor: '$borderColor2',
  },
  next: { borderBottomColor: '$themeColor' },
  character: { fontSize: 30, ...FontStyles.style.bold, color: '$fontColor' },
  cover: { width: 18, height: 18, borderRadius: 9, backgroundColor: '$fontColor' },
});
