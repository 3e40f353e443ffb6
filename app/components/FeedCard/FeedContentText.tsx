import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { isIOS } from '../../platform/screen';
import { createStyles } from '../../theme/styleSheet';
import { isChineseCharacter } from '../../utils/texts';
import { HeightLightWords } from '../HeightLightWords';
import { CustomHyperlink } from '../Translate/CustomHyperlink';
import { type Marking, wordsToMark } from './cardProps';

export interface ContentTextProps extends Marking {
  /** Null shows the text whole. */
  numberOfLines?: number | null;
  /** The title of the page that a link in the text opens. */
  linkTitle?: string;
  contentTextStyle?: StyleProp<TextStyle>;
}

interface Props extends ContentTextProps {
  content: string;
  testID?: string;
}

/** The text of an item, cut to a few lines: the detail shows the rest. */
export function FeedContentText({
  content,
  numberOfLines = 4,
  linkTitle,
  contentTextStyle,
  testID,
  ...marking
}: Props) {
  useTheme();
  const lines = numberOfLines ?? undefined;
  const style = [styles.text, isIOS && isChineseCharacter(content) && styles.justified, contentTextStyle];
  const words = wordsToMark(marking);
  return (
    <CustomHyperlink linkTitle={linkTitle} testID={testID}>
      {words ? (
        <HeightLightWords searchWords={words} textToHighlight={content} numberOfLines={lines} style={style} />
      ) : (
        <Text numberOfLines={lines} selectable={!lines} style={style}>
          {content}
        </Text>
      )}
    </CustomHyperlink>
  );
}

const styles = createStyles({
  text: { fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  // For Chinese texts only: Latin words would be pulled apart.
  justified: { textAlign: 'justify' },
});
