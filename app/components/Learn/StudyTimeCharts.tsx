import { useWindowDimensions } from 'react-native';
import { strings } from '../../services/translations';
import type { SummaryField } from '../../state/uptodate/summaryFields';
import { LineChart } from '../Charts/LineChart';

/** Each figure day by day. */
export type DailySeries = Record<SummaryField, readonly number[]>;

interface Props {
  /** The days as they stand below the chart, and in full for the one that is touched. */
  xAxis: readonly string[];
  dateBuckets: readonly string[];
  data: DailySeries;
  institutionData: DailySeries;
  /** The figure that is drawn, and its unit. */
  type: SummaryField;
  unit: string;
  /** Whose figures these are; by default the reader's. */
  memberName?: string;
}

export const CHART_HEIGHT = 250;

/** A learning figure of the last days beside the institution's average. */
export function StudyTimeCharts({ xAxis, dateBuckets, data, institutionData, type, unit, memberName }: Props) {
  const width = useWindowDimensions().width - 32;
  const textOf = (value: number) => `${Math.trunc(value)}${unit}`;
  return (
    <LineChart
      width={width}
      height={CHART_HEIGHT}
      atLeast={30}
      labels={xAxis}
      dayTexts={dateBuckets}
      series={{ name: memberName || strings('study.me'), values: data[type], textOf }}
      compared={{ name: strings('study.institution'), values: institutionData[type], textOf }}
    />
  );
}
