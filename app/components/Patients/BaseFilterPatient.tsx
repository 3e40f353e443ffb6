import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { EMPTY_TYPE } from '../../services/constants/lists';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useReturn } from '../../navigations/useReturn';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { CommonImageEmpty } from '../Empty/CommonImageEmpty';
import { CustomFlatList } from '../List/CustomFlatList';
import { PatientFilter } from './PatientFilter';
import { PatientSelectedType } from './PatientSelectedType';
import { PatientsPlaceholder } from './PatientsPlaceholder';
import { type FilteredPatients, usePatientFilter } from './usePatientFilter';

interface Props extends FilteredPatients {
  /** The bar and whatever stands between it and the filters. */
  children: ReactNode;
  /** Loads the numbers that the screen shows beside the patients, whenever these are loaded anew. */
  loadNumbers: () => void;
  renderItem: (row: { item: PatientRecord }) => ReactElement;
}

/**
 * How far ahead of the last row the next ones are asked for, in visible heights, so that scrolling does not wait for them.
 * Browsers lay out little more than this in advance: with a higher value the list would load to its end by itself.
 */
const AHEAD = 1;
const idOf = ({ PatientId }: PatientRecord, index: number) => `${PatientId}-${index}`;

/** A screen with a list of patients that can be narrowed by type and disease group. */
export function BaseFilterPatient({ children, loadNumbers, renderItem, ...listed }: Props) {
  useTheme();
  const myPatients = useSelector(({ patientCare }: RootState) => patientCare.myPatients);
  const status = useSelector(({ patientCare }: RootState) => patientCare.loadingMyPatientsStatus);
  const { fetchData, fetchMore, countInside, setType, onSelectItem, onClose, ...chosen } = usePatientFilter(listed);

  const load = () => {
    fetchData();
    loadNumbers();
    countInside();
  };
  useBeforePaint(load);
  // On a patient's page the type or the groups may have changed, after which all patients are counted.
  useReturn(countInside);

  return (
    <View style={styles.screen}>
      {children}
      <PatientFilter {...chosen} setType={setType} />
      <View style={styles.list}>
        <CustomFlatList
          // The patients of another filter are shown from the first one on.
          key={`${chosen.patientType?.id} ${chosen.disease?.id}`}
          data={myPatients}
          status={status}
          keyExtractor={idOf}
          renderItem={renderItem}
          onRefresh={load}
          onEndReached={fetchMore}
          onEndReachedThreshold={AHEAD}
          skeleton={<PatientsPlaceholder />}
          ListEmptyComponent={<CommonImageEmpty type={EMPTY_TYPE.NoPatient} />}
        />
        <PatientSelectedType {...chosen} onSelectItem={onSelectItem} onClose={onClose} />
      </View>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  list: { flex: 1, overflow: 'hidden' },
});
