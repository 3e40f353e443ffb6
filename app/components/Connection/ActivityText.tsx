import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  content: string;
  /** The member's own words, in contrast to those that the member reacted to. */
  original?: boolean;
  numberOfLines?: number;
  customStyles?: { content?: StyleProp<TextStyle> };
}

/** What a post says, in short. */
export function ActivityText({ content, original, numberOfLines, customStyles }: Props) {
  useTheme();
  return (
    <Text numberOfLines={numberOfLines} style={[styles.text, !original && styles.quoted, customStyles?.content]}>
      {content}
    </Text>
  );
}

const styles = createStyles({
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  quoted: { fontSize: 12, lineHeight: 17, color: '$commonDarkFont2' },
});
