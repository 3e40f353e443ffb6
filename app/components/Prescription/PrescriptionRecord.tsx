/*
 * Lays out a record that is already loaded: its status, then the content, then the signatures. The
 * Content component passed in decides how the middle part looks, and gets the record's fields
 * under the names of ContentProps.
 */
import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { useLanguage } from '../../context/useLanguage';
import { ifIphoneX } from '../../platform/screen';
import type { Prescription } from '../../state/medicine/prescriptionRecords';
import { createStyles } from '../../theme/styleSheet';
import { PrescriptionChecker } from './PrescriptionChecker';
import type { ContentProps } from './PrescriptionContent';
import { PrescriptionStatus } from './PrescriptionStatus';

interface Props {
  record: Prescription;
  Content: ComponentType<ContentProps>;
}

/** A prescription or a medication advice, with what became of it and who has signed it. */
export function PrescriptionRecord({ record, Content }: Props) {
  const language = useLanguage();
  // Patient may be missing, in which case each of its details reaches Content as undefined.
  const { Status, Patient, Diagnosis, Medicines, Supplement, CreatedDate, Physician, Pharmacist } = record;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PrescriptionStatus status={Status} />
      <Content
        language={language}
        displayName={Patient?.Name}
        gender={Patient?.Gender}
        birthdate={Patient?.Birthdate}
        pastHistory={Patient?.CurrentHistory}
        allergies={Patient?.Allergies}
        diagnosis={Diagnosis}
        medicines={Medicines}
        supplement={Supplement}
      />
      <PrescriptionChecker createdDate={CreatedDate} physician={Physician} pharmacist={Pharmacist} />
    </ScrollView>
  );
}

/**
 * Chosen once, when the module loads: 34 below the last entry where ifIphoneX applies, otherwise
 * 16.
 */
const styles = createStyles({ page: { paddingBottom: ifIphoneX(34, 16) } });
