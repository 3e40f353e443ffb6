import { Dimensions } from 'react-native';
import { Images } from '../../theme/images';
import type { PictureProps } from '../Picture/Picture';
import { LoadingPicture } from './LoadingPicture';

interface Props extends Omit<PictureProps, 'source' | 'style' | 'resizeMode' | 'defaultSource'> {
  /** The picture's address in the object storage. */
  source: string;
  /** The width in points that the picture is fetched for; its size on the screen comes from `style`. */
  width?: number;
  /** Shown until the picture is there. */
  defaultSource?: PictureProps['placeholder'];
  resizeMode?: PictureProps['contentFit'];
  style?: Parameters<typeof LoadingPicture>[0]['style'];
}

/** A picture of the object storage, fetched no larger than it is shown. */
export const PreViewImage = ({
  source,
  width = Dimensions.get('window').width,
  defaultSource = Images.common.link_icon_news,
  resizeMode = 'cover',
  ...props
}: Props) => (
  <LoadingPicture
    contentFit={resizeMode}
    {...props}
    source={`${source}?x-oss-process=image/resize,w_${Math.floor(2 * width)}`}
    priority="normal"
    placeholder={defaultSource}
    placeholderContentFit="cover"
  />
);
