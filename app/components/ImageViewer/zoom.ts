interface Size {
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

/** How a picture lies behind its frame: enlarged, with its middle shifted from the middle of the frame. */
interface Zoom extends Point {
  scale: number;
}

export const UNZOOMED: Zoom = { scale: 1, x: 0, y: 0 };

/** How far a picture can be enlarged. A long one, such as a screenshot of a whole list, has to become wide enough to read. */
export const largestScale = (shown: Size, frame: Size) => Math.max(5, (2 * frame.width) / shown.width);

const limit = (value: number, most: number) => Math.min(most, Math.max(-most, value));

/** Enlarges around a point of the frame, which keeps its place. */
export function zoomAround({ scale, x, y }: Zoom, factor: number, point: Point, largest: number): Zoom {
  const enlarged = Math.min(largest, Math.max(1, scale * factor));
  const applied = enlarged / scale;
  return { scale: enlarged, x: point.x - (point.x - x) * applied, y: point.y - (point.y - y) * applied };
}

/** Lets no edge of the picture come into a frame that the picture can fill. */
export const keepFilled = ({ scale, x, y }: Zoom, picture: Size, frame: Size): Zoom => ({
  scale,
  x: limit(x, Math.max(0, (picture.width * scale - frame.width) / 2)),
  y: limit(y, Math.max(0, (picture.height * scale - frame.height) / 2)),
});

/** The size at which a picture just fits into a frame, or just fills it. */
export function fitted(picture: Size, frame: Size, fit: 'contain' | 'cover'): Size {
  const ratios = [frame.width / picture.width, frame.height / picture.height];
  const ratio = fit === 'contain' ? Math.min(...ratios) : Math.max(...ratios);
  return { width: picture.width * ratio, height: picture.height * ratio };
}

/** The part of the picture that the frame shows, in the picture's own pixels. `shown` is the picture's size unzoomed. */
export function seenPart({ scale, x, y }: Zoom, picture: Size, shown: Size, frame: Size) {
  const pixel = picture.width / (shown.width * scale);
  return {
    originX: ((shown.width * scale - frame.width) / 2 - x) * pixel,
    originY: ((shown.height * scale - frame.height) / 2 - y) * pixel,
    width: frame.width * pixel,
    height: frame.height * pixel,
  };
}
