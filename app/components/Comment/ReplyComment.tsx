import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

/** The small text button that answers a comment. */
export function ReplyComment({ text, onPress }: { text: string; onPress: () => void }) {
  useTheme();
  return (
    <PressableOpacity testID="reply_comment" hitSlop={12} style={styles.button} onPress={onPress}>
      <Text style={styles.text}>{text}</Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  button: { paddingTop: 8 },
  text: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
