import { LineChart } from '../../../components/Charts/LineChart';

interface Props<Figure extends string> {
  width: number;
  height: number;
  /** The days as they stand below the chart, and in full for the one that is touched. */
  xAxis: readonly string[];
  dateBuckets: readonly string[];
  /** Each figure day by day. */
  data: Record<Figure, readonly number[]>;
  /** The figure that is drawn, and its name. */
  type: Figure;
  title: string;
}

/** One figure of the care report over the last days. */
export const RecentDayCharts = <Figure extends string>({
  xAxis,
  dateBuckets,
  data,
  type,
  title,
  ...size
}: Props<Figure>) => (
  <LineChart {...size} labels={xAxis} dayTexts={dateBuckets} series={{ name: title, values: data[type] }} />
);
