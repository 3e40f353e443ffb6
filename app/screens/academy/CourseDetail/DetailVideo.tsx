/*
 * Draws the cover that stands in place of the player until something is played. A locked course
 * gets only its picture and an unlock button. Otherwise the whole cover is one button that starts
 * the film or broadcast, with CoverCentre above it and, depending on the status, a countdown or
 * the live mark at the edge.
 */
import { StyleSheet, View } from 'react-native';
import { useIsLocked } from '../../../components/Course/membersOnly';
import { CourseLiveTips } from '../../../components/Course/CourseLiveTips';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { controlLabel } from '../../../components/Video/controlLabels';
import { useTheme } from '../../../context/ThemeManager';
import { config } from '../../../services/config';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import { type CourseStatus, LIVE_SUB_BROAD_CAST_TYPE } from '../../../state/academy/courseTypes';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { askOnMobileData } from './askOnMobileData';
import { CoverCentre, type Seats } from './CoverCentre';
import { StartCountdown } from './StartCountdown';
import { UnlockButton } from './UnlockButton';

interface Props {
  course: CourseSummary;
  status: CourseStatus;
  /** The course is still being read: there is nothing to press yet. */
  isLoading: boolean;
  /** The meeting kit is being readied for the broadcast. */
  isPreparing: boolean;
  hasClip: boolean;
  seats?: Seats;
  onPlay: () => void;
  onUnlock: () => void;
}

const { Upcoming, Live, Playback } = LIVE_SUB_BROAD_CAST_TYPE;
const BLUR = 2;

/** The cover of a course, from which its film or broadcast is started. */
export function DetailVideo({ course, status, isLoading, isPreparing, hasClip, seats, onPlay, onUnlock }: Props) {
  useTheme();
  const isLocked = useIsLocked(course);
  // This is the kind of course, not its present state: a broadcast that is still upcoming, or
  // already over, has a blurred picture too.
  const isLive = course.BroadCastType === 'Live';
  const { PreviewFileName, LiveStartDate = 0 } = course;
  const standIn = isLoading ? undefined : Images.common.link_icon_news;
  const picture = (
    <>
      <Picture
        source={PreviewFileName ? `${config.staticVideoPreview}${PreviewFileName}` : standIn}
        contentFit="cover"
        blurRadius={isLocked || isLive ? BLUR : 0}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
    </>
  );
  // Returning here leaves out the pressable cover, so a locked course offers neither playing nor
  // reserving, only onUnlock.
  if (isLocked) {
    return (
      <View style={styles.cover}>
        {picture}
        {!isLoading && <UnlockButton onPress={onUnlock} />}
      </View>
    );
  }
  // A missing clip blocks the press only in Playback. An upcoming or live broadcast without a clip
  // stays pressable, since it has no recording to wait for.
  const cannotPlay = isLoading || isPreparing || (status === Playback && !hasClip);
  // A press passes through askOnMobileData before onPlay is called. Preparing disables the cover
  // in every status, but the spinner appears only while Live. The start date is the key of the
  // countdown, so a broadcast that is moved gets a fresh one.
  return (
    <View style={styles.cover}>
      <PressableOpacity
        testID="course_cover"
        accessibilityLabel={controlLabel('play')}
        disabled={cannotPlay}
        opacity={1}
        style={StyleSheet.absoluteFill}
        onPress={() => askOnMobileData(onPlay)}
      >
        {picture}
      </PressableOpacity>
      {!isLoading && (
        <View style={styles.centre}>
          <CoverCentre
            isPreparing={isPreparing && status === Live}
            isMissing={status === Playback && !hasClip}
            seats={seats}
          />
        </View>
      )}
      {status === Upcoming && <StartCountdown key={LiveStartDate} start={LiveStartDate} />}
      {status === Live && <CourseLiveTips status={status} style={styles.live} />}
    </View>
  );
}

/**
 * With box-none the centre layer itself takes no touches: beside the reserve button they reach the
 * cover, while the button still gets its own.
 */
const styles = createStyles({
  cover: { flex: 1, backgroundColor: '$backgroundSecondColor' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  live: { position: 'absolute', bottom: 12, left: 16 },
});
