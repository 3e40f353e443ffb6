import { ThemeColors } from '../../../theme/palette';

/** Rounded down to a tenth of a percent, but at least 0.1% for anybody who has begun. */
export function completionText(completion = 0) {
  if (!completion) return '0%';
  const part = Math.max(0.001, Math.floor(Math.round(completion * 1e6) / 1000) / 1000);
  return `${(part * 100).toFixed(1)}%`;
}

/** The bar is the stronger the further a department has come. */
export function completionColour(completion = 0) {
  if (completion >= 1) return ThemeColors.theme;
  return `rgba(7, 191, 227, ${(Math.floor(Math.max(0, completion) * 4) + 1) / 5})`;
}
