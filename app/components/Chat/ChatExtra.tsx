/*
 * Builds the grid of things a doctor can send in a chat and spreads it over swipeable pages. The
 * conditions in the props filter a fixed, ordered list of entries, which is then cut into pages of
 * eight and handed to a carousel. The carousel needs a size in numbers, so it is mounted after the
 * panel has been measured. Dots below follow the page that the carousel reports. Pressing an entry
 * just calls the caller's handler.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Carousel } from '../Banner/Carousel';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Conditions {
  /**
   * Turns on phrases, services, follow-up plan, forms and patient education together.
   */
  patientCareEnabled?: boolean;
  /**
   * Takes away the follow-up plan and leaves the other entries as they are.
   */
  isConsultationChat?: boolean;
  /** A follow-up chat: the patient has signed up with the doctor. */
  isCareRegistration?: boolean;
  /**
   * Null or missing counts as no paid consultations, which hides the coupon.
   */
  practiceInfo?: Pick<PracticeInfo, 'InquiryEnabled' | 'InquiryRate'> | null;
  showPrescription?: boolean;
  showPharmacy?: boolean;
}
/**
 * The two picture actions are required because their entries are always shown. The others belong
 * to entries that depend on a condition.
 */
interface Actions {
  onRequestImageUpload: () => void;
  takePhoto: () => void;
  onPressPhraseBtn?: () => void;
  onPressManagementBtn?: () => void;
  onSendPatientFollowUpPlan?: () => void;
  onEnterSurvey?: () => void;
  onSendPatientEducation?: () => void;
  onSendConsultationCoupon?: () => void;
  onCreatePrescription?: () => void;
  onCreateMedicationAdvice?: () => void;
}
type Props = Conditions & Actions;

/**
 * One button of the grid. The key also forms its testID, such as extra_photo, so renaming a key
 * changes what tests look for.
 */
interface Entry {
  key: string;
  title: string;
  icon: { light: PictureSource; dark: PictureSource };
  onPress?: () => void;
  /**
   * Decides alone whether the entry appears; a missing onPress does not hide it. A caller that
   * turns an entry on should therefore pass its handler too.
   */
  isShown?: boolean;
}

const { chat } = Images;
/**
 * Two rows of four: an entry is 25% wide and 112 high, so a full page needs a height of 224.
 * Changing the entry's size means changing this number as well.
 */
const ON_A_PAGE = 8;

/** What can be sent beside texts, in the order of the panel. */
function entriesOf({ patientCareEnabled, isConsultationChat, isCareRegistration, practiceInfo, ...props }: Props) {
  // Needs both the switch and a rate above zero. A missing rate counts as 0, and Number also takes
  // a rate given as text: '30' passes, '0' does not.
  const sellsConsultations = practiceInfo?.InquiryEnabled && Number(practiceInfo.InquiryRate ?? 0) > 0;
  // The order here is the order on screen. Entries that are filtered out leave no gap, so later
  // ones move up and may change page.
  const entries: Entry[] = [
    {
      key: 'select',
      title: strings('chat.album'),
      icon: { light: chat.icon_album_light, dark: chat.icon_album_dark },
      onPress: props.onRequestImageUpload,
      isShown: true,
    },
    {
      key: 'photo',
      title: strings('chat.camera'),
      icon: { light: chat.icon_take_photo_light, dark: chat.icon_take_photo_dark },
      onPress: props.takePhoto,
      isShown: true,
    },
    {
      key: 'phrase',
      title: strings('chat.phrase'),
      icon: { light: chat.icon_phrase_light, dark: chat.icon_phrase_dark },
      onPress: props.onPressPhraseBtn,
      isShown: patientCareEnabled,
    },
    {
      key: 'managementPlanList',
      title: strings('chat.service'),
      icon: { light: chat.icon_service_light, dark: chat.icon_service_dark },
      onPress: props.onPressManagementBtn,
      isShown: patientCareEnabled,
    },
    {
      key: 'followUpPlan',
      title: strings('chronicPain.follow_up_plan'),
      icon: { light: chat.icon_followUpPlan_light, dark: chat.icon_followUpPlan_dark },
      onPress: props.onSendPatientFollowUpPlan,
      isShown: patientCareEnabled && !isConsultationChat,
    },
    {
      key: 'survey',
      title: strings('chat.forms'),
      icon: { light: chat.icon_survey_light, dark: chat.icon_survey_dark },
      onPress: props.onEnterSurvey,
      isShown: patientCareEnabled,
    },
    {
      key: 'patientEducation',
      title: strings('chronicPain.patient_education_studio'),
      icon: { light: chat.icon_patient_education_light, dark: chat.icon_patient_education_dark },
      onPress: props.onSendPatientEducation,
      isShown: patientCareEnabled,
    },
    {
      key: 'coupon',
      title: strings('chat.coupon'),
      icon: { light: chat.icon_patient_coupon_light, dark: chat.icon_patient_coupon_dark },
      onPress: props.onSendConsultationCoupon,
      isShown: isCareRegistration && sellsConsultations,
    },
    {
      key: 'prescription',
      title: strings('chat.prescription'),
      icon: { light: chat.icon_prescription_light, dark: chat.icon_prescription_dark },
      onPress: props.onCreatePrescription,
      isShown: props.showPrescription,
    },
    {
      key: 'medication_advice',
      title: strings('chat.medication_advice'),
      icon: { light: chat.icon_advice_light, dark: chat.icon_advice_dark },
      onPress: props.onCreateMedicationAdvice,
      isShown: props.showPharmacy,
    },
  ];
  // Conditions may be undefined as well as false; both drop the entry.
  return entries.filter(({ isShown }) => isShown);
}

/** The panel of a chat with everything that can be sent beside texts. */
export function ChatExtra(props: Props) {
  const isDark = checkIsDark(useTheme());
  // Zero means not measured yet and keeps the carousel from mounting.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  // Serves the dots alone; the carousel is not steered by it.
  const [current, setCurrent] = useState(0);
  const entries = entriesOf(props);
  // All ten entries give pages of 8 and 2. With eight or fewer the second slice is empty and is
  // filtered out, which also hides the dots. The second page takes all that is left, so more than
  // 16 entries would need a third slice.
  const pages = [entries.slice(0, ON_A_PAGE), entries.slice(ON_A_PAGE)].filter(({ length }) => length);

  // Draws one page. The entries wrap by their width, and a short page fills from the top left.
  const renderPage = (page: Entry[]) => (
    <View style={styles.page}>
      {page.map(({ key, title, icon, onPress }) => (
        <PressableOpacity key={key} testID={`extra_${key}`} style={styles.entry} onPress={onPress}>
          <Picture source={isDark ? icon.dark : icon.light} style={styles.icon} />
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </PressableOpacity>
      ))}
    </View>
  );
  return (
    <View
      testID="extra_panel"
      style={styles.panel}
      // A covered page has no size in browsers. The panel keeps its own, and with it the page that it shows.
      onLayout={({ nativeEvent: { layout } }) => layout.width && setSize(layout)}
    >
      {width > 0 && (
        <Carousel
          data={pages}
          keyOf={(_, index) => String(index)}
          renderItem={renderPage}
          width={width}
          height={height}
          onChange={setCurrent}
        />
      )}
      {pages.length > 1 && (
        <View pointerEvents="none" style={styles.dots}>
          {pages.map((_, index) => (
            <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The dots lie over the bottom of the page and take no room from the grid. With pointerEvents set
 * to none, touches on them reach the carousel.
 */
const styles = createStyles({
  panel: { flex: 1 },
  page: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', paddingHorizontal: 12 },
  entry: { width: '25%', height: 112, alignItems: 'center', paddingTop: 14 },
  icon: { width: 60, height: 60 },
  title: { marginTop: 4, fontSize: 12, lineHeight: 15, textAlign: 'center', color: '$fontColor2' },
  dots: { position: 'absolute', bottom: 10, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '$borderColor4' },
  currentDot: { backgroundColor: '$themeColor' },
});
