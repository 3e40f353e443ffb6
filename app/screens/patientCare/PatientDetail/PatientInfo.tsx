/*
 * Draws the head of the patient's page: a plan tip if there is a plan, then avatar, name, age and
 * address, and below them the patient's type and disease tags. It holds no state and changes
 * nothing itself. Both edit actions are callbacks from the parent, and leaving one out disables
 * its button while the head still looks the same.
 */
import { Text, View } from 'react-native';
import { getAddress } from '../../../components/Address';
import { GenderIcon } from '../../../components/Patients/GenderIcon';
import { PatientAvatar } from '../../../components/Patients/PatientAvatar';
import { DiseaseTagItem } from '../../../components/Patients/PatientTags';
import { ageText, withLines } from '../../../components/Patients/patientTexts';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { PATIENT_TYPE_MAP } from '../../../state/patientCare/patientCareConstants';
import type { PatientDetailRecord, PatientFollowUpPlan } from '../../../state/patientCare/patientRecords';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { PlanTip } from './PlanTip';

interface Props {
  /**
   * Either the loaded detail or just the row from the doctor's list, so fields such as the tags
   * may be absent.
   */
  data: PatientDetailRecord;
  /**
   * Null and undefined are treated alike: no tip is shown.
   */
  planDetail?: PatientFollowUpPlan | null;
  /** Change the type and the disease groups. They are missing while the shown data may be outdated. */
  onOpen?: () => void;
  onChangeTag?: () => void;
}

/** Who the patient is, and how the doctor has sorted the patient. */
export function PatientInfo({ data, planDetail, onOpen, onChangeTag }: Props) {
  useTheme();
  const language = useLanguage();
  const { Name, Gender, Birthdate, PatientType, DiseaseTags } = data;
  // Joined with the age below and trimmed, so that a missing age or address leaves no stray space
  // at either end.
  const place = withLines(getAddress({ data, language }));
  // Added after the tags only if `DiseaseTags` is there. An empty list is truthy, so a patient
  // without tags still gets the button to add the first one; with the list missing, neither tags
  // nor button appear. The button is 24 high, and the `hitSlop` of 10 on each side lets it take
  // touches over 44.
  const editButton = (
    <PressableOpacity
      testID="edit_groups"
      disabled={!onChangeTag}
      hitSlop={10}
      style={styles.edit}
      onPress={onChangeTag}
    >
      <Picture source={Images.patientCare.type_edit} style={styles.pen} />
      <Text style={styles.editText}>{strings('patient.edit_group')}</Text>
    </PressableOpacity>
  );
  // The key on the tip mounts a fresh one for another plan, so nothing it remembers of the old
  // plan is carried over. A type that is missing or not in the map leaves the type button with its
  // icon but without text.
  return (
    <View>
      {planDetail && <PlanTip key={planDetail.kqvId} plan={planDetail} />}
      <View style={styles.header}>
        <View style={styles.row}>
          <PatientAvatar gender={Gender} size={52} />
          <View style={styles.texts}>
            <View style={[styles.row, styles.nameLine]}>
              <Text testID="patient_name" style={styles.name}>
                {inEitherLanguage(Name, language)}
              </Text>
              <GenderIcon gender={Gender} />
            </View>
            <Text style={styles.about}>{`${ageText(Birthdate)} ${place}`.trim()}</Text>
          </View>
        </View>
        <View style={styles.tags}>
          <PressableOpacity testID="edit_type" disabled={!onOpen} hitSlop={10} style={styles.type} onPress={onOpen}>
            <Text style={styles.typeText}>{PatientType && PATIENT_TYPE_MAP[PatientType]?.[language]}</Text>
            <Picture source={Images.patientCare.patient_type_edit} tintColor={ThemeColors.white} style={styles.pen} />
          </PressableOpacity>
          {DiseaseTags?.map((tag) => (
            <DiseaseTagItem key={tag.TagId} item={tag} />
          ))}
          {DiseaseTags && editButton}
        </View>
      </View>
    </View>
  );
}

/**
 * The tags wrap onto further lines. The type and edit buttons share a height of 24, which keeps
 * them level when they stand on one line.
 */
const styles = createStyles({
  header: { paddingVertical: 14, paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginLeft: 12 },
  nameLine: { gap: 8 },
  name: { flexShrink: 1, fontSize: 18, lineHeight: 25, ...FontStyles.style.bold, color: '$fontColor' },
  about: { marginTop: 2, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 12 },
  type: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 3,
    backgroundColor: '$btnTheme',
  },
  typeText: { fontSize: 12, lineHeight: 18, color: ThemeColors.white },
  pen: { width: 14, height: 14, marginLeft: 4 },
  edit: { flexDirection: 'row', alignItems: 'center', height: 24 },
  editText: { marginLeft: 4, fontSize: 13, lineHeight: 18, color: '$btnTheme' },
});
