import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { Pictures } from '../../theme/morePictures';
import { useNativeDriver } from '../../theme/motion';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

const TURN_TIME = 1500;

export function VideoLoader() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, duration: TURN_TIME, easing: Easing.linear, useNativeDriver };
    const turning = Animated.loop(Animated.timing(turn, timing));
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View testID="video_loader" style={[styles.cover, styles.untouchable]}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Picture source={Pictures.loaderIcon} style={styles.loader} />
      </Animated.View>
    </View>
  );
}

export const VideoError = ({ onPress }: { onPress: () => void }) => (
  <PressableOpacity testID="video_error" style={[styles.cover, styles.veil]} onPress={onPress}>
    <Picture source={Pictures.errorIcon} style={styles.errorIcon} />
    <Text style={styles.error}>Video unavailable</Text>
  </PressableOpacity>
);

const styles = createStyles({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  veil: { backgroundColor: 'rgba( 0, 0, 0, 0.5 )' },
  loader: { width: 30, height: 30 },
  errorIcon: { width: 32, height: 32, marginBottom: 12 },
  error: { color: '#f27474' },
});
