/*
 * Draws one day of the pain diary as a row, with a timeline on the left and the date and a card
 * for each log beside it. The parent says whether the day is the first or the last of its list,
 * and the timeline leaves out the piece above or below the dot accordingly, so that neighbouring
 * rows join into one line. A card takes its title and picture from describeSites and opens the
 * details of its log when pressed.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import type { PainLogRecord } from '../../../state/patientCare/painLog';
import { FontStyles } from '../../../theme/fonts';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { AntiFixedWidthLine } from '../../../components/Line/AntiFixedWidthLine';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { describeSites } from './painSites';

/**
 * memo compares the log by reference, so a card is skipped while it gets the same object. A log
 * changed in place would not show; it has to be replaced by a new object.
 */
const PainLogCard = memo(function PainLogCard({ log }: { log: PainLogRecord }) {
  useTheme();
  const language = useLanguage();
  // The picture may be missing, and the texts then take the full width. For the rating below, only
  // null or undefined reads as unknown, so a rating of 0 is still shown as 0.
  const { title, picture } = describeSites(log, language);
  return (
    <PressableOpacity
      testID={`pain_log_${log.PainLogId}`}
      style={styles.card}
      onPress={() => openScene('painLogDetail', { pLogId: log.PainLogId })}
    >
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.level}>
          {`${strings('patient.overall_pain_degree')} ${log.OverallRating?.Rating ?? strings('common.unknown')}`}
        </Text>
      </View>
      {picture && <Picture source={picture} style={styles.picture} />}
    </PressableOpacity>
  );
});

interface Props {
  day: string;
  logs: readonly PainLogRecord[];
  /**
   * Both flags refer to the days loaded so far, not to the whole month. When a further page adds
   * days, the former last one gets isLast false and its line is continued. A single day has both
   * flags set and shows the dot alone.
   */
  isFirst: boolean;
  isLast: boolean;
}

/** The logs of a day, beside the line that joins the days of the month. */
export const PainLogDay = memo(function PainLogDay({ day, logs, isFirst, isLast }: Props) {
  const isDark = checkIsDark(useTheme());
  return (
    <View style={styles.day}>
      <View style={styles.timeline}>
        <View style={styles.above}>
          {!isFirst && (
            <AntiFixedWidthLine vertical isDark={isDark} lightcolor={ThemeColors.d8d8d8} style={styles.line} />
          )}
        </View>
        <View style={styles.dot} />
        {!isLast && <AntiFixedWidthLine vertical isDark={isDark} lightcolor={ThemeColors.d8d8d8} style={styles.line} />}
      </View>
      <View style={styles.logs}>
        <Text style={styles.date}>{day}</Text>
        {logs.map((log) => (
          <PainLogCard key={log.PainLogId} log={log} />
        ))}
      </View>
    </View>
  );
});

/**
 * The box above the dot keeps its height of 8 even without a line, so the middle of the dot is at
 * 8 + 4 = 12, half the date's line height of 24. The space between days is padding inside the logs
 * column, not a margin between rows; a margin would leave gaps in the line.
 */
const styles = createStyles({
  day: { flexDirection: 'row', paddingHorizontal: 16 },
  timeline: { width: 8, marginRight: 12, alignItems: 'center' },
  above: { height: 8 },
  line: { flex: 1 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$btnTheme' },
  logs: { flex: 1, gap: 8, paddingBottom: 20 },
  date: { fontSize: 14, lineHeight: 24, color: '$fontColor2' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  texts: { flex: 1 },
  title: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  level: { marginTop: 2, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  picture: { width: 44, height: 44 },
});
