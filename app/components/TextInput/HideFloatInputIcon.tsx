import type { StyleProp, ViewStyle } from 'react-native';
import { strings } from '../../services/translations';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  value?: string;
  source: PictureSource;
  onPress: () => void;
  iconStyle?: PictureProps['style'];
  containerStyle?: StyleProp<ViewStyle>;
}

/** The eye beside a password, which shows or hides it. */
export const HideFloatInputIcon = ({ value, source, onPress, iconStyle, containerStyle }: Props) => (
  <PressableOpacity
    testID="login_hide_password"
    accessibilityLabel={strings('common.password')}
    disabled={!value}
    style={containerStyle}
    onPress={onPress}
  >
    <Picture source={source} style={[{ width: 24, height: 24 }, iconStyle]} />
  </PressableOpacity>
);
