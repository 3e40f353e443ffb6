import { memo, useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { THEME_MODE } from '../../services/constants/theme';
import { strings } from '../../services/translations';
import { FEED_IMAGE_GROUP_TYPE, type FeedImageGroupType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { ScreenMetrics } from '../../theme/metrics';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { PreViewImage } from '../ImageViewer/PreViewImage';
import { Touch } from '../Pressable/Touch';
import { postPicture } from '../../utils/postPicture';

const SHOWN = 3;
const GAP = 5;
const TALL = { width: 140, height: 230 };

const { width: screen } = ScreenMetrics.screen;
const layout = (beside: number, width: number, shape: number) => ({
  cell: (screen - beside) / SHOWN,
  single: { width, height: width * shape },
});
const inBox = (beside: number) => layout(beside, screen - 215, 121 / 160);
const layouts = {
  [FEED_IMAGE_GROUP_TYPE.Common]: layout(42, screen - 175, 150 / 200),
  [FEED_IMAGE_GROUP_TYPE.Share]: inBox(66),
  [FEED_IMAGE_GROUP_TYPE.AddFeed]: inBox(74),
};

/** Known by address, so that a card which scrolls back into view has its height from the start. */
const tallPictures = new Set<string>();

interface Props {
  item?: Partial<FeedItem>;
  imageGroupType?: FeedImageGroupType;
  /** The tile that counts the pictures which are not shown. */
  onPressMore?: () => void;
}

interface SinglePictureProps extends Pick<Required<Props>, 'imageGroupType'> {
  url: string;
  opacity?: number;
  onPress: () => void;
}

function SinglePicture({ url, imageGroupType, opacity, onPress }: SinglePictureProps) {
  const [, showTall] = useState(url);
  const { single } = layouts[imageGroupType];
  const isTall = tallPictures.has(url);
  const box = isTall ? TALL : single;
  const fits = box.height <= layouts[FEED_IMAGE_GROUP_TYPE.Common].single.height;
  return (
    <Touch accessibilityLabel={strings('common.picture')} onPress={onPress}>
      <PreViewImage
        source={url}
        width={box.width}
        resizeMode={fits ? 'cover' : 'contain'}
        style={[styles.picture, box, { opacity }]}
        onLoad={({ source: { width, height } }) => {
          if (isTall || (height / width) * single.width <= TALL.height) return;
          tallPictures.add(url);
          showTall(`${url} is tall`);
        }}
      />
    </Touch>
  );
}

/** The pictures of a post: one large, or the first three in a row. A tap opens all of them. */
export const FeedImageGroup = memo(function FeedImageGroup({
  item = {},
  imageGroupType = FEED_IMAGE_GROUP_TYPE.Common,
  onPressMore,
}: Props) {
  const opacity = useTheme() === THEME_MODE.DARK ? 0.85 : 1;
  const { PictureFileNames } = item;
  if (!PictureFileNames?.length) return null;

  const urls = PictureFileNames.map((name) => postPicture(item, name));
  const open = (initialIndex: number) => openScene('photo', { mediaList: urls.map((url) => ({ url })), initialIndex });
  if (urls.length === 1) {
    return <SinglePicture url={urls[0]} imageGroupType={imageGroupType} opacity={opacity} onPress={() => open(0)} />;
  }
  const { cell } = layouts[imageGroupType];
  const size = { width: cell, height: cell };
  return (
    <View style={styles.row}>
      {urls.slice(0, SHOWN).map((url, at) => (
        <Touch key={url} accessibilityLabel={`${strings('common.picture')} ${at + 1}`} onPress={() => open(at)}>
          <PreViewImage source={url} width={cell} style={[styles.picture, size, { opacity }]} />
        </Touch>
      ))}
      {urls.length > SHOWN && (
        <Touch style={[styles.more, size]} onPress={onPressMore}>
          <Text style={styles.moreText}>+{urls.length - SHOWN}</Text>
        </Touch>
      )}
    </View>
  );
});

const styles = createStyles({
  row: { flexDirection: 'row', gap: GAP },
  picture: { borderRadius: 4, overflow: 'hidden', backgroundColor: '$backgroundSecondColor' },
  more: {
    position: 'absolute',
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  moreText: { fontSize: 28, lineHeight: 34, color: ThemeColors.white },
});
