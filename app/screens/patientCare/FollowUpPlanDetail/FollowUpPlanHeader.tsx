/*
 * Shows a plan's title, its number of patients and its length in days over a background picture.
 * Outside a care chat it also offers a button that starts picking patients for the plan. The data
 * comes ready from the parent, and nothing is loaded or kept here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { APP_PAGE } from '../../../services/constants/scenes';
import type { ThemeMode } from '../../../services/constants/theme';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { FollowUpPlanTemplate } from '../../../state/patientCare/followUpPlan';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { pickPlanPatients } from '../../../components/PatientCare/pickPlanPatients';

interface Props {
  data: FollowUpPlanTemplate;
  language: Language;
  isFromCareChat?: boolean;
  /**
   * Becomes the ending of the icons' names, so each theme mode needs its own picture of both
   * icons.
   */
  theme: ThemeMode;
}

/**
 * An icon with its text, used for the patient count and the length.
 */
const Fact = ({ icon, text }: { icon: PictureSource; text: string }) => (
  <View style={styles.fact}>
    <Picture source={icon} style={styles.icon} />
    <Text style={styles.factText}>{text}</Text>
  </View>
);

/** What a plan is called, how many patients are on it, and how long it lasts. */
export function FollowUpPlanHeader({ data, language, isFromCareChat, theme }: Props) {
  useTheme();
  // Takes the Day of the last item, not the highest one, so the items must be in order of day: 1,
  // 7, 30 gives 30. A missing or empty list, or a last item without a Day, gives 0.
  const length = data.PlanItems?.at(-1)?.Day ?? 0;
  // The plan goes along to the picking of patients, together with the page it was started from.
  const add = () => {
    analytics.onEvent('num_followUpPlan_detail_sp');
    pickPlanPatients(data, APP_PAGE.FOLLOW_UP_PLAN);
  };
  return (
    <View style={styles.header}>
      <Picture
        source={Images.patientCare.fp_header_bg}
        contentFit="cover"
        contentPosition="right bottom"
        style={StyleSheet.absoluteFill}
      />
      <Text accessibilityRole="header" numberOfLines={3} style={styles.title}>
        {inEitherLanguage(data.Title, language)}
      </Text>
      <View style={styles.row}>
        <Fact icon={Images.patientCare[`fp_user_count_${theme}`]} text={`${data.UserCount ?? 0} 人`} />
        <Fact icon={Images.patientCare[`fp_start_time_${theme}`]} text={`${length} 天`} />
        {!isFromCareChat && (
          <PressableOpacity testID="plan_add_patients" hitSlop={8} style={styles.button} onPress={add}>
            <Text style={styles.buttonText}>+ 添加患者</Text>
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

/**
 * The row is at least as high as the button, 32, so the header keeps its height when the button is
 * left out. The button's automatic left margin pushes it to the far right, past the two facts.
 */
const styles = createStyles({
  header: { padding: 16, backgroundColor: '$backgroundThirdColor' },
  title: { ...FontStyles.style.bold, fontSize: 18, lineHeight: 26, color: '$fontColor' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 32, marginTop: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', marginRight: 20 },
  icon: { width: 18, height: 18 },
  factText: { marginLeft: 6, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
  button: {
    justifyContent: 'center',
    height: 32,
    marginLeft: 'auto',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: '$btnTheme',
  },
  buttonText: { fontSize: 13, lineHeight: 18, color: ThemeColors.white },
});
