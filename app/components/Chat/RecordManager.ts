import { showAlert } from '../../platform/alert';
import { askForMicrophone, isMicrophoneDecided, openMicrophone } from '../../platform/microphone';
import { IsAndroid } from '../../platform/screen';
import { writeVoice } from '../../platform/voiceFile';
import { strings } from '../../services/translations';
import type { PickedFile } from '../../utils/pickedFile';
import { toWav } from '../../utils/wav';

/** Speech to text takes sound of this rate. */
const RATE = 16_000;
export const LONGEST_VOICE = 60;

/** A finished recording, as it can be uploaded. */
export interface VoiceRecord extends PickedFile {
  /** The same as `path`. */
  uri: string;
  /** In whole seconds, rounded up. */
  duration: number;
}

interface Recording {
  parts: Int16Array[];
  rate: number;
  seconds: number;
  close: () => void;
}
/** There is one microphone, and one recording at a time. */
let running: Recording | undefined;

const tellRefused = (onPress?: () => void) =>
  showAlert(
    strings('chat.fail_record_title'),
    strings(IsAndroid() ? 'chat.fail_record_msg_android' : 'chat.fail_record_msg_ios'),
    [{ text: strings('chat.fail_record_btn'), onPress }],
  );

function end() {
  const recording = running;
  running = undefined;
  recording?.close();
  return recording;
}

export const RecordManager = {
  /** Whether the member has said yes or no to the microphone. */
  checkAuthorizationStatus: isMicrophoneDecided,
  checkPermission: askForMicrophone,

  /**
   * Starts a recording, and tells whether it runs. Without the permission, a message tells the member where to grant
   * it; `onRefused` is called once the member has confirmed that message. `onProgress` gets the recorded seconds.
   */
  async startRecord(onProgress: (seconds: number) => void, onRefused?: () => void) {
    try {
      if (!(await askForMicrophone())) {
        tellRefused(onRefused);
        return false;
      }
      end();
      const recording: Recording = { parts: [], rate: RATE, seconds: 0, close: () => undefined };
      const listen = (samples: Int16Array, rate: number) => {
        if (running !== recording) return;
        recording.parts.push(samples);
        recording.rate = rate;
        recording.seconds += samples.length / rate;
        onProgress(recording.seconds);
      };
      running = recording;
      recording.close = await openMicrophone(listen, RATE);
      if (running === recording) return true;
      // The recording was stopped before it had begun.
      recording.close();
      return false;
    } catch {
      running = undefined;
      return false;
    }
  },

  /** Switches the microphone off, and forgets what was said. */
  stopRecord: () => void end(),

  /** Switches the microphone off and returns the recording. An empty `path` means that it could not be stored. */
  finishRecord(): VoiceRecord | undefined {
    const recording = end();
    if (!recording?.parts.length) return undefined;
    const filename = `record_${Date.now()}.wav`;
    const duration = Math.min(LONGEST_VOICE, Math.ceil(recording.seconds));
    let path = '';
    try {
      path = writeVoice(toWav(recording.parts, recording.rate, RATE), filename);
    } catch {
      // The phone has no room left.
    }
    return { uri: path, path, filename, mime: 'audio/wav', duration };
  },
};
