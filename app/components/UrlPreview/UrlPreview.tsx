import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openWebPage } from '../../platform/openWebPage';
import { strings } from '../../services/translations';
import type { LinkPreview } from '../../state/feeds/feedItem';
import { FontStyles } from '../../theme/fonts';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { fetchServiceLinkData } from './fetchServiceLinkData';
import { LinkPicture, NO_PICTURE } from './LinkPicture';

interface Props {
  link: string;
  /** What was stored with a post; nothing is fetched then. */
  urlPreviewData?: LinkPreview | null;
  /** Receives what is to be stored with a new post. */
  setData?: (preview: LinkPreview & { urlIsLoad: true }) => void;
  setTitle?: (title?: string) => void;
  /** In place of opening the page. */
  onPressLink?: () => void;
  deletePreview?: () => void;
  isShowDelete?: boolean;
  imageStyle?: PictureProps['style'];
  errorImgStyle?: PictureProps['style'];
}

const FAILED = 'failed';

/** The stored preview, or the one fetched for the link; an empty link leaves the last one there. */
function usePreview({ link, urlPreviewData, setData, setTitle }: Props) {
  const [fetched, setFetched] = useState<{ link: string; preview: LinkPreview | typeof FAILED }>();
  const [url, setUrl] = useState(link);
  if (link && link !== url) setUrl(link);

  useEffect(() => {
    if (urlPreviewData) {
      const { title, description, image } = urlPreviewData;
      setData?.({ title, description, image, urlIsLoad: true });
      return;
    }
    let isCurrent = true;
    fetchServiceLinkData(url)
      .then(({ title, description, images }) => {
        if (!isCurrent) return;
        setFetched({ link: url, preview: { title, description, image: images } });
        setData?.({ title, description, image: images || NO_PICTURE, urlIsLoad: true });
        setTitle?.(title);
      })
      .catch(() => isCurrent && setFetched({ link: url, preview: FAILED }));
    return () => {
      isCurrent = false;
    };
    // oxlint-disable-next-line react/exhaustive-deps -- each link is read once, whatever else its owner changes
  }, [url]);

  const preview = urlPreviewData ?? (fetched?.link === url ? fetched.preview : undefined);
  return { preview, url };
}

/** A web link as a small card: the page's title beside a picture. */
export function UrlPreview(props: Props) {
  const { onPressLink, deletePreview, isShowDelete, imageStyle, errorImgStyle } = props;
  useTheme();
  const { preview, url } = usePreview(props);

  const deleteButton = (
    <PressableOpacity
      testID="delete_link_preview"
      accessibilityLabel={strings('common.del')}
      hitSlop={10}
      style={styles.delete}
      onPress={deletePreview}
    >
      <Picture source={Pictures.postIconDelete} style={styles.deleteIcon} />
    </PressableOpacity>
  );

  if (preview === FAILED) {
    return (
      <View style={styles.box}>
        <Picture source={Pictures.linkIconNewsFailed} contentFit="cover" style={[styles.failed, errorImgStyle]} />
        {deleteButton}
      </View>
    );
  }
  if (!preview) {
    return (
      <View style={[styles.box, styles.row, styles.loading]}>
        <Text style={styles.loadingText}>{strings('feeds.link_loading')}</Text>
        <Picture source={Pictures.defaultImage} style={styles.loadingPicture} />
        {deleteButton}
      </View>
    );
  }
  const { title, description, image } = preview;
  return (
    <View>
      <PressableOpacity
        testID="link_preview"
        accessibilityRole="link"
        opacity={1}
        style={[styles.box, styles.row, styles.card]}
        onPress={onPressLink ?? (() => openWebPage(url, title))}
      >
        <Text numberOfLines={2} style={styles.title}>
          {title || description}
        </Text>
        <LinkPicture address={image} style={imageStyle} />
      </PressableOpacity>
      {isShowDelete && deleteButton}
    </View>
  );
}

const styles = createStyles({
  box: { borderWidth: '$borderWidth', borderColor: '$borderColor' },
  row: { flexDirection: 'row' },
  card: { padding: 10, backgroundColor: '$backgroundSecondColor' },
  title: { flex: 1, marginRight: 20, marginBottom: 10, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  // As high as the card that follows, so that nothing jumps.
  loading: { alignItems: 'center', justifyContent: 'center', paddingVertical: 10 },
  loadingText: {
    marginRight: 15,
    fontSize: 16,
    lineHeight: 20,
    fontFamily: FontStyles.type.bold,
    color: '$commonDarkFont2',
  },
  loadingPicture: { width: 67, height: 50 },
  failed: { width: '100%', height: 120 },
  delete: { position: 'absolute', top: -1, right: -1 },
  deleteIcon: { width: 25, height: 25 },
});
