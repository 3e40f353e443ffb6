/*
 * Renders a card with two sections of the same form, one for painful parts and one for possible
 * triggers. Each entry is a line with its name, a rule that fills the gap and the number of times
 * it was counted. The entries appear in the order and number in which they are received; nothing
 * is sorted or cut here.
 */
import { Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { PainLogFactors } from '../../../state/patientCare/painLog';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { AntiFixedWidthLine } from '../../../components/Line/AntiFixedWidthLine';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';

/** Where a patient had pain most often in a month, and what may have set it off. */
export function PatientDatumDetails({ factors }: { factors: PainLogFactors }) {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();

  // A plain function called during the render, not a component, so it can use the theme and
  // language read above but must not call hooks itself. A missing list counts as empty and leaves
  // just the heading, and an entry without a count reads as 0. The index can serve as key because
  // the entries keep no state of their own.
  const section = (icon: PictureSource, title: string, entries: PainLogFactors[keyof PainLogFactors]) => (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Picture source={icon} style={styles.icon} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </View>
      {(entries ?? []).map((entry, index) => (
        <View key={index} accessible style={styles.entry}>
          <Text style={styles.name}>{inEitherLanguage(entry, language)}</Text>
          <AntiFixedWidthLine isDark={isDark} lightcolor={ThemeColors.d8d8d8} style={styles.line} />
          <Text style={styles.count}>{`${entry.Count ?? 0} ${strings('patient.count_unit')}`}</Text>
        </View>
      ))}
    </View>
  );
  return (
    <View style={styles.card}>
      {section(Images.patientCare.icon_painArea, strings('patient.painful_part'), factors.MostPaintSites)}
      {section(Images.patientCare.icon_possibleFactor, strings('patient.possible_factor'), factors.MostPainTriggers)}
    </View>
  );
}

/**
 * In an entry the name may shrink and the count may not, while the line takes what is left but at
 * least 24. A long name therefore wraps before the count is squeezed.
 */
const styles = createStyles({
  card: {
    gap: 20,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  section: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  title: { ...FontStyles.style.bold, fontSize: 15, lineHeight: 22, color: '$fontColor' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 22, color: '$fontColor2' },
  line: { flex: 1, minWidth: 24, height: 1 },
  count: { flexShrink: 0, fontSize: 14, lineHeight: 22, color: '$fontColor2' },
});
