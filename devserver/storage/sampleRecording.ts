import { join } from 'node:path';

const file = (name: string) => join(__dirname, '..', 'files', name);

/** Stands in for the course films, with their subtitles, and the voice messages that nobody has uploaded. */
export function sampleRecording(key: string) {
  if (key.startsWith('audio/')) return file('voice.wav');
  if (!key.startsWith('course/video/')) return undefined;
  return file(/\.(vtt|srt)$/.test(key) ? 'heartRhythms.vtt' : 'heartRhythms.mp4');
}
