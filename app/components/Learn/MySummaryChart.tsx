import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { LearningCounts, LearningSummary } from '../../state/uptodate/learningRecords';
import { SUMMARY_FIELDS } from '../../state/uptodate/summaryFields';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { SummaryPie } from './SummaryPie';

interface Props {
  summary: LearningSummary;
  target: LearningCounts;
  language: Language;
  /** Smaller rings, and smaller squares in the legend. */
  smallIcon?: boolean;
  chartContainer?: StyleProp<ViewStyle>;
  legendContainer?: StyleProp<ViewStyle>;
}

const fields = Object.values(SUMMARY_FIELDS);

const percentOf = (value?: number, target?: number) =>
  target ? Math.min(100, Math.trunc(((value ?? NaN) / target) * 100)) : NaN;

/** A day's learning against its targets, as rings and in numbers. */
export function MySummaryChart({ summary, target, language, smallIcon, chartContainer, legendContainer }: Props) {
  useTheme();
  return (
    <>
      <View style={[styles.chart, chartContainer]}>
        <SummaryPie
          data={fields.map(({ key }) => ({ name: key, percent: percentOf(summary[key], target[key]) }))}
          total={summary.Completion}
          smallIcon={smallIcon}
        />
      </View>
      <View style={[styles.legend, legendContainer]}>
        {fields.map(({ key, color, name }) => (
          <View key={key} style={styles.column}>
            <Text numberOfLines={1} style={styles.value}>
              {Math.trunc(summary[key] ?? 0)}
              <Text style={styles.target}>/{target[key] ?? 0}</Text>
            </Text>
            <View style={styles.name}>
              <View style={[styles.square, smallIcon && styles.smallSquare, { backgroundColor: color }]} />
              <Text numberOfLines={1} style={styles.label}>
                {name[language]}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = createStyles({
  chart: { alignItems: 'center' },
  legend: { flexDirection: 'row', marginTop: 20 },
  column: { flex: 1, alignItems: 'center' },
  value: { fontSize: 22, lineHeight: 28, ...FontStyles.style.bold, color: '$fontColor2' },
  target: { fontSize: 13, color: '$grayDarkFont3' },
  name: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  square: { width: 12, height: 12, marginRight: 5, borderRadius: 2 },
  smallSquare: { width: 8, height: 8 },
  label: { fontSize: 12, lineHeight: 16, color: '$fontColor2' },
});
