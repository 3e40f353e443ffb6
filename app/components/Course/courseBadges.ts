import { LIVE_SUB_BROAD_CAST_TYPE } from '../../state/academy/courseTypes';
import { Images } from '../../theme/images';

const { Upcoming, Live, Playback, Feature } = LIVE_SUB_BROAD_CAST_TYPE;

/** The icon and the ground on which cards tell what a course is. */
export const courseBadges = {
  [Upcoming]: { icon: Images.video.live_upcoming, colors: ['#FFD25C', '#FFA62F'] },
  [Live]: { icon: Images.video.white_living, colors: ['#2CDAFC', '#0FB3D3'] },
  [Playback]: { icon: Images.video.live_playback, colors: ['#90F524', '#75D214'] },
  [Feature]: { icon: Images.video.live_feature, colors: ['#FFA66D', '#EB4326'] },
} as const;
