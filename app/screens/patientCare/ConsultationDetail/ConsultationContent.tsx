/*
 * Lays out the body of a consultation in one scroll view: the children handed in, the time of a
 * phone appointment, the patient, the question with its pictures, and then whatever advice,
 * diagnosis and medicines the record holds. It only reads the record and keeps no state. The
 * patient row leads to the patient's page only when the status is one of `ACCEPTED`.
 */
import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { MedicationAdvices } from '../../../components/PatientCare/MedicationAdvices';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { openScene } from '../../../navigations/navigation';
import { GENDER_TEXT } from '../../../services/constants/members';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { CONSULTATION_STATUS, type ConsultationStatus } from '../../../state/patientCare/careEnums';
import type { ConsultationRecord } from '../../../state/patientCare/consultationRecord';
import { commonStyles } from '../../../theme/commonStyles';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { getAgeByTime } from '../../../utils/ages';
import { buildScheduleTitle } from '../../../utils/dates';
import { ConsultingContentCard } from './ConsultingContentCard';
import { DetailTextBlock } from './DetailTextBlock';

interface Props {
  data: ConsultationRecord;
  language: 'en' | 'zh';
  /** Stands above it, and scrolls away with it. */
  children?: ReactNode;
}

const { InProgress, Complete } = CONSULTATION_STATUS;
/**
 * The element type admits `undefined` so that `includes` can be asked about a record without a
 * `Status`, which then simply doesn't match.
 */
const ACCEPTED: (ConsultationStatus | undefined)[] = [InProgress, Complete];

/**
 * Joins name and gender with a space, then puts the age in through the translated pattern if there
 * is one. An empty part is filtered out first, so a patient without a gender gets no trailing
 * space after the name.
 */
function describePatient(
  { Name, Gender, Birthdate }: NonNullable<ConsultationRecord['Patient']>,
  language: 'en' | 'zh',
) {
  // A missing gender, or one that `GENDER_TEXT` has no entry for, gives a falsy value here and is
  // dropped by the filter below.
  const gender = Gender && GENDER_TEXT[Gender]?.[language];
  const name = [inEitherLanguage(Name, language), gender].filter(Boolean).join(' ');
  const age = getAgeByTime(Birthdate);
  // Compared with `null` and not tested for truth, so that an age of 0 would still be shown.
  return age === null ? name : strings('patient.consultation_patient_name', { name, age });
}

/** What the patient has asked, and what the doctor has concluded. */
export function ConsultationContent({ data, language, children }: Props) {
  const { Patient, Status, DoctorAdvice, Diagnosis, MedicineArray } = data;
  // An `undefined` id does three things at once: it disables the row, hides the arrow and makes
  // the press handler do nothing. A consultation that still waits for the doctor therefore shows
  // the patient's name without a way to the patient's page.
  const patientId = ACCEPTED.includes(Status) ? Patient?.PatientId : undefined;
  // The blocks at the end use a ternary with `null` because `MedicineArray?.length &&` would leave
  // a bare 0 for an empty list, and React Native doesn't accept text outside a `Text`. One gap
  // serves all three blocks and appears if at least one of them does.
  return (
    <ScrollView style={commonStyles.flex1} contentContainerStyle={styles.content}>
      {children}
      {data.Type === 'Phone' && (
        <DetailTextBlock isInline title={strings('patient.scheduleTime')}>
          {buildScheduleTitle(data.ScheduleDate, language)}
        </DetailTextBlock>
      )}
      <PressableOpacity
        testID="consultation_patient"
        disabled={!patientId}
        style={styles.patient}
        onPress={() => patientId && openScene('patientDetail', { pId: patientId, hideButton: true })}
      >
        <Text style={styles.title}>{strings('patient.patient_info')}</Text>
        <Text style={styles.name}>{Patient && describePatient(Patient, language)}</Text>
        {patientId && <Picture source={Images.arrow.daily_english} style={styles.arrow} />}
      </PressableOpacity>
      {data.VisitedHospitalEnabled && (
        <DetailTextBlock isInline title={strings('patient.hospital_visited')}>
          {data.VisitedHospital}
        </DetailTextBlock>
      )}
      <View style={styles.gap} />
      <ConsultingContentCard
        pictures={data.PictureFileNames}
        description={data.Description}
        dateBucket={data.DateBucket}
      />
      {DoctorAdvice || Diagnosis || MedicineArray?.length ? <View style={styles.gap} /> : null}
      {DoctorAdvice ? <DetailTextBlock title={strings('patient.doctor_advice')}>{DoctorAdvice}</DetailTextBlock> : null}
      {Diagnosis ? <DetailTextBlock title={strings('patient.diagnosis')}>{Diagnosis}</DetailTextBlock> : null}
      {MedicineArray?.length ? <MedicationAdvices data={MedicineArray} language={language} /> : null}
    </ScrollView>
  );
}

/**
 * `name` takes the width that the title and the arrow leave, which keeps the arrow at the right
 * edge.
 */
const styles = createStyles({
  content: { paddingBottom: 24 },
  patient: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  title: { fontSize: 16, lineHeight: 22, color: '$fontColor' },
  name: { flex: 1, marginLeft: 16, fontSize: 15, lineHeight: 21, textAlign: 'right', color: '$fontColor2' },
  arrow: { width: 16, height: 16, marginLeft: 4 },
  gap: { height: '$grid' },
});
