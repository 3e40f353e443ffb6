import { join } from 'node:path';

const file = (name: string) => join(__dirname, '..', 'files', name);

/** The attachments of guidelines, the courseware of films, and what patients hand in. */
const DOCUMENT = /^(static\/docs|course\/docs|patient)\/.*\.pdf$/i;
const HAS_CHINESE_NAME = /\p{Script=Han}|\bzh\b/u;

/** The words of medical English, and their examples. */
const SPOKEN_WORD = /^static\/audio\/medword\/([\w-]+\.mp3)$/;

/** Stands in for films, with their subtitles, the voice messages and the documents that nobody has uploaded. */
export function sampleFile(key: string) {
  const spoken = SPOKEN_WORD.exec(key)?.[1];
  if (spoken) return file(join('words', spoken));
  if (key.startsWith('audio/')) return file('voice.wav');
  if (DOCUMENT.test(key)) return file(HAS_CHINESE_NAME.test(key) ? 'backPain.zh.pdf' : 'backPain.en.pdf');
  if (!/^(course\/video|static\/img\/groups\/video)\//.test(key)) return undefined;
  return file(/\.(vtt|srt)$/.test(key) ? 'heartRhythms.vtt' : 'heartRhythms.mp4');
}
