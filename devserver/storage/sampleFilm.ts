import { join } from 'node:path';

/** Stands in for the course films that nobody has uploaded, with its subtitles. */
export function sampleFilm(key: string) {
  if (!key.startsWith('course/video/')) return undefined;
  return join(__dirname, '..', 'files', /\.(vtt|srt)$/.test(key) ? 'heartRhythms.vtt' : 'heartRhythms.mp4');
}
