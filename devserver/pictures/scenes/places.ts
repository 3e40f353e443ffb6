import { at, box, chances, circle, moved, pick, repeat, shade, shape, spark, stroke } from '../brush';
import { type Appearance, drawPerson } from '../portraits';
import type { Scene } from './body';

const tree = (x: number, y: number, size: number, leaf: string, trunk: string) =>
  box(x - size * 0.06, y - size * 0.4, size * 0.12, size * 0.4, 2, trunk) +
  circle(x, y - size * 0.66, size * 0.34, leaf) +
  circle(x - size * 0.2, y - size * 0.46, size * 0.22, leaf) +
  circle(x + size * 0.2, y - size * 0.46, size * 0.22, leaf);

const windows = (x: number, y: number, columns: number, rows: number, colour: (index: number) => string) =>
  repeat(columns * rows, (index) =>
    box(x + (index % columns) * 22, y + Math.floor(index / columns) * 24, 12, 14, 2, colour(index)),
  );

const GREEN = '#7CC6A0';

export const hospital: Scene = (colours, name) => {
  const chance = chances(name);
  const lit = () => (chance() < 0.2 ? '#FFE2A0' : colours.light);
  return (
    shade('sky', colours.light, '#fff') +
    box(0, 0, 400, 300, 0, 'url(#sky)') +
    circle(70 + chance() * 60, 62, 26, '#FFD27A') +
    repeat(2, (index) =>
      shape(`M${210 + index * 96} ${52 + index * 30}h56a13 13 0 0 0-14-12 19 19 0 0 0-34-4 12 12 0 0 0-8 16z`, '#fff'),
    ) +
    box(46, 150, 90, 110, 4, colours.middle) +
    windows(58, 164, 3, 3, lit) +
    box(264, 136, 96, 124, 4, colours.middle) +
    windows(278, 150, 3, 4, lit) +
    box(126, 92, 148, 168, 6, '#fff') +
    box(126, 92, 148, 10, 3, colours.strong) +
    windows(142, 152, 6, 3, lit) +
    circle(200, 126, 17, colours.strong) +
    stroke('M200 117v18M191 126h18', '#fff', 5) +
    box(182, 224, 36, 36, 3, colours.dark, 'opacity=".85"') +
    stroke('M200 226v34', '#fff', 2, 'opacity=".6"') +
    box(0, 258, 400, 42, 0, colours.middle, 'opacity=".55"') +
    box(0, 276, 400, 24, 0, '#fff', 'opacity=".35"') +
    tree(34, 264, 62, GREEN, '#9A7A5A') +
    tree(238, 266, 44, GREEN, '#9A7A5A') +
    tree(376, 266, 70, '#5FB38A', '#9A7A5A')
  );
};

export const night: Scene = (colours, name) => {
  const chance = chances(name);
  const one = 4 + Math.floor(chance() * 9);
  return (
    shade('sky', '#14233B', '#3C5C86') +
    box(0, 0, 400, 300, 0, 'url(#sky)') +
    repeat(28, () => circle(chance() * 400, chance() * 150, 0.8 + chance() * 1.4, '#fff', 'opacity=".8"')) +
    circle(318, 62, 28, '#FFE9B8') +
    circle(306, 54, 25, '#1E3250') +
    repeat(8, (index) => box(index * 54 - 8, 176 + chance() * 40, 48, 140, 3, '#1B2D48')) +
    box(110, 104, 180, 200, 6, '#23395A') +
    windows(130, 124, 7, 6, (index) => (index === one || index === one + 15 ? '#FFD27A' : '#35507A')) +
    circle(130 + (one % 7) * 22 + 6, 131 + Math.floor(one / 7) * 24, 26, '#FFD27A', 'opacity=".16"') +
    circle(200, 92, 13, colours.strong) +
    stroke('M200 85v14M193 92h14', '#fff', 4) +
    box(0, 280, 400, 20, 0, '#122036')
  );
};

export const ward: Scene = (colours) =>
  box(0, 0, 400, 300, 0, colours.paper) +
  box(0, 232, 400, 68, 0, colours.light) +
  box(38, 40, 128, 116, 6, '#fff') +
  shade('view', '#CFEFFA', '#F3FBE9') +
  box(47, 49, 110, 98, 3, 'url(#view)') +
  circle(126, 74, 11, '#FFD27A') +
  shape('M47 147v-26q26-22 52-4t58-8v38z', GREEN, 'opacity=".7"') +
  stroke('M102 49v98M47 98h110', '#fff', 5) +
  stroke('M222 34v198M206 34h32', '#A9BDC9', 5) +
  shape('M226 44h22v34q-11 12-22 0z', colours.middle, 'opacity=".85"') +
  stroke('M237 84v30q0 20 26 26', colours.middle, 3) +
  box(196, 176, 186, 26, 8, '#fff') +
  box(190, 198, 198, 14, 5, '#9FB5C4') +
  box(374, 132, 12, 100, 5, '#9FB5C4') +
  stroke('M204 212v32M372 212v32', '#8BA2B2', 7) +
  box(318, 156, 52, 26, 11, '#fff') +
  shape('M196 202v-24q0-14 16-14h82q18 0 18 18v20z', colours.strong) +
  shape('M286 166q22-2 26 14l-26 2z', '#fff', 'opacity=".4"') +
  box(70, 214, 60, 42, 5, '#E9C79E') +
  shape('M92 214q-22-18-10-46 18 14 18 46zM106 214q-2-34 22-48 6 30-14 48z', '#5FB38A') +
  box(84, 196, 32, 20, 4, '#fff');

const look = (name: string, clothes: Appearance['clothes'] = 'coat'): Appearance => ({
  isWoman: chances(name)() < 0.5,
  isSenior: chances(`${name} age`)() < 0.2,
  country: pick(['China', 'USA'], `${name} home`),
  clothes,
});

export const team: Scene = (colours, name) =>
  shade('wall', colours.light, colours.paper) +
  box(0, 0, 400, 300, 0, 'url(#wall)') +
  repeat(3, (index) => box(30 + index * 124, 26, 96, 112, 5, '#fff', 'opacity=".55"')) +
  at(6, 92, 2.1, drawPerson(`${name} 1`, look(`${name} 1`))) +
  at(186, 92, 2.1, drawPerson(`${name} 2`, look(`${name} 2`, 'scrubs'))) +
  at(88, 66, 2.36, drawPerson(`${name} 3`, look(`${name} 3`)));

export const lecture: Scene = (colours, name) => {
  const chance = chances(name);
  const bars = Array.from({ length: 5 }, () => 20 + chance() * 50);
  return (
    shade('hall', '#24384F', '#16263A') +
    box(0, 0, 400, 300, 0, 'url(#hall)') +
    box(66, 24, 250, 148, 6, '#fff') +
    box(84, 42, 96, 10, 5, colours.strong) +
    box(84, 60, 66, 7, 3, colours.light) +
    box(84, 74, 78, 7, 3, colours.light) +
    box(84, 88, 54, 7, 3, colours.light) +
    bars
      .map((height, index) =>
        box(196 + index * 21, 150 - height, 13, height, 3, index === 3 ? colours.strong : colours.middle),
      )
      .join('') +
    stroke('M190 152h112', colours.light, 3) +
    shape('M66 24L0 300h400L316 24z', '#fff', 'opacity=".05"') +
    box(338, 122, 34, 66, 5, '#8C6A4A') +
    at(322, 58, 0.68, drawPerson(`${name} speaker`, look(`${name} speaker`, 'jacket'))) +
    repeat(2, (row) =>
      repeat(8, (index) => {
        const x = 14 + index * 56 + (row ? 0 : 28) - 12;
        const y = 214 + row * 44;
        const tone = row ? '#0E1A29' : '#1B2D43';
        return circle(x, y, 17, tone) + shape(`M${x - 30} ${y + 60}q0-42 30-42t30 42z`, tone);
      }),
    )
  );
};

export const walk: Scene = (colours, name) => {
  const chance = chances(name);
  const walker = (x: number, size: number, shirt: string, isLeft: boolean) =>
    moved(
      `translate(${x} 226) scale(${isLeft ? -size : size} ${size})`,
      stroke('M0-34l-9 18-7 16M0-34l8 17 9 15', '#2F4257', 6.5),
      stroke('M0-62v26', shirt, 15),
      stroke('M-2-60l-12 14 6 10M3-60l11 12 9-5', shirt, 5.5),
      circle(0, -80, 8.5, '#F3C49E'),
      shape('M-9-80a9 9 0 0 1 18-3q-8 1-12-3-2 5-6 6z', '#3A2C28'),
    );
  return (
    shade('sky', colours.light, '#fff') +
    box(0, 0, 400, 300, 0, 'url(#sky)') +
    circle(90 + chance() * 220, 74, 30, '#FFD27A') +
    shape('M0 190q70-70 150-36t120-22 130 30v140H0z', colours.middle, 'opacity=".5"') +
    shape('M0 214q90-40 200-12t200-14v112H0z', GREEN) +
    shape('M150 300q30-60 96-74t154 6v20q-110-12-150 8t-40 40z', '#FFF6E4') +
    tree(52, 226, 96, '#5FB38A', '#8E6E50') +
    tree(352, 212, 72, '#5FB38A', '#8E6E50') +
    walker(214, 1, colours.strong, false) +
    walker(262, 0.9, '#F5845A', false)
  );
};

export const kitchen: Scene = (colours) =>
  box(0, 0, 400, 300, 0, colours.paper) +
  circle(200, 156, 122, '#fff') +
  circle(200, 156, 98, colours.light, 'opacity=".55"') +
  shape('M200 156V70a86 86 0 0 1 74 129z', '#7CC6A0') +
  shape('M200 156l74 43a86 86 0 0 1-148 0z', '#F9CC66') +
  shape('M200 156l-74 43a86 86 0 0 1 74-129z', '#F5845A', 'opacity=".85"') +
  circle(232, 116, 13, '#5FB38A') +
  circle(252, 142, 10, '#A6DDBB') +
  repeat(5, (index) => circle(164 + index * 18, 206 + (index % 2) * 12, 6, '#fff', 'opacity=".7"')) +
  stroke('M152 128q18-8 26 8M140 154q16-4 22 8', '#fff', 5, 'opacity=".7"') +
  stroke('M42 76v46M54 76v46M30 76v46M42 120v112M30 120q12 14 24 0', colours.dark, 6, 'opacity=".75"') +
  shape('M354 72q24 34 14 88h-14zM354 156h9v74q-4.5 6-9 0z', colours.dark, 'opacity=".75"') +
  spark(330, 40, 9, colours.middle);
