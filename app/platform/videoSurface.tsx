import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import type { VideoSurfaceProps } from './videoSurfaceProps';
import { useHandle } from '../utils/useHandle';

const PROGRESS_INTERVAL = 0.25;

/** The phone can cache whole files, but not streams. */
const isStream = (uri: string) => /\.m3u8(\?|$)/i.test(uri);

export function VideoSurface({
  uri,
  paused,
  muted,
  volume,
  rate,
  repeat = false,
  fit,
  style,
  ref,
  ...props
}: VideoSurfaceProps) {
  const player = useVideoPlayer({ uri, useCaching: !isStream(uri) }, (created) => {
    created.staysActiveInBackground = props.playInBackground ?? false;
  });
  const onLoad = useEffectEvent(props.onLoad);
  const onProgress = useEffectEvent(props.onProgress);
  const onEnd = useEffectEvent(props.onEnd);
  const onError = useEffectEvent(props.onError);

  useHandle(ref, () => ({
    seek(time) {
      player.currentTime = time;
    },
  }));

  useEffect(() => {
    let isLoaded = false;
    const follow = (status: string, message = '') => {
      if (status === 'error') onError(new Error(message));
      if (status !== 'readyToPlay' || isLoaded) return;
      isLoaded = true;
      onLoad({ duration: player.duration });
    };
    const listeners = [
      player.addListener('statusChange', ({ status, error }) => follow(status, error?.message)),
      player.addListener('timeUpdate', ({ currentTime }) => isLoaded && onProgress({ currentTime })),
      player.addListener('playToEnd', () => onEnd()),
    ];
    follow(player.status);
    return () => listeners.forEach((listener) => listener.remove());
  }, [player]);

  // A released player's timer would run on. Players are released before ordinary effects are cleaned up, so this is a
  // layout effect. A frozen scene ends its layout effects too, and starts them when it shows again.
  useLayoutEffect(() => {
    Object.assign(player, { timeUpdateEventInterval: PROGRESS_INTERVAL });
    return () => void Object.assign(player, { timeUpdateEventInterval: 0 });
  }, [player]);

  useEffect(() => {
    Object.assign(player, { muted, volume, playbackRate: rate, loop: repeat });
  }, [player, muted, volume, rate, repeat]);

  useEffect(() => {
    if (paused) player.pause();
    else if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
    else player.play();
  }, [player, paused]);

  return <VideoView player={player} contentFit={fit} nativeControls={false} style={style} />;
}
