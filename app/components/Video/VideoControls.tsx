import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { Pictures } from '../../theme/morePictures';
import { useNativeDriver } from '../../theme/motion';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { twoDigits } from '../../utils/durations';
import { Picture } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { ControlButton } from './ControlButton';
import { controlLabel } from './controlLabels';

interface Props {
  isShown: boolean;
  paused: boolean;
  muted: boolean;
  isFullscreen: boolean;
  time: number;
  duration: number;
  seekBar: ReactNode;
  /** Each takes away one control. */
  disableBack?: boolean;
  disablePlayPause?: boolean;
  disableTimer?: boolean;
  disableSeekbar?: boolean;
  disableVolume?: boolean;
  disableFullscreen?: boolean;
  onBack: () => void;
  onPlayPause: () => void;
  onMute: () => void;
  onFullscreen: () => void;
  /** Called for every press of a control, and when the keyboard reaches one. */
  onUse: () => void;
}

const SLIDE_TIME = 200;
const HIDDEN_AT = 100;

/** Minutes and seconds; the minutes go on past 59. */
function clock(time: number, duration: number) {
  const seconds = Math.floor(Math.min(Math.max(time, 0), duration));
  return [seconds / 60, seconds % 60].map((part) => twoDigits(part)).join(':');
}

/** The bars over the picture, which slide in and out together. */
export function VideoControls({
  isShown,
  paused,
  muted,
  isFullscreen,
  time,
  duration,
  seekBar,
  onUse,
  ...props
}: Props) {
  const [shown] = useState(() => new Animated.Value(isShown ? 1 : 0));
  const [showTimeRemaining, setShowTimeRemaining] = useState(true);
  useEffect(() => {
    const toValue = isShown ? 1 : 0;
    Animated.timing(shown, { toValue, duration: SLIDE_TIME, useNativeDriver }).start();
  }, [isShown, shown]);

  // In full screen the film reaches below the camera and into the round corners.
  const { top, left, right } = useSafeAreaInsets();
  const clear = isFullscreen && { marginLeft: left, marginRight: right };
  const slideFrom = (edge: 1 | -1) => ({
    opacity: shown,
    transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [edge * HIDDEN_AT, 0] }) }],
  });
  const touch = isShown ? styles.touchable : styles.untouchable;
  const use = (action: () => void) => () => {
    onUse();
    action();
  };
  const timer = (testID: string, text: string) =>
    props.disableTimer ? (
      <View style={styles.empty} />
    ) : (
      <DimmingPressable testID={testID} hitSlop={8} onPress={use(() => setShowTimeRemaining(!showTimeRemaining))}>
        <Text style={styles.time}>{text}</Text>
      </DimmingPressable>
    );

  return (
    <>
      <Animated.View style={[styles.top, clear, isFullscreen && { top }, slideFrom(-1), touch]} onFocus={onUse}>
        <ControlButton
          testID="video_back"
          label={strings('common.back')}
          picture={Pictures.videoDetailsIconBack}
          size={30}
          isOff={props.disableBack}
          onPress={use(props.onBack)}
        />
      </Animated.View>
      <Animated.View style={[styles.bottom, slideFrom(1), touch]} onFocus={onUse}>
        <Picture source={Images.video.video_controls_bg} contentFit="fill" style={styles.shade} />
        <View style={[styles.row, clear]}>
          <ControlButton
            testID="video_play"
            label={controlLabel(paused ? 'play' : 'pause')}
            picture={paused ? Images.video.video_paused : Images.video.video_play}
            isOff={props.disablePlayPause}
            onPress={use(props.onPlayPause)}
          />
          {timer('video_elapsed', clock(time, duration))}
          {props.disableSeekbar ? <View style={styles.free} /> : <View style={styles.seek}>{seekBar}</View>}
          {timer('video_remaining', showTimeRemaining ? `-${clock(duration - time, duration)}` : clock(time, duration))}
          <ControlButton
            testID="video_mute"
            label={controlLabel(muted ? 'unmute' : 'mute')}
            picture={muted ? Images.video.video_volume_mute : Images.video.video_volume}
            size={25}
            isOff={props.disableVolume}
            onPress={use(props.onMute)}
          />
          <ControlButton
            testID="video_full_screen"
            label={strings('academy.full_screen')}
            picture={isFullscreen ? Images.video.video_small_screen : Images.video.video_full_screen}
            isOff={props.disableFullscreen}
            onPress={use(props.onFullscreen)}
          />
        </View>
      </Animated.View>
    </>
  );
}

const styles = createStyles({
  // Browsers know "box-none" from style sheets only.
  touchable: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  top: { position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row', padding: 4 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 100, justifyContent: 'flex-end' },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, pointerEvents: 'box-none' },
  empty: { padding: 10 },
  free: { flex: 1, padding: 10 },
  seek: { flex: 1, marginHorizontal: 12 },
  time: { minWidth: 34, fontSize: 10, textAlign: 'right', color: ThemeColors.white },
});
