import type { ImageStyle, StyleProp } from 'react-native';
import { Images } from '../../theme/images';
import { styleVariable } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

/** The arrow at the end of a form row that opens something. */
export const FormArrow = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Picture
    source={Images.arrow.gray_arrow}
    tintColor={String(styleVariable('$iconTintColor'))}
    style={[{ width: 10, height: 18 }, style]}
  />
);
