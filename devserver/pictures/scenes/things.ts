import { at, box, chances, circle, moved, pick, repeat, shade, shape, spark, stroke } from '../brush';
import { drawPerson } from '../portraits';
import type { Scene } from './body';

const table = (colours: { light: string; paper: string }, edge = 214) =>
  box(0, 0, 400, 300, 0, colours.paper) + box(0, edge, 400, 300 - edge, 0, colours.light);

export const desk: Scene = (colours, name) => {
  const chance = chances(name);
  return (
    shade('wood', '#F7E6D0', '#EBD0AE', 'x2="1" y2="1"') +
    box(0, 0, 400, 300, 0, 'url(#wood)') +
    moved(
      `rotate(${-8 + chance() * 8} 190 150)`,
      box(86, 54, 190, 204, 10, '#000', 'opacity=".07"'),
      box(80, 46, 190, 204, 10, '#fff'),
      box(80, 46, 26, 204, 8, colours.strong),
      repeat(7, (index) =>
        box(122, 76 + index * 22, 60 + chance() * 76, 7, 3.5, index ? colours.light : colours.middle),
      ),
      stroke('M124 214l16 0 8-14 12 26 10-18 8 6h30', colours.strong, 4.5),
    ) +
    moved('rotate(28 300 190)', box(292, 120, 13, 118, 5, colours.dark), shape('M292 236h13l-6.5 18z', '#F9CC66')) +
    circle(336, 78, 42, '#000', 'opacity=".06"') +
    circle(332, 72, 40, '#fff') +
    circle(332, 72, 30, '#A8693F') +
    stroke('M318 64q8-8 16-4', '#C98A5C', 4) +
    stroke('M370 62q20 2 14 20-4 10-18 8', '#fff', 8) +
    shape('M24 262q-8-44 20-62 16 34-4 62z', '#5FB38A') +
    shape('M34 266q2-40 40-46 2 34-26 48z', GREEN)
  );
};
const GREEN = '#7CC6A0';

export const stethoscope: Scene = (colours) =>
  shade('cloth', colours.light, colours.paper, 'x2="1" y2="1"') +
  box(0, 0, 400, 300, 0, 'url(#cloth)') +
  stroke('M104 40q-34 8-28 60c6 48 30 66 62 66s56-18 62-66q6-52-28-60', colours.dark, 11) +
  stroke('M104 40l16-4M172 40l-16-4', '#8FA3B1', 10) +
  stroke('M138 166v28c0 46 40 66 80 62 48-4 72-34 72-84', colours.dark, 11) +
  circle(290, 138, 42, '#C8D5DD') +
  circle(290, 138, 31, '#fff') +
  circle(290, 138, 20, colours.strong) +
  stroke('M278 130q6-9 15-6', '#fff', 4) +
  at(330, 232, 0.34, shape('M0 70C-62 28-78-8-58-36-40-60-12-52 0-30 12-52 40-60 58-36 78-8 62 28 0 70z', '#F5845A')) +
  spark(44, 232, 12, colours.middle) +
  spark(352, 52, 9, colours.middle);

export const microscope: Scene = (colours) =>
  table(colours, 236) +
  circle(196, 140, 112, '#fff', 'opacity=".6"') +
  box(122, 232, 156, 18, 8, colours.dark) +
  stroke('M222 96c56 8 74 66 40 112-8 10-18 18-28 24', colours.dark, 19) +
  box(136, 186, 84, 11, 5, colours.dark) +
  box(154, 179, 50, 7, 3, colours.middle) +
  moved(
    'rotate(-18 196 100)',
    box(178, 40, 38, 84, 9, colours.strong),
    box(184, 20, 26, 24, 6, colours.dark),
    box(186, 122, 22, 26, 5, '#9FB5C4'),
    box(178, 64, 38, 9, 0, '#fff', 'opacity=".5"'),
  ) +
  circle(258, 148, 14, colours.middle) +
  at(
    62,
    176,
    1,
    shape('M-10-44h20v26L30 44q4 14-12 14h-36q-16 0-12-14L-10-18z', '#fff', 'opacity=".9"'),
    shape('M-20 16h40l10 28q4 14-12 14h-36q-16 0-12-14z', colours.strong, 'opacity=".8"'),
    circle(-4, 32, 4, '#fff'),
    circle(8, 40, 3, '#fff'),
  ) +
  at(
    344,
    190,
    1,
    box(-11, -56, 22, 98, 11, '#fff', 'opacity=".9"'),
    shape('M-11-8h22v40a11 11 0 0 1-22 0z', '#F5845A', 'opacity=".8"'),
    box(-16, -60, 32, 8, 4, colours.middle),
  );

export const chart: Scene = (colours, name) => {
  const chance = chances(name);
  const points = Array.from({ length: 7 }, (_, index) => [70 + index * 43, 176 - index * 13 - chance() * 34] as const);
  const line = `M${points.map(([x, y]) => `${x} ${y.toFixed(0)}`).join('L')}`;
  return (
    box(0, 0, 400, 300, 0, colours.light) +
    box(34, 34, 340, 240, 14, '#000', 'opacity=".06"') +
    box(28, 26, 340, 240, 14, '#fff') +
    box(50, 46, 110, 11, 5, colours.dark, 'opacity=".8"') +
    box(50, 64, 70, 7, 3, colours.light) +
    repeat(4, (index) => stroke(`M50 ${104 + index * 36}h296`, '#EDF2F5', 2)) +
    shape(`${line}V212H70z`, colours.light, 'opacity=".7"') +
    stroke(line, colours.strong, 6) +
    points.map(([x, y]) => circle(x, y, 6, '#fff') + circle(x, y, 3.6, colours.strong)).join('') +
    repeat(7, (index) => box(60 + index * 43, 226, 20, 6, 3, colours.light)) +
    box(276, 42, 70, 20, 10, colours.strong) +
    box(290, 49, 42, 6, 3, '#fff')
  );
};

export const medicine: Scene = (colours, name) => {
  const chance = chances(name);
  return (
    table(colours, 222) +
    box(30, 92, 340, 10, 4, '#E3C29A') +
    box(52, 40, 40, 52, 5, colours.middle) +
    box(100, 52, 54, 40, 5, '#fff') +
    stroke('M127 62v20M117 72h20', colours.strong, 5) +
    box(262, 34, 30, 58, 5, '#F5845A', 'opacity=".8"') +
    box(300, 46, 44, 46, 5, '#fff') +
    box(300, 58, 44, 12, 0, colours.middle) +
    box(92, 146, 82, 104, 13, colours.strong) +
    box(86, 126, 94, 26, 7, '#fff') +
    repeat(6, (index) => stroke(`M${98 + index * 14} 133v12`, colours.light, 3)) +
    box(92, 174, 82, 50, 0, '#fff') +
    box(104, 186, 44, 7, 3, colours.strong) +
    box(104, 200, 58, 6, 3, colours.light) +
    repeat(4, () => {
      const [x, y, turn] = [206 + chance() * 120, 208 + chance() * 46, chance() * 180];
      return moved(
        `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})`,
        box(-21, -9, 42, 18, 9, '#fff'),
        shape('M0-9h12a9 9 0 0 1 0 18H0z', pick(['#F5845A', colours.strong], `${turn}`)),
      );
    }) +
    shape('M330 222q-22-42 6-78 26 32 6 78z', '#5FB38A') +
    shape('M340 222q2-40 36-54 4 34-24 54z', GREEN)
  );
};

export const phone: Scene = (colours, name) =>
  shade('room', colours.light, colours.paper, 'x2="1" y2="1"') +
  box(0, 0, 400, 300, 0, 'url(#room)') +
  circle(200, 150, 126, '#fff', 'opacity=".5"') +
  box(134, 16, 136, 300, 22, '#22344A') +
  `<clipPath id="screen"><rect x="142" y="26" width="120" height="290" rx="15"/></clipPath>` +
  `<g clip-path="url(#screen)">${box(142, 26, 120, 290, 0, colours.middle)}${at(128, 92, 1.5, drawPerson(name, { isWoman: chances(name)() < 0.5, isSenior: false, clothes: 'coat' }))}</g>` +
  box(142, 236, 120, 90, 0, '#fff', 'opacity=".92"') +
  circle(202, 266, 17, '#F5845A') +
  stroke('M194 268q8-7 16 0', '#fff', 5) +
  shape('M30 74h78q12 0 12 12v24q0 12-12 12H58l-18 16v-16H30q-12 0-12-12V86q0-12 12-12z', '#fff') +
  box(34, 90, 62, 7, 3, colours.middle) +
  box(34, 104, 40, 7, 3, colours.light) +
  shape('M300 150h74q12 0 12 12v24q0 12-12 12h-8v16l-18-16h-48q-12 0-12-12v-24q0-12 12-12z', colours.strong) +
  box(304, 166, 58, 7, 3, '#fff') +
  box(304, 180, 36, 7, 3, '#fff', 'opacity=".7"');

export const books: Scene = (colours, name) => {
  const tones = [colours.strong, '#F5845A', colours.dark, '#F9CC66', colours.middle, '#5FB38A'];
  const chance = chances(name);
  return (
    table(colours, 232) +
    circle(208, 134, 112, '#fff', 'opacity=".6"') +
    repeat(4, (index) => {
      const [x, y, width] = [92 + chance() * 22, 208 - index * 29, 186 - index * 10];
      return (
        box(x, y, width, 27, 5, tones[index]) +
        box(x + width - 32, y + 4, 32, 19, 2, '#fff', 'opacity=".85"') +
        box(x + 16, y + 10, 46, 6, 3, '#fff', 'opacity=".6"')
      );
    }) +
    shape('M196 42l78 32-78 32-78-32z', colours.dark) +
    shape('M150 88v26q46 26 92 0V88l-46 19z', colours.dark, 'opacity=".85"') +
    stroke('M266 76v34', '#F9CC66', 4) +
    circle(266, 114, 6, '#F9CC66') +
    shape('M326 232q-24-46 2-88 30 36 10 88zM338 232q0-44 38-62 4 38-26 62z', '#5FB38A') +
    box(316, 222, 44, 34, 6, '#fff')
  );
};

export const calendar: Scene = (colours, name) => {
  const day = Math.floor(chances(name)() * 20) + 3;
  return (
    shade('wall', colours.light, colours.paper, 'x2="1" y2="1"') +
    box(0, 0, 400, 300, 0, 'url(#wall)') +
    box(84, 52, 240, 210, 16, '#000', 'opacity=".06"') +
    box(78, 44, 240, 210, 16, '#fff') +
    shape('M94 44h208q16 0 16 16v34H78V60q0-16 16-16z', colours.strong) +
    repeat(2, (index) => stroke(`M${136 + index * 124} 30v28`, colours.dark, 9)) +
    box(158, 70, 80, 9, 4, '#fff', 'opacity=".85"') +
    repeat(28, (index) => {
      const [x, y] = [108 + (index % 7) * 30, 122 + Math.floor(index / 7) * 32];
      return index === day
        ? circle(x, y, 13, '#F5845A') + stroke(`M${x - 5} ${y}l4 4 7-8`, '#fff', 3.5)
        : circle(x, y, 5, index < day ? colours.middle : colours.light);
    }) +
    spark(44, 90, 12, colours.middle) +
    spark(356, 216, 10, colours.middle)
  );
};
