import { ScrollView, Text } from 'react-native';
import { useLanguage } from '../../context/useLanguage';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { diagnosisText } from '../../state/medicine/cardTexts';
import type { Prescription } from '../../state/medicine/prescriptionRecords';
import { createStyles } from '../../theme/styleSheet';
import { ContentWithTitle } from './ContentWithTitle';
import { DrugItem } from './DrugItem';
import { ListContent } from './ListContent';
import { PrescriptionChecker } from './PrescriptionChecker';
import { PrescriptionStatus } from './PrescriptionStatus';
import { UserInfo } from './UserInfo';

/** A prescription or a medication advice, to read. */
export function PrescriptionRecord({ record }: { record: Prescription }) {
  const language = useLanguage();
  const { Status, Patient, Diagnosis, Medicines, Supplement, CreatedDate, Physician, Pharmacist } = record;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PrescriptionStatus status={Status} />
      <ContentWithTitle title={strings('prescription.patient_info')}>
        <UserInfo
          language={language}
          displayName={Patient?.Name}
          gender={Patient?.Gender}
          birthdate={Patient?.Birthdate}
          pastHistory={Patient?.CurrentHistory}
          allergies={Patient?.Allergies}
        />
      </ContentWithTitle>
      <ContentWithTitle title={strings('prescription.diagnosis')}>
        <Text style={styles.text}>{diagnosisText(Diagnosis, language)}</Text>
      </ContentWithTitle>
      <ContentWithTitle title={strings('prescription.rp')}>
        <ListContent disabled idField="DrugId" list={Medicines} language={language} ItemComp={DrugItem} />
      </ContentWithTitle>
      {Supplement ? (
        <ContentWithTitle title={strings('prescription.supplement')}>
          <Text style={styles.text}>{Supplement}</Text>
        </ContentWithTitle>
      ) : null}
      <PrescriptionChecker createdDate={CreatedDate} physician={Physician} pharmacist={Pharmacist} />
    </ScrollView>
  );
}

const styles = createStyles({
  page: { paddingBottom: ifIphoneX(34, 16) },
  text: { paddingVertical: 12, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
});
