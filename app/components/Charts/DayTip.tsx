/*
 * Draws the small box that floats over a chart, with an optional title and a line for each row: a
 * coloured dot, the series' name and its value. It ignores touches, so a finger or mouse over it
 * still reaches the chart's frame. The caller decides which day is shown and where the box stands
 * sideways.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { MustFit } from '../../platform/mustFit';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import type { ChartSeries } from './LineChart';

interface Props {
  title?: string;
  /**
   * The name is also the React key, so two rows must not share one. Without textOf the plain
   * number is written.
   */
  rows: (ChartSeries & { value: number; colour: string })[];
  /**
   * Must bring left or right, since the box itself only fixes its distance from the top.
   */
  style: StyleProp<ViewStyle>;
}

/** What a chart tells of one day. */
export const DayTip = ({ title, rows, style }: Props) => (
  <MustFit value>
    <View pointerEvents="none" style={[styles.box, style]}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {rows.map(({ name, value, colour, textOf = String }) => (
        <View key={name} style={styles.row}>
          <View style={[styles.dot, { backgroundColor: colour }]} />
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.value}>{textOf(value)}</Text>
        </View>
      ))}
    </View>
  </MustFit>
);

const styles = createStyles({
  box: {
    position: 'absolute',
    top: 12,
    padding: 8,
    borderRadius: 2,
    backgroundColor: '$backgroundThirdColor',
    boxShadow: `0 2px 8px ${BaseColors.chartShadow}`,
  },
  title: { fontSize: 12, color: '$grayDarkFont3' },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  dot: { width: 4, height: 4, marginRight: 4, borderRadius: 2 },
  name: { minWidth: 60, marginRight: 8, fontSize: 12, color: '$fontColor2' },
  value: { fontSize: 14, color: BaseColors.chartTouched },
});
