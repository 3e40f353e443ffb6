/*
 * Shows a patient's gender as a small icon, labelled for screen readers in the current language.
 * For a null or undefined gender it draws nothing.
 */
import { useLanguage } from '../../context/useLanguage';
import { GENDER_TEXT } from '../../services/constants/members';
import { GENDER_ICON_MAP } from '../../state/patientCare/patientCareConstants';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import { Picture } from '../Picture/Picture';

export function GenderIcon({ gender }: { gender: PatientRecord['Gender'] }) {
  const language = useLanguage();
  return (
    gender && (
      <Picture
        source={GENDER_ICON_MAP[gender]}
        accessibilityLabel={GENDER_TEXT[gender]?.[language]}
        style={{ width: 16, height: 16 }}
      />
    )
  );
}
