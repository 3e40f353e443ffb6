import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { useNativeDriver } from '../../theme/motion';
import { createStyles } from '../../theme/styleSheet';
import { readableBytes } from '../../utils/counts';

const WIDTH = 215;
const SHORT = WIDTH / 3;

/** Shown while the document's size is unknown: a short piece that runs along the line. */
function RunningLine() {
  const [position] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.loop(Animated.timing(position, { toValue: 1, duration: 1200, useNativeDriver }));
    run.start();
    return () => run.stop();
  }, [position]);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [-SHORT, WIDTH] });
  return <Animated.View style={[styles.line, { width: SHORT, transform: [{ translateX }] }]} />;
}

interface Props {
  /** From 0 to 1. */
  progress: number;
  /** The size of the whole document in bytes; 0 when it is unknown. */
  size: number;
}

export function PDFProgressBar({ progress, size }: Props) {
  const [loaded, unit] = progress ? readableBytes(progress * size).split(' ') : ['0', 'KB'];
  return (
    <View style={styles.container}>
      <View accessibilityRole="progressbar" style={styles.track}>
        {size ? <View style={[styles.line, { width: WIDTH * progress }]} /> : <RunningLine />}
      </View>
      {size > 0 && (
        <Text style={styles.loaded}>
          {loaded}
          <Text style={styles.total}>
            {' '}
            {unit} / {readableBytes(size)}
          </Text>
        </Text>
      )}
    </View>
  );
}

const styles = createStyles({
  container: { alignItems: 'center' },
  track: { width: WIDTH, height: 5, overflow: 'hidden', borderRadius: 2.5, backgroundColor: '$progressBack' },
  line: { height: 5, borderRadius: 2.5, backgroundColor: '$themeColor' },
  loaded: { marginTop: 12, fontSize: 14, color: '$fontColor2' },
  total: { color: '$grayDarkFont2' },
});
