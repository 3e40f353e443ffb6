/*
 * Pins the rounding of the completion text and the steps of the bar's colour at their edges.
 */
import { completionColour, completionText } from './completion';

test('completion is cut to a tenth of a percent, and shows that somebody has begun', () => {
  const texts = [undefined, 0, 0.0004, 0.29, 0.375, 0.9999, 1].map(completionText);
  expect(texts).toEqual(['0%', '0%', '0.1%', '29.0%', '37.5%', '99.9%', '100.0%']);
  // Takes the last number before the closing bracket, the opacity: 0.74 gives (2 + 1) / 5 = 0.6.
  const strengths = [0, 0.24, 0.25, 0.74, 0.99].map((part) => /([\d.]+)\)/.exec(completionColour(part))?.[1]);
  expect(strengths).toEqual(['0.2', '0.2', '0.4', '0.6', '0.8']);
});
