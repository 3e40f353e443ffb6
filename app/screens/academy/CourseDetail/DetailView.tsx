/*
 * Joins the film area with the texts below it. The film area shows the cover until playback has
 * started with a clip and no lock, then the player; the playback object from the parent feeds both
 * it and the clip list. Locked courses lead to an explanation instead of playing, both from the
 * cover and from the list. In full screen the texts are hidden but stay mounted, so they return as
 * they were left.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useOpening } from '../../../components/Control/useOpening';
import { useIsLocked } from '../../../components/Course/membersOnly';
import { LoadingView } from '../../../components/LoadingView';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useLanguage } from '../../../context/useLanguage';
import { authDecorator } from '../../../navigations/authDecorator';
import { useScene } from '../../../navigations/useScene';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { CourseDetailParams } from '../../../state/academy/sceneParams';
import type { RootState } from '../../../state/rootReducer';
import { Pictures } from '../../../theme/morePictures';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import { askOnMobileData } from './askOnMobileData';
import { useBroadcastStatus } from './broadcastTimes';
import { CourseBaseIntro } from './CourseBaseIntro';
import { DetailContent } from './DetailContent';
import { DetailVideo } from './DetailVideo';
import { Kept } from './Kept';
import type { CoursePage } from './useCoursePage';
import type { Playback } from './usePlayback';
import { usePlayPress } from './usePlayPress';
import { VideoSence } from './VideoSence';

/** How many characters of a title the usage statistics get. */
const TITLE_START = 10;

interface Props extends CourseDetailParams {
  page: CoursePage;
  playback: Playback;
}

/** The film or the broadcast of a course, and below it what is told of the course. */
export function DetailView({ cId, row, isFromPatientEdu, page, playback }: Props) {
  const language = useLanguage();
  const scene = useScene();
  // While status is 'loading' the course can already carry a title. The short introduction is then
  // drawn above the loader, with its Files taken from the row that came with the params.
  const { course, related, status, seats } = page;
  const isVisitor = useSelector(({ auth }: RootState) => auth.isVisitor);
  // One reading of the broadcast serves the press, the cover and the seats, so these three cannot
  // disagree on the status.
  const now = useBroadcastStatus(course);
  const playPress = usePlayPress(course, now, playback.start);
  const isLocked = useIsLocked(course);

  const { RedirectTag, RequireToast } = course;
  // Looks for a feed item that explains the lock and returns the step to carry out. With an item
  // found, that step opens it. With none found, or no RedirectTag to search by, it shows
  // RequireToast. After a failed request it does nothing.
  const tellOfLock = useOpening(async () => {
    // A failure becomes null and "nothing to search" an empty list, and the difference counts: []
    // is truthy and lets the toast through below, null stops it.
    const found = RedirectTag ? await api.getNewsFeedByAllTagIds({ TagName: RedirectTag }).catch(() => null) : [];
    const FeedItemId = found?.[0]?.FeedItemId;
    if (FeedItemId) return () => scene.open('feedItemDetail', { FeedItemId });
    return () => found && showRootToast(RequireToast);
  });
  const explainLock = authDecorator(tellOfLock);
  // Runs when the player reports its end. The title is cut to ten characters, so "Introduction to
  // Cardiology" is reported as "Introducti"; an empty title is replaced by cId.
  const end = () => {
    playback.end();
    analytics.onWrapperAttrEvent(
      'page_courseDetail_view',
      inEitherLanguage(course.Title, language).slice(0, TITLE_START) || cId,
    );
  };

  const { clip, isFullScreen } = playback;
  // The lock is checked here as well as at the press: if a course becomes locked after the start,
  // the player gives way to the cover. A start without a clip also leaves the cover in place.
  const isPlaying = playback.isStarted && Boolean(clip) && !isLocked;
  // Full screen changes only the style of the wrapper around the player. VideoSence keeps its
  // place in the tree, so it is not mounted again and the film goes on. Its back action first
  // leaves full screen, and only outside it closes the scene. Choosing a clip in the list asks
  // about mobile data before starting, as a press on the cover does.
  return (
    <>
      <View style={isFullScreen ? styles.fill : styles.film}>
        {isPlaying ? (
          <VideoSence
            CourseId={course.kqvId}
            videoIndex={playback.index}
            clip={clip}
            startAt={playback.startAt}
            paused={playback.isPaused}
            isVisitor={isVisitor}
            style={styles.fill}
            onPlay={playback.play}
            onPause={playback.pause}
            onEnd={end}
            onBack={isFullScreen ? playback.closeFull : scene.close}
            openFull={playback.openFull}
            closeFull={playback.closeFull}
            notePlace={playback.notePlace}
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
                course={{ ...course, Files: row?.Files }}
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
    </>
  );
}

/**
 * At a width of 390 the film is 390 × 9 / 16, about 219 points high. At a width of 844 it would be
 * about 475, but in a parent 390 high the 60% limit stops it at 234.
 */
const styles = createStyles({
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
