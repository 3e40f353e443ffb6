/*
 * Lists the patients who registered today, loaded page by page from the store. Refreshing
 * dispatches two requests, one for the first page and one for the total; reaching the end compares
 * the loaded rows with that total before it asks for the next page. The screen holds no rows
 * itself: the actions fill the state, and the selectors bring rows, status and total back.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PatientsItem } from '../../components/Patients/PatientsItem';
import { PatientsPlaceholder } from '../../components/Patients/PatientsPlaceholder';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNewDay } from '../../hoc/withNewDay';
import { strings } from '../../services/translations';
import { countTodayNewPatients, getTodayNewPatients } from '../../state/patientCare/actions';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';

const keyOf = ({ PatientId }: PatientRecord) => PatientId;
const renderItem = ({ item }: { item: PatientRecord }) => <PatientsItem item={item} isMyPatients={false} />;

/** The patients who have registered with the doctor today. */
function TodayPatientCheckInList() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const patients = useSelector(({ patientCare }: RootState) => patientCare.todayPatients);
  // Whatever its name suggests, this is the status with which the list of today's patients is
  // shown.
  const status = useSelector(({ patientCare }: RootState) => patientCare.loadingApplyingPatientsStatus);
  // While the total isn't known, Infinity lets paging go on; a default of 0 would block every
  // further page until the count has arrived.
  const total = useSelector(({ patientCare }: RootState) => patientCare.todayNewPatientNumber ?? Infinity);

  // The total is asked for along with the rows, since an old one could stop the paging too early
  // when new patients have registered in the meantime.
  const refresh = () => {
    dispatch(getTodayNewPatients({ skip: 0 }));
    dispatch(countTodayNewPatients());
  };
  const more = () => {
    // The number of loaded rows is the next offset. With 10 of 12 loaded it asks from 10; with 12
    // of 12 it does nothing.
    if (patients.length < total) dispatch(getTodayNewPatients({ skip: patients.length }));
  };
  // The same function serves the first load, a restored connection and pulling down the list, so
  // each of them begins again at offset 0.
  useBeforePaint(refresh);
  useReconnected(refresh);

  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('patient.today_registration_count')} />
      <CustomFlatList
        data={patients}
        keyExtractor={keyOf}
        renderItem={renderItem}
        status={status}
        skeleton={<PatientsPlaceholder />}
        onEndReachedThreshold={0.01}
        onEndReached={more}
        onRefresh={refresh}
      />
    </View>
  );
}

/**
 * The wrapped component is what other modules import; the plain one isn't exported.
 */
export default withNewDay(TodayPatientCheckInList);

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
