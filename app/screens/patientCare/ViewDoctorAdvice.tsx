/*
 * Shows the outcome of a consultation as a scrolling page: the advice, the diagnosis and the
 * prescribed medicines. All of it comes from the scene's parameters, and nothing is requested
 * here. The two texts go through one helper that picks the language and fills in a placeholder,
 * while the medicines have a component of their own.
 */
import { ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { MedicationAdvices } from '../../components/PatientCare/MedicationAdvices';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { ViewDoctorAdviceParams } from '../../state/medicine/sceneParams';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

/** The conclusion of a consultation, as its chat shows it. */
export default function ViewDoctorAdvice({ data }: ViewDoctorAdviceParams) {
  useTheme();
  const language = useLanguage();
  // A plain function called during the render, not a component, so it can use language directly
  // and must not call hooks itself.
  const block = (title: string, text: unknown) => (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text selectable style={styles.text}>
        {inEitherLanguage(text, language) || strings('patient.no_advice_item')}
      </Text>
    </View>
  );
  // The data may be missing altogether. Each part is then undefined: both texts fall back to the
  // placeholder, as an empty text does too because of the ||, and the medicines get undefined.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('patient.doctor_advice')} />
      <ScrollView contentContainerStyle={styles.content}>
        {block(strings('patient.doctor_advice'), data?.DoctorAdvice)}
        {block(strings('patient.diagnosis'), data?.Diagnosis)}
        <MedicationAdvices data={data?.MedicineArray} language={language} />
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingBottom: 24 },
  block: {
    marginBottom: '$grid',
    paddingVertical: 14,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  title: { marginBottom: 8, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  text: { fontSize: 15, lineHeight: 23, color: '$fontColor2' },
});
