import {
  box,
  circle,
  glyph,
  lines,
  numberOf,
  type Palette,
  palettes,
  pick,
  picture,
  repeat,
  shade,
  shape,
  spark,
  stroke,
} from './brush';

const general = [
  'heart-pulse',
  'leaf',
  'sun',
  'waves',
  'mountain',
  'sprout',
  'shell',
  'feather',
  'compass',
  'lighthouse',
];

/** The icon that a file is named after, as "icon-heart-pulse.png" or "tag-bone.png"; else any. */
function iconOf(name: string) {
  const words = name.replace(/\.\w+$/, '').split(/[-_.]/);
  for (let first = 0; first < words.length; first += 1) {
    const drawing = words.slice(first).length < 4 && glyph(words.slice(first).join('-'));
    if (drawing) return drawing;
  }
  return glyph(pick(general, name)) ?? '';
}

const palette = (name: string): Palette => pick(palettes, name);

/** A shortcut: a tile in one of the colours with a white icon. */
export function drawTile(name: string) {
  const { middle, strong } = palette(name);
  return picture(
    120,
    120,
    shade('tile', middle, strong, 'x2="1" y2="1"'),
    box(0, 0, 120, 120, 34, 'url(#tile)'),
    `<clipPath id="edge">${box(0, 0, 120, 120, 34, '#fff')}</clipPath>`,
    circle(104, 10, 46, '#fff', 'opacity=".14" clip-path="url(#edge)"'),
    lines(iconOf(name), 31, 31, 58, '#fff'),
  );
}

/** The ground of a card: the icon lies in a corner, out of the way of the texts. */
export function drawCard(name: string) {
  const { middle, strong } = palette(name);
  return picture(
    320,
    170,
    shade('card', strong, middle, 'x2="1" y2="1"'),
    box(0, 0, 320, 170, 0, 'url(#card)'),
    circle(280, 10, 90, '#fff', 'opacity=".14"'),
    `<g opacity=".55">${lines(iconOf(name), 252, 102, 52, '#fff')}</g>`,
  );
}

/** What points can buy. */
export function drawGift(name: string) {
  const { paper, light, middle, strong } = palette(name);
  return picture(
    320,
    190,
    shade('gift', paper, light, 'x2="1" y2="1"'),
    box(0, 0, 320, 190, 0, 'url(#gift)'),
    circle(160, 95, 66, '#fff', 'opacity=".8"'),
    lines(iconOf(name), 120, 55, 80, strong),
    spark(262, 44, 12, middle),
    circle(54, 146, 7, middle),
  );
}

/** What a province is known for, on no ground: texts stand over it in both modes. */
export const drawProvince = (name: string) =>
  picture(140, 140, `<g opacity=".3">${lines(iconOf(name), 78, 6, 56, palette(name).middle)}</g>`);

/** A topic or a circle: a tile, lighter and without round corners, which the application gives it. */
export function drawTopic(name: string) {
  const { paper, light, middle, strong } = palette(name);
  return picture(
    140,
    140,
    shade('topic', paper, light, 'x2="1" y2="1"'),
    box(0, 0, 140, 140, 0, 'url(#topic)'),
    circle(70, 70, 47, '#fff', 'opacity=".75"'),
    lines(iconOf(name), 41, 41, 58, strong),
    spark(118, 26, 9, middle),
    circle(22, 116, 5, middle),
  );
}

/** The mark of an institution. */
export function drawLogo(name: string) {
  const { strong, dark } = palette(name);
  const form = numberOf(`${name} form`) % 3;
  const ground = [
    circle(60, 60, 54, dark) + circle(60, 60, 48, 'none', 'stroke="#fff" stroke-width="2" opacity=".6"'),
    shape('M60 6l46 14v42c0 26-20 42-46 52C34 104 14 88 14 62V20z', strong),
    box(8, 8, 104, 104, 30, strong) +
      shape('M8 82q30-18 52-4t52-8v18a24 24 0 0 1-24 24H32A24 24 0 0 1 8 88z', dark, 'opacity=".45"'),
  ][form];
  return picture(120, 120, box(0, 0, 120, 120, 0, '#fff'), ground, lines(iconOf(name), 33, 33, 54, '#fff', 2.2));
}

/** A medal on its ribbon. */
export function drawMedal(name: string) {
  const { middle, strong, dark } = palette(name);
  return picture(
    120,
    120,
    shape('M34 60l-8 54 20-12 14 12V60z', dark),
    shape('M86 60l8 54-20-12-14 12V60z', strong),
    repeat(12, (index) => {
      const angle = (index * Math.PI) / 6;
      return circle(60 + Math.cos(angle) * 37, 50 + Math.sin(angle) * 37, 11, '#F9CC66');
    }),
    circle(60, 50, 40, '#F9CC66'),
    circle(60, 50, 33, '#FFF3D1'),
    circle(60, 50, 28, middle, 'opacity=".35"'),
    lines(iconOf(name), 42, 32, 36, dark, 2.2),
  );
}

/** Marks a key opinion leader behind the name. */
export function drawExpertMark(name: string) {
  const [light, strong] = /gold/.test(name) ? ['#FFE3A0', '#E9A420'] : ['#DDE5F0', '#7F93AD'];
  return picture(
    64,
    60,
    shade('mark', light, strong),
    shape(
      'M8 16l14 12L32 6l10 22 14-12-6 34q-18 6-36 0z',
      'url(#mark)',
      `stroke="${strong}" stroke-width="3" stroke-linejoin="round"`,
    ),
    circle(32, 36, 5, '#fff'),
  );
}

/** Behind the white name of a topic. */
export function drawTopicGround(name: string) {
  const { middle, strong, dark } = palette(name);
  return picture(
    750,
    400,
    shade('ground', strong, dark, 'x2="1" y2="1"'),
    box(0, 0, 750, 400, 0, 'url(#ground)'),
    shape('M0 300q140-90 320-30t430-60v190H0z', middle, 'opacity=".25"'),
    shape('M0 350q200-70 400-10t350-40v100H0z', middle, 'opacity=".25"'),
    `<g opacity=".22">${lines(iconOf(name), 480, 70, 250, '#fff', 1.4)}</g>`,
  );
}

/** The application's own mark. */
export const drawMark = () =>
  picture(
    256,
    256,
    shade('mark', '#2BD0F2', '#0A9DD6', 'x2="1" y2="1"'),
    box(0, 0, 256, 256, 0, 'url(#mark)'),
    stroke('M80 64v128M176 64v128M80 128h28l16-28 20 52 12-24h20', '#fff', 20),
  );
