interface Point {
  x: number;
  y: number;
}
interface PenPoint extends Point {
  /** How broad the pen draws there. */
  width: number;
}

const PEN = { finest: 2, broadest: 3 };
/** How many points are put between two touches, so that a quick stroke looks curved. */
const STEPS = 4;

const middle = (one: Point, other: Point) => ({ x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 });

/** A curve that passes the middle between each two touches, and ends where they end. */
function curveOf(touches: readonly Point[]): Point[] {
  const curve = [touches[0]];
  for (let place = 1; place < touches.length - 1; place += 1) {
    const [before, touch, after] = touches.slice(place - 1, place + 2);
    const [from, to] = [middle(before, touch), middle(touch, after)];
    for (let step = 1; step <= STEPS; step += 1) {
      const part = step / STEPS;
      const along = (axis: 'x' | 'y') =>
        (1 - part) ** 2 * from[axis] + 2 * part * (1 - part) * touch[axis] + part ** 2 * to[axis];
      curve.push({ x: along('x'), y: along('y') });
    }
  }
  return touches.length > 1 ? [...curve, touches[touches.length - 1]] : curve;
}

/** The quicker the pen moves, the finer it draws. */
function withWidths(curve: readonly Point[]): PenPoint[] {
  let width = PEN.broadest;
  return curve.map((point, place) => {
    const { x, y } = curve[place - 1] ?? point;
    const wanted = Math.max(PEN.finest, PEN.broadest - Math.hypot(point.x - x, point.y - y) / 8);
    width += (wanted - width) / 4;
    return { ...point, width };
  });
}

const written = (value: number) => Math.round(value * 10) / 10;
const at = (x: number, y: number) => `${written(x)} ${written(y)}`;

/**
 * The outline of a stroke as a path: a dot at each point and a beam to the next one. All parts are drawn in the same
 * direction, or they would cut holes into each other.
 */
export function pathOfStroke(touches: readonly Point[]) {
  const points = withWidths(curveOf(touches));
  return points
    .map(({ x, y, width }, place) => {
      const radius = width / 2;
      const dot = `M${at(x - radius, y)}a${at(radius, radius)} 0 1 1 ${at(width, 0)}a${at(radius, radius)} 0 1 1 ${at(-width, 0)}Z`;
      const next = points[place + 1];
      const length = next && Math.hypot(next.x - x, next.y - y);
      if (!length) return dot;
      const [across, down] = [(y - next.y) / length / 2, (next.x - x) / length / 2];
      const corners = [
        at(x - across * width, y - down * width),
        at(next.x - across * next.width, next.y - down * next.width),
        at(next.x + across * next.width, next.y + down * next.width),
        at(x + across * width, y + down * width),
      ];
      return `${dot}M${corners.join('L')}Z`;
    })
    .join('');
}
