import type { SoundEvents } from './playSound';

/** A browser needs no kit to play a sound, and starts it only right after a press. */
export function playSound(url: string, { onProgress, onEnd }: SoundEvents): () => void {
  const audio = new Audio(url);
  audio.ontimeupdate = onProgress;
  audio.onended = onEnd;
  audio.play().catch(() => undefined);
  return () => {
    audio.ontimeupdate = audio.onended = null;
    audio.pause();
  };
}
