import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { PainLog } from './PainLog';
import { MedicalRecords } from './MedicalRecords';
import { PatientConsultation } from './PatientConsultation';
import { PatientForms } from './PatientForms';
import { Pager } from '../../../components/ScrollableTabView/Pager';
import { TextTabs } from '../../../components/ScrollableTabView/TextTabs';
import { useTheme } from '../../../context/ThemeManager';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import type { PatientDetailRecord } from '../../../state/patientCare/patientRecords';
import { createStyles } from '../../../theme/styleSheet';
import { PatientHealthInfo } from './PatientHealthInfo';

interface Tab {
  type: string;
  label: string;
  page: ReactNode;
}

interface Props {
  patient: PatientDetailRecord;
  /** Takes what was changed of the patient. */
  onChange: (changed: Partial<PatientDetailRecord>) => void;
}

function getTabs({ patient, onChange }: Props, hasConsultations: boolean): Tab[] {
  const { PatientId: patientId, UserId: userId, HasSurvey } = patient;
  return [
    { type: 'Info', label: strings('patient.health'), page: <PatientHealthInfo data={patient} onChange={onChange} /> },
    {
      type: 'MedRecord',
      label: strings('patient.medical_records'),
      page: <MedicalRecords patientId={patientId} userId={userId} />,
    },
    { type: 'Timeline', label: strings('patient.pain_logs'), page: <PainLog patientId={patientId} /> },
    ...(hasConsultations
      ? [
          {
            type: 'Consultation',
            label: strings('patient.consultation_tab'),
            page: <PatientConsultation patientId={patientId} />,
          },
        ]
      : []),
    ...(HasSurvey
      ? [{ type: 'PatientForms', label: strings('chat.forms'), page: <PatientForms patientId={patientId} /> }]
      : []),
  ];
}

/** What is known of a patient, on pages that each load when they are first looked at. */
export function PatientTabs(props: Props) {
  useTheme();
  const { PatientId: pId } = props.patient;
  const consultations = useApiRequest(async () => (await api.getConsultationsByPIdAndDId({ pId }))?.Total, pId);
  // As long as nobody knows whether there are any, the page itself has to tell.
  const tabs = getTabs(props, Boolean(consultations.error || consultations.data));
  const [seen, setSeen] = useState(['Info']);
  const active = Math.max(
    0,
    tabs.findIndex(({ type }) => type === seen[0]),
  );
  const show = (index: number) => {
    const { type } = tabs[index];
    setSeen((earlier) => [type, ...earlier.filter((other) => other !== type)]);
  };
  return (
    <View style={styles.fill}>
      <TextTabs
        labels={tabs.map(({ label }) => label)}
        active={active}
        testID="patient_tab_"
        style={styles.tabs}
        onPress={show}
      />
      <Pager locked page={active} onChangePage={show}>
        {tabs.map(({ type, page }) => (
          <View key={type} style={styles.fill}>
            {seen.includes(type) && page}
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = createStyles({
  fill: { flex: 1 },
  tabs: {
    flexGrow: 0,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
});
