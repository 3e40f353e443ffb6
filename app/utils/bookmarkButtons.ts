import { strings } from '../services/translations';
import { Images } from '../theme/images';

/** Icon and text of a bookmark button; a bookmark's id serves as the flag. */
export const getBookmarkProps = (bookmarked: unknown) =>
  bookmarked
    ? { leftIcon: Images.common.bookmarked, leftText: strings('common.bookmarked') }
    : { leftIcon: Images.common.bookmark, leftText: strings('common.bookmark') };

export const getVideoBookmarkProps = (added: unknown) =>
  added
    ? { leftIcon: Images.common.icon_video_bookmarked, leftText: strings('feeds.added') }
    : { leftIcon: Images.common.icon_video_bookmark, leftText: strings('feeds.addToMyVideos') };
