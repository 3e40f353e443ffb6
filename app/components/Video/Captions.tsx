import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { captionAt, parseCaptions } from './subtitles';

/** The subtitles, drawn by ourselves: not every phone's player can be handed a file of them. */
export function Captions({ uri, time, isRaised }: { uri: string; time: number; isRaised: boolean }) {
  const [loaded, setLoaded] = useState<{ uri: string; cues: ReturnType<typeof parseCaptions> }>();

  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const response = await fetch(uri);
      const cues = response.ok ? parseCaptions(await response.text()) : [];
      if (isCurrent) setLoaded({ uri, cues });
    };
    // The film goes on without them.
    load().catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  const text = loaded?.uri === uri ? captionAt(loaded.cues, time) : undefined;
  return text ? (
    <View style={[styles.box, isRaised && styles.raised]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  ) : null;
}

const styles = createStyles({
  box: { position: 'absolute', bottom: 12, left: 24, right: 24, alignItems: 'center', pointerEvents: 'none' },
  raised: { bottom: 52 },
  text: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: ThemeColors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
