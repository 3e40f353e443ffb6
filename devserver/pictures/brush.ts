/*
 * Makes SVG out of plain strings: small functions return fragments, which callers join and picture
 * wraps into a whole drawing. Choices that should look random come from a hash of a name, on which
 * both pick and chances rest, so the same name gives the same result. The only state kept between
 * calls is the store of icons already read.
 */
import { readFileSync } from 'node:fs';

/** All pictures share one style: few flat colours from light to dark, round ends, no outlines. */
export interface Palette {
  paper: string;
  light: string;
  middle: string;
  strong: string;
  dark: string;
}

const tones = (paper: string, light: string, middle: string, strong: string, dark: string): Palette => ({
  paper,
  light,
  middle,
  strong,
  dark,
});

/**
 * The order and the number of palettes matter: pick takes an index modulo the length, so adding or
 * moving one recolours existing pictures.
 */
export const palettes: readonly Palette[] = [
  tones('#E4F7FB', '#BFEAF5', '#6FD3E8', '#07BFE3', '#0B6C88'),
  tones('#E5F6EE', '#BFE8D3', '#74CFA6', '#27AE7B', '#17694F'),
  tones('#EEF1FD', '#CFD8FA', '#93A6EF', '#5B77DE', '#2F4391'),
  tones('#FFF1E8', '#FFD9C2', '#FFB28A', '#F5845A', '#A34A2B'),
  tones('#F4EEFB', '#DECFF4', '#B79BE3', '#8A67CC', '#523A87'),
  tones('#FFF7E3', '#FDE6AE', '#F9CC66', '#EFAA22', '#93640F'),
];

/** A number that belongs to a text, and always the same one. */
export function numberOf(text: string) {
  // Math.imul keeps the low 32 bits of the product, which a plain multiplication would lose to
  // rounding.
  let number = 2166136261;
  for (const letter of text) number = Math.imul(number ^ letter.charCodeAt(0), 16777619);
  // The high bits are folded into the low ones, on which a remainder by a small count can depend.
  // The last shift makes the number unsigned, so pick never gets a negative index.
  return (number ^ (number >>> 15)) >>> 0;
}

/**
 * A hash of 20 with six entries gives index 2. The list must not be empty.
 */
export const pick = <Entry>(entries: readonly Entry[], name: string) => entries[numberOf(name) % entries.length];

/** Numbers from 0 to 1 that look random and are the same for the same name. */
export function chances(name: string) {
  // Each call of chances starts its own sequence. Values depend on the order of drawing, so one
  // more draw early on shifts all later ones.
  let state = numberOf(name);
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

const round = (value: number) => Math.round(value * 10) / 10;

export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}" ${more}/>`;
export const box = (x: number, y: number, width: number, height: number, corner: number, fill: string, more = '') =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${corner}" fill="${fill}" ${more}/>`;
export const shape = (path: string, fill: string, more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;
export const stroke = (path: string, colour: string, width: number, more = '') =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const moved = (transform: string, ...parts: string[]) => `<g transform="${transform}">${parts.join('')}</g>`;
export const at = (x: number, y: number, scale: number, ...parts: string[]) =>
  moved(`translate(${round(x)} ${round(y)}) scale(${scale})`, ...parts);

export const repeat = (times: number, draw: (index: number) => string) =>
  Array.from({ length: times }, (_, index) => draw(index)).join('');

/**
 * The id is what a fill names in url(#id), so it must be unique within a picture. The colours run
 * from top to bottom unless another direction is given.
 */
export const shade = (id: string, from: string, to: string, direction = 'x2="0" y2="1"') =>
  `<linearGradient id="${id}" ${direction}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

export const spark = (x: number, y: number, size: number, fill: string) =>
  shape(
    `M${x} ${y - size}q${size * 0.2} ${size * 0.8} ${size} ${size}q${-size * 0.8} ${size * 0.2} ${-size} ${size}q${-size * 0.2} ${-size * 0.8} ${-size} ${-size}q${size * 0.8} ${-size * 0.2} ${size} ${-size}z`,
    fill,
  );

/**
 * Names without an icon are stored too, as undefined, which is why glyph asks has and not get. A
 * missing file is thus looked for only once.
 */
const glyphs = new Map<string, string | undefined>();

/** The lines of an icon of the icon kit, 24 by 24 in size, in the colour and width of what surrounds them. */
export function glyph(name: string) {
  if (!glyphs.has(name)) {
    let drawing: string | undefined;
    try {
      const icon = readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8');
      // Only the shapes inside the svg element are kept, so that lines can set their colour, width
      // and scale.
      drawing = icon.replace(/^[\s\S]*?<svg[\s\S]*?>/, '').replace('</svg>', '');
    } catch {
      // The kit has no icon of this name.
    }
    glyphs.set(name, drawing);
  }
  return glyphs.get(name);
}

/**
 * The scale acts on the stroke as well: at size 48 an icon doubles, and a width of 2 is drawn as
 * 4.
 */
export const lines = (drawing: string, x: number, y: number, size: number, colour: string, width = 2) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(size) / 24})" fill="none" stroke="${colour}" ` +
  `stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${drawing}</g>`;

export const picture = (width: number, height: number, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${parts.join('')}</svg>`;
