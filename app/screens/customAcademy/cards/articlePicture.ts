import { config } from '../../../services/config';
import type { AcademyArticle } from '../../../state/customAcademy/academyRecord';
import { FeedEntityType } from '../../../state/feeds/feedEnums';
import { Images } from '../../../theme/images';
import { setOssImageSize } from '../../../utils/setOssImageSize';

const SMALL = setOssImageSize(240, 240, 'jpg');

/** The cover of an article, or the first picture of a post. */
export function articlePicture({ EntityType, GroupId, DateBucket, ...item }: AcademyArticle) {
  const folder = `${config.staticPostImageUrl}${GroupId}/${DateBucket}/`;
  if (EntityType === FeedEntityType.Article || !EntityType) {
    return item.CoverImageFileName
      ? folder + item.CoverImageFileName + SMALL
      : Images.group.group_news_feed_default_pic;
  }
  const first = item.PictureFileNames?.[0];
  return first ? folder + first : Images.group.group_news_feed_default_pic;
}
