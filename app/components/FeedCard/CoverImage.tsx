import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';
import { OriginalLabel } from './OriginalLabel';
import { postPicture } from '../../utils/postPicture';

type Cover = Pick<Partial<FeedItem>, 'CoverImageFileName' | 'GroupId' | 'DateBucket'>;

interface Props {
  item?: Cover | null;
  width?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: PictureProps['style'];
  /** The whole address, in place of the item's. */
  source?: string;
  isOriginal?: boolean;
}

const FETCHED_WIDTH = 240;
const WIDTH = 120;
const HEIGHT = 70;

export const getCoverImageUrl = (item: Cover) =>
  postPicture(item, `${item.CoverImageFileName}?x-oss-process=image/resize,w_${FETCHED_WIDTH}`);

/** The picture beside an article's title. */
export function CoverImage({ item, width = WIDTH, style, imageStyle, source, isOriginal }: Props) {
  const address = source ?? (item?.CoverImageFileName && getCoverImageUrl(item));
  return (
    <View style={[styles.cover, { width, height: (width * HEIGHT) / WIDTH }, style]}>
      <Picture
        source={address || Images.common.link_icon_news}
        placeholder={Images.common.link_icon_news}
        placeholderContentFit="cover"
        contentFit="cover"
        style={[styles.picture, imageStyle]}
      />
      {isOriginal && <OriginalLabel style={styles.original} />}
    </View>
  );
}

const styles = createStyles({
  cover: { overflow: 'hidden', borderRadius: 4 },
  picture: { width: '100%', height: '100%' },
  original: { position: 'absolute', top: 5, left: 5 },
});
