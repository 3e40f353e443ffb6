/*
 * Shows the patient's measurements, diagnoses and histories as plain rows, followed by two rows
 * that can be edited: the clinic day and the group number. The component keeps no copy of the
 * patient: edits go out through `onChange` and come back in `data`. Its only state is whether the
 * date dialog is open. The clinic day is sent from here, while the group number is chosen on a
 * scene of its own that reports back through a callback.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import type { CollapseScene } from '../../../components/CollapseScrollTabView/collapseScene';
import { HPageViewHoc } from '../../../components/CollapseScrollTabView/HPageViewHoc';
import { DateDialog } from '../../../components/DatePicker/DateDialog';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { DiseaseTag, PatientDetailRecord } from '../../../state/patientCare/patientRecords';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useSending } from '../../../utils/useSending';

/**
 * Sets the order of the rows. Each name is also the stem of a second field, such as
 * `AllergiesEnabled`, so a new entry needs both fields in the record and a label below.
 */
const HISTORIES = ['CurrentHistory', 'Allergies', 'SurgicalHistory', 'PastHistory', 'FamilyHistory'] as const;
/**
 * Functions rather than texts, so that each label is looked up at render and not once when the
 * module loads.
 */
const HISTORY_LABELS = {
  CurrentHistory: () => strings('patient.currentHistory'),
  Allergies: () => strings('patient.allergies'),
  SurgicalHistory: () => strings('patient.surgicalHistory'),
  PastHistory: () => strings('patient.pastHistory'),
  FamilyHistory: () => strings('patient.familyHistory'),
};

/**
 * Wrapped once at module level. Wrapping inside the component would create a new component type at
 * each render and remount the page, losing its scroll position.
 */
const Page = HPageViewHoc(ScrollView);

interface Props extends Partial<CollapseScene> {
  data: PatientDetailRecord;
  onChange: (changed: Pick<PatientDetailRecord, 'ClinicHours' | 'JoinGroupNo'>) => void;
}

/** What the patient has told about the own health. Only what was declared as none reads so. */
export function PatientHealthInfo({ data, onChange, ...scene }: Props) {
  useTheme();
  const language = useLanguage();
  const { PatientId: pId, Height: height, Weight: weight, PresentHistory, Diagnosis, DiagnosisText } = data;
  const { ClinicHours: clinicDay, JoinGroupNo: joinGroupNo } = data;
  const [isChoosingDay, setChoosingDay] = useState(false);

  // The new day is shown before the server has confirmed it. If the call fails, `clinicDay`,
  // captured before the change, is put back, and the error is thrown on to `useSending`.
  const [saveDay] = useSending(async (day: string) => {
    onChange({ ClinicHours: day });
    try {
      await api.EditJoinGroupNo({ clinicHours: day, pId });
    } catch (error) {
      onChange({ ClinicHours: clinicDay });
      throw error;
    }
  });

  // Missing tags give undefined and an empty list gives '', both falsy, so the diagnosis can fall
  // back to its free text and other rows read as unfilled. Two tags A and B give "A、B".
  const formatTagNames = (tags?: DiseaseTag[]) =>
    tags?.map(({ TagName }) => inEitherLanguage(TagName, language)).join('、');
  // A plain function, not a component. The label doubles as the key in the mapped histories, so
  // their labels have to differ. A height or weight of 0 arrives here as '' and reads as unfilled.
  const row = (label: string, value?: string, testID?: string) => (
    <View key={label} testID={testID} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, !value && styles.unknown]}>{value || strings('userInfo.unfilled')}</Text>
    </View>
  );
  const clinicLabel = '门诊日期';
  // For the histories a set `Enabled` field means that the patient declared none: it wins over any
  // text in the field itself.
  return (
    <Page {...scene}>
      {row(strings('common.height'), height ? strings('patient.height', { height }) : '')}
      {row(strings('common.weight'), weight ? strings('patient.weight', { weight }) : '')}
      {row(strings('patient.pain_location'), formatTagNames(PresentHistory))}
      {row(strings('patient.diagnosis'), formatTagNames(Diagnosis) || DiagnosisText)}
      {HISTORIES.map((name) =>
        row(HISTORY_LABELS[name](), data[`${name}Enabled`] ? strings('common.none') : data[name], `health_${name}`),
      )}

      <PressableOpacity testID="clinic_day" style={[styles.row, styles.first]} onPress={() => setChoosingDay(true)}>
        <View style={styles.wideLabel}>
          <Text style={styles.editable}>{clinicLabel}</Text>
          <Text style={styles.note}>(即签署研究知情同意书日期)</Text>
        </View>
        <EditedValue value={clinicDay} />
      </PressableOpacity>
      <PressableOpacity
        testID="join_group_no"
        style={styles.row}
        onPress={() =>
          openScene('joinGroupNoSelector', {
            pId,
            No: joinGroupNo,
            // Nothing is sent from here; the chosen number is only passed on to the owner of the
            // data.
            updateAction: (JoinGroupNo) => onChange({ JoinGroupNo }),
          })
        }
      >
        <Text style={[styles.wideLabel, styles.editable]}>入组编号</Text>
        <EditedValue value={joinGroupNo} />
      </PressableOpacity>

      {isChoosingDay && (
        <DateDialog
          label={clinicLabel}
          day={clinicDay}
          first="1970-01-01"
          onClose={() => setChoosingDay(false)}
          onConfirm={(day) => {
            // The dialog closes at once instead of waiting for the call, as the row already shows
            // the new day.
            setChoosingDay(false);
            void saveDay(day);
          }}
        />
      )}
    </Page>
  );
}

/**
 * Falls back to the same unfilled text as the plain rows, and adds the pen that marks the row as
 * editable.
 */
const EditedValue = ({ value }: { value?: string }) => (
  <>
    <Text style={[styles.editedValue, !value && styles.unknown]}>{value || strings('userInfo.unfilled')}</Text>
    <Picture source={Images.patientCare.type_edit} style={styles.pen} />
  </>
);

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  first: { marginTop: 8 },
  label: {
    alignSelf: 'flex-start',
    width: 116,
    marginRight: 12,
    fontSize: 14,
    lineHeight: 22,
    color: '$grayDarkFont3',
  },
  value: { flex: 1, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  unknown: { color: '$grayDarkFont3' },
  wideLabel: { flex: 1, marginRight: 12 },
  editable: { fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  note: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  editedValue: { fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  pen: { width: 16, height: 16, marginLeft: 6 },
});
