/*
 * Lists the consultations of a patient page by page. PatientPages calls the read function with its
 * query and gets the reply back under the names it works with, rows and total. Each row shows up
 * to three lines of the description and the time of creation, and pressing it opens the
 * consultation by the same kqvId that serves as its key in the list.
 */
import { Text } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import type { ConsultationRecord } from '../../../state/patientCare/consultationRecord';
import { formatTime } from '../../../utils/datePatterns';
import type { CollapseScene } from '../../../components/CollapseScrollTabView/collapseScene';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { PatientPages } from './PatientPages';
import { recordStyles as styles } from './recordStyles';

const keyOf = ({ kqvId }: ConsultationRecord) => kqvId;

function PatientConsultationItem({ item }: { item: ConsultationRecord }) {
  useTheme();
  return (
    <PressableOpacity
      testID={`patient_consultation_${item.kqvId}`}
      style={styles.card}
      onPress={() => openScene('consultationDetail', { id: item.kqvId })}
    >
      <Text numberOfLines={3} style={styles.text}>
        {item.Description}
      </Text>
      <Text style={styles.time}>{formatTime(item.CreatedDate, 'yyyy-MM-dd hh:mm')}</Text>
    </PressableOpacity>
  );
}

export const PatientConsultation = (props: { patientId: string } & Partial<CollapseScene>) => (
  <PatientPages
    {...props}
    read={async (query) => {
      // Both fields are passed on as they come, so a reply of { Total: 0 } reaches PatientPages
      // with undefined rows.
      const page = await api.getConsultationsByPIdAndDId(query);
      return { rows: page.Consultations, total: page.Total };
    }}
    keyOf={keyOf}
    renderRow={(item) => <PatientConsultationItem item={item} />}
  />
);
