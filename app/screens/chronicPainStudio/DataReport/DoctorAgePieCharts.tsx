/*
 * Draws a ring in SVG and writes a name and a percentage beside each slice. Groups are named and
 * limited in number first; then each becomes a path from `slicePath` and two texts placed with
 * `pointAt`. Both functions measure angles in turns from 0 to 1 around the centre of the drawing.
 * A tapped slice is remembered by its index, and its name and share appear in the hole.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text as Label, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Text, TSpan } from 'react-native-svg';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import type { PatientStats } from '../../../state/chronicPain/careReport';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { percentOf } from './shares';

const AGE_TEXTS: Record<string, string | undefined> = {
  AgeUnder18: '18岁以下',
  Age18To25: '18-25岁',
  Age26To45: '26-45岁',
  Age46To70: '46-70岁',
  Above70: '70岁以上',
};

/**
 * The position in the data picks the colour, and the length is also the limit: a sixth group is
 * dropped.
 */
const SLICES = ['#FD807A', '#FEAD63', '#FFDA44', '#35DECC', '#39CAFE'];
const HOLE = 54;
/**
 * Thickness of the thickest slice. `LEAST` is the lower bound for the others, so that a tiny share
 * can still be seen.
 */
const MOST = 13.5;
const LEAST = 2;

interface Props {
  data: PatientStats['AgeBuckets'];
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** From the top, clockwise. */
const pointAt = (turn: number, radius: number) => {
  const angle = 2 * Math.PI * turn;
  // In SVG y grows downwards, hence the minus. With a radius of 54, turn 0 gives (0, -54) at the
  // top and turn 0.25 gives (54, 0) on the right.
  return [Math.sin(angle) * radius, -Math.cos(angle) * radius] as const;
};

function slicePath(from: number, to: number, radius: number) {
  // SVG must be told when an arc spans more than half a turn, or it draws the shorter one. A
  // single group gives 1; two groups, each just under half, give 0.
  const isLong = Number(to - from > 0.5);
  const corner = (turn: number, at: number) =>
    pointAt(turn, at)
      .map((place) => place.toFixed(2))
      .join(' ');
  // Goes clockwise along the outer arc, straight in to the hole, back along the inner arc, and
  // closes. The sweep flag is therefore 1 for the first arc and 0 for the second.
  return `M${corner(from, radius)}A${radius} ${radius} 0 ${isLong} 1 ${corner(to, radius)}L${corner(to, HOLE)}A${HOLE} ${HOLE} 0 ${isLong} 0 ${corner(from, HOLE)}Z`;
}

/** A ring with a slice for each age group. All slices have the same angle: a thicker one means more patients. */
export function DoctorAgePieCharts({ data, width, height, style }: Props) {
  const dark = checkIsDark(useTheme());
  const [touched, setTouched] = useState<number>();
  // Empty entries go before the cut, so they use up no colour. A label that `AGE_TEXTS` does not
  // know gets an empty name.
  const groups = (data ?? [])
    .filter(Boolean)
    .slice(0, SLICES.length)
    .map((group) => ({ name: AGE_TEXTS[group.Label ?? ''] ?? '', percent: percentOf(group.AgePercentage) }));
  // Adding 1 keeps the divisor above zero when all shares are 0. Without groups the result is
  // `-Infinity`, but then no slice uses it.
  const largest = Math.max(...groups.map(({ percent }) => percent + 1));
  const nameColour = dark ? ThemeColors.darkFont2 : ThemeColors.gray;
  const numberColour = dark ? ThemeColors.darkFont : ThemeColors.common;
  // Also undefined when new data have too few groups for the touched index; the text in the hole
  // then goes away.
  const told = touched === undefined ? undefined : groups[touched];

  // Screen readers get the chart as one image with all shares in its label. The layer with the
  // text covers the whole chart, so it must let touches through, or no slice could be tapped while
  // it shows. React Native's `Text` is called `Label` here because the SVG one keeps that name.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={groups.map(({ name, percent }) => `${name} ${percent}%`).join(', ')}
      style={[{ width, height }, style]}
    >
      <Svg width={width} height={height}>
        <G x={width / 2} y={height / 2}>
          {!groups.length && <Circle r={HOLE + 1} fill="none" stroke={nameColour} strokeWidth={LEAST} opacity={0.4} />}
          {groups.map(({ name, percent }, index) => {
            // With shares of 49 and 24, `largest` is 50 and the slices are 13.5 and 6.75 thick. A
            // share of 0 beside them would come to 0.27 and is raised to 2.
            const outer = HOLE + Math.max(LEAST, (MOST * (percent + 1)) / largest);
            const middle = (index + 0.5) / groups.length;
            // Lies beyond the thickest slice: 54 + 13.5 + 12 = 79.5 from the centre.
            const [x, y] = pointAt(middle, HOLE + MOST + 12);
            // Compared with 1 and not with 0, because the sine of half a turn is not exactly 0 in
            // floating point. Of five groups the third stands straight below and is centred; the
            // first two texts run to the right, the last two to the left.
            const anchor = Math.abs(x) < 1 ? 'middle' : x > 0 ? 'start' : 'end';
            // What stands below the ring begins there, what stands above it ends there.
            const top = y + 14 * (y / (HOLE + MOST + 12));
            return (
              <G key={index}>
                <Path
                  // Slightly less than the full angle: a full circle that ends where it begins would not be drawn.
                  d={slicePath(index / groups.length, (index + 0.9999) / groups.length, outer)}
                  fill={SLICES[index]}
                  onPress={() => setTouched(index === touched ? undefined : index)}
                />
                <Text x={x} y={top - 4} fontSize={14} fill={nameColour} textAnchor={anchor}>
                  {name}
                </Text>
                <Text x={x} y={top + 16} fontSize={18} fontWeight="500" fill={numberColour} textAnchor={anchor}>
                  {percent}
                  <TSpan fontSize={12} fontWeight="400" fill={dark ? ThemeColors.darkFont3 : ThemeColors.common}>
                    %
                  </TSpan>
                </Text>
              </G>
            );
          })}
        </G>
      </Svg>
      {told && touched !== undefined && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.middle]}>
          <Label style={styles.text}>
            <Label style={{ color: SLICES[touched] }}>● </Label>
            <Label style={styles.strong}>{told.name}</Label>
          </Label>
          <Label style={styles.text}>
            所占比例: <Label style={styles.strong}>{told.percent}%</Label>
          </Label>
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  middle: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 12, lineHeight: 18, color: '$fontColor' },
  strong: { fontWeight: '600' },
});
