/*
 * Shows a month's log counts as a row of equal cells, each a number above its label. The row looks
 * the same with or without counts, so it can stand in place before they are known.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import type { PainLogMonthCount } from '../../../state/patientCare/painLog';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

/**
 * The order here is the order on screen. The texts are picked by the current language, so their
 * keys have to match its values.
 */
const CELLS: { field: keyof PainLogMonthCount; en: string; zh: string }[] = [
  { field: 'Total', en: 'Total', zh: '共记录' },
  { field: 'HeadPain', en: 'Head', zh: '头痛' },
  { field: 'BodyPain', en: 'Others', zh: '其他痛' },
  { field: 'PainLess', en: 'No Pain', zh: '无疼痛' },
];
/**
 * Stands for counts that are not known, as opposed to a real 0.
 */
const UNKNOWN = '--';

/** How many logs a patient wrote in a month, by where it hurt; without `counts` that is not known. */
export function PatientNumberStatistics({ counts }: { counts: PainLogMonthCount | null }) {
  useTheme();
  const language = useLanguage();
  // With counts given, a missing field reads as 0: a Total of 5 and a HeadPain of 3 show 5, 3, 0,
  // 0. The unit follows only in Chinese and only behind real numbers. The divider is skipped for
  // the first cell, so lines appear only between cells.
  return (
    <View style={styles.card}>
      {CELLS.map(({ field, ...label }, index) => (
        <View key={field} accessible style={[styles.cell, index > 0 && styles.divided]}>
          <Text style={styles.number}>
            {counts ? (counts[field] ?? 0) : UNKNOWN}
            {language === 'zh' && counts && <Text style={styles.unit}> 次</Text>}
          </Text>
          <Text numberOfLines={1} style={styles.label}>
            {label[language]}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = createStyles({
  card: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  cell: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  divided: { borderLeftWidth: 0.5, borderLeftColor: '$borderColor2' },
  number: { ...FontStyles.style.bold, fontSize: 22, lineHeight: 28, color: '$fontColor' },
  unit: { fontSize: 12, fontWeight: 'normal', color: '$grayDarkFont3' },
  label: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
