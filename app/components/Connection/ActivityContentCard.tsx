/*
 * Shows a short form of a post, leaving out each part that the item lacks. pictureOf chooses the
 * picture, ActivityText cuts the summary to two lines, and UrlPreview shows the link. The original
 * flag changes only sizes and the style of the text.
 */
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FeedEntityType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { UrlPreview } from '../UrlPreview/UrlPreview';
import { postPicture } from '../../utils/postPicture';
import { ActivityText } from './ActivityText';

interface Props {
  item: FeedItem;
  /** The member's own post, in contrast to one that the member reacted to. */
  original?: boolean;
}

/**
 * Articles use their cover and other posts their first picture. An article without a cover falls
 * back to the news icon, whereas another post without pictures returns undefined and is drawn
 * without one.
 */
function pictureOf(item: FeedItem) {
  const { EntityType, CoverImageFileName, PictureFileNames } = item;
  const isArticle = EntityType === FeedEntityType.Article;
  // The list may be missing or empty; both give undefined here and lead to the fallback below.
  const file = isArticle ? CoverImageFileName : PictureFileNames?.[0];
  if (file) return postPicture(item, file);
  return isArticle ? Images.common.link_icon_news : undefined;
}

/** A glimpse of a post or article: its first picture, its first lines and its link. */
export function ActivityContentCard({ item, original }: Props) {
  useTheme();
  const picture = pictureOf(item);
  // Without a link, picture and text stand side by side. With one the row style is left out, so
  // the parts stack in React Native's default column and the preview gets the full width.
  return (
    <View style={!item.Url && styles.row}>
      {picture && (
        <Picture
          source={picture}
          placeholder={Images.common.link_icon_news}
          contentFit="cover"
          style={[styles.picture, original ? styles.large : styles.small]}
        />
      )}
      {Boolean(item.ContentSummary) && (
        <ActivityText content={item.ContentSummary!} original={original} numberOfLines={2} />
      )}
      {Boolean(item.Url) && (
        <UrlPreview link={item.Url!} urlPreviewData={item.UrlPreview} imageStyle={styles.preview} />
      )}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  picture: { marginRight: 8, borderRadius: 4 },
  large: { width: 50, height: 50 },
  small: { width: 40, height: 40 },
  preview: { width: 60, height: 60 },
});
