import { useState } from 'react';
import { Text } from 'react-native';
import { TextTrackType } from '../../../app/components/Video/subtitles';
import { Video } from '../../../app/components/Video/Video';
import type { VideoProps } from '../../../app/components/Video/videoProps';
import { session } from '../../../app/services/session';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const files = new URLSearchParams(location.search).get('files') ?? '/oss/halvora/course/video';
const title = 'Lesson';

function Player(props: Partial<VideoProps>) {
  const [paused, setPaused] = useState(true);
  const [told, setTold] = useState('');
  const tell = (what: string) => setTold((before) => `${before} ${what}`);
  return (
    <>
      <Video
        source={{ uri: `${files}/lesson.mp4` }}
        style={styles.video}
        paused={paused}
        onPlay={() => setPaused(false)}
        onPause={() => setPaused(true)}
        onBack={() => tell('back')}
        onEnd={() => tell('end')}
        onLoad={({ duration }) => tell(`loaded ${duration}`)}
        onEnterFullscreen={() => tell('full')}
        onExitFullscreen={() => tell('small')}
        onAuth={() => tell('auth')}
        {...props}
      />
      <Text style={styles.told}>{told}</Text>
    </>
  );
}

export default function VideoPlayer() {
  return (
    <>
      <Shown as="a lesson with subtitles">
        <Player
          textTracks={[{ title, language: session.user.language, type: TextTrackType.VTT, uri: `${files}/lesson.vtt` }]}
          selectedTextTrack={{ type: 'title', value: title }}
        />
      </Shown>
      <Shown as="nothing there">
        <Player source={{ uri: '/nowhere/lesson.mp4' }} minLoadRetryCount={1} />
      </Shown>
    </>
  );
}

const styles = createStyles({
  video: { width: '100%', aspectRatio: 16 / 9 },
  told: { fontSize: 11, color: '$fontColor3' },
});
