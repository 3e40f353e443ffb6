import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { DailySummary, LearningSummary } from '../../state/uptodate/learningRecords';
import type { SUMMARY_FIELDS, SummaryField } from '../../state/uptodate/summaryFields';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { formatDateBucket, getDisplayDate } from '../../utils/dates';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { LoadingView } from '../LoadingView';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { CHART_HEIGHT, type DailySeries, StudyTimeCharts } from './StudyTimeCharts';
import { DAY_RANGES, type DailyLearningRequest } from './useLearningOf';
import { WeekSummary } from './WeekSummary';

interface Props {
  language: Language;
  daily: DailyLearningRequest;
  summary?: LearningSummary;
  memberName?: string;
  summaryField: (typeof SUMMARY_FIELDS)[SummaryField];
  onPressChangeChart: () => void;
}

const rangeText = (days: number) => strings('study.last_days', { days });

/** The institution's day for each of the member's; it may have none. */
function alignedTo(days: readonly DailySummary[], group: readonly DailySummary[]) {
  const byDay = new Map(group.map((day) => [getDisplayDate(day.DateBucket), day]));
  return days.map(({ DateBucket }) => byDay.get(getDisplayDate(DateBucket)));
}

function seriesOf(days: readonly (DailySummary | undefined)[]): DailySeries {
  const valuesOf = (field: SummaryField) => days.map((day) => day?.[field] ?? 0);
  return {
    SearchCounts: valuesOf('SearchCounts'),
    ReadCounts: valuesOf('ReadCounts'),
    TotalTime: valuesOf('TotalTime'),
  };
}

/** A learning figure of the last days beside the institution's average, with what it came to over the years. */
export function MyBarChart({ language, daily, summary, memberName, summaryField, onPressChangeChart }: Props) {
  useTheme();
  const { held, loading, run, dayRange, onChangeDays } = daily;
  const { key, name, unit } = summaryField;

  const chooseRange = () =>
    ActionSheet.show({
      itemTitles: DAY_RANGES.map(rangeText),
      selectionCallbacks: DAY_RANGES.map((days) => () => onChangeDays(days)),
    });

  const chart = () => {
    if (loading) return <LoadingView containerStyle={styles.loading} />;
    if (!held) return <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => void run()} />;
    const { weekSummary, groupSummary } = held;
    return (
      <StudyTimeCharts
        xAxis={weekSummary.map(({ DateBucket }) => getDisplayDate(DateBucket))}
        dateBuckets={weekSummary.map(formatDateBucket)}
        data={seriesOf(weekSummary)}
        institutionData={seriesOf(alignedTo(weekSummary, groupSummary))}
        type={key}
        unit={unit[language]}
        memberName={memberName}
      />
    );
  };
  const legend = (text: string, colour: string) => (
    <View style={styles.legendEntry}>
      <View style={[styles.dot, { backgroundColor: colour }]} />
      <Text numberOfLines={1} style={styles.legendText}>
        {text}
      </Text>
    </View>
  );
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <PressableOpacity testID="study_metric" style={styles.metric} onPress={onPressChangeChart}>
          <View style={styles.mark} />
          <Text style={styles.metricText}>{name[language]}</Text>
          <Picture source={Images.learn.pull_down} style={styles.icon} />
        </PressableOpacity>
        <PressableOpacity testID="study_range" style={styles.range} onPress={chooseRange}>
          <Picture source={Images.learn.calendar} style={styles.icon} />
          <Text style={styles.rangeText}>{rangeText(dayRange)}</Text>
        </PressableOpacity>
      </View>
      <View style={styles.legend}>
        {legend(memberName || strings('study.me'), BaseColors.totalTime)}
        {legend(strings('study.institution'), BaseColors.chartCompared)}
      </View>
      <View style={styles.chart}>{chart()}</View>
      <WeekSummary
        type={key}
        language={language}
        data={{ ...summary, yesterday: held && (held.weekSummary[held.weekSummary.length - 1] ?? {}) }}
        isKnown={Boolean(summary)}
      />
    </View>
  );
}

const styles = createStyles({
  block: { marginTop: '$grid', paddingHorizontal: 16, paddingBottom: 20, backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 12 },
  metric: { flexDirection: 'row', alignItems: 'center', height: 44 },
  mark: { width: 4, height: 14, marginRight: 8, borderRadius: 2, backgroundColor: '$themeColor' },
  metricText: { marginRight: 6, fontSize: 18, lineHeight: 24, ...FontStyles.style.bold, color: '$fontColor' },
  range: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 12 },
  rangeText: { marginLeft: 6, fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  icon: { width: 16, height: 16 },
  legend: { flexDirection: 'row', gap: 16, marginTop: 4, marginBottom: 8 },
  legendEntry: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  dot: { width: 8, height: 8, marginRight: 6, borderRadius: 4 },
  legendText: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: '$grayDarkFont2' },
  chart: { justifyContent: 'center', height: CHART_HEIGHT, marginBottom: 16 },
  loading: { backgroundColor: 'transparent' },
});
