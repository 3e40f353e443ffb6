import { useEffect, useEffectEvent } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { strings } from '../../services/translations';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The way out of a picture in full, at its top right. The Escape key does the same. */
export function ClosePicture({ onPress, style }: Props) {
  const closeOnEscape = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'Escape') onPress();
  });
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const listener = (event: KeyboardEvent) => closeOnEscape(event);
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, []);
  return (
    <PressableOpacity
      testID="close_picture"
      accessibilityLabel={strings('common.close')}
      style={[styles.button, style]}
      onPress={onPress}
    >
      <Picture source={Pictures.closeCircleGrey} style={styles.icon} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  button: { position: 'absolute', top: 0, right: 10, zIndex: 1, padding: 10 },
  icon: { width: 24, height: 24 },
});
