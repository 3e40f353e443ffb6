import { fitted, keepFilled, largestScale, seenPart, UNZOOMED, zoomAround } from './zoom';

const frame = { width: 300, height: 300 };
const picture = { width: 800, height: 500 };

test('the point that is zoomed at keeps its place, within the limits', () => {
  const zoomed = zoomAround({ scale: 2, x: 10, y: 0 }, 1.5, { x: 50, y: -20 }, 5);
  expect(zoomed).toEqual({ scale: 3, x: -10, y: 10 });
  expect(zoomAround(UNZOOMED, 100, { x: 0, y: 0 }, 5).scale).toBe(5);
  expect(zoomAround(zoomed, 0, { x: 0, y: 0 }, 5).scale).toBe(1);
  const scaleOf = (height: number) => largestScale(fitted({ width: 100, height }, frame, 'contain'), frame);
  expect([50, 100, 2000].map(scaleOf)).toEqual([5, 5, 40]);
});

test('a picture that covers its frame never leaves a part of it empty, and what is seen can be cut out', () => {
  const shown = fitted(picture, frame, 'cover');
  expect(shown).toEqual({ width: 480, height: 300 });
  const moved = keepFilled({ scale: 1, x: 500, y: 40 }, shown, frame);
  expect(moved).toEqual({ scale: 1, x: 90, y: 0 });
  expect(seenPart(moved, picture, shown, frame)).toEqual({ originX: 0, originY: 0, width: 500, height: 500 });
  const enlarged = { scale: 2, x: 0, y: 150 };
  expect(seenPart(enlarged, picture, shown, frame)).toEqual({ originX: 275, originY: 0, width: 250, height: 250 });
});
