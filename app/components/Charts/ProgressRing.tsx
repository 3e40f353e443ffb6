import Svg, { Circle } from 'react-native-svg';
import { ThemeColors } from '../../theme/palette';

interface Props {
  /** From 0 to 1. */
  done: number;
  size: number;
  thickness: number;
  /** The colour of what is still to do. */
  track?: string;
  /** The colour of what is done. */
  colour?: string;
}

/** How much of something is done, clockwise from the top. */
export function ProgressRing({ done, size, thickness, track = 'transparent', colour = ThemeColors.theme }: Props) {
  const radius = (size - thickness) / 2;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  const around = 2 * Math.PI * radius;
  const length = Math.min(1, Math.max(0, done)) * around;
  return (
    <Svg width={size} height={size}>
      <Circle {...ring} stroke={track} />
      {length > 0 && (
        <Circle
          {...ring}
          stroke={colour}
          strokeLinecap="round"
          strokeDasharray={`${length} ${around}`}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      )}
    </Svg>
  );
}
