import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { fullScreen } from '../../platform/fullScreen';
import { useBackPress } from '../../platform/useBackPress';
import { VideoSurface } from '../../platform/videoSurface';
import type { VideoSurfaceHandle } from '../../platform/videoSurfaceProps';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Captions } from './Captions';
import { controlLabel } from './controlLabels';
import { SeekBar } from './SeekBar';
import { useHideTimer } from './useHideTimer';
import { VideoControls } from './VideoControls';
import type { VideoProps } from './videoProps';
import { VideoError, VideoLoader } from './VideoStates';

const DOUBLE_TAP = 300;
/** In seconds. */
const VISITOR_TIME = 60;
/** How long a film may take to settle after the caller has changed it, in milliseconds. */
const CHANGE_TIME = 500;
/** Each further try waits this much longer, so that a lost connection can come back. */
const RETRY_PAUSE = 1000;

/** Calls `adjust` when the caller has changed a value. */
function useChange<Value>(value: Value, adjust: () => void) {
  const [known, setKnown] = useState(value);
  if (known === value) return;
  setKnown(value);
  adjust();
}

/** Plays a film under controls of its own. Turning the phone for the full screen is up to the caller. */
export function Video({
  source,
  resizeMode = 'contain',
  minLoadRetryCount = 3,
  requireAuth = true,
  ...props
}: VideoProps) {
  const {
    startAt = 0,
    paused: pausedByCaller = false,
    videoIndex,
    endOfPlay,
    toggleResizeModeOnFullscreen = true,
  } = props;
  const [paused, setPaused] = useState(pausedByCaller);
  const [muted, setMuted] = useState(props.muted ?? false);
  const [fit, setFit] = useState(resizeMode);
  const [isFullscreen, setFullscreen] = useState(resizeMode === 'cover');
  const [loading, setLoading] = useState(true);
  const [failed, setFailed] = useState(false);
  const [currentTime, setCurrentTime] = useState(0);
  const [duration, setDuration] = useState(0);
  /** Counts the reloads: each builds the picture anew. */
  const [version, setVersion] = useState(0);
  const controls = useHideTimer(props.showOnStart ?? true, props.controlTimeout);

  const container = useRef<View>(null);
  const surface = useRef<VideoSurfaceHandle>(null);
  const retries = useRef(0);
  const resumeAt = useRef(0);
  const lastTap = useRef(-Infinity);
  const isAuthAsked = useRef(false);
  const film = `${source.uri} ${version}`;

  const seek = (time: number) => {
    surface.current?.seek(time);
    setCurrentTime(time);
  };
  const toggleFullscreen = () => {
    setFullscreen(!isFullscreen);
    if (toggleResizeModeOnFullscreen) setFit(isFullscreen ? 'contain' : 'cover');
    if (isFullscreen) fullScreen.leave();
    else fullScreen.enter(container.current);
    (isFullscreen ? props.onExitFullscreen : props.onEnterFullscreen)?.();
  };
  const back = () => {
    if (isFullscreen) toggleFullscreen();
    props.onBack?.();
  };
  const togglePlaying = () => {
    setPaused(!paused);
    if (paused) isAuthAsked.current = false;
    (paused ? props.onPlay : props.onPause)?.();
  };
  const tap = () => {
    const now = performance.now();
    if (now - lastTap.current < DOUBLE_TAP) toggleFullscreen();
    lastTap.current = now;
    controls.toggle();
  };

  const reload = () => {
    setLoading(true);
    setFailed(false);
    setVersion((count) => count + 1);
  };
  const load = (data: { duration: number }) => {
    // A live stream has no end.
    setDuration(Number.isFinite(data.duration) ? data.duration : 0);
    setLoading(false);
    controls.hideLater();
    if (!resumeAt.current) return props.onLoad?.(data);
    seek(resumeAt.current);
    resumeAt.current = 0;
  };
  const progress = (data: { currentTime: number }) => {
    if (loading) return;
    setCurrentTime(data.currentTime);
    props.onProgress?.(data);
    if (!requireAuth || !props.isVisitor || data.currentTime <= VISITOR_TIME || isAuthAsked.current) return;
    isAuthAsked.current = true;
    if (isFullscreen) toggleFullscreen();
    if (!paused) togglePlaying();
    props.onAuth?.();
  };
  const retryTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const fail = (error: Error) => {
    if (props.onError) return props.onError(error);
    resumeAt.current = currentTime;
    if (retries.current >= minLoadRetryCount) {
      setFailed(true);
      setLoading(false);
      return;
    }
    setLoading(true);
    retryTimer.current = setTimeout(reload, RETRY_PAUSE * retries.current++);
  };
  const end = () => {
    if (!props.repeat) setPaused(true);
    props.onEnd?.();
  };
  const release = (time: number) => {
    controls.hideLater();
    if (time >= duration && !loading) end();
    else seek(time);
  };

  useChange(source.uri, () => {
    setLoading(true);
    setFailed(false);
  });
  useEffect(() => {
    resumeAt.current = startAt;
  }, [source.uri, startAt]);
  const startLoading = useEffectEvent(() => props.onLoadStart?.());
  useEffect(() => {
    startLoading();
    return () => clearTimeout(retryTimer.current);
  }, [film]);

  useChange(pausedByCaller, () => setPaused(pausedByCaller));

  const [isSettling, setSettling] = useState(false);
  useChange(videoIndex, () => {
    setSettling(true);
    setPaused(true);
    setCurrentTime(0);
  });
  const playOn = useEffectEvent(() => {
    setSettling(false);
    setPaused(pausedByCaller);
  });
  useEffect(() => {
    if (!isSettling) return;
    const timer = setTimeout(() => playOn(), CHANGE_TIME);
    return () => clearTimeout(timer);
  }, [isSettling, videoIndex]);

  const isToRewind = Boolean(endOfPlay && pausedByCaller);
  useChange(isToRewind, () => isToRewind && setCurrentTime(0));
  const rewind = useEffectEvent(() => {
    props.setEndOfPlay?.(false);
    surface.current?.seek(0);
    controls.hideLater();
  });
  useEffect(() => {
    if (isToRewind) rewind();
  }, [isToRewind]);

  useBackPress(() => {
    back();
    return true;
  }, isFullscreen);
  const leaveFullscreen = useEffectEvent(() => {
    if (isFullscreen) toggleFullscreen();
  });
  const scene = useContext(NavigationContext);
  useEffect(() => {
    const leave = () => leaveFullscreen();
    // A scene that covers the film stands upright, below the phone's bars.
    const stops = [fullScreen.onLeft(leave), scene?.addListener('blur', leave), fullScreen.leave];
    return () => stops.forEach((stop) => stop?.());
  }, [scene]);

  const captions = props.textTracks?.find(({ title }) => title === props.selectedTextTrack?.value);
  return (
    <View ref={container} testID="video" style={[styles.container, props.style]}>
      <VideoSurface
        key={film}
        ref={surface}
        uri={source.uri}
        paused={paused}
        muted={muted}
        volume={props.volume ?? 1}
        rate={props.rate ?? 1}
        repeat={props.repeat}
        playInBackground={props.playInBackground}
        fit={fit}
        style={[styles.surface, props.videoStyle]}
        onLoad={load}
        onProgress={progress}
        onEnd={end}
        onError={fail}
      />
      <Pressable
        testID="video_area"
        accessibilityRole="button"
        accessibilityLabel={controlLabel('controls')}
        style={StyleSheet.absoluteFill}
        onPress={tap}
      />
      {loading && <VideoLoader />}
      <VideoControls
        {...props}
        isShown={controls.areShown}
        paused={paused}
        muted={muted}
        isFullscreen={isFullscreen}
        time={currentTime}
        duration={duration}
        seekBar={
          <SeekBar
            time={currentTime}
            duration={duration}
            color={props.seekColor ?? ThemeColors.white}
            onDragStart={controls.stay}
            onRelease={release}
          />
        }
        onBack={back}
        onPlayPause={togglePlaying}
        onMute={() => setMuted(!muted)}
        onFullscreen={toggleFullscreen}
        onUse={controls.show}
      />
      {captions && <Captions uri={captions.uri} time={currentTime} isRaised={controls.areShown} />}
      {failed && <VideoError onPress={reload} />}
    </View>
  );
}

const styles = createStyles({
  container: { overflow: 'hidden', backgroundColor: ThemeColors.black000 },
  surface: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
