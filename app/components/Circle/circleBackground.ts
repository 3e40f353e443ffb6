import { Images } from '../../theme/images';
import { hashCode } from '../../utils/texts';

/** The colours of a circle's header, at its left and at its right edge. */
export const GRADIENT_COLORS = [
  ['#2F9ABA', '#2F9ABA'],
  ['#4E86F5', '#4E86F5'],
  ['#2CAFBB', '#2CAFBB'],
  ['#52C168', '#52C168'],
  ['#A65A6D', '#A65A6D'],
  ['#5179C1', '#5179C1'],
  ['#E56B6B', '#E56B6B'],
  ['#FE9137', '#FE9137'],
  ['#A39551', '#DAC76B'],
  ['#6888F2', '#9DB3FB'],
  ['#1DB49F', '#4ED4C2'],
] as const;

export const GRADIENT_IMAGE = [Images.circle.circle_header_bg, Images.circle.circle_header_bg2] as const;

/** Colours and picture of a circle's header. They follow from the circle's id and do not come from the server. */
export function getCircleHeaderBgInfo(circleId = '') {
  const digit = hashCode(circleId);
  return {
    color: GRADIENT_COLORS[digit % GRADIENT_COLORS.length],
    image: GRADIENT_IMAGE[digit % GRADIENT_IMAGE.length],
  };
}
export type CircleBackground = ReturnType<typeof getCircleHeaderBgInfo>;
