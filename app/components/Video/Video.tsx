import { useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fullScreen } from '../../platform/fullScreen';
import { VideoSurface } from '../../platform/videoSurface';
import type { VideoFit, VideoSurfaceHandle } from '../../platform/videoSurfaceProps';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Captions } from './Captions';
import type { TextTrack } from './captions';
import { controlLabel } from './controlLabels';
import { SeekBar } from './SeekBar';
import { useHideTimer } from './useHideTimer';
import { VideoControls } from './VideoControls';
import { VideoError, VideoLoader } from './VideoStates';

export interface VideoProps {
  /** Further fields, such as those for a cache, are left to the phone's player. */
  source: { uri: string; [field: string]: unknown };
  style?: StyleProp<ViewStyle>;
  videoStyle?: StyleProp<ViewStyle>;
  /** "cover" also starts the player in the full-screen state. */
  resizeMode?: VideoFit;
  /** The caller's flag; the caller is told of presses by `onPlay` and `onPause`. */
  paused?: boolean;
  muted?: boolean;
  volume?: number;
  rate?: number;
  repeat?: boolean;
  playInBackground?: boolean;
  showOnStart?: boolean;
  /** After this time (in ms) without a touch the controls hide. */
  controlTimeout?: number;
  seekColor?: string;
  disableBack?: boolean;
  disablePlayPause?: boolean;
  disableTimer?: boolean;
  disableSeekbar?: boolean;
  disableVolume?: boolean;
  disableFullscreen?: boolean;
  toggleResizeModeOnFullscreen?: boolean;
  /** Lets a visitor watch the first minute only; `onAuth` then asks for a sign-in. */
  requireAuth?: boolean;
  isVisitor?: boolean;
  onAuth?: () => void;
  /** How often a film that fails is loaded again by itself. */
  minLoadRetryCount?: number;
  /** The film's place in the caller's list. */
  videoIndex?: number;
  /** Together with `paused` it rewinds the film, and the player clears it. */
  endOfPlay?: boolean;
  setEndOfPlay?: (endOfPlay: boolean) => void;
  /** Subtitles; the one whose title is selected is shown. */
  textTracks?: TextTrack[];
  selectedTextTrack?: { type: string; value?: unknown };
  onLoadStart?: () => void;
  onLoad?: (data: { duration: number }) => void;
  onProgress?: (data: { currentTime: number }) => void;
  onEnd?: () => void;
  /** Takes over all that is done about a failure. */
  onError?: (error: Error) => void;
  onBack?: () => void;
  onPlay?: () => void;
  onPause?: () => void;
  onEnterFullscreen?: () => void;
  onExitFullscreen?: () => void;
  // Accepted without effect.
  playWhenInactive?: boolean;
  ignoreSilentSwitch?: string;
  disableShare?: boolean;
  fullscreenAutorotate?: boolean;
}

const DOUBLE_TAP = 300;
/** In seconds. */
const VISITOR_TIME = 60;
/** What a film gets to settle after the caller has changed it. */
const CHANGE_TIME = 500;
/** Each further try waits this much longer, so that a lost connection can come back. */
const RETRY_PAUSE = 1000;

/** Plays a film under controls of its own. Turning the phone for the full screen is up to the caller. */
export function Video({ source, resizeMode = 'contain', minLoadRetryCount = 3, requireAuth = true, ...props }: VideoProps) {
  const { paused: pausedByCaller = false, videoIndex, endOfPlay, toggleResizeModeOnFullscreen = true } = props;
  const [paused, setPaused] = useState(pausedByCaller);
  const [muted, setMuted] = useState(props.muted ?? false);
  const [fit, setFit] = useState(resizeMode);
  const [isFullscreen, setFullscreen] = useState(resizeMode === 'cover');
  const [loading, setLoading] = useState(false);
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

  const newest = useRef({ toggleFullscreen, isFullscreen, pausedByCaller, ...props });
  newest.current = { toggleFullscreen, isFullscreen, pausedByCaller, ...props };

  useEffect(() => {
    setLoading(true);
    newest.current.onLoadStart?.();
    return () => clearTimeout(retryTimer.current);
  }, [film]);

  useEffect(() => setPaused(pausedByCaller), [pausedByCaller]);

  const shownIndex = useRef(videoIndex);
  useEffect(() => {
    if (shownIndex.current === videoIndex) return;
    shownIndex.current = videoIndex;
    setPaused(true);
    setCurrentTime(0);
    const timer = setTimeout(() => setPaused(newest.current.pausedByCaller), CHANGE_TIME);
    return () => clearTimeout(timer);
  }, [videoIndex]);

  const isToRewind = Boolean(endOfPlay && pausedByCaller);
  useEffect(() => {
    if (!isToRewind) return;
    newest.current.setEndOfPlay?.(false);
    seek(0);
    controls.hideLater();
    // Once for each end.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [isToRewind]);

  useEffect(() => fullScreen.onLeft(() => newest.current.isFullscreen && newest.current.toggleFullscreen()), []);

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
        onBack={() => props.onBack?.()}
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
  container: { overflow: 'hidden', backgroundColor: '#000' },
  surface: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
