import { chances, picture, stroke } from './brush';

/** What a pen leaves behind: loops of uneven height and a line that runs out. */
export function drawSignature(name: string) {
  const chance = chances(name);
  let x = 14;
  let path = `M${x} 44`;
  for (let loop = 0; loop < 6; loop += 1) {
    const width = 12 + chance() * 12;
    const height = loop % 3 ? 10 + chance() * 8 : 26 + chance() * 8;
    path += `c${width * 0.9} ${-height} ${-width * 0.5} ${-height} ${width * 0.1} ${-height * 0.2}s${width * 0.2} ${height * 0.4} ${width * 0.9} ${height * 0.2}`;
    x += width;
  }
  return picture(200, 80, stroke(`${path}q20 ${8 + chance() * 6} ${180 - x} -4`, '#20242E', 2.4));
}
