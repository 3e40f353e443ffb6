import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { config } from '../../services/config';
import type { CourseSummary } from '../../state/academy/courseSummary';
import type { CourseStatus } from '../../state/academy/courseTypes';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';
import { CourseLiveTips } from './CourseLiveTips';
import { useIsLocked } from './membersOnly';

/** The same in every language. */
const MEMBERS_ONLY_TEXT = '会员专属内容';

interface Props {
  course: CourseSummary;
  status: CourseStatus;
  language: string;
  isUpcoming: boolean;
  /** In pixels: what the storage makes of the picture. */
  size: { width: number; height: number };
  style?: StyleProp<ViewStyle>;
  playStyle?: PictureProps['style'];
  lockStyle?: PictureProps['style'];
  lockTextStyle?: StyleProp<TextStyle>;
  /** The live badge in its small form. */
  smallLiveTips?: boolean;
  liveTipsStyle?: StyleProp<ViewStyle>;
}

/** The picture of a course in a list: with its live badge, and locked for those who may not watch it. */
export function CourseCover({ course, status, language, isUpcoming, size, smallLiveTips = true, ...looks }: Props) {
  useTheme();
  const { PreviewFileName } = course;
  const isLocked = useIsLocked(course);
  const resized = `?x-oss-process=image/resize,limit_0,w_${size.width},h_${size.height}`;
  return (
    <View style={[styles.cover, looks.style]}>
      <Picture
        source={
          PreviewFileName ? `${config.staticVideoPreview}${PreviewFileName}${resized}` : Images.common.link_icon_news
        }
        contentFit="cover"
        blurRadius={isLocked ? 2 : 0}
        style={StyleSheet.absoluteFill}
      />
      {isLocked ? (
        <>
          <Picture source={Images.video.mask} contentFit="cover" style={StyleSheet.absoluteFill} />
          <Picture source={Images.video.lock} style={[styles.lock, looks.lockStyle]} />
          <Text style={[styles.lockText, looks.lockTextStyle]}>{MEMBERS_ONLY_TEXT}</Text>
        </>
      ) : (
        <Picture
          source={isUpcoming ? Images.video.course_live_upcoming : Images.video.list_play}
          style={[styles.play, looks.playStyle]}
        />
      )}
      <CourseLiveTips showSmall={smallLiveTips} status={status} language={language} style={looks.liveTipsStyle} />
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
