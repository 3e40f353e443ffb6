import { box, chances, circle, pick, picture, shape, stroke } from './brush';

/** What can be seen of a member. */
export interface Appearance {
  isWoman: boolean;
  isSenior: boolean;
  /** Chooses among the looks that are frequent there. */
  country?: string;
  clothes: 'coat' | 'scrubs' | 'jacket';
}

const SKINS = {
  China: ['#FBD9C0', '#F6CFB0', '#F3C49E'],
  USA: ['#FBD9C0', '#F3C49E', '#DDA174', '#B0714A', '#7F4B2E'],
};
const FAIR_SKINS = new Set(['#FBD9C0', '#F3C49E']);
const FAIR_HAIRS = ['#4A3228', '#A5532A', '#D9A441', '#2B2A33'];
const DARK_HAIRS = ['#2B2A33', '#2B2A33', '#3A2C28'];
const GREY = '#B4B9C4';
const GROUNDS = ['#D6F1F8', '#E1E7FC', '#FBE8D3', '#DAF2E6', '#E9E2F8', '#FBE1E1', '#E6F3D8', '#FFF0CF'];
const FABRICS = ['#2CAFBB', '#5179C1', '#1D9C8B', '#6888F2', '#0BA2BF', '#C96F5A', '#7A8CA6', '#8A67CC'];

type Style = [back: (hair: string) => string, front: string];
const FRINGE = 'M32 44c-1-14 7-22 18-22s19 8 18 22c-7-2-13-6-17-12-4 6-11 10-19 12z';
const PARTING = 'M32 43c-3-14 5-24 19-24 12 0 19 9 17 24-3-2-5-6-5-10-8 3-17 2-24-2-3 3-5 7-7 12z';
const nothing = () => '';

const womensHair: Style[] = [
  [(hair) => shape('M27 76V42c0-14 9-23 23-23s23 9 23 23v34c-4 2-9 2-12 0H39c-3 2-8 2-12 0z', hair), FRINGE],
  [
    (hair) => shape('M28 60V42c0-14 9-22 22-22s22 8 22 22v18c-3 4-8 5-11 4H39c-3 1-8 0-11-4z', hair),
    'M32 46c-2-15 6-25 18-25s20 10 18 25l-3-8H35z',
  ],
  [(hair) => circle(50, 16, 8, hair), FRINGE],
  [(hair) => shape('M64 28c12-2 17 7 14 19-1 7 1 12-3 15-6-3-8-10-7-17z', hair), PARTING],
  [
    (hair) =>
      shape('M27 66c-1-8 0-15 0-24 0-14 10-23 23-23s23 9 23 23c0 9 3 16-1 25-4 3-8 1-10-2H38c-3 3-8 4-11 1z', hair),
    PARTING,
  ],
];
const mensHair: Style[] = [
  [nothing, PARTING],
  [nothing, 'M32.5 41c-1-13 6-20 17.5-20s18.5 7 17.5 20c-2-5-3-8-5-10h-25c-2 2-3 5-5 10z'],
  [nothing, 'M32 43c-2-8-1-14 3-17 2-6 9-9 16-8 10 0 18 7 17 17l-1 8c-2-4-3-7-4-10-9 0-18-1-24-5-4 4-5 9-7 15z'],
  [nothing, 'M32 42c-2-12 3-19 9-21 8-4 20-2 24 5 3 4 4 10 3 16-2-4-3-7-4-9-4 1-7 0-9-3-4 4-12 5-17 4-3 2-5 4-6 8z'],
];
const BEARD = 'M33 46c1 5 3 7 6 7 4-3 18-3 22 0 3 0 5-2 6-7v3c0 10-7 17-17 17s-17-7-17-17z';
const GLASSES = 'M48.5 46a5 5 0 1 0-10 0 5 5 0 0 0 10 0M61.5 46a5 5 0 1 0-10 0 5 5 0 0 0 10 0M48.5 45h3';
const SHOULDERS = 'M13 100c0-17 11-27 26-30h22c15 3 26 13 26 30z';

function clothes(kind: Appearance['clothes'], fabric: string) {
  if (kind === 'scrubs') return shape(SHOULDERS, fabric) + shape('M40 70l10 15 10-15z', '#fff', 'fill-opacity=".35"');
  if (kind === 'jacket') {
    return (
      shape(SHOULDERS, '#3D4E66') +
      shape('M41 70l9 30 9-30z', '#fff') +
      shape('M48 76h4l1 4 2 20H45l2-20z', fabric) +
      stroke('M40 70l3 14 7 16 7-16 3-14', '#2E3C50', 1.6)
    );
  }
  return (
    shape(SHOULDERS, '#fff') +
    shape('M41 70l9 30 9-30z', fabric) +
    stroke('M39 70l4 14 7 16 7-16 4-14', '#D5DEE8', 1.6) +
    stroke('M37 71c-3 8 0 14 6 15M63 71c2 5 2 8 1 12', '#4B5D70', 2.2) +
    circle(63.5, 86, 3.2, '#4B5D70') +
    circle(44, 86.5, 1.8, '#4B5D70')
  );
}

/** Head and shoulders, without a ground, in a square of 100. */
export function drawPerson(name: string, { isWoman, isSenior, country, clothes: kind }: Appearance) {
  const chance = chances(name);
  const region = country === 'USA' ? 'USA' : 'China';
  const skin = pick(SKINS[region], `${name} skin`);
  const isFair = region === 'USA' && FAIR_SKINS.has(skin);
  const hair = isSenior && !isWoman ? GREY : pick(isFair ? FAIR_HAIRS : DARK_HAIRS, `${name} hair`);
  const [back, front] = pick(isWoman ? womensHair : mensHair, `${name} style`);
  const isBearded = !isWoman && chance() < (region === 'USA' ? 0.4 : 0.08);
  return (
    clothes(kind, pick(FABRICS, `${name} fabric`)) +
    back(hair) +
    box(43, 56, 14, 18, 6, skin) +
    box(43, 60, 14, 6, 0, '#000', 'fill-opacity=".08"') +
    circle(33, 46, 4, skin) +
    circle(67, 46, 4, skin) +
    box(33, 24, 34, 41, 17, skin) +
    (isBearded ? shape(BEARD, hair) : '') +
    shape(front, hair) +
    circle(43.5, 46, 1.9, '#3A2A25') +
    circle(56.5, 46, 1.9, '#3A2A25') +
    stroke('M45 55.5q5 4 10 0', isBearded ? '#fff' : '#B5523F', 1.8) +
    (chance() < 0.35 || isSenior ? stroke(GLASSES, '#3B4A5C', 1.5) : '')
  );
}

export const drawPortrait = (name: string, appearance: Appearance) =>
  picture(100, 100, box(0, 0, 100, 100, 0, pick(GROUNDS, `${name} ground`)), drawPerson(name, appearance));
