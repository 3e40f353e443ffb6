/*
 * Draws the doctor's entrances to the patient screens: two large cards in a row and, below them, a
 * wrapping grid of smaller entries. Each render turns the counts in the props into `Service`
 * records, and both groups hand the tapped record to the same `open` handler. That handler records
 * the tap and then goes either to the record's own route or to the verification page, depending on
 * `patientCareEnabled` and the counts. The module keeps no state of its own, so new counts have to
 * arrive as props.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { CustomTabBarBadge } from '../../components/Badge/CustomTabBarBadge';
import { TextBadge } from '../../components/Badge/TextBadge';
import { Picture, type PictureSource } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { MustFit } from '../../platform/mustFit';
import { authDecorator } from '../../navigations/authDecorator';
import { openNamedScene, openScene } from '../../navigations/navigation';
import type { SceneKey } from '../../navigations/sceneTable';
import { analytics } from '../../services/analytics';
import { TRACKING_TYPE } from '../../services/constants/analyticsLabels';
import type { Language } from '../../services/constants/locale';
import { strings, type TextKey } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { BaseServicesCard } from './BaseServicesCard';

/** A door to one of the doctor's screens for patients. */
export interface Service {
  /** Also the end of its analytics event. */
  key: string;
  /** The beginning of that event. */
  trackingType?: keyof typeof TRACKING_TYPE;
  source: PictureSource;
  /** The key of its label. */
  name: TextKey;
  /**
   * Handed to `openNamedScene` together with `params`, and passed over when the tap leads to
   * `serviceVerification` instead.
   */
  route: SceneKey;
  params?: Record<string, unknown>;
  /** How much waits behind it. */
  alertNum?: number;
  /**
   * For news that has no number. In the grid it shows as a tag, which gives way to the count: with
   * `alertNum` 2 and `alertNew` true the tag stays hidden.
   */
  alertNew?: boolean;
  /** How much was begun there with patients, whether or not it is read. */
  begun?: number;
}

/**
 * Each count ends up in a `Service` as part of `alertNum` or as `begun`. Either one opens the
 * door, so mixing them up would go unnoticed in navigation and show only as a wrong number on a
 * badge.
 */
interface Props {
  language: Language;
  patientCareEnabled: boolean;
  inProgressNumber: number;
  phoneInProgressNumber: number;
  followUpNumber: number;
  waitingConsultationCount: number;
  phoneWaitingNumber: number;
  newConsultationMessageCount: number;
  newFollowUpMessageCount: number;
  careSummaryUnread: boolean;
}

const pictures = Images.chronicPain;

/**
 * The order here is the order on screen. For consultations, waiting patients and new messages are
 * added up: 2 waiting and 3 new messages give an `alertNum` of 5, while those in progress count as
 * `begun`.
 */
const largeServices = (counts: Props): Service[] => [
  {
    key: 'myConsultations',
    source: pictures.patient_consultation_studio,
    name: 'patient.patient_consultations',
    route: 'myConsultations',
    alertNum: counts.waitingConsultationCount + counts.newConsultationMessageCount,
    begun: counts.inProgressNumber,
  },
  {
    key: 'followUpChatList',
    source: pictures.follow_up_message_studio,
    name: 'patient.patientMsg',
    route: 'followUpChatList',
    alertNum: counts.newFollowUpMessageCount,
    begun: counts.followUpNumber,
  },
];

/**
 * Entries with neither `alertNum` nor `begun` open their own route only while `patientCareEnabled`
 * is true. `dataReport` is one of them, because `alertNew` has no part in that choice: an unread
 * care summary marks the entry but does not open it.
 */
const furtherServices = ({ phoneWaitingNumber, phoneInProgressNumber, careSummaryUnread }: Props): Service[] => [
  {
    key: 'phoneConsultation',
    source: pictures.phone_consul_enter,
    name: 'patient.telephone_consultation',
    route: 'phoneConsultations',
    alertNum: phoneWaitingNumber,
    begun: phoneInProgressNumber,
  },
  { key: 'myPatients', source: pictures.me_patients_studio, name: 'patient.myPatientsRoute', route: 'myPatients' },
  {
    key: 'edu_rsource',
    source: pictures.patient_education_studio,
    name: 'chronicPain.patient_education_studio',
    route: 'patientEduResourceList',
    params: { isFromChronicStudio: true },
  },
  { key: 'surveyTemplate', source: pictures.survey_studio, name: 'chat.forms', route: 'surveyTemplateList' },
  {
    key: 'dataReport',
    source: pictures.care_report,
    name: 'patient.doctor_data',
    route: 'dataReport',
    alertNew: careSummaryUnread,
  },
  {
    key: 'followUpPlan',
    source: pictures.follow_up_plan_studio,
    name: 'chronicPain.follow_up_plan',
    route: 'followUpPlan',
  },
  { key: 'practiceInfo', source: pictures.practiceInfo_studio, name: 'patient.settings', route: 'practiceInfo' },
  {
    key: 'edChoosePatient',
    source: pictures.edc_choose_studio,
    name: 'patient.expert_diagnosis',
    route: 'edChoosePatient',
  },
];

/** The doors to everything that a doctor does for patients, each with what waits behind it. */
export function PatientServicesModule(props: Props) {
  useTheme();
  const { language, patientCareEnabled } = props;
  // Four entries share a row. On a screen 390 wide this gives (390 - 50) / 4 = 85, and four of
  // them take 340 of the 358 that the module's side margins leave, so the fifth wraps. Rounding
  // down keeps the sum from growing past the row.
  const width = Math.floor((useWindowDimensions().width - 50) / 4);

  // With `patientCareEnabled` false, an `alertNum` of 0 and a `begun` of 2, the tap still opens
  // the route. With both at 0 or absent it ends at `serviceVerification`.
  const open = authDecorator(({ key, trackingType = TRACKING_TYPE.num, route, params, alertNum, begun }: Service) => {
    // Sent before the route is chosen, so a tap that ends at the verification page is counted too.
    // Since `key` is part of the event name and of the `testID`, renaming a key changes both.
    analytics.onEventIfNamed(`${trackingType}_stud_${key}`);
    // Patients who wait are answered also after the practice was closed.
    if (patientCareEnabled || alertNum || begun) openNamedScene(route, params);
    else openScene('serviceVerification');
  });

  return (
    <MustFit value>
      <View style={styles.module}>
        <View style={styles.cards}>
          {largeServices(props).map((service) => (
            <BaseServicesCard
              key={service.key}
              data={service}
              patientCareEnabled={patientCareEnabled}
              language={language}
              onPressCard={open}
            />
          ))}
        </View>
        <View style={styles.grid}>
          {furtherServices(props).map((service) => {
            // The defaults serve entries that carry no count or mark. `open` gets the whole
            // `service`, not these values, which makes no difference there because a missing count
            // and 0 are both falsy.
            const { key, source, name, alertNum = 0, alertNew = false } = service;
            return (
              <PressableOpacity
                key={key}
                testID={`studio_${key}`}
                style={[styles.entry, { width }]}
                onPress={() => open(service)}
              >
                <View>
                  <Picture source={source} style={styles.icon} />
                  <CustomTabBarBadge
                    count={alertNum}
                    containerStyle={styles.badge}
                    plusNumberStyle={styles.wideBadge}
                  />
                  <TextBadge visible={alertNew && !alertNum} style={styles.tag} />
                </View>
                <Text numberOfLines={2} style={styles.label}>
                  {strings(name)}
                </Text>
              </PressableOpacity>
            );
          })}
        </View>
      </View>
    </MustFit>
  );
}

const styles = createStyles({
  module: {
    marginTop: 16,
    marginHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 12,
    borderRadius: 12,
    backgroundColor: '$backgroundThirdColor',
  },
  cards: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  entry: { alignItems: 'center', paddingTop: 16 },
  icon: { width: 44, height: 44 },
  badge: { top: -4, left: 32 },
  wideBadge: { left: 28, width: 27 },
  tag: { right: -14 },
  label: { marginTop: 6, fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$commonDarkFont2' },
});
