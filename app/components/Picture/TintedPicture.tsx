import type { TintedIcon } from '../../theme/images';
import { Picture, type PictureProps } from './Picture';

interface Props {
  source: TintedIcon;
  style?: PictureProps['style'];
}

/** A line icon in its colour, for rows that hold several of them. */
export const TintedPicture = (props: Props) => <Picture {...props} />;
