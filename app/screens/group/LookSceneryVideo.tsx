/*
 * Plays one film over the whole page. The player reports what happens through its callbacks, and
 * the page answers with `paused` and `endOfPlay`, which go back in as props. Entering and leaving
 * full screen turn the device's orientation.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Video } from '../../components/Video/Video';
import { useScene } from '../../navigations/useScene';
import { lockToLandscape, lockToPortrait } from '../../platform/orientation';
import { ifIphoneX } from '../../platform/screen';
import { config } from '../../services/config';
import type { SceneryFile } from '../../state/group/groupDetail';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/** A film of an institution. */
export default function LookSceneryVideo({ item }: { item: SceneryFile }) {
  const { close } = useScene();
  const { top: paddingTop } = useSafeAreaInsets();
  const [paused, setPaused] = useState(false);
  // Kept apart from `paused`, since a film stopped halfway is paused without having ended. Playing
  // is false and false, a pause true and false, the end true and true.
  const [endOfPlay, setEndOfPlay] = useState(false);
  // Whichever way the member leaves, the rest of the application stands upright.
  useEffect(() => lockToPortrait, []);

  // Clears both flags, because after the end both are set: with `paused` alone reset, the player
  // would still be told that the film is over.
  const play = () => {
    setPaused(false);
    setEndOfPlay(false);
  };
  const end = () => {
    setPaused(true);
    setEndOfPlay(true);
  };
  // The address is the configured base followed directly by `Filename`, so the base has to bring
  // its own separator.
  return (
    <View style={[styles.page, { paddingTop }]}>
      <Video
        source={{ uri: `${config.staticGroupDetailVideoUrl}${item.Filename}` }}
        style={styles.video}
        resizeMode="contain"
        paused={paused}
        endOfPlay={endOfPlay}
        setEndOfPlay={setEndOfPlay}
        minLoadRetryCount={5}
        controlTimeout={3000}
        toggleResizeModeOnFullscreen={false}
        requireAuth={false}
        onPlay={play}
        onPause={() => setPaused(true)}
        onEnd={end}
        onBack={close}
        onEnterFullscreen={lockToLandscape}
        onExitFullscreen={lockToPortrait}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, paddingBottom: ifIphoneX(34, 20), backgroundColor: ThemeColors.black000 },
  video: { flex: 1 },
});
