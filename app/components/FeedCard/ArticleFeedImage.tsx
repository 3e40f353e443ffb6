import { FeedEntityType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { postPicture } from '../../utils/postPicture';
import { setOssImageSize } from '../../utils/setOssImageSize';
import { Picture } from '../Picture/Picture';

function pictureOf(item: Partial<FeedItem>) {
  const { EntityType, CoverImageFileName = '', PictureFileNames } = item;
  if (EntityType === FeedEntityType.Article) {
    return postPicture(item, CoverImageFileName) + setOssImageSize(240, 240, 'png');
  }
  return PictureFileNames?.[0] ? postPicture(item, PictureFileNames[0]) : Images.group.group_news_feed_default_pic;
}

/** An article's cover, or the first picture of another item. */
export function ArticleFeedImage({ data }: { data: Partial<FeedItem> }) {
  return (
    <Picture
      source={pictureOf(data)}
      placeholder={Images.group.group_news_feed_default_pic}
      contentFit="cover"
      style={{ width: 80, height: 80, borderRadius: 2 }}
    />
  );
}
