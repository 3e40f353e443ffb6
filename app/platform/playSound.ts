import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface SoundEvents {
  /** Called every now and then while the sound is heard. */
  onProgress: () => void;
  onEnd: () => void;
  /** In place of the end, when the sound cannot be played. */
  onError?: () => void;
}

const PROGRESS_INTERVAL = 250;

/** Plays a sound from its start. Returns a function that ends it early. */
export function playSound(url: string, { onProgress, onEnd, onError }: SoundEvents): () => void {
  // Who asks to hear a word wants to hear it, even from an iPhone that is set to silent.
  void setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
  const player = createAudioPlayer(url, { updateInterval: PROGRESS_INTERVAL });
  const listener = player.addListener('playbackStatusUpdate', ({ playing, didJustFinish, error }) => {
    if (error || didJustFinish) stop();
    if (error) onError?.();
    else if (didJustFinish) onEnd();
    else if (playing) onProgress();
  });
  let isOver = false;
  function stop() {
    if (isOver) return;
    isOver = true;
    listener.remove();
    player.remove();
  }
  player.play();
  return stop;
}
