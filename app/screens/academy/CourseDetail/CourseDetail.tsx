import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useIsLocked } from '../../../components/Course/membersOnly';
import { EmptyWithOffLine } from '../../../components/Empty/EmptyWithOffLine';
import { RemovedPage } from '../../../components/FeedDetail/RemovedPage';
import { LoadedPart } from '../../../components/LoadedPage/LoadedPart';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { authDecorator } from '../../../navigations/authDecorator';
import { useScene } from '../../../navigations/useScene';
import { getStatusBarHeight } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { CourseDetailParams } from '../../../state/academy/sceneParams';
import type { RootState } from '../../../state/rootReducer';
import { getConnectState } from '../../../state/settings/selectors';
import { Pictures } from '../../../theme/morePictures';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { useNewest } from '../../../utils/useNewest';
import { showRootToast } from '../../../utils/rootToast';
import { useSending } from '../../../utils/useSending';
import { askOnMobileData } from './askOnMobileData';
import { useBroadcastStatus } from './broadcastTimes';
import { CourseBar, CourseEducationBar } from './CourseBar';
import { CourseBaseIntro } from './CourseBaseIntro';
import { CoursePassWordModal } from './CoursePassWordModal';
import { DetailContent } from './DetailContent';
import { DetailVideo } from './DetailVideo';
import { Kept } from './Kept';
import { useCoursePage } from './useCoursePage';
import { usePlayback } from './usePlayback';
import { usePlayPress } from './usePlayPress';
import { VideoSence } from './VideoSence';

/** How many characters of a title the usage statistics get. */
const TITLE_START = 10;

/** Reports how long the page was open, and tells whoever opened it that it closes. */
function useClosing({ cId, setBlur }: CourseDetailParams) {
  const newest = useNewest(setBlur);
  useEffect(() => {
    const shownAt = Date.now();
    return () => {
      newest.current?.();
      analytics.onWrapperAttrDurations('page_courseDetail_view', cId, shownAt);
    };
  }, [cId, newest]);
}

/** A course: its film or its broadcast, and all that belongs to it. */
export default function CourseDetail(params: CourseDetailParams) {
  useTheme();
  const language = useLanguage();
  const scene = useScene();
  const { cId, isFromPatientEdu, disableSendToPatient, hideBottom } = params;
  const { request, course, related, status, seats } = useCoursePage(params);
  const isConnected = useSelector(getConnectState);
  const isVisitor = useSelector(({ auth }: RootState) => auth.isVisitor);
  const [knowsPassword, setKnowsPassword] = useState(false);
  const playback = usePlayback(course);
  const now = useBroadcastStatus(course);
  const playPress = usePlayPress(course, now, playback.start);
  const isLocked = useIsLocked(course);
  useClosing(params);

  const { RedirectTag, RequireToast } = course;
  const [tellOfLock] = useSending(async () => {
    const found = RedirectTag ? await api.getNewsFeedByAllTagIds({ TagName: RedirectTag }).catch(() => null) : [];
    const FeedItemId = found?.[0]?.FeedItemId;
    if (FeedItemId) scene.open('feedItemDetail', { FeedItemId });
    else if (found && RequireToast) showRootToast(RequireToast);
  });
  const explainLock = authDecorator(tellOfLock);
  const end = () => {
    playback.end();
    analytics.onWrapperAttrEvent(
      'page_courseDetail_view',
      inEitherLanguage(course.Title, language).slice(0, TITLE_START) || cId,
    );
  };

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
  const { clip, isFullScreen } = playback;
  const isPlaying = playback.isStarted && Boolean(clip) && !isLocked;
  const bar = isFromPatientEdu ? <CourseEducationBar course={course} target={params} /> : <CourseBar course={course} />;
  return (
    <View style={[styles.page, styles.belowStatusBar, isFullScreen && styles.fullPage]}>
      <View style={isFullScreen ? styles.fill : styles.film}>
        {isPlaying ? (
          <VideoSence
            CourseId={course.kqvId}
            videoIndex={playback.index}
            clip={clip}
            paused={playback.isPaused}
            isVisitor={isVisitor}
            style={styles.fill}
            onPlay={playback.play}
            onPause={playback.pause}
            onEnd={end}
            onBack={isFullScreen ? playback.closeFull : scene.close}
            openFull={playback.openFull}
            closeFull={playback.closeFull}
          />
        ) : (
          <>
            <DetailVideo
              course={course}
              status={now.status}
              isLoading={status === 'loading'}
              isPreparing={playPress.isPreparing}
              hasClip={Boolean(clip?.FileName)}
              seats={now.isFarAhead ? seats : undefined}
              onPlay={playPress.press}
              onUnlock={explainLock}
            />
            <PressableOpacity
              testID="nav_bar_left_btn"
              accessibilityLabel={strings('common.back')}
              style={styles.back}
              onPress={scene.close}
            >
              <Picture source={Pictures.videoDetailsIconBack} style={styles.backIcon} />
            </PressableOpacity>
          </>
        )}
      </View>
      <Kept isShown={!isFullScreen} style={styles.fill}>
        {status === 'loading' ? (
          <>
            {course.Title && (
              <CourseBaseIntro
                course={{ ...course, Files: params.row?.Files }}
                language={language}
                isFromPatientEdu={isFromPatientEdu}
              />
            )}
            <LoadingView />
          </>
        ) : (
          <DetailContent
            course={course}
            related={related}
            language={language}
            clipIndex={playback.index}
            onChangeVideo={(index) => (isLocked ? explainLock() : askOnMobileData(() => playback.start(index)))}
            isFromPatientEdu={isFromPatientEdu}
          />
        )}
      </Kept>
      {status === 'shown' && !isFullScreen && !disableSendToPatient && !hideBottom && bar}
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
  // On a phone held sideways the texts keep some room.
  film: { width: '100%', maxHeight: '60%', aspectRatio: 16 / 9 },
  fill: { flex: 1 },
  back: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
  },
  backIcon: { width: 30, height: 30 },
});
