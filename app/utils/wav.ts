const HEADER = 44;
const BYTES = 2;

/** Brings sound to another rate: each sample is the mean of those that it stands for. */
function atRate(samples: Int16Array, from: number, to: number) {
  if (from === to) return samples;
  const step = from / to;
  return Int16Array.from({ length: Math.floor(samples.length / step) }, (_, index) => {
    const start = Math.floor(index * step);
    const end = Math.max(start + 1, Math.floor((index + 1) * step));
    let sum = 0;
    for (let at = start; at < end; at++) sum += samples[at];
    return Math.round(sum / (end - start));
  });
}

function join(parts: readonly Int16Array[]) {
  const whole = new Int16Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

/** A WAV file of one channel. `from` is the rate at which the samples were taken, `rate` that of the file. */
export function toWav(parts: readonly Int16Array[], from: number, rate: number) {
  const samples = atRate(join(parts), from, rate);
  const length = samples.length * BYTES;
  const file = new Uint8Array(HEADER + length);
  const view = new DataView(file.buffer);
  const write = (at: number, text: string) => [...text].forEach((letter, i) => (file[at + i] = letter.charCodeAt(0)));
  write(0, 'RIFF');
  view.setUint32(4, HEADER - 8 + length, true);
  write(8, 'WAVEfmt ');
  view.setUint32(16, 16, true);
  view.setUint16(20, 1, true); // Plain samples
  view.setUint16(22, 1, true); // One channel
  view.setUint32(24, rate, true);
  view.setUint32(28, rate * BYTES, true);
  view.setUint16(32, BYTES, true);
  view.setUint16(34, BYTES * 8, true);
  write(36, 'data');
  view.setUint32(40, length, true);
  samples.forEach((sample, index) => view.setInt16(HEADER + index * BYTES, sample, true));
  return file;
}
