import type { AcademyArticle } from '../../../state/customAcademy/academyRecord';
import { FeedEntityType } from '../../../state/feeds/feedEnums';
import { Images } from '../../../theme/images';
import { setOssImageSize } from '../../../utils/setOssImageSize';
import { postPicture } from '../../../utils/postPicture';

const SMALL = setOssImageSize(240, 240, 'jpg');

/** The cover of an article, or the first picture of a post. */
export function articlePicture(item: AcademyArticle) {
  if (item.EntityType === FeedEntityType.Article || !item.EntityType) {
    return item.CoverImageFileName
      ? postPicture(item, item.CoverImageFileName) + SMALL
      : Images.group.group_news_feed_default_pic;
  }
  const first = item.PictureFileNames?.[0];
  return first ? postPicture(item, first) : Images.group.group_news_feed_default_pic;
}
