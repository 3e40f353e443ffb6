import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { Images } from '../../theme/images';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  onPress: () => void;
  source?: PictureProps['source'];
  /** Otherwise the arrow is pale and cannot be pressed. */
  enable?: boolean;
  accessibilityLabel: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: PictureProps['style'];
}

/** An arrow that opens something by itself, where the row around it cannot be pressed. */
export function Arrow({ source = Images.arrow.gray_arrow, enable = true, style, iconStyle, ...button }: Props) {
  useTheme();
  return (
    <PressableOpacity {...button} disabled={!enable} style={[styles.button, style]}>
      <Picture
        source={source}
        tintColor={enable ? undefined : styleVariable('$disabledFontDarkFont4')}
        style={[styles.icon, iconStyle]}
      />
    </PressableOpacity>
  );
}

const styles = createStyles({
  button: { alignItems: 'flex-end', justifyContent: 'center', width: 44, height: 44 },
  icon: { width: 10, height: 18 },
});
