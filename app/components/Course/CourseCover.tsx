import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { config } from '../../services/config';
import type { CourseSummary } from '../../state/academy/courseSummary';
import { LIVE_SUB_BROAD_CAST_TYPE } from '../../state/academy/courseTypes';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { checkCourseStatus, getLiveCourseType } from '../../utils/courses';
import { Picture } from '../Picture/Picture';
import { CourseLiveTips } from './CourseLiveTips';

const MEMBERS_ONLY = 'HeadacheVideoControl';
/** The same in every language. */
const MEMBERS_ONLY_TEXT = '会员专属内容';
const RESIZED = '?x-oss-process=image/resize,limit_0,w_240,h_136';

/** The picture of a course in a list row: with its live badge, and locked for those who may not watch it. */
export function CourseCover({ course, language }: { course: CourseSummary; language: string }) {
  useTheme();
  const { PreviewFileName, BroadCastType, LiveStartDate, LiveEndDate, Protected, Files, RequirePermission } = course;
  const isLocked = useSelector(
    ({ users }: RootState) => RequirePermission === MEMBERS_ONLY && !users.permissions?.[MEMBERS_ONLY],
  );
  const isFeatured = Boolean(Protected && Files?.length);
  const isUpcoming = getLiveCourseType(LiveStartDate, LiveEndDate) === LIVE_SUB_BROAD_CAST_TYPE.Upcoming;
  return (
    <View style={styles.cover}>
      <Picture
        source={
          PreviewFileName ? `${config.staticVideoPreview}${PreviewFileName}${RESIZED}` : Images.common.link_icon_news
        }
        contentFit="cover"
        blurRadius={isLocked ? 2 : 0}
        style={StyleSheet.absoluteFill}
      />
      {isLocked ? (
        <>
          <Picture source={Images.video.mask} contentFit="cover" style={StyleSheet.absoluteFill} />
          <Picture source={Images.video.lock} style={styles.lock} />
          <Text style={styles.lockText}>{MEMBERS_ONLY_TEXT}</Text>
        </>
      ) : (
        <Picture source={isUpcoming ? Images.video.course_live_upcoming : Images.video.list_play} style={styles.play} />
      )}
      <CourseLiveTips
        showSmall
        status={checkCourseStatus(BroadCastType, LiveStartDate, LiveEndDate, isFeatured)}
        language={language}
      />
    </View>
  );
}

const styles = createStyles({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 120,
    height: 68,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: '$backgroundSecondColor',
  },
  play: { width: 30, height: 30 },
  lock: { width: 16, height: 16 },
  lockText: { marginTop: 4, fontSize: 10, lineHeight: 14, color: ThemeColors.white },
});
