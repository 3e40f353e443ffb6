import type { PictureSource } from '../../../components/Picture/Picture';
import type { EventId } from '../../../services/analytics/events';
import { Images } from '../../../theme/images';

interface TaskRoute {
  route: 'addFeed' | 'feeds' | 'editBaseInfo' | 'authentication';
  eventId: EventId;
  /** Named after the picture, not after the mode: the light one lies on a dark ground. */
  icon_light: PictureSource;
  icon_dark: PictureSource;
}

const { point } = Images;

/** Where the points of a task are earned, by its `TaskName`. */
export const ROUTEMAP: Record<string, TaskRoute | undefined> = {
  FirstFeedItem: {
    route: 'addFeed',
    eventId: 'tap_point_first_feed_item',
    icon_light: point.point_icon_first_feed_light,
    icon_dark: point.point_icon_first_feed_dark,
  },
  FirstComment: {
    route: 'feeds',
    eventId: 'tap_point_first_comment',
    icon_light: point.point_icon_first_comment_light,
    icon_dark: point.point_icon_first_comment_dark,
  },
  FirstLike: {
    route: 'feeds',
    eventId: 'tap_point_first_like',
    icon_light: point.point_icon_first_like_light,
    icon_dark: point.point_icon_first_like_dark,
  },
  FirstShare: {
    route: 'feeds',
    eventId: 'tap_point_first_share',
    icon_light: point.point_icon_first_share_light,
    icon_dark: point.point_icon_first_share_dark,
  },
  FirstBookmark: {
    route: 'feeds',
    eventId: 'tap_point_first_bookmark',
    icon_light: point.point_icon_first_bookmark_light,
    icon_dark: point.point_icon_first_bookmark_dark,
  },
  UploadAvatar: {
    route: 'editBaseInfo',
    eventId: 'tap_point_upload_avatar',
    icon_light: point.point_icon_upload_avatar_light,
    icon_dark: point.point_icon_upload_avatar_dark,
  },
  SetName: {
    route: 'editBaseInfo',
    eventId: 'tap_point_set_name',
    icon_light: point.point_icon_set_name_light,
    icon_dark: point.point_icon_set_name_dark,
  },
  BasicProfile: {
    route: 'editBaseInfo',
    eventId: 'tap_point_basic_profile',
    icon_light: point.point_icon_basic_profile_light,
    icon_dark: point.point_icon_basic_profile_dark,
  },
  UserVerification: {
    route: 'authentication',
    eventId: 'tap_point_user_verification',
    icon_light: point.point_icon_user_verification_light,
    icon_dark: point.point_icon_user_verification_dark,
  },
};
