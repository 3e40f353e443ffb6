/*
 * Draws one learning figure as twelve columns, a month each, with a scale on the left and a tip
 * for the touched month. The records first pass through lastYear, which fills gaps with 0, and the
 * scale is then made from the resulting values. All horizontal places come from left and step,
 * which the touch handling shares, so that a touch finds the column under it. Screen readers get
 * the whole series as one label on the frame.
 */
import { useWindowDimensions, View } from 'react-native';
import Svg, { Rect, Text } from 'react-native-svg';
import { gridNumbers } from '../../../components/Charts/chartGrid';
import { DayTip } from '../../../components/Charts/DayTip';
import { useTouchedPlace } from '../../../components/Charts/useTouchedPlace';
import { unitOf } from '../../../components/Learn/learningUnits';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import type { MonthlySummary } from '../../../state/uptodate/learningRecords';
import { SUMMARY_FIELDS, type SummaryField } from '../../../state/uptodate/summaryFields';
import { ThemeColors } from '../../../theme/palette';
import { lastYear } from './lastYear';

interface Props {
  data: readonly MonthlySummary[];
  type: SummaryField;
  language: Language;
}

const HEIGHT = 250;
const TOP = 12;
/**
 * Baseline of the columns, at 224; the 26 below it hold the names of the months. With TOP at 12 a
 * full column is 212 high.
 */
const BOTTOM = HEIGHT - 26;
/**
 * Width reserved for one digit of the scale's numbers.
 */
const DIGIT = 7;
const RIGHT = 6;
const COLUMN = 13;
const GROUND = 'rgba(236, 236, 236, 0.3)';

/** A learning figure month by month. It tells of the month that is touched or pointed at. */
export function LearningCharts({ data, type, language }: Props) {
  const isDark = checkIsDark(useTheme());
  const { width } = useWindowDimensions();
  const { color, name } = SUMMARY_FIELDS[type];
  const months = lastYear(data, type);
  // The scale's numbers, ending with the greatest.
  const numbers = gridNumbers(
    months.map(({ value }) => value),
    30,
  );
  // The top of the scale. It is the divisor in heightOf and so must not be 0, and a value above it
  // would be drawn beyond TOP.
  const highest = numbers[numbers.length - 1];
  // Makes room for the longest number of the scale: a highest of 120 has three digits, which gives
  // 18 + 21 = 39.
  const left = 18 + DIGIT * String(highest).length;
  // Width of one month's share. With a window of 375 and left at 39 it is (375 - 39 - 6) / 12 =
  // 27.5.
  const step = (width - left - RIGHT) / months.length;
  // Centre of a month's share; with those numbers the first lies at 39 + 13.75 = 52.75.
  const xOf = (place: number) => left + (place + 0.5) * step;
  // SVG counts y downwards, so callers subtract the result from BOTTOM: 60 of 120 is 106 high and
  // starts at y 118.
  const heightOf = (value: number) => (value / highest) * (BOTTOM - TOP);
  // The place is an index into months, or undefined when nothing is touched, and 0 is a valid
  // place, hence the comparisons with undefined. The tip opens towards the roomier side: at a
  // width of 375, place 4 at 162.75 gets it on its right, place 5 at 190.25 on its left.
  const [touched, frameProps] = useTouchedPlace({ left, step, number: months.length });
  const labelColour = isDark ? ThemeColors.darkFont3 : ThemeColors.gray;
  return (
    <View
      {...frameProps}
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${name[language]}: ${months.map(({ label, value }) => `${label} ${Math.round(value)}`).join(', ')}`}
      style={{ width, height: HEIGHT }}
    >
      <Svg width={width} height={HEIGHT} pointerEvents="none">
        {numbers.map((number) => (
          <Text
            key={number}
            x={left - 8}
            y={BOTTOM - heightOf(number) + 4}
            fontSize={11}
            fill={labelColour}
            textAnchor="end"
          >
            {number}
          </Text>
        ))}
        {months.map(({ month, label, value }, place) => {
          // Shared by the pale background and the value in front of it, so that they cover each
          // other exactly. The background has to come first, as SVG paints later elements on top.
          const column = { x: xOf(place) - COLUMN / 2, width: COLUMN };
          return [
            <Rect
              key={label}
              {...column}
              y={TOP}
              height={BOTTOM - TOP}
              fill={isDark ? ThemeColors.darkFont7 : GROUND}
            />,
            <Rect
              key={`${label} value`}
              {...column}
              y={BOTTOM - heightOf(value)}
              height={heightOf(value)}
              fill={color}
              fillOpacity={touched === undefined || touched === place ? 1 : 0.6}
            />,
            <Text
              key={`${label} month`}
              x={xOf(place)}
              y={BOTTOM + 16}
              fontSize={11}
              fill={labelColour}
              textAnchor="middle"
            >
              {month}
            </Text>,
          ];
        })}
      </Svg>
      {touched !== undefined && (
        <DayTip
          title={months[touched].label}
          rows={[
            {
              name: name[language],
              values: [],
              value: months[touched].value,
              colour: color,
              // The trim removes the space that is left over when a figure has no unit.
              textOf: (value) => `${Math.round(value)} ${unitOf(type)}`.trim(),
            },
          ]}
          style={xOf(touched) < width / 2 ? { left: xOf(touched) + 12 } : { right: width - xOf(touched) + 12 }}
        />
      )}
    </View>
  );
}
