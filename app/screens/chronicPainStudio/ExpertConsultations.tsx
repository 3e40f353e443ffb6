/*
 * Shows a card with the number of expert diagnoses and, once unfolded, a row for each with the
 * patient's name and status. Whether it is open is the card's own state, while the list belongs to
 * the parent. Pressing a row reports the tap and opens the order's scene.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { DimmingPressable, PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { DIAGNOSIS_ORDER_STATUS, type DiagnosisOrder } from '../../state/edChoose/expertDiagnosis';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

/**
 * The wider type lets any status text be looked up. One that is not in the table gives undefined,
 * for which React draws nothing after the bar.
 */
const statusTexts: Record<string, string | undefined> = DIAGNOSIS_ORDER_STATUS;

/** The expert diagnoses that are under way, folded at first. */
export function ExpertConsultations({ list }: { list: readonly DiagnosisOrder[] }) {
  useTheme();
  // Kept here and not by the parent, so it survives a new `list` but is folded again after a
  // remount.
  const [isOpen, setOpen] = useState(false);
  // Shared by the rows. The tap is reported before the scene changes, and the scene gets the whole
  // order object, not just an identifier.
  const open = (consultation: DiagnosisOrder) => {
    analytics.onWrapperAttrEvent('tap_stud_todo_list', 'patient.expert_diagnosis');
    openScene('edOrder', { consultation });
  };
  // The count comes from the list itself and so shows while folded too, including 0 for an empty
  // list. The rows are not mounted until the card is open. Their key falls back to the position
  // when `kqvId` is missing, so such rows are told apart by order alone.
  return (
    <View style={styles.card}>
      <DimmingPressable
        testID="studio_expert_diagnosis"
        aria-expanded={isOpen}
        style={styles.row}
        onPress={() => setOpen(!isOpen)}
      >
        <Text numberOfLines={1} style={styles.text}>
          {strings('patient.expert_diagnosis')}
        </Text>
        <Text style={styles.number}>{list.length}</Text>
        <Picture source={isOpen ? Images.patientCare.top_icon : Images.patientCare.bottom_icon} style={styles.arrow} />
      </DimmingPressable>
      {isOpen &&
        list.map((consultation, index) => (
          <PressableOpacity
            key={consultation.kqvId ?? index}
            testID={`studio_diagnosis_${index}`}
            style={[styles.row, styles.divided]}
            onPress={() => open(consultation)}
          >
            <View style={styles.consultation}>
              <Text numberOfLines={1} style={[styles.about, styles.name]}>
                {consultation.PatientName}
              </Text>
              <Text style={styles.about}> | {statusTexts[consultation.Status ?? '']}</Text>
            </View>
            <Picture source={Images.patientCare.icon_enter} style={styles.arrow} />
          </PressableOpacity>
        ))}
    </View>
  );
}

/**
 * `divided` comes after `row` in the style array, so the unfolded rows are 44 high instead of 52
 * and get a line above them. `consultation` fills the row up to the arrow, which bounds the name
 * and the status together.
 */
const styles = createStyles({
  card: { marginTop: 12, paddingHorizontal: 16, borderRadius: 12, backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center', height: 52 },
  divided: { height: 44, borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  text: { flex: 1, fontSize: 15, lineHeight: 21, color: '$fontColor' },
  number: { marginHorizontal: 8, ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$themeColor' },
  consultation: { flex: 1, flexDirection: 'row', marginRight: 8 },
  about: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  // A long one makes room for the status.
  name: { flexShrink: 1 },
  arrow: { width: 16, height: 16 },
});
