/*
 * Draws the button that swaps the voice panel and the keyboard. It keeps no state: a press calls
 * onPressAction, and picture and label change once the caller passes a new showAudio.
 */
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  /** The panel for voice messages is open. */
  showAudio: boolean;
  /**
   * Gets no target state, so the caller has to work out the new one from its own showAudio.
   */
  onPressAction: () => void;
}

/** Changes between speaking and typing. */
export function ChatActions({ showAudio, onPressAction }: Props) {
  const isDark = checkIsDark(useTheme());
  // The picture shows where a press leads, not what is open: the keyboard appears while showAudio
  // is true.
  const keyboard = isDark ? Images.chat.keyboard_dark : Images.chat.keyboard_light;
  const microphone = isDark ? Images.chat.switch_audio_dark : Images.chat.switch_audio_light;
  return (
    <PressableOpacity
      testID="voice_toggle"
      accessibilityLabel={showAudio ? strings('chat.switch_keyboard') : strings('chat.record_voice')}
      hitSlop={6}
      style={styles.button}
      onPress={onPressAction}
    >
      <Picture
        source={showAudio ? keyboard : microphone}
        tintColor={styleVariable('$fontColor3')}
        style={styles.picture}
      />
    </PressableOpacity>
  );
}

/**
 * With the hitSlop of 6 on each side the touch area is 32 + 6 + 6 = 44 wide and high.
 */
const styles = createStyles({
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 26, height: 26 },
});
