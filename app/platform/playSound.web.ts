import type { SoundEvents } from './playSound';

/** A browser needs no kit to play a sound, and starts it only right after a press. */
export function playSound(url: string, { onProgress, onEnd, onError }: SoundEvents): () => void {
  const audio = new Audio(url);
  let isOver = false;
  audio.ontimeupdate = onProgress;
  audio.onended = onEnd;
  audio.play().catch(() => !isOver && onError?.());
  return () => {
    isOver = true;
    audio.ontimeupdate = audio.onended = null;
    audio.pause();
  };
}
