/*
 * Shows the doctor's patients with a search field and today's registrations above them.
 * `BaseFilterPatient` is given the row renderer and a function that loads the numbers, while the
 * navigation bar, search field and registration row are passed as its children. The numbers travel
 * through the store: `loadNumbers` dispatches the requests, and the registration row reads its own
 * count from there.
 */
import { Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { BaseFilterPatient } from '../../components/Patients/BaseFilterPatient';
import { PatientsItem } from '../../components/Patients/PatientsItem';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { StaticSearchInput } from '../../components/Search/StaticSearchInput';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import {
  countMyPatientsByTags,
  countMyPatientsByTypes,
  countTodayNewPatients,
  getPendingPatientNumber,
} from '../../state/patientCare/actions';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';

/**
 * Needs nothing from the screen and so stands outside it, which gives the list the same function
 * on each render.
 */
const renderItem = ({ item }: { item: PatientRecord }) => <PatientsItem item={item} showButton={false} />;

/** The patients whom the doctor looks after. */
export default function MyPatients() {
  const dispatch = useDispatch();
  // Starts four independent requests without waiting for any of them, so each number can arrive on
  // its own. The two counts by type and tag are asked for without a query here, unlike on the page
  // for choosing recipients, which passes one.
  const loadNumbers = () => {
    dispatch(getPendingPatientNumber());
    dispatch(countTodayNewPatients());
    dispatch(countMyPatientsByTypes());
    dispatch(countMyPatientsByTags());
  };
  // `MyPatients` itself selects nothing from the store; a new number redraws the components that
  // read it.
  return (
    <BaseFilterPatient loadNumbers={loadNumbers} renderItem={renderItem}>
      <CommonNavBar title={strings('patient.myPatientsTitle')} />
      <StaticSearchInput
        testID="search_patients"
        placeholder={strings('common.search')}
        onPress={() => openScene('searchMyPatients')}
      />
      <PatientCheckInNumber />
    </BaseFilterPatient>
  );
}

/** How many patients have registered today; a press lists them. */
function PatientCheckInNumber() {
  useTheme();
  // Read here and not in `MyPatients`, so that a change of this number redraws only this row and
  // not the screen around it.
  const number = useSelector(({ patientCare }: RootState) => patientCare.todayNewPatientNumber);
  // The press is counted before the scene opens.
  const open = () => {
    analytics.onEvent('tap_myPatients_checkIn');
    openScene('patientCheckInList');
  };
  return (
    <PressableOpacity testID="patients_of_today" style={styles.row} onPress={open}>
      <Picture source={Images.patientCare.icon_patient_registration} style={styles.icon} />
      <Text numberOfLines={1} style={styles.text}>
        {strings('patient.today_registration_count')}
      </Text>
      <Text style={styles.number}>{number}</Text>
      <Picture source={Pictures.contentIconRightArrow} style={styles.arrow} />
    </PressableOpacity>
  );
}

/**
 * The row has a fixed height of 52, which is why its label is held to one line. `flex: 1` on the
 * label takes up the free width, pushing the number and the arrow to the right edge and shortening
 * a long label instead of them.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    marginBottom: 8,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  icon: { width: 22, height: 22, marginRight: 10 },
  text: { flex: 1, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  number: { fontSize: 16, lineHeight: 22, color: '$btnTheme' },
  arrow: { width: 16, height: 16, marginLeft: 4 },
});
