import type { StyleProp, ViewStyle } from 'react-native';
import type { VideoFit } from '../../platform/videoSurfaceProps';
import type { TextTrack } from './subtitles';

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
  /** In seconds: where the film begins. */
  startAt?: number;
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
