import { type ColorValue, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { Caret } from './Caret';
import { Colors, Constants } from './verifyCodeTable';

export interface CodeLook {
  codeViewStyle?: StyleProp<ViewStyle>;
  /** By default the boxes are twice as wide as the gaps between them. */
  codeViewWidth?: number;
  /** By default the boxes are square. */
  codeViewHeight?: number;
  codeViewBackgroundColor?: ColorValue;
  codeViewBorderWidth?: number;
  codeViewBorderColor?: ColorValue;
  codeViewBorderRadius?: number;
  focusedCodeViewBorderColor?: ColorValue;
  codeStyle?: StyleProp<TextStyle>;
  codeFontSize?: number;
  codeColor?: ColorValue;
}

interface Props extends CodeLook {
  character: string;
  /** The next one to fill. */
  isNext: boolean;
  /** A dot stands in place of the character. */
  isCovered?: boolean;
  coverColor: ColorValue;
}

/** One box of a code: a line to write on. */
export const CodeView = ({
  character,
  isNext,
  isCovered,
  coverColor,
  codeViewStyle,
  codeViewWidth,
  codeViewHeight = codeViewWidth,
  codeViewBackgroundColor,
  codeViewBorderWidth = Constants.codeViewBorderWidth,
  codeViewBorderColor = Colors.codeViewBorderColor,
  codeViewBorderRadius = Constants.codeViewBorderRadius,
  focusedCodeViewBorderColor = Colors.focusedCodeViewBorderColor,
  codeStyle,
  codeFontSize = Constants.codeFontSize,
  codeColor,
}: Props) => (
  <View
    style={[
      styles.box,
      codeViewWidth === undefined ? styles.flexible : { width: codeViewWidth },
      codeViewHeight === undefined ? styles.square : { height: codeViewHeight },
      // A line alone has no corners.
      codeViewBackgroundColor !== undefined && {
        backgroundColor: codeViewBackgroundColor,
        borderRadius: codeViewBorderRadius,
      },
      {
        borderBottomWidth: codeViewBorderWidth,
        borderBottomColor: isNext ? focusedCodeViewBorderColor : codeViewBorderColor,
      },
      codeViewStyle,
    ]}
  >
    {isNext && <Caret />}
    {isCovered ? (
      <View style={[styles.cover, { backgroundColor: coverColor }]} />
    ) : (
      <Text
        style={[
          styles.character,
          { fontSize: codeFontSize },
          codeColor !== undefined && { color: codeColor },
          codeStyle,
        ]}
      >
        {character}
      </Text>
    )}
  </View>
);

const COVER = 1.15 * Constants.codeFontSize;

const styles = createStyles({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  flexible: { flex: 2 },
  square: { aspectRatio: 1 },
  character: { ...FontStyles.style.bold, color: '$fontColor' },
  cover: { width: COVER, height: COVER, borderRadius: COVER / 2 },
});
