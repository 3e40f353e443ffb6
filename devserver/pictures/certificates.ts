/*
 * Draws identity cards and two-page booklets in which bars stand in for the writing. The file name
 * decides the colours, which side or page is shown and how long the bars are.
 */
import { box, chances, circle, type Palette, palettes, pick, picture, repeat, shape } from './brush';

const portrait = (x: number, y: number, width: number, { light, middle, strong }: Palette) =>
  box(x, y, width, width * 1.3, 4, light) +
  circle(x + width / 2, y + width * 0.5, width * 0.2, middle) +
  shape(`M${x + width * 0.14} ${y + width * 1.3}a${width * 0.36} ${width * 0.42} 0 0 1 ${width * 0.72} 0z`, strong);

/** Lines of writing that nobody can read. */
const writing = (x: number, y: number, rows: number, width: number, name: string) => {
  // The name seeds the lengths, from 45% to 100% of the width. Callers add words such as 'left' or
  // 'term' to it, otherwise two blocks in one picture would repeat the same pattern.
  const chance = chances(name);
  return repeat(rows, (row) => box(x, y + row * 34, width * (0.45 + chance() * 0.55), 12, 6, '#B4BAC6'));
};

const seal = (x: number, y: number) =>
  circle(x, y, 44, 'none', 'stroke="#D9534A" stroke-width="5"') + circle(x, y, 14, '#D9534A');

/** Both sides of an identity card. */
function drawCard(name: string, tones: Palette) {
  const front = portrait(420, 90, 130, tones) + writing(60, 90, 5, 300, name);
  const back = seal(110, 120) + writing(190, 92, 2, 340, name) + writing(190, 250, 2, 260, `${name} term`);
  return picture(640, 400, box(0, 0, 640, 400, 28, tones.paper), name.includes('back') ? back : front);
}

/** Identity cards, and the open booklets in which doctors have their licenses and titles. */
export function drawCertificate(name: string) {
  // Without the ending, 'license-1.jpg' and 'license-2.jpg' both become 'license' and share their
  // colours.
  const tones = pick(palettes, name.replace(/-\d\.\w+$/, ''));
  if (name.includes('identity')) return drawCard(name, tones);
  // A name with '-2' gets writing in place of the portrait, and no lines below it.
  const left = name.includes('-2') ? writing(70, 90, 8, 200, `${name} left`) : portrait(110, 80, 130, tones);
  return picture(
    720,
    480,
    box(0, 0, 720, 480, 18, tones.strong),
    box(24, 24, 330, 432, 6, '#FFFFFF'),
    box(366, 24, 330, 432, 6, '#FFFFFF'),
    left,
    name.includes('-2') ? '' : writing(80, 300, 3, 200, `${name} below`),
    writing(410, 90, 6, 240, name),
    seal(620, 380),
  );
}
