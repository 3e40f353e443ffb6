import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { CourseSummary } from '../../state/academy/courseSummary';
import { LIVE_SUB_BROAD_CAST_TYPE } from '../../state/academy/courseTypes';
import type { CourseDetailParams } from '../../state/academy/sceneParams';
import { ScreenMetrics } from '../../theme/metrics';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { renderLiveTime, statusOf } from '../../utils/courses';
import { CourseCover } from '../Course/CourseCover';
import { useFollowedCourse } from '../Course/useFollowedCourse';
import type { PictureProps } from '../Picture/Picture';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';

interface Props extends Pick<CourseDetailParams, 'onPress' | 'setBlur'> {
  item: CourseSummary;
  language: Language;
  /** The analytics event of a tap. It reports the title, with the academy's name before it. */
  eventId?: string;
  academyName?: string;
  /** The card's test ID is made of `label` and `index`. */
  label?: string;
  index?: number;
  smallLiveTips?: boolean;
  liveTipsStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  coverBgStyle?: StyleProp<ViewStyle>;
  videoIntroContainer?: StyleProp<ViewStyle>;
  playIconStyle?: PictureProps['style'];
  memberLock?: PictureProps['style'];
  memberText?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
}

const { Upcoming, Playback, Video } = LIVE_SUB_BROAD_CAST_TYPE;
const WIDTH = Math.floor((ScreenMetrics.screen.width - 50) / 2);
const COVER = { width: 330, height: 186 };

/** A course in a grid of two columns. */
export const VideoCard = memo(function VideoCard({ item: listed, language, onPress, setBlur, ...props }: Props) {
  useTheme();
  const item = useFollowedCourse(listed);
  const status = statusOf(item);
  const { kqvId, ViewCount, LiveStartDate, Files } = item;
  const title = inEitherLanguage(item.Title, language);
  const hasClips = Boolean(Files?.length) && (status === Playback || status === Video);

  const open = () => {
    const { eventId, academyName } = props;
    if (eventId) analytics.onWrapperAttrEvent(eventId, academyName ? `${academyName} - ${title}` : title);
    openScene('courseDetail', { cId: kqvId, row: item, onPress, setBlur });
  };
  return (
    <TouchableHighlightEx
      testID={props.label && `${props.label}_${props.index}`}
      accessibilityLabel={title}
      style={[styles.card, props.containerStyle]}
      onPress={open}
    >
      <View>
        <CourseCover
          course={item}
          status={status}
          isUpcoming={status === Upcoming}
          language={language}
          size={COVER}
          style={[styles.cover, props.coverBgStyle]}
          playStyle={[styles.play, props.playIconStyle]}
          lockStyle={[styles.lock, props.memberLock]}
          lockTextStyle={props.memberText}
          smallLiveTips={props.smallLiveTips}
          liveTipsStyle={props.liveTipsStyle}
        />
        <View style={[styles.intro, props.videoIntroContainer]}>
          <Text numberOfLines={2} style={[styles.title, props.titleStyle]}>
            {title}
          </Text>
          <View style={styles.counts}>
            <Text numberOfLines={1} style={[styles.count, styles.views, props.countStyle]}>
              {status === Upcoming
                ? renderLiveTime(LiveStartDate)
                : Boolean(ViewCount) && `${renderCount(ViewCount)} ${strings('control.views')}`}
            </Text>
            {hasClips && (
              <Text style={[styles.count, styles.clips, props.countStyle]}>
                {strings('academy.chapters', { count: Files?.length })}
              </Text>
            )}
          </View>
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

const styles = createStyles({
  card: { width: WIDTH, borderRadius: 4, backgroundColor: '$backgroundThirdColor' },
  cover: {
    width: WIDTH,
    height: Math.floor((9 * WIDTH) / 16),
    borderRadius: 0,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
  },
  play: { width: 40, height: 40 },
  lock: { width: 24, height: 24 },
  // Cards side by side stay equally high, whether their titles take one line or two.
  intro: { justifyContent: 'space-between', minHeight: 78, paddingHorizontal: 8, paddingVertical: 8 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$fontColor2' },
  counts: { flexDirection: 'row', marginTop: 6 },
  count: { fontSize: 11, lineHeight: 16, color: '$grayDarkFont3' },
  views: { flex: 1 },
  clips: { marginLeft: 6 },
});
