/*
 * Puts together the course screen. The page data and one playback state are made here and handed
 * down, so the cover, the player and the clip list agree on the chosen clip. A failed load
 * replaces the whole screen with a notice; otherwise the detail view fills it, with a bottom bar
 * where one is allowed and the password dialog on top. The full-screen flag decides the padding,
 * the background and the bar together.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmptyWithOffLine } from '../../../components/Empty/EmptyWithOffLine';
import { RemovedPage } from '../../../components/FeedDetail/RemovedPage';
import { LoadedPart } from '../../../components/LoadedPage/LoadedPart';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useScene } from '../../../navigations/useScene';
import { getStatusBarHeight } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import type { CourseDetailParams } from '../../../state/academy/sceneParams';
import { getConnectState } from '../../../state/settings/selectors';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { CourseBar, CourseEducationBar } from './CourseBar';
import { CoursePassWordModal } from './CoursePassWordModal';
import { DetailView } from './DetailView';
import { useCoursePage } from './useCoursePage';
import { usePlayback } from './usePlayback';

/** Reports how long the page was open, and tells whoever opened it that it closes. */
function useClosing({ cId, setBlur }: CourseDetailParams) {
  // An effect event reads the latest setBlur when the cleanup runs. As a dependency instead, a new
  // function from the opener would end the effect early and report a visit that still goes on.
  const tell = useEffectEvent(() => setBlur?.());
  useEffect(() => {
    // Each run of the effect has its own start. When cId changes, the cleanup reports the old
    // course with its own time before the new one starts counting.
    const shownAt = Date.now();
    return () => {
      tell();
      analytics.onWrapperAttrDurations('page_courseDetail_view', cId, shownAt);
    };
  }, [cId]);
}

/** A course: its film or its broadcast, and all that belongs to it. */
export default function CourseDetail(params: CourseDetailParams) {
  useTheme();
  const language = useLanguage();
  const scene = useScene();
  const page = useCoursePage(params);
  const { request, course, status } = page;
  const isConnected = useSelector(getConnectState);
  // Hides the dialog as soon as the password is accepted, while the course data at hand still says
  // PasswordChecked is unset.
  const [knowsPassword, setKnowsPassword] = useState(false);
  const playback = usePlayback(course);
  const { isFullScreen } = playback;
  useClosing(params);

  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on every render.
  if (status === 'failed') {
    return (
      <View style={styles.page}>
        <CommonNavBar />
        {isConnected ? (
          <LoadedPart request={request} removed={<RemovedPage language={language} />} renderPart={() => null} />
        ) : (
          <EmptyWithOffLine />
        )}
      </View>
    );
  }
  // Any single condition removes the bar: a shown course with hideBottom set has none, nor has one
  // in full screen.
  const hasBar = status === 'shown' && !isFullScreen && !params.disableSendToPatient && !params.hideBottom;
  // fullPage comes last in the style list, so its zero padding overrides the status bar padding.
  return (
    <View style={[styles.page, styles.belowStatusBar, isFullScreen && styles.fullPage]}>
      <DetailView {...params} page={page} playback={playback} />
      {hasBar &&
        (params.isFromPatientEdu ? (
          <CourseEducationBar course={course} target={params} />
        ) : (
          <CourseBar course={course} />
        ))}
      <CoursePassWordModal
        visible={Boolean(course.HasPassword && !course.PasswordChecked && !knowsPassword)}
        courseId={course.kqvId}
        onVerifySuccess={() => setKnowsPassword(true)}
        onPressCancel={scene.close}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  belowStatusBar: { paddingTop: getStatusBarHeight(true) },
  fullPage: { paddingTop: 0, backgroundColor: ThemeColors.black000 },
});
