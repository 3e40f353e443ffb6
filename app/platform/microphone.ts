import {
  AudioModule,
  getRecordingPermissionsAsync,
  PermissionStatus,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';

/** Sixteen-bit samples of one channel, and how many there are in a second. */
export type OnSound = (samples: Int16Array, rate: number) => void;

/** Whether the member has allowed or refused the microphone already. */
export const isMicrophoneDecided = async () =>
  (await getRecordingPermissionsAsync()).status !== PermissionStatus.UNDETERMINED;

/** Asks the member where there has been no answer yet, and tells whether the microphone may be used. */
export const askForMicrophone = async () => (await requestRecordingPermissionsAsync()).granted;

/** Listens until the returned function is called. */
export async function openMicrophone(onSound: OnSound, rate: number) {
  await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const stream = new AudioModule.AudioStream({ sampleRate: rate, channels: 1, encoding: 'int16' });
  const listener = stream.addListener('audioStreamBuffer', ({ data, sampleRate }) =>
    onSound(new Int16Array(data), sampleRate),
  );
  const close = () => {
    listener.remove();
    stream.stop();
    stream.release();
    // An iPhone that may record plays everything through the earpiece.
    void setAudioModeAsync({ allowsRecording: false }).catch(() => undefined);
  };
  try {
    await stream.start();
  } catch (error) {
    close();
    throw error;
  }
  return close;
}
