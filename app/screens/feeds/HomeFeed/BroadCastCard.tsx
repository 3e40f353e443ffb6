import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import { LIVE_SUB_BROAD_CAST_TYPE } from '../../../state/academy/courseTypes';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { renderCount } from '../../../utils/counts';
import { renderLiveTime } from '../../../utils/courses';
import { courseBadges } from '../../../components/Course/courseBadges';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';

const { Upcoming, Live } = LIVE_SUB_BROAD_CAST_TYPE;

type LiveState = keyof typeof courseBadges;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const stateText = (type: LiveState, start?: number) => {
  if (type === Upcoming) return `${strings('academy.live_upcoming_tip')}${renderLiveTime(start) ?? ''}`;
  return strings(type === Live ? 'academy.live_playing_tip' : 'academy.live_playback_tip');
};

interface Props extends Pick<CourseSummary, 'ViewCount' | 'SubscribeNumber' | 'LiveStartDate'> {
  type: LiveState;
  Title?: string;
  bgImage: PictureSource;
  language: string;
  onPress: () => void;
  index: number;
}

/** A live course: before, during or after its time. */
export const BroadCastCard = memo(function BroadCastCard(props: Props) {
  useTheme();
  const { type, Title, bgImage, onPress, index, ViewCount, SubscribeNumber, LiveStartDate } = props;
  const { colors, icon } = courseBadges[type];
  const isUpcoming = type === Upcoming;
  return (
    <PressableOpacity testID={`home_broadcast_${index}`} style={styles.card} onPress={onPress}>
      <LinearGradient colors={colors} start={LEFT} end={RIGHT} style={styles.strip}>
        <Picture source={icon} style={styles.stripIcon} />
        <Text numberOfLines={1} style={styles.stripText}>
          {stateText(type, LiveStartDate)}
        </Text>
      </LinearGradient>
      <View style={styles.body}>
        <View style={styles.cover}>
          <Picture source={bgImage} contentFit="cover" style={styles.picture} />
          <Picture
            source={isUpcoming ? Images.video.course_live_upcoming : Images.video.course_play}
            style={styles.play}
          />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {Title}
          </Text>
          <View style={styles.bottom}>
            <Text numberOfLines={1} style={styles.count}>
              {isUpcoming
                ? strings('academy.reserved_count', { count: renderCount(SubscribeNumber) })
                : strings('academy.view_count', { count: renderCount(ViewCount) })}
            </Text>
            <Picture source={Images.academy.academy_icon_more} style={styles.arrow} />
          </View>
        </View>
      </View>
    </PressableOpacity>
  );
});

const styles = createStyles({
  card: {
    width: 288,
    height: 123,
    marginRight: 10,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: '$f7AndFifthColor',
  },
  strip: { flexDirection: 'row', alignItems: 'center', height: 30, paddingHorizontal: 10 },
  stripIcon: { width: 16, height: 16, marginRight: 6 },
  stripText: { flex: 1, fontSize: 13, lineHeight: 18, color: ThemeColors.white },
  body: { flexDirection: 'row', padding: 10 },
  cover: { alignItems: 'center', justifyContent: 'center', width: 120, height: 70 },
  picture: { position: 'absolute', width: 120, height: 70, borderRadius: 4, backgroundColor: '$backgroundSecondColor' },
  play: { width: 30, height: 30 },
  texts: { flex: 1, justifyContent: 'space-between', marginLeft: 10 },
  title: { ...FontStyles.style.bold, fontSize: 14, lineHeight: 20, color: '$fontColor' },
  bottom: { flexDirection: 'row', alignItems: 'center' },
  count: { flex: 1, fontSize: 12, lineHeight: 16, color: '$grayDarkFont2' },
  arrow: { width: 16, height: 16 },
});
