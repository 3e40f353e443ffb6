import { CLOUD, layOutWords } from './wordCloud';

const terms = [
  'Postherpetic neuralgia in older adults: treatment and prevention',
  'chronic low back pain',
  '带状疱疹后神经痛',
  ...Array.from({ length: 20 }, (_, index) => `ketamine ${index}`),
];

test.each([0.1, 0.5, 0.9])('words keep apart and inside the cloud, and the most frequent is there (%s)', (chance) => {
  const placed = layOutWords(terms, () => chance);
  expect(placed[0].text).toMatch(/^Postherpetic neuralgia .*…$/);
  expect(placed.length).toBeGreaterThan(12);
  placed.forEach((word, at) => {
    expect(Math.abs(word.x) + word.width / 2).toBeLessThanOrEqual(CLOUD.width / 2);
    expect(Math.abs(word.y) + word.height / 2).toBeLessThanOrEqual(CLOUD.height / 2);
    for (const other of placed.slice(at + 1)) {
      const across = (word.width + other.width) / 2 - Math.abs(word.x - other.x);
      const down = (word.height + other.height) / 2 - Math.abs(word.y - other.y);
      expect(Math.min(across, down)).toBeLessThanOrEqual(1e-6);
    }
  });
});
