/*
 * Covers a course's picture with a dark layer that holds a lock and one button. It keeps no state
 * and decides nothing: a press goes straight to the `onPress` of the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

/** The same in every language. */
const TEXT = '解锁更多会员内容';

/** Leads from a locked course to the explanation of how to take part. */
export function UnlockButton({ onPress }: { onPress: () => void }) {
  useTheme();
  return (
    <View style={styles.cover}>
      <Picture source={Images.video.lock} style={styles.lock} />
      <PressableOpacity testID="course_unlock" style={styles.button} onPress={onPress}>
        <Picture source={Images.video.video_paused} style={styles.icon} />
        <Text style={styles.text}>{TEXT}</Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * The cover takes no room in the layout but lies over its parent's whole area. It sets no
 * `pointerEvents`, so a touch beside the button lands on the cover and not on a sibling drawn
 * beneath it.
 */
const styles = createStyles({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  lock: { width: 32, height: 32 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginTop: 32,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: '$btnTheme',
  },
  icon: { width: 16, height: 16, marginRight: 8 },
  text: { fontSize: 15, lineHeight: 21, color: ThemeColors.white },
});
