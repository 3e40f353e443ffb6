/*
 * Records a voice message while a button is held and hands it over on release. `Recording` turns
 * touches, or the Enter key on the web, into `start` and `stop` of `useRecorder`, which drives
 * `RecordManager` and tells the parent when a recording starts and ends. Refs hold the phase and
 * whether the button is held, because events can arrive before the next render; state holds what
 * is drawn. Losing focus, a change of the application's state and unmounting all stop without
 * sending.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type GestureResponderEvent, Linking, Platform, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { twoDigits } from '../../utils/durations';
import { useNewest } from '../../utils/useNewest';
import { type OverlayEntry, showOverlay } from '../Overlay/overlay';
import { Picture } from '../Picture/Picture';
import { LONGEST_VOICE, RecordManager, type VoiceRecord } from './RecordManager';

interface Props {
  onFinishRecordCallback: (voice: VoiceRecord) => void;
  /** Told when a recording starts and ends: no voice message may be heard meanwhile. */
  setIsRecording: (isRecording: boolean) => void;
  language: 'en' | 'zh';
}

/** In seconds. When no more than these are left, they are counted down. */
const COUNTDOWN = 10;
const TIME_HEIGHT = 32;
/**
 * Both the gap above the button and the distance the finger must pass before the release cancels.
 */
const BELOW_TIME = 8;

// A browser would scroll the page with the finger.
const HELD = Platform.OS === 'web' && ({ touchAction: 'none' } as object);

/**
 * The inner async function turns an error thrown at once into a rejection too, so one `catch`
 * covers both.
 */
const openSettings = () => void (async () => Linking.openSettings())().catch(() => undefined);

/** Darkens what lies above the panel, and keeps it from being touched, while the panel records. */
function useCoverAbove(isRecording: boolean) {
  const panel = useRef<View>(null);
  useEffect(() => {
    if (!isRecording) return;
    let cover: OverlayEntry | undefined;
    let isOver = false;
    // The second value is the panel's distance from the top of the window, which is just the
    // height the cover needs.
    panel.current?.measureInWindow((_x, height) => {
      if (!isOver)
        cover = showOverlay(<View style={[styles.cover, { height }]} onStartShouldSetResponder={() => true} />);
    });
    return () => {
      // The measurement may answer after the recording has ended. Without this flag it would then
      // show a cover that nothing removes.
      isOver = true;
      cover?.remove();
    };
  }, [isRecording]);
  return panel;
}

/**
 * Records from the touch on the button to its release. When the touch is interrupted or the panel goes, the recording
 * is not sent.
 */
function useRecorder({ onFinishRecordCallback, setIsRecording }: Props) {
  const [isRecording, setRecording] = useState(false);
  const [isCancelling, setCancelling] = useState(false);
  /** The whole seconds recorded so far. */
  const [seconds, setSeconds] = useState(0);
  // Goes from idle to starting to recording and back to idle. `stop` acts in the recording phase
  // alone and `start` in the idle one.
  const phase = useRef<'idle' | 'starting' | 'recording'>('idle');
  const isHeld = useRef(false);
  const send = useNewest(onFinishRecordCallback);
  const tell = useNewest(setIsRecording);

  function stop(isSent: boolean) {
    isHeld.current = false;
    // A recording that is still starting stops by itself as soon as it runs.
    if (phase.current !== 'recording') return;
    // Set before anything else, so that a release after the automatic stop finds the phase idle
    // and sends nothing twice.
    phase.current = 'idle';
    const voice = isSent ? RecordManager.finishRecord() : RecordManager.stopRecord();
    setRecording(false);
    setCancelling(false);
    tell.current(false);
    // There is no voice after a discarded recording, nor when no sound had come in.
    if (voice) send.current(voice);
  }

  function progress(elapsed: number) {
    setSeconds(Math.floor(elapsed));
    // Stops within the last half second instead of waiting for the full minute: at 59.6 seconds
    // 0.4 are left, and the duration still rounds up to 60.
    if (LONGEST_VOICE - elapsed < 0.5) stop(true);
  }

  async function start() {
    // Set before the phase is checked: a second press while the microphone is still opening counts
    // as holding, and the recording goes on.
    isHeld.current = true;
    if (phase.current !== 'idle') return;
    phase.current = 'starting';
    setSeconds(0);
    if (!(await RecordManager.checkAuthorizationStatus())) {
      phase.current = 'idle';
      // The phone's permission dialog takes the finger off the button, so nothing is recorded this time.
      await RecordManager.checkPermission();
      return;
    }
    // Told before the microphone opens, so that no voice message sounds into the start. Each way
    // on from here ends in a matching `false`, from the line below or from `stop`.
    tell.current(true);
    const hasStarted = await RecordManager.startRecord(progress, openSettings);
    // The finger may have left while this was awaited. The phase must be set first, since `stop`
    // does nothing outside the recording phase.
    phase.current = hasStarted ? 'recording' : 'idle';
    if (!hasStarted) tell.current(false);
    else if (isHeld.current) setRecording(true);
    else stop(false);
  }

  // Lets the effects below call the current `stop` without running again at each render.
  const leave = useEffectEvent(() => stop(false));
  const isShown = useIsFocused();
  useEffect(() => {
    if (!isShown) leave();
  }, [isShown]);
  useEffect(() => {
    void RecordManager.checkPermission();
    // Reacts to every change of state, also the return to the front; with nothing recording,
    // `stop` has no effect on the microphone.
    const listener = AppState.addEventListener('change', () => leave());
    return () => {
      listener.remove();
      leave();
    };
  }, []);

  return { isRecording, isCancelling, setCancelling, seconds, start, stop };
}

/** Press to record, release to send. When the finger is released above the button, the recording is discarded. */
export function Recording(props: Props) {
  useTheme();
  const { isRecording, isCancelling, setCancelling, seconds, start, stop } = useRecorder(props);
  const panel = useCoverAbove(isRecording);
  /** Where the top of the button lies on the page. */
  const top = useRef(0);
  // For a button whose top lies at 470, the finger is above once `pageY` is under 462.
  const isAbove = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY < top.current - BELOW_TIME;

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    // Worked out anew at each touch, since the place of the panel on the page can differ.
    top.current = nativeEvent.pageY - nativeEvent.locationY;
    void start();
  };
  const release = (event: GestureResponderEvent) => {
    // A lift before the recording shows is not counted as cancelled; `start` discards that one
    // itself when the microphone is on.
    const isDropped = isRecording && isAbove(event);
    if (isDropped) analytics.onEvent('num_cancel_audio');
    stop(!isDropped);
  };

  const button = useRef<View>(null);
  // On the web the button gets the focus, so that Enter reaches it without a click.
  useEffect(() => {
    if (Platform.OS === 'web') button.current?.focus();
  }, []);
  // A key has no release here: one press starts, the next one sends. Repeats are ignored, or
  // holding Enter would start and stop in turn.
  const toggleByKey = ({ key, repeat }: Pick<KeyboardEvent, 'key' | 'repeat'>) => {
    if (key !== 'Enter' || repeat) return;
    if (isRecording) stop(true);
    else void start();
  };

  // After 50 whole seconds 10 are left, and the countdown begins.
  const left = LONGEST_VOICE - seconds;
  const countdown = (
    <Text style={styles.seconds}>
      {left}s{props.language === 'zh' && ' '}
    </Text>
  );
  // Stays undefined while more than ten seconds are left. The number comes before the words in
  // Chinese and after them in English.
  let upper;
  if (!isRecording) upper = strings('chat.audio_start');
  else if (isCancelling) upper = strings('chat.cancel_tip');
  else if (left <= COUNTDOWN)
    upper =
      props.language === 'zh' ? (
        <>
          {countdown}
          {strings('chat.auto_release')}
        </>
      ) : (
        <>
          {strings('chat.auto_release')}
          {countdown}.
        </>
      );
  const whileRecording = isCancelling ? '' : strings('chat.recording_tip');

  return (
    <View ref={panel} testID="voice_panel" style={styles.panel} onStartShouldSetResponder={() => true}>
      <View style={styles.upper}>
        <Text style={styles.tip}>{upper}</Text>
      </View>
      <View style={styles.time}>
        {isRecording && !isCancelling && (
          <>
            <Picture source={Images.chat.recording_img} style={styles.waves} />
            <Text style={styles.timeText}>
              {twoDigits(Math.floor(seconds / 60))}:{twoDigits(seconds % 60)}
            </Text>
            <Picture source={Images.chat.recording_img} style={styles.waves} />
          </>
        )}
        {isCancelling && <Picture source={Images.chat.audio_cancel} style={styles.cancelIcon} />}
      </View>
      <View
        ref={button}
        testID="voice_button"
        {...(Platform.OS === 'web' && { onKeyDown: toggleByKey })}
        accessible
        accessibilityRole="button"
        accessibilityLabel={strings('chat.audio_start')}
        style={[styles.button, isRecording && styles.buttonInUse, HELD]}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={begin}
        onResponderMove={(event) => setCancelling(isRecording && isAbove(event))}
        onResponderRelease={release}
        onResponderTerminate={() => stop(false)}
      >
        <View pointerEvents="none">
          <Picture source={Images.chat.audio_button} style={styles.microphone} />
        </View>
      </View>
      <Text style={styles.lowerTip}>{isRecording ? whileRecording : strings('chat.audio_start_tip')}</Text>
    </View>
  );
}

const styles = createStyles({
  panel: { flex: 1, alignItems: 'center', paddingTop: 10, paddingHorizontal: 16, userSelect: 'none' },
  // Room for two lines: the button must stay under the finger.
  upper: { height: 40, justifyContent: 'flex-end' },
  tip: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$fontColor2' },
  seconds: { color: '$themeColor' },
  time: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: TIME_HEIGHT,
    marginTop: 8,
    marginBottom: BELOW_TIME,
  },
  timeText: { fontSize: 16, lineHeight: 22, fontVariant: ['tabular-nums'], color: '$fontColor2' },
  cancelIcon: { width: 24, height: 24 },
  button: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    backgroundColor: ThemeColors.theme,
  },
  buttonInUse: { backgroundColor: '$audioBtnBack' },
  microphone: { width: 32, height: 32 },
  waves: { width: 80, height: 24 },
  lowerTip: { marginTop: 16, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$grayDarkFont3' },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
