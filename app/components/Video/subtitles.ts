/** The forms in which subtitles come. */
export const TextTrackType = {
  SRT: 'application/x-subrip',
  TTML: 'application/ttml+xml',
  VTT: 'text/vtt',
} as const;

export interface TextTrack {
  title?: string;
  language?: string;
  type?: string;
  uri: string;
}

interface Cue {
  /** In seconds. */
  start: number;
  end: number;
  text: string;
}

const TIME = '(?:(\\d+):)?(\\d{2}):(\\d{2}(?:[.,]\\d+)?)';
const TIMED_LINES = new RegExp(`${TIME}\\s+-->\\s+${TIME}[^\\n]*\\n([\\s\\S]*?)(?=\\n\\s*\\n|$)`, 'g');
const TIMED_ELEMENT = new RegExp(`<p\\b[^>]*?begin="${TIME}"[^>]*?end="${TIME}"[^>]*>([\\s\\S]*?)</p>`, 'g');

const secondsOf = (hours = '0', minutes: string, seconds: string) =>
  Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds.replace(',', '.'));

const plain = (text: string) =>
  text
    .replace(/<br\s*\/?>/g, '\n')
    .replace(/<[^>]*>/g, '')
    .trim();

/** Reads subtitles in any of the forms. */
export function parseCaptions(file: string): Cue[] {
  const text = file.replace(/\r\n?/g, '\n');
  return [...text.matchAll(text.includes('<tt') ? TIMED_ELEMENT : TIMED_LINES)].map(([, ...found]) => ({
    start: secondsOf(found[0], found[1], found[2]),
    end: secondsOf(found[3], found[4], found[5]),
    text: plain(found[6]),
  }));
}

export const captionAt = (cues: readonly Cue[], time: number) =>
  cues.find(({ start, end }) => start <= time && time < end)?.text;
