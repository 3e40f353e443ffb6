import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import { config } from '../../services/config';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { LIVE_SUB_BROAD_CAST_TYPE } from '../../state/academy/courseTypes';
import { Images } from '../../theme/images';
import { ScreenMetrics } from '../../theme/metrics';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { checkCourseStatus } from '../../utils/courses';
import { CourseLiveTips } from '../Course/CourseLiveTips';
import { Picture } from '../Picture/Picture';
import type { CardProps } from './cardProps';

const WIDTH = Math.floor(ScreenMetrics.screen.width - 32);
const HEIGHT = Math.floor((WIDTH / 16) * 9);
const RESIZED = '?x-oss-process=image/resize,limit_0,w_330,h_186';
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)'] as const;

const milliseconds = (time?: number | string) => (time ? new Date(time).getTime() : undefined);

/** A course that the editors recommend. */
export const EditChoiceCourse = memo(function EditChoiceCourse({ item, language, index, style }: Partial<CardProps>) {
  useTheme();
  const press = useGuardedPress(() => item?.EntityId && openScene('courseDetail', { cId: item.EntityId }));
  if (!item || !language) return null;
  const start = milliseconds(item.StartDate);
  const isFeatured = Boolean(item.Protected && item.HasFile);
  const status = checkCourseStatus(item.BroadCastType, start, milliseconds(item.EndDate), isFeatured);
  const title = inEitherLanguage(item.SyncTitle, language);
  return (
    <Pressable
      testID={`feed_course_${index}`}
      accessibilityRole="button"
      accessibilityLabel={title}
      style={[styles.card, style]}
      onPress={() => press()}
    >
      <View style={styles.cover}>
        <Picture
          source={`${config.staticVideoPreview}${item.CoverImageFileName}${RESIZED}`}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
        {status !== LIVE_SUB_BROAD_CAST_TYPE.Upcoming && (
          <Picture source={Images.video.college_courses_play} style={styles.play} />
        )}
        <View style={styles.tips}>
          <CourseLiveTips status={status} startDate={start} language={language} />
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
    </Pressable>
  );
});

const styles = createStyles({
  card: { marginBottom: '$grid', padding: 16, backgroundColor: '$backgroundThirdColor' },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    width: WIDTH,
    height: HEIGHT,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '$backgroundSecondColor',
  },
  play: { width: 60, height: 60 },
  tips: { position: 'absolute', top: 12, left: 12 },
  title: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    left: 12,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '500',
    color: ThemeColors.white,
  },
});
