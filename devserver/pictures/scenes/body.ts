import { at, box, chances, circle, moved, type Palette, palettes, repeat, shade, shape, spark, stroke } from '../brush';

/** A scene fills a sheet of 400 by 300. The name makes two pictures of the same scene differ. */
export type Scene = (colours: Palette, name: string) => string;

const [teal, , , coral, , amber] = palettes;
/** Deep grounds look muddy in the warm colours. */
const cool = (colours: Palette) => (colours === coral || colours === amber ? teal : colours);

const sheet = (colours: Palette) =>
  shade('sheet', '#fff', colours.light, 'x2="1" y2="1"') + box(0, 0, 400, 300, 0, 'url(#sheet)');

const HEART = 'M0 70C-62 28-78-8-58-36-40-60-12-52 0-30 12-52 40-60 58-36 78-8 62 28 0 70z';

export const heart: Scene = (colours, name) => {
  const x = 170 + chances(name)() * 60;
  return (
    sheet(colours) +
    circle(x, 150, 118, colours.light, 'opacity=".7"') +
    circle(x, 150, 88, '#fff', 'opacity=".55"') +
    at(
      x,
      146,
      1.15,
      shape(HEART, colours.strong),
      shape('M-46-26c6-12 20-16 30-8', 'none', `stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".6"`),
    ) +
    stroke(`M0 158h${x - 76}l14-14 16 26 20-62 22 92 18-54 12 12H400`, '#fff', 7) +
    stroke(`M0 158h${x - 92}M${x + 84} 158H400`, colours.middle, 7) +
    spark(52, 64, 12, colours.middle) +
    spark(352, 232, 9, colours.middle)
  );
};

export const spine: Scene = (given, name) => {
  const colours = cool(given);
  const lean = chances(name)() * 26 - 13;
  const bend = (y: number) => 200 + Math.sin((y / 300) * Math.PI * 2) * 22 + (lean * (150 - y)) / 150;
  return (
    shade('film', colours.dark, '#0C2233', 'x2="1" y2="1"') +
    box(0, 0, 400, 300, 0, 'url(#film)') +
    shape('M96 300C70 210 78 90 120-10h160c42 100 50 220 24 310z', '#fff', 'opacity=".06"') +
    repeat(9, (index) => {
      const y = 18 + index * 34;
      const width = 44 + index * 3;
      const angle = Math.cos((y / 300) * Math.PI * 2) * -16;
      return moved(
        `translate(${bend(y).toFixed(1)} ${y}) rotate(${angle.toFixed(1)})`,
        stroke(`M${-width / 2 - 26} 4q16-10 26-2M${width / 2 + 26} 4q-16-10-26-2`, colours.light, 7, 'opacity=".35"'),
        box(-width / 2, -11, width, 21, 8, colours.light, 'opacity=".92"'),
        box(
          -width / 2 + 5,
          11.5,
          width - 10,
          8,
          4,
          index === 6 ? '#FF9A6B' : colours.middle,
          index === 6 ? '' : 'opacity=".75"',
        ),
      );
    }) +
    circle(bend(236), 238, 46, '#FF9A6B', 'opacity=".18"') +
    stroke('M24 30h26M24 30v26M376 270h-26M376 270v-26', '#fff', 3, 'opacity=".4"')
  );
};

export const joint: Scene = (colours) =>
  sheet(colours) +
  circle(200, 152, 112, '#fff', 'opacity=".6"') +
  shape('M168-10h64l6 104c22 6 30 26 20 44-8 14-30 16-58 12-28 4-50 2-58-12-10-18-2-38 20-44z', colours.middle) +
  shape('M146 146c18 8 36 8 54 4 18 4 36 4 54-4 4 8 2 16-4 20H150c-6-4-8-12-4-20z', '#fff', 'opacity=".85"') +
  shape('M146 182c-8 12 0 30 24 36l6 92h52l4-92c24-6 32-24 22-36z', colours.strong) +
  shape('M252 214c8 0 14 6 12 14l-10 82h-16l6-82c0-8 2-14 8-14z', colours.middle) +
  stroke('M150 174h102', '#fff', 6) +
  repeat(3, (index) =>
    stroke(
      `M${286 + index * 16} ${128 - index * 6}q14 40 0 ${74 + index * 10}`,
      colours.strong,
      5,
      `opacity="${0.5 - index * 0.14}"`,
    ),
  ) +
  spark(84, 92, 12, colours.middle) +
  spark(110, 232, 8, colours.middle);

export const lungs: Scene = (colours, name) => {
  const chance = chances(name);
  return (
    sheet(colours) +
    circle(200, 156, 124, '#fff', 'opacity=".55"') +
    shape(
      'M184 108c-10-34-48-28-70 18-20 42-26 96-14 110 14 16 72 2 82-22 8-20 8-74 2-106z',
      colours.strong,
      'opacity=".85"',
    ) +
    shape('M216 108c10-34 48-28 70 18 20 42 26 96 14 110-14 16-72 2-82-22-8-20-8-74-2-106z', colours.strong) +
    stroke(
      'M200 36v74M200 108c-4 22-20 28-34 38M200 108c4 22 20 28 34 38M166 146c-14 10-20 24-24 44M166 146c0 18-2 34-8 54M234 146c14 10 20 24 24 44M234 146c0 18 2 34 8 54',
      '#fff',
      7,
    ) +
    repeat(3, (index) => stroke(`M${194} ${48 + index * 16}h12`, colours.middle, 4)) +
    repeat(7, () => circle(40 + chance() * 320, 20 + chance() * 60, 3 + chance() * 6, colours.middle, 'opacity=".4"'))
  );
};

export const nerves: Scene = (given, name) => {
  const colours = cool(given);
  const chance = chances(name);
  const cells = Array.from({ length: 6 }, (_, index) => ({
    x: 50 + (index % 3) * 150 + (chance() - 0.5) * 60,
    y: 82 + Math.floor(index / 3) * 140 + (chance() - 0.5) * 50,
    size: 13 + chance() * 13,
  }));
  const link = (from: (typeof cells)[number], to: (typeof cells)[number]) =>
    `M${from.x.toFixed(0)} ${from.y.toFixed(0)}Q${((from.x + to.x) / 2 + (chance() - 0.5) * 70).toFixed(0)} ${((from.y + to.y) / 2 + (chance() - 0.5) * 70).toFixed(0)} ${to.x.toFixed(0)} ${to.y.toFixed(0)}`;
  const pairs = cells.flatMap((from, index) => cells.slice(index + 1).map((to) => [from, to] as const));
  const near = pairs.filter(([from, to]) => Math.hypot(from.x - to.x, from.y - to.y) < 215);
  return (
    shade('deep', colours.strong, colours.dark, 'x2="1" y2="1"') +
    box(0, 0, 400, 300, 0, 'url(#deep)') +
    near.map(([from, to]) => stroke(link(from, to), colours.light, 3.5, 'opacity=".5"')).join('') +
    cells
      .map(
        ({ x, y, size }) =>
          repeat(7, (index) => {
            const angle = index * 0.9 + x;
            const reach = size * 2.1;
            return stroke(
              `M${x.toFixed(0)} ${y.toFixed(0)}q${(Math.cos(angle) * reach * 0.5 + 5).toFixed(0)} ${(Math.sin(angle) * reach * 0.5).toFixed(0)} ${(Math.cos(angle) * reach).toFixed(0)} ${(Math.sin(angle) * reach).toFixed(0)}`,
              colours.light,
              4,
              'opacity=".85"',
            );
          }) +
          circle(x, y, size, '#fff') +
          circle(x, y, size * 0.45, colours.middle),
      )
      .join('') +
    repeat(4, () => circle(chance() * 400, chance() * 300, 4, '#FFD27A'))
  );
};

export const cells: Scene = (colours, name) => {
  const chance = chances(name);
  const spots = Array.from({ length: 26 }, (_, index) => ({
    x: (index % 6) * 76 + (Math.floor(index / 6) % 2) * 38 - 10 + chance() * 16,
    y: Math.floor(index / 6) * 68 + chance() * 16,
    size: 32 + chance() * 9,
  }));
  return (
    box(0, 0, 400, 300, 0, colours.light) +
    spots
      .map(
        ({ x, y, size }) =>
          circle(x, y, size, '#fff', 'opacity=".55"') +
          circle(x, y, size - 5, colours.middle, 'opacity=".45"') +
          circle(x + 4, y - 3, size * 0.36, colours.strong),
      )
      .join('') +
    shape(
      'M0 0h400v300H0zM200 20a130 130 0 1 0 0 260 130 130 0 0 0 0-260z',
      colours.dark,
      'fill-rule="evenodd" opacity=".5"',
    ) +
    circle(200, 150, 130, 'none', 'stroke="#fff" stroke-width="6" opacity=".85"')
  );
};

export const ultrasound: Scene = (colours, name) => {
  const chance = chances(name);
  const layer = (radius: number, width: number, opacity: number) =>
    stroke(
      `M${200 - radius * 0.72} ${-34 + radius * 0.72}A${radius} ${radius} 0 0 0 ${200 + radius * 0.72} ${-34 + radius * 0.72}`,
      '#E8F6FA',
      width,
      `opacity="${opacity}"`,
    );
  const x = 176 + chance() * 50;
  return (
    box(0, 0, 400, 300, 0, '#0B141B') +
    `<clipPath id="fan"><path d="M172 2L30 214Q200 332 370 214L228 2z"/></clipPath>` +
    `<g clip-path="url(#fan)">` +
    box(0, 0, 400, 300, 0, '#1B2B35') +
    repeat(12, (index) => layer(70 + index * 21 + chance() * 8, 3 + chance() * 9, 0.1 + chance() * 0.24)) +
    repeat(90, () =>
      circle(
        40 + chance() * 320,
        20 + chance() * 260,
        1 + chance() * 2.2,
        '#fff',
        `opacity="${(0.06 + chance() * 0.22).toFixed(2)}"`,
      ),
    ) +
    `<ellipse cx="${x}" cy="168" rx="34" ry="20" fill="#0B141B"/><ellipse cx="${x}" cy="168" rx="34" ry="20" fill="${colours.strong}" opacity=".5"/>` +
    repeat(7, (index) =>
      circle(x - 20 + (index % 4) * 13, 162 + Math.floor(index / 4) * 12, 4.4, '#E8F6FA', 'opacity=".75"'),
    ) +
    stroke(`M52 82L${x - 34} 156`, '#fff', 3.5, 'opacity=".95"') +
    '</g>' +
    repeat(7, (index) => stroke(`M384 ${40 + index * 34}h-${index % 2 ? 8 : 14}`, '#8FA7B3', 2.5)) +
    box(18, 18, 46, 8, 4, colours.strong) +
    box(18, 32, 30, 6, 3, '#4B606C')
  );
};

export const film: Scene = (colours) =>
  shade('board', '#28384A', '#101A26') +
  box(0, 0, 400, 300, 0, 'url(#board)') +
  box(62, 18, 276, 264, 10, '#0B121A') +
  `<g opacity=".9">` +
  repeat(10, (index) => box(191, 42 + index * 21, 18, 14, 4, '#D9EEF5')) +
  repeat(6, (index) => {
    const y = 74 + index * 25;
    const reach = 62 + Math.min(index, 3) * 13;
    return stroke(
      `M194 ${y - 10}C${190 - reach * 0.5} ${y - 26} ${200 - reach} ${y - 8} ${196 - reach} ${y + 30}M206 ${y - 10}C${210 + reach * 0.5} ${y - 26} ${200 + reach} ${y - 8} ${204 + reach} ${y + 30}`,
      '#C5E3EE',
      7,
      `opacity="${0.75 - index * 0.06}"`,
    );
  }) +
  stroke('M190 52C160 42 126 46 104 62M210 52c30-10 64-6 86 10', '#E3F4FA', 9) +
  shape('M206 158c26-10 50 8 50 36 0 22-22 32-50 26z', '#fff', 'opacity=".28"') +
  '</g>' +
  box(78, 34, 30, 6, 3, colours.strong) +
  box(292, 34, 30, 6, 3, '#4B606C');

export const helix: Scene = (colours, name) => {
  const phase = chances(name)() * 3;
  const wave = (x: number, side: number) => 150 + side * Math.sin(x / 46 + phase) * 62;
  const path = (side: number) =>
    `M${Array.from({ length: 45 }, (_, index) => `${index * 10 - 20} ${wave(index * 10 - 20, side).toFixed(1)}`).join('L')}`;
  return (
    sheet(colours) +
    moved(
      'rotate(-14 200 150)',
      repeat(23, (index) => {
        const x = index * 19 - 12;
        return stroke(
          `M${x} ${wave(x, 1).toFixed(0)}V${wave(x, -1).toFixed(0)}`,
          index % 3 ? colours.middle : colours.strong,
          6,
          'opacity=".6"',
        );
      }),
      stroke(path(1), colours.strong, 13),
      stroke(path(-1), colours.dark, 13, 'opacity=".85"'),
    ) +
    circle(66, 60, 24, '#fff', 'opacity=".8"') +
    circle(340, 244, 34, '#fff', 'opacity=".7"') +
    spark(330, 60, 11, colours.middle)
  );
};
