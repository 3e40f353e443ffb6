/*
 * Joins the general video player to a course's clip: it builds the clip's address, swaps in a
 * cached one on Android, and turns the caption into a text track. Each progress event goes two
 * ways, to the caller, who keeps the place, and to the play reports, which need the position for
 * the next start or stop.
 */
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TextTrackType } from '../../../components/Video/subtitles';
import { Video } from '../../../components/Video/Video';
import type { VideoProps } from '../../../components/Video/videoProps';
import { openScene } from '../../../navigations/navigation';
import { IsAndroid } from '../../../platform/screen';
import { VideoCache } from '../../../platform/videoCache';
import { config } from '../../../services/config';
import type { CourseCaption, CourseFile } from '../../../state/academy/courseDetail';
import { usePlayReports } from './playReports';

interface Props extends Pick<VideoProps, 'isVisitor' | 'startAt' | 'onPlay' | 'onPause' | 'onEnd' | 'onBack'> {
  CourseId: string;
  videoIndex: number;
  clip: CourseFile;
  paused: boolean;
  openFull: () => void;
  closeFull: () => void;
  notePlace: (second: number) => void;
  style: StyleProp<ViewStyle>;
}

const CONTROL_TIME = 3000;
const LOAD_RETRIES = 5;

/**
 * The title serves twice: it names the track, and the player is told to select the track by that
 * same title.
 */
const trackOf = ({ Title, Language, Type = '', Uri }: CourseCaption) => ({
  title: Title ?? '',
  language: Language,
  type: TextTrackType[Type as keyof typeof TextTrackType],
  uri: config.staticVideoUrl + Uri,
});

/** On Android a film plays from the address that the phone's cache gives it, and until then from its own. */
function usePlayableAddress(address: string) {
  // The address is kept beside its result, so that a result can be matched to the clip it belongs
  // to.
  const [converted, setConverted] = useState({ address, uri: address });
  useEffect(() => {
    if (!IsAndroid()) return undefined;
    let isWanted = true;
    // A failed conversion leaves the state alone, and the film goes on playing from the server.
    VideoCache.convert(address).then(
      (uri) => isWanted && setConverted({ address, uri }),
      () => undefined,
    );
    // Runs when the address changes and when the player goes away. An answer that arrives
    // afterwards is dropped.
    return () => {
      isWanted = false;
    };
  }, [address]);
  // After a change from clip a to clip b the state still holds a's pair. The comparison then fails
  // and b's own address is returned, so the old film is not played under the new clip.
  return converted.address === address ? converted.uri : address;
}

/** Plays one clip of a course, and reports what of it is watched. */
export function VideoSence({ CourseId, videoIndex, clip, paused, openFull, closeFull, notePlace, ...props }: Props) {
  const follow = usePlayReports({ CourseId, FileIndex: videoIndex, paused });
  const uri = usePlayableAddress(config.staticVideoUrl + clip.FileName);
  const track = clip.Caption?.Uri ? trackOf(clip.Caption) : undefined;
  return (
    <Video
      {...props}
      source={{ uri }}
      paused={paused}
      videoIndex={videoIndex}
      requireAuth
      onAuth={() => openScene('onboard')}
      minLoadRetryCount={LOAD_RETRIES}
      controlTimeout={CONTROL_TIME}
      toggleResizeModeOnFullscreen={false}
      textTracks={track && [track]}
      selectedTextTrack={track && { type: 'title', value: track.title }}
      onProgress={({ currentTime }) => {
        // Neither call waits for the server: `follow` only stores the position, which is sent with
        // a later start or stop.
        notePlace(currentTime);
        follow(currentTime);
      }}
      onEnterFullscreen={openFull}
      onExitFullscreen={closeFull}
    />
  );
}
