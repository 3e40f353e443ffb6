interface PlacedWord {
  text: string;
  size: number;
  /** The middle of the word, from the middle of the cloud. */
  x: number;
  y: number;
  isTurned: boolean;
  isBold: boolean;
}

export const CLOUD = { width: 326, height: 205 };
const PADDING = 5;
const SMALLEST = 9;
/** How far along the spiral a place is looked for; then it has left the cloud. */
const STEPS = 400;

/** About how wide a text is, in multiples of its font size. */
const widthOf = (text: string) =>
  [...text].reduce((sum, sign) => sum + (/[\u2e80-\uffff]/.test(sign) ? 1 : /[A-Z]/.test(sign) ? 0.72 : 0.56), 0);

/** The greatest width of a text, in multiples of its font size. Longer texts are cut. */
const WIDEST = 20;

function shortened(text: string) {
  if (widthOf(text) <= WIDEST) return text;
  let signs = [...text];
  while (widthOf(signs.join('')) > WIDEST - 1) signs = signs.slice(0, -1);
  return `${signs.join('').trimEnd()}…`;
}

const sizeAt = (rank: number, random: () => number) => (rank === 0 ? 30 : rank < 3 ? 24 : 10 + random() * 10);

/** Places words from the most frequent on, none over another. What has no room even small is left out. */
export function layOutWords(words: readonly string[], random = Math.random) {
  const placed: (PlacedWord & { width: number; height: number })[] = [];

  const placeOf = (text: string, size: number, isTurned: boolean) => {
    const [long, high] = [widthOf(text) * size + PADDING, size + PADDING];
    const [width, height] = isTurned ? [high, long] : [long, high];
    for (let step = 0; step < STEPS; step++) {
      const angle = step * 0.5;
      const x = step * 0.42 * Math.cos(angle);
      const y = step * 0.27 * Math.sin(angle);
      if (Math.abs(x) + width / 2 > CLOUD.width / 2 || Math.abs(y) + height / 2 > CLOUD.height / 2) continue;
      const isFree = placed.every(
        (other) =>
          Math.abs(other.x - x) * 2 >= other.width + width || Math.abs(other.y - y) * 2 >= other.height + height,
      );
      if (isFree) return { x, y, width, height, isTurned };
    }
    return undefined;
  };

  words.map(shortened).forEach((text, rank) => {
    const wanted = random() < 0.5;
    for (let size = sizeAt(rank, random); size >= SMALLEST; size *= 0.75) {
      const place = placeOf(text, size, wanted) ?? placeOf(text, size, !wanted);
      if (!place) continue;
      placed.push({ text, size, isBold: random() < 0.5, ...place });
      return;
    }
  });
  return placed;
}
