/*
 * Draws one or two series of daily figures as SVG lines over a numbered grid, with a label below
 * each day. The grid numbers set the vertical scale, and their widest number sets where the first
 * day begins. From that come xOf and yOf, through which the grid, lines, labels and marker are all
 * placed. useTouchedPlace gets the same left edge and step, so the day it reports matches the one
 * drawn there; that day gets a marker and a DayTip.
 */
import { View } from 'react-native';
import Svg, { Circle, Line, Path, Text } from 'react-native-svg';
import { useTheme } from '../../context/ThemeManager';
import { THEME_MODE } from '../../services/constants/theme';
import { BaseColors, ThemeColors } from '../../theme/palette';
import { gridNumbers } from './chartGrid';
import { DayTip } from './DayTip';
import { useTouchedPlace } from './useTouchedPlace';

export interface ChartSeries {
  name: string;
  /** One for each day. */
  values: readonly number[];
  /** How the touched day's value is written. */
  textOf?: (value: number) => string;
}

interface Props {
  /** Written below the chart, from the first day to the last. */
  labels: readonly string[];
  /** The days written in full, for the one that is touched. */
  dayTexts?: readonly string[];
  /**
   * Values beyond the number of labels are not drawn. A day without a value counts as 0 in the
   * marker, the tip and the spoken label.
   */
  series: ChartSeries;
  /** Stands behind, to compare with. */
  compared?: ChartSeries;
  /** The grid reaches at least that high. */
  atLeast?: number;
  width: number;
  height: number;
}

/**
 * Keyed by the value useTheme returns. In dark mode the area under the compared line has no fill,
 * so only its line remains.
 */
const LOOKS = {
  [THEME_MODE.LIGHT]: {
    label: ThemeColors.gray,
    grid: ThemeColors.F0F0F0,
    touched: BaseColors.chartTouchedWeak,
    series: BaseColors.totalTime,
    area: ThemeColors.whiteF7,
  },
  [THEME_MODE.DARK]: {
    label: ThemeColors.darkFont3,
    grid: ThemeColors.darkFont7,
    touched: BaseColors.chartTouched,
    series: BaseColors.chartTouched,
    area: 'none',
  },
};

/**
 * Keeps the highest grid line and its number clear of the upper edge.
 */
const TOP = 12;
const RIGHT = 8;
/**
 * Room kept for each digit of the numbers beside the grid.
 */
const DIGIT = 7;
/** From this many days on the labels only fit when they are turned. */
const MANY_DAYS = 14;

/**
 * The points (1, 2) and (3, 4) become "M1.0 2.0L3.0 4.0". No points give an empty path, which is
 * then not drawn.
 */
const toPath = (points: readonly (readonly [x: number, y: number])[]) =>
  points.map(([x, y], index) => `${index ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`).join('');

/** Figures by day as a line, or as two to compare. It tells of the day that is touched or pointed at. */
export function LineChart({ labels, dayTexts, series, compared, atLeast = 10, width, height }: Props) {
  const look = LOOKS[useTheme()];

  const isDense = labels.length >= MANY_DAYS;
  // Both series go into one grid, so their heights can be compared. A positive atLeast also keeps
  // the highest number above 0, by which yOf divides.
  const numbers = gridNumbers([...series.values, ...(compared?.values ?? [])], atLeast);
  const highest = numbers[numbers.length - 1];
  // A highest number of 25 has two digits and gives 24; one of 120 gives 31.
  const left = 10 + DIGIT * String(highest).length;
  // Turned labels reach further down, so a dense chart gives up 12 more units of height.
  const bottom = height - (isDense ? 36 : 24);
  // With a width of 312, a left edge of 24 and seven labels, each day is 280 / 7 = 40 wide. The
  // lower limit of 1 avoids dividing by zero when there are no labels.
  const step = (width - left - RIGHT) / Math.max(1, labels.length);
  // The middle of the day's slot: with those numbers day 0 is at 44 and day 1 at 84. A touch at
  // 100 falls into the slot from 64 to 104 and so belongs to day 1.
  const xOf = (day: number) => left + (day + 0.5) * step;
  // SVG counts downwards, so 0 lies at the bottom and the highest number at TOP.
  const yOf = (value: number) => bottom - (value / highest) * (bottom - TOP);
  const pointsOf = ({ values }: ChartSeries) =>
    values.slice(0, labels.length).map((value, day) => [xOf(day), yOf(value)] as const);

  // The day is undefined when nothing is touched or the touch lies outside the days, for instance
  // on the grid numbers.
  const [day, frameProps] = useTouchedPlace({ left, step, number: labels.length });

  const line = toPath(pointsOf(series));
  const behind = compared && toPath(pointsOf(compared));
  return (
    <View
      {...frameProps}
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${series.name}: ${labels.map((label, at) => `${label} ${series.values[at] ?? 0}`).join(', ')}`}
      style={{ width, height }}
    >
      <Svg width={width} height={height} pointerEvents="none">
        {numbers.map((number) => (
          <Line key={number} x1={left} x2={width} y1={yOf(number)} y2={yOf(number)} stroke={look.grid} />
        ))}
        {numbers.map((number) => (
          <Text key={number} x={left - 6} y={yOf(number) + 4} fontSize={11} fill={look.label} textAnchor="end">
            {number}
          </Text>
        ))}
        {labels.map((label, at) => (
          <Text
            key={at}
            x={xOf(at)}
            y={bottom + (isDense ? 10 : 16)}
            fontSize={isDense ? 9 : 11}
            fill={look.label}
            textAnchor={isDense ? 'end' : 'middle'}
            transform={isDense ? `rotate(-60 ${xOf(at)} ${bottom + 10})` : undefined}
          >
            {label}
          </Text>
        ))}
        {behind ? (
          <Path d={`${behind}L${xOf(labels.length - 1)} ${bottom}L${xOf(0)} ${bottom}Z`} fill={look.area} />
        ) : null}
        {behind ? <Path d={behind} stroke={BaseColors.chartCompared} strokeWidth={2} fill="none" /> : null}
        {line ? (
          <Path d={line} stroke={BaseColors.chartShadow} strokeWidth={4} fill="none" transform="translate(2 7)" />
        ) : null}
        {line ? <Path d={line} stroke={look.series} strokeWidth={2} strokeLinejoin="round" fill="none" /> : null}
        {day === undefined ? null : (
          <>
            <Line
              x1={xOf(day)}
              x2={xOf(day)}
              y1={TOP}
              y2={bottom}
              stroke={look.touched}
              strokeWidth={2}
              strokeDasharray="8 3"
            />
            <Circle cx={xOf(day)} cy={yOf(series.values[day] ?? 0)} r={8} fill={look.series} fillOpacity={0.25} />
            <Circle cx={xOf(day)} cy={yOf(series.values[day] ?? 0)} r={4} fill={look.series} />
          </>
        )}
      </Svg>
      {day === undefined ? null : (
        <DayTip
          title={dayTexts?.[day]}
          rows={[series, compared].flatMap((one, at) =>
            one
              ? { ...one, value: one.values[day] ?? 0, colour: at ? BaseColors.chartCompared : BaseColors.totalTime }
              : [],
          )}
          style={xOf(day) < width / 2 ? { left: xOf(day) + 12 } : { right: width - xOf(day) + 12 }}
        />
      )}
    </View>
  );
}
