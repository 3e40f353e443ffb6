import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SelectedMedicine } from '../../state/medicine/medicineRecords';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  data?: readonly SelectedMedicine[] | null;
  language: 'en' | 'zh';
  /** For the conclusion of this consultation the doctor can choose others from the medicine library. */
  consultationId?: string;
  /** Something has been pressed. */
  onPress?: () => void;
}

/** The medicines that a doctor recommends at the end of a consultation; each leads to its page. */
export function MedicationAdvices({ data, language, consultationId, onPress }: Props) {
  useTheme();
  const medicines = Array.isArray(data) ? (data as SelectedMedicine[]) : [];

  const openMedicine = (mId: string, title: string) => {
    onPress?.();
    openScene('medicineDetail', { mId, title });
  };
  const choose = () => {
    openScene('selectMedicine', { consultationId });
    onPress?.();
  };

  return (
    <View style={styles.box}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings('patient.medication_advice')}
        </Text>
        {consultationId && medicines.length > 0 ? (
          <PressableOpacity accessibilityRole="button" style={styles.edit} onPress={choose}>
            <Picture source={Images.profile.icon_edit} style={styles.editIcon} />
            <Text style={styles.editText}>{strings('common.edit')}</Text>
          </PressableOpacity>
        ) : null}
      </View>
      {medicines.map(({ MedicineId, MedicineName }) => {
        const name = inEitherLanguage(MedicineName, language);
        return (
          <PressableOpacity
            key={MedicineId}
            accessibilityRole="link"
            style={styles.row}
            onPress={() => openMedicine(MedicineId, name)}
          >
            <Text numberOfLines={2} style={styles.link}>
              {name}
            </Text>
          </PressableOpacity>
        );
      })}
      {!medicines.length && consultationId ? (
        <PressableOpacity accessibilityRole="button" style={styles.row} onPress={choose}>
          <Text style={styles.add}>+ {strings('patient.add_medications')}</Text>
        </PressableOpacity>
      ) : null}
      {!medicines.length && !consultationId ? (
        <Text style={styles.none}>{strings('patient.no_advice_item')}</Text>
      ) : null}
    </View>
  );
}

const styles = createStyles({
  box: { paddingTop: 14, paddingBottom: 8, paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  title: { flex: 1, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  edit: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: -11, paddingLeft: 16 },
  editIcon: { width: 14, height: 14, marginRight: 4 },
  editText: { fontSize: 14, color: '$themeColor' },
  row: { justifyContent: 'center', minHeight: 44, paddingVertical: 4 },
  link: { fontSize: 15, lineHeight: 21, textDecorationLine: 'underline', color: '$themeColor' },
  add: { fontSize: 15, lineHeight: 21, color: '$themeColor' },
  none: { paddingBottom: 6, fontSize: 15, lineHeight: 23, color: '$fontColor2' },
});
