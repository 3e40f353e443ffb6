import { renderSVG } from 'uqr';
import { box, chances, palettes, picture, pick, repeat, stroke } from './brush';

/** The code that a patient scans to come to a doctor. */
export const drawRegistrationCode = (file: string) =>
  renderSVG(`https://halvora.example/care/register/${file.replace(/\.\w+$/, '')}`, { ecc: 'M' }).replace(
    '<svg ',
    '<svg width="440" height="440" ',
  );

/** A sheet from a laboratory as a patient photographs it: a curve, and values that nobody can read from afar. */
export function drawRecordSheet(name: string) {
  const { light, middle, strong } = pick(palettes, name);
  const chance = chances(name);
  const beat = () => {
    const height = Math.round(20 + chance() * 50);
    return `h24l7 ${-height}l7 ${height}`;
  };
  return picture(
    600,
    800,
    box(0, 0, 600, 800, 0, '#DAD6CE'),
    box(40, 36, 520, 728, 4, '#FFFFFF'),
    box(72, 72, 190, 18, 9, strong),
    box(72, 104, 120, 10, 5, middle),
    box(72, 146, 456, 170, 6, light),
    stroke(`M88 260${repeat(11, beat)}`, strong, 4),
    repeat(11, (row) => {
      const y = 350 + row * 34;
      return (
        box(72, y, 110 + chance() * 70, 10, 5, '#B9BEC9') +
        box(300, y, 40 + chance() * 24, 10, 5, chance() > 0.8 ? '#E0604C' : '#8A909E') +
        box(420, y, 84, 10, 5, '#DDE0E7')
      );
    }),
  );
}
