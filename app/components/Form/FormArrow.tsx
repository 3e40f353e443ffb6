import { Images } from '../../theme/images';
import { Picture, type PictureProps } from '../Picture/Picture';

/** The arrow at the end of a form row that opens something. */
export const FormArrow = ({ style }: { style?: PictureProps['style'] }) => (
  <Picture source={Images.arrow.gray_arrow} style={[{ width: 10, height: 18 }, style]} />
);
