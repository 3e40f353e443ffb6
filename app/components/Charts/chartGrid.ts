/** How far apart the lines of a grid from 0 to `top` are: never more than ten of them. */
function stepTo(top: number) {
  if (top <= 20) return 2;
  for (let unit = 1; ; unit *= 10) {
    const step = [unit, 2 * unit, 5 * unit].find((one) => top / one <= 10);
    if (step) return step;
  }
}

/** The numbers beside the grid, from 0 to the first that no value exceeds. */
export function gridNumbers(values: readonly number[], atLeast: number) {
  const highest = Math.max(atLeast, ...values);
  const step = stepTo(highest);
  return Array.from({ length: Math.ceil(highest / step) + 1 }, (_, index) => index * step);
}
