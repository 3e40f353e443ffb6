/*
 * Puts together the readable form of a prescription: patient, diagnosis, drugs and, if there is
 * one, a supplement. The props that aren't named here describe the patient and go on to
 * `UserInfo`.
 */
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { strings } from '../../services/translations';
import { diagnosisText } from '../../state/medicine/cardTexts';
import type { DiagnosisTag, MedicineLine } from '../../state/medicine/prescriptionRecords';
import { createStyles } from '../../theme/styleSheet';
import { ContentWithTitle } from './ContentWithTitle';
import { DrugItem } from './DrugItem';
import { type ItemProps, ListContent } from './ListContent';
import { type PatientInfo, UserInfo } from './UserInfo';

/**
 * The lists may be absent. Without `medicines` the title of that part still stands, but
 * `ListContent` draws nothing below it.
 */
export interface ContentProps extends PatientInfo {
  language: 'en' | 'zh';
  diagnosis?: DiagnosisTag[];
  medicines?: MedicineLine[];
  supplement?: string;
}

/** What a prescription says, to read. */
export function PrescriptionContent({
  language,
  diagnosis,
  medicines,
  supplement,
  drugItem = DrugItem,
  ...patient
}: ContentProps & { drugItem?: ComponentType<ItemProps<MedicineLine>> }) {
  // `disabled` marks the drugs as only to read. `DrugId` becomes the React key of each, so a drug
  // may occur just once in the list. The default `drugItem` turns the record's keys into words; a
  // caller whose records are written otherwise can pass another component.
  return (
    <>
      <ContentWithTitle title={strings('prescription.patient_info')}>
        <UserInfo {...patient} language={language} />
      </ContentWithTitle>
      <ContentWithTitle title={strings('prescription.diagnosis')}>
        <Text style={styles.text}>{diagnosisText(diagnosis, language)}</Text>
      </ContentWithTitle>
      <ContentWithTitle title={strings('prescription.rp')}>
        <ListContent disabled idField="DrugId" list={medicines} language={language} ItemComp={drugItem} />
      </ContentWithTitle>
      {supplement ? (
        <ContentWithTitle title={strings('prescription.supplement')}>
          <Text style={styles.text}>{supplement}</Text>
        </ContentWithTitle>
      ) : null}
    </>
  );
}

const styles = createStyles({
  text: { paddingVertical: 12, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
});
