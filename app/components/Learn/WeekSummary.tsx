import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { LearningCounts, LearningSummary } from '../../state/uptodate/learningRecords';
import type { SummaryField } from '../../state/uptodate/summaryFields';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  type: SummaryField;
  language: Language;
  /** `yesterday` is missing when it could not be loaded. */
  data: LearningSummary & { yesterday?: LearningCounts };
  /** Everything else of `data` could be loaded. */
  isKnown: boolean;
}

const TEXTS = {
  en: {
    TotalTime: { labels: ['Yesterday', 'Lasted', 'Total'], units: ['mins', 'days', 'hours'] },
    SearchCounts: { labels: ['Yesterday', 'Lasted', 'Total'], units: ['times', 'days', 'times'] },
    ReadCounts: { labels: ['Yesterday', 'Lasted', 'Total'], units: ['times', 'days', 'times'] },
  },
  zh: {
    TotalTime: { labels: ['昨日学习', '连续学习', '累计时长'], units: ['分钟', '天', '小时'] },
    SearchCounts: { labels: ['昨日搜索', '连续搜索', '累计搜索'], units: ['次', '天', '次'] },
    ReadCounts: { labels: ['昨日数据', '连续天数', '累计数据'], units: ['次', '天', '次'] },
  },
};
const ALL_TIME = {
  TotalTime: 'AllTimeTotalTime',
  SearchCounts: 'AllTimeSearchNumber',
  ReadCounts: 'AllTimeReadNumber',
} as const;

/** Yesterday's figure, the days in a row, and the sum of all years. */
export function WeekSummary({ type, language, data, isKnown }: Props) {
  useTheme();
  const { labels, units } = TEXTS[language][type];
  const known = (value = 0) => (isKnown ? value : '--');
  const numbers = [
    data.yesterday ? Math.trunc(data.yesterday[type] ?? 0) : '--',
    known(data.StreakDayNumber),
    known(data[ALL_TIME[type]]),
  ];
  return (
    <View style={styles.row}>
      {numbers.map((number, column) => (
        <View key={labels[column]} style={[styles.column, column > 0 && styles.bordered]}>
          <Text style={styles.label}>{labels[column]}</Text>
          <Text numberOfLines={1} style={styles.number}>
            {number}
            <Text style={styles.label}> {units[column]}</Text>
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  bordered: { borderLeftWidth: 0.5, borderLeftColor: '$borderColor2' },
  label: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: '$grayDarkFont2' },
  number: { marginTop: 4, fontSize: 22, lineHeight: 28, ...FontStyles.style.bold, color: '$fontColor2' },
});
