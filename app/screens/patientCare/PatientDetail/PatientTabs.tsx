/*
 * Puts the patient's health, records, pain logs, consultations and forms on tabs under a shared
 * head. The list of tabs is built anew at each render from the patient and the count, so the pages
 * receive the current data and a tab can appear or go as these change. Labels and pages come from
 * that same list, which keeps a tab's index and its page in step.
 */
import type { ReactNode } from 'react';
import type { CollapseScene } from '../../../components/CollapseScrollTabView/collapseScene';
import { TabView } from '../../../components/CollapseScrollTabView/TabView';
import { PainLog } from './PainLog';
import { MedicalRecords } from './MedicalRecords';
import { PatientConsultation } from './PatientConsultation';
import { PatientForms } from './PatientForms';
import { TextTabs } from '../../../components/ScrollableTabView/TextTabs';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import type { PatientDetailRecord } from '../../../state/patientCare/patientRecords';
import { createStyles } from '../../../theme/styleSheet';
import { PatientHealthInfo } from './PatientHealthInfo';

/**
 * `page` is a function, so a page's element is created only when the tab view asks for that scene.
 */
interface Tab {
  label: string;
  page: (scene: CollapseScene) => ReactNode;
}

interface Props {
  patient: PatientDetailRecord;
  /** Missing if it could not be loaded: the tab is there then, and its page shows whether there are any. */
  consultationCount?: number | void;
  /** Takes what was changed of the patient. */
  onChange: (changed: Partial<PatientDetailRecord>) => void;
  /** Stands above the tabs, and scrolls away with their pages. */
  head: ReactNode;
}

/**
 * Only a count of exactly 0 removes the consultation tab; undefined, left by a failed count, keeps
 * it. The optional tabs come last, so the first three keep their indexes. With a count of 0 and a
 * survey, the forms move from index 4 to 3.
 */
function getTabs({ patient, consultationCount, onChange }: Props): Tab[] {
  const { PatientId: patientId, UserId: userId, HasSurvey } = patient;
  return [
    {
      label: strings('patient.health'),
      page: (scene) => <PatientHealthInfo {...scene} data={patient} onChange={onChange} />,
    },
    {
      label: strings('patient.medical_records'),
      page: (scene) => <MedicalRecords {...scene} patientId={patientId} userId={userId} />,
    },
    { label: strings('patient.pain_logs'), page: (scene) => <PainLog {...scene} patientId={patientId} /> },
    ...(consultationCount !== 0
      ? [
          {
            label: strings('patient.consultation_tab'),
            page: (scene: CollapseScene) => <PatientConsultation {...scene} patientId={patientId} />,
          },
        ]
      : []),
    ...(HasSurvey
      ? [
          {
            label: strings('chat.forms'),
            page: (scene: CollapseScene) => <PatientForms {...scene} patientId={patientId} />,
          },
        ]
      : []),
  ];
}

/** What is known of a patient, on pages that each load when they are first looked at. */
export function PatientTabs(props: Props) {
  useTheme();
  const tabs = getTabs(props);
  const labels = tabs.map(({ label }) => label);
  return (
    <TabView
      lazy
      locked
      tabs={labels}
      renderScrollHeader={() => props.head}
      tabsHeight={TABS_HEIGHT}
      renderTabs={(active, show) => (
        <TextTabs labels={labels} active={active} testID="patient_tab_" style={styles.tabs} onPress={show} />
      )}
      renderScene={(scene) => tabs[scene.index].page(scene)}
    />
  );
}

/**
 * Given both to the tab view and to the style of the bar, which have to agree. It must stand above
 * `styles`, which reads it as the module loads; the component reads it only when rendering.
 */
const TABS_HEIGHT = 45;

const styles = createStyles({
  tabs: {
    flexGrow: 0,
    height: TABS_HEIGHT,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
});
