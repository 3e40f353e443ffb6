/*
 * Lays out a banner as SVG, with colours and scene chosen by its name. Letter widths are
 * estimated, not measured, and all text sizes follow from them. The steps of drawBanner build on
 * each other: the sizes decide the rows, the rows the height of the text, and that height where
 * the text of a wide banner starts.
 */
import { box, circle, palettes, pick, picture, shade } from './brush';
import { sceneOf } from './scenes/choose';

const FONTS = `font-family="'PingFang SC','Noto Sans CJK SC','Noto Sans SC','Helvetica Neue',Arial,sans-serif"`;

/**
 * The ampersand goes first, otherwise the one in '&lt;' would be escaped again.
 */
const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
/** In ems: a Chinese letter is about twice as wide as a Latin one. */
const widthOf = (text: string) => [...text].reduce((sum, letter) => sum + (letter > '\u2e80' ? 1 : 0.55), 0);

/**
 * The limit is in ems. A word wider than a whole row still gets a row of its own and runs over,
 * and an empty text gives one empty row.
 */
function wrapped(text: string, most: number) {
  // Each Chinese letter is a word of its own, so a row may break after any of them; Latin words
  // keep the spaces that follow.
  const words = text.match(/[\u2e80-\uffff]|[^\s\u2e80-\uffff]+\s*/g) ?? [];
  const rows = [''];
  for (const word of words) {
    if (widthOf(rows[rows.length - 1] + word) > most && rows[rows.length - 1]) rows.push('');
    rows[rows.length - 1] += word;
  }
  return rows;
}

const write = (text: string, x: number, y: number, size: number, colour: string, weight = 600) =>
  `<text x="${x}" y="${y}" ${FONTS} font-size="${size}" font-weight="${weight}" fill="${colour}">${escaped(text.trim())}</text>`;

/** A scene that fades into the colour beside or above it. */
const inset = (scene: string, [x, y, width, height]: number[], fade: string) =>
  `<linearGradient id="fade" ${fade}><stop stop-color="#000"/><stop offset=".55" stop-color="#fff"/></linearGradient>` +
  `<mask id="soft"><rect x="${x}" y="${y}" width="${width}" height="${height}" fill="url(#fade)"/></mask>` +
  `<g mask="url(#soft)"><svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 400 300" preserveAspectRatio="xMidYMid slice">${scene}</svg></g>`;

export interface BannerTexts {
  title: string;
  description?: string;
}

const paragraph = (rows: string[], x: number, y: number, size: number, weight: number) =>
  rows.map((row, index) => write(row, x, y + index * size * 1.28, size, '#fff', weight)).join('');

/** A wide banner has its texts beside the scene, a tall one above it. */
export function drawBanner(name: string, { title, description = '' }: BannerTexts, width: number, height: number) {
  const colours = pick(palettes, name);
  const scene = sceneOf(name)(colours, name);
  const isTall = height > width;
  const isFlat = height < width * 0.26;
  const margin = isTall ? width * 0.08 : height * 0.22;
  // Beside the scene, the text ends at 58% of the width and the scene begins at 60%.
  const room = isTall ? width * 0.84 : width * 0.58 - margin;
  // On a flat banner the title shrinks to fit one row: at 1000 by 200 the room is 580 - 44 = 536,
  // so ten Chinese letters get min(60, 53.6) = 53.6.
  const size = isTall
    ? width * 0.1
    : Math.min(height * (isFlat ? 0.3 : 0.19), isFlat ? room / widthOf(title) : width * 0.075);
  // At least one em is assumed, so an empty description does not divide by zero.
  const small = Math.min(size * 0.62, isTall ? Infinity : room / Math.max(widthOf(description), 1));
  const titleRows = wrapped(title, room / size);
  const descriptionRows = description ? wrapped(description, room / small) : [];
  const textHeight = titleRows.length * size * 1.28 + descriptionRows.length * small * 1.28;
  // On a flat banner the text moves up, because the application shows its dots at the foot.
  const top = isTall ? height * 0.07 : (height - textHeight) * (isFlat ? 0.25 : 0.5);
  // Later parts cover earlier ones, so the texts come last. SVG places text by its baseline, hence
  // the added size.
  return picture(
    width,
    height,
    shade('ground', colours.strong, colours.dark, 'x2="1" y2="1"'),
    box(0, 0, width, height, 0, 'url(#ground)'),
    circle(width * 0.1, height * 1.1, height * 0.7, '#fff', 'opacity=".07"'),
    circle(width * 0.42, -height * 0.2, height * 0.6, '#fff', 'opacity=".07"'),
    isTall
      ? inset(scene, [0, height * 0.42, width, height * 0.58], 'x2="0" y2="1"')
      : inset(scene, [width * 0.6, 0, width * 0.4, height], 'x2="1" y2="0"'),
    paragraph(titleRows, margin, top + size, size, 600),
    paragraph(descriptionRows, margin, top + titleRows.length * size * 1.28 + small * 1.1, small, 400),
  );
}
