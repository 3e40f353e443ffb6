import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { MustFit } from '../../platform/mustFit';
import { strings } from '../../services/translations';
import { type CourseStatus, LIVE_SUB_BROAD_CAST_TYPE } from '../../state/academy/courseTypes';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { renderLiveTime } from '../../utils/courses';
import { Picture, type PictureProps } from '../Picture/Picture';
import { courseBadges } from './courseBadges';

interface Props {
  status: CourseStatus;
  /** When the live course starts, in milliseconds since the epoch. */
  startDate?: number;
  /** The small badge in the corner of a cover. */
  showSmall?: boolean;
  /** A change of the language draws the badge again. */
  language?: string;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  iconStyle?: PictureProps['style'];
  titleStyle?: StyleProp<TextStyle>;
}

const { Video, Upcoming, Live, Playback, Feature } = LIVE_SUB_BROAD_CAST_TYPE;

/** Read when drawn: the labels follow the language. */
const labelOf = (status: keyof typeof courseBadges) =>
  ({
    [Upcoming]: strings('academy.upcoming'),
    [Live]: strings('academy.live'),
    [Playback]: strings('academy.playback'),
    [Feature]: strings('academy.feature'),
  })[status];

const TOP_LEFT = { x: 0, y: 0 };
const BOTTOM_MIDDLE = { x: 0.5, y: 1 };

/** Tells on a course's cover that the course is live, was, or will be. A plain recording has no badge. */
export function CourseLiveTips({ status, startDate, showSmall, style, boxStyle, iconStyle, titleStyle }: Props) {
  useTheme();
  if (status === Video) return null;
  const badge = courseBadges[status];
  return (
    <MustFit value>
      <View style={[styles.row, showSmall && styles.smallRow, style]}>
        <LinearGradient
          colors={badge.colors}
          start={TOP_LEFT}
          end={BOTTOM_MIDDLE}
          style={[styles.badge, showSmall && styles.smallBadge, boxStyle]}
        >
          <Picture source={badge.icon} style={[styles.icon, showSmall && styles.smallIcon, iconStyle]} />
          <Text style={[styles.label, showSmall && styles.smallLabel, titleStyle]}>{labelOf(status)}</Text>
        </LinearGradient>
        {!showSmall && status === Upcoming && Boolean(startDate) && (
          <Text style={styles.start}>{renderLiveTime(startDate)}</Text>
        )}
      </View>
    </MustFit>
  );
}

const corners = {
  borderTopLeftRadius: 6,
  borderTopRightRadius: 2,
  borderBottomRightRadius: 6,
  borderBottomLeftRadius: 2,
};

const styles = createStyles({
  row: {
    ...corners,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: 24,
    overflow: 'hidden',
    backgroundColor: 'rgba(51, 51, 51, 0.4)',
  },
  smallRow: { position: 'absolute', top: 4, left: 4, height: 16 },
  badge: { ...corners, flexDirection: 'row', alignItems: 'center', height: 24, paddingHorizontal: 6 },
  smallBadge: { height: 16, paddingHorizontal: 4 },
  icon: { width: 16, height: 16 },
  smallIcon: { width: 10, height: 10 },
  label: { marginLeft: 4, fontSize: 13, lineHeight: 18, color: ThemeColors.white },
  smallLabel: { marginLeft: 2, fontSize: 9, lineHeight: 12 },
  start: { marginHorizontal: 8, fontSize: 14, lineHeight: 20, color: ThemeColors.white },
});
