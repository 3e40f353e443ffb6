import { Platform } from 'react-native';
import { strings } from '../../services/translations';
import { Pictures } from '../../theme/morePictures';
import { Picture, type PictureProps } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  value?: string;
  clearText: () => void;
  iconStyle?: PictureProps['style'];
}

/** Empties a field where the platform has no button for it, as iOS has. */
export function ClearFloatInputIcon({ value, clearText, iconStyle }: Props) {
  if (Platform.OS === 'ios' || !value) return null;
  return (
    <PressableOpacity accessibilityLabel={strings('common.clear')} hitSlop={14} onPress={clearText}>
      <Picture source={Pictures.closeCircleGrey} style={iconStyle} />
    </PressableOpacity>
  );
}
