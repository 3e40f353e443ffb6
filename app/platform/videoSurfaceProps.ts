import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoSurfaceHandle {
  /** In seconds. */
  seek(time: number): void;
}

export type VideoFit = 'contain' | 'cover' | 'fill';

/** A picture without controls. It plays one address in its life; for another one it is built anew. */
export interface VideoSurfaceProps {
  uri: string;
  paused: boolean;
  muted: boolean;
  /** From 0 to 1. */
  volume: number;
  rate: number;
  repeat?: boolean;
  playInBackground?: boolean;
  fit: VideoFit;
  style?: StyleProp<ViewStyle>;
  /** Times are in seconds. */
  onLoad: (data: { duration: number }) => void;
  onProgress: (data: { currentTime: number }) => void;
  onEnd: () => void;
  onError: (error: Error) => void;
  ref?: Ref<VideoSurfaceHandle>;
}
