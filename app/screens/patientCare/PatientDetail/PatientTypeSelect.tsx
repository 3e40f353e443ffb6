/*
 * Offers the patient types as radio rows and passes the tapped one to `onSelect`. The sheet around
 * it is closed by the caller, not from here.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, Text } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { PATIENT_TYPE_MAP } from '../../../state/patientCare/careEnums';
import type { PatientType } from '../../../state/patientCare/patientRecords';
import { Images } from '../../../theme/images';
import { createStyles, styleVariable } from '../../../theme/styleSheet';

/**
 * Takes Total out, as it stands for all patients and is not a type to give to one. The remaining
 * entries set the rows and their order.
 */
const { Total: _all, ...TYPES } = PATIENT_TYPE_MAP;

interface Props {
  selectedType?: PatientType;
  /** Saves the type, and closes the sheet. */
  onSelect: (type: PatientType) => Promise<void>;
}

/** The types that a patient can have, for a sheet. */
export function PatientTypeSelect({ selectedType, onSelect }: Props) {
  useTheme();
  const language = useLanguage();
  // The type being saved. It is never cleared, so all rows stay disabled after the first tap, and
  // the caller has to close the sheet after a failure as well; `PatientDetail` does so in a
  // `finally`.
  const [saving, setSaving] = useState<PatientType>();
  const select = (type: PatientType) => {
    setSaving(type);
    void onSelect(type);
  };
  // The tapped row shows the spinner in place of a check mark. With A selected and B tapped, A
  // keeps its check while B spins.
  return (
    <ScrollView bounces={false} accessibilityRole="radiogroup">
      {(Object.keys(TYPES) as PatientType[]).map((type) => (
        <PressableOpacity
          key={type}
          testID={`patient_type_${type}`}
          accessibilityRole="radio"
          aria-checked={type === selectedType}
          disabled={Boolean(saving)}
          style={styles.row}
          onPress={() => select(type)}
        >
          <Text style={styles.name}>{TYPES[type][language]}</Text>
          {type === saving ? (
            <ActivityIndicator size="small" color={styleVariable('$btnTheme')} />
          ) : (
            type === selectedType && <Picture source={Images.survey.icon_survey_select} style={styles.check} />
          )}
        </PressableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$actionSheetBack',
  },
  name: { flex: 1, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  check: { width: 20, height: 20 },
});
