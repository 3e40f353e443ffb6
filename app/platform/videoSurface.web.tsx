import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoSurfaceProps } from './videoSurfaceProps';
import { useHandle } from '../utils/useHandle';

export function VideoSurface({
  uri,
  paused,
  muted,
  volume,
  rate,
  repeat,
  fit,
  style,
  ref,
  ...props
}: VideoSurfaceProps) {
  const video = useRef<HTMLVideoElement>(null);

  useHandle(ref, () => ({
    seek(time) {
      video.current!.currentTime = time;
    },
  }));

  useEffect(() => {
    Object.assign(video.current!, { muted, volume, playbackRate: rate });
  }, [muted, volume, rate]);

  useEffect(() => {
    if (paused) video.current!.pause();
    // It is refused when the page is left or the film paused before it has started, which needs no answer.
    else video.current!.play().catch(() => undefined);
  }, [paused]);

  return (
    <video
      ref={video}
      src={uri}
      loop={repeat}
      playsInline
      style={{ ...(StyleSheet.flatten(style) as object), objectFit: fit }}
      onLoadedData={({ currentTarget }) => props.onLoad({ duration: currentTarget.duration })}
      onTimeUpdate={({ currentTarget }) => props.onProgress({ currentTime: currentTarget.currentTime })}
      onEnded={props.onEnd}
      onError={({ currentTarget }) => props.onError(new Error(currentTarget.error?.message))}
    />
  );
}
