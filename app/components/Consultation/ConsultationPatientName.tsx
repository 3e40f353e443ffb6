import { type StyleProp, Text, type TextStyle } from 'react-native';
import type { Language } from '../../services/constants/locale';
import { GENDER_TEXT } from '../../services/constants/members';
import { strings } from '../../services/translations';
import { getNameFromObj } from '../../services/translations/byLanguage';
import type { ConsultationRecord } from '../../state/patientCare/consultationRecord';
import { getAgeByTime } from '../../utils/ages';
import { GenderIcon } from '../Patients/GenderIcon';

interface Props {
  data: ConsultationRecord['Patient'];
  language: Language;
  /** The gender as a word in place of an icon. */
  useTextGender?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The name, age and gender of a patient in one line. */
export function ConsultationPatientName({ data, language, useTextGender, style }: Props) {
  const name = getNameFromObj(data, language);
  const age = getAgeByTime(data?.Birthdate);
  const gender = data?.Gender;
  return (
    <Text style={style}>
      {age === null ? name : strings('patient.consultation_patient_name', { name, age })}
      {gender && ' '}
      {gender && (useTextGender ? GENDER_TEXT[gender]?.[language] : <GenderIcon gender={gender} />)}
    </Text>
  );
}
