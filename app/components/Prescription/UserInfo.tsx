/*
 * Shows a patient's name, gender, age, medical history and allergies as labelled entries, two to a
 * line except for the allergies. Each value is turned into text first, so that Entry only has to
 * draw strings.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { GENDER_TEXT } from '../../services/constants/members';
import { strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { getAge } from '../../utils/ages';

export interface PatientInfo {
  displayName?: NameByLanguage;
  gender?: string;
  birthdate?: number;
  pastHistory?: string;
  allergies?: string;
}

/**
 * Adds the colon itself, so labels are passed without one. Nesting the texts lets label and value
 * wrap as one paragraph.
 */
const Entry = ({ label, text }: { label: string; text: string }) => (
  <Text style={styles.entry}>
    <Text style={styles.label}>{`${label}：`}</Text>
    {text}
  </Text>
);

/** For whom a prescription is. What nobody has told reads as unknown, never as none. */
export function UserInfo({
  displayName,
  gender,
  birthdate,
  pastHistory,
  allergies,
  language,
}: PatientInfo & { language: 'en' | 'zh' }) {
  useTheme();
  // Compared with null below, not tested for truth, so that an infant's age of 0 is still shown.
  const age = getAge(birthdate);
  // undefined, '' and anything that is not a string all give the 'unfilled' text.
  const told = (text?: string) => (typeof text === 'string' && text) || strings('userInfo.unfilled');
  const genderText = inEitherLanguage(GENDER_TEXT[gender as keyof typeof GENDER_TEXT], language);
  return (
    <View style={styles.info}>
      <View style={styles.line}>
        <Entry label={strings('common.name')} text={inEitherLanguage(displayName, language)} />
        <Entry label={strings('common.gender')} text={genderText} />
      </View>
      <View style={styles.line}>
        <Entry label={strings('common.age')} text={age === null ? '' : `${age}${strings('patient.ageUnit')}`} />
        <Entry label={strings('patient.medicalHistory')} text={told(pastHistory)} />
      </View>
      <Entry label={strings('patient.allergies')} text={told(allergies)} />
    </View>
  );
}

/**
 * flex: 1 gives the two entries of a line equal widths.
 */
const styles = createStyles({
  info: { gap: 6, paddingVertical: 12 },
  line: { flexDirection: 'row', gap: 12 },
  entry: { flex: 1, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  label: { color: '$grayDarkFont3' },
});
