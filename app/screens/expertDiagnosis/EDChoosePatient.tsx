/*
 * Lists the doctor's patients and stores the one chosen as the start of a booking. Pressing a row
 * writes the id to the edChoose state, from which the mark on the row and the button are drawn. As
 * the lowest page of the booking it also handles its end: leaving goes through useAskedLeave, and
 * the way out forgets the kept booking and clears the state.
 */
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useAskedLeave } from '../../components/Form/useAskedLeave';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { PatientAvatar } from '../../components/Patients/PatientAvatar';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { clearAllChoose, updatePatient } from '../../state/edChoose/actions';
import { INITIAL_STATE } from '../../state/edChoose/slice';
import { GENDER_TYPE } from '../../state/patientCare/patientCareConstants';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import type { RootState } from '../../state/rootReducer';
import { getObjProperty } from '../../services/translations/byLanguage';
import { formatTime } from '../../utils/datePatterns';
import { ChoiceList } from './ChoiceList';
import { ChoiceRow, choiceStyles } from './ChoiceRow';
import { StepButton, StepPage } from './StepPage';
import { useKeptBooking } from './useKeptBooking';
import { forgetUploads } from './useRecordUploads';

/**
 * One request reads up to this many patients, and no further pages are fetched.
 */
const MOST_PATIENTS = 1000;
/** Patients of the headache application are looked after there. */
const ELSEWHERE = 'Brenvale';

/**
 * A patient without an AcquireChannel stays in the list, since undefined differs from ELSEWHERE.
 * If the answer holds no patients, the result is undefined and not an empty list.
 */
async function readPatients() {
  const page = await api.getMyPatients({ skip: 0, take: MOST_PATIENTS });
  return page?.Patients?.filter(({ AcquireChannel }) => AcquireChannel !== ELSEWHERE);
}

/** The first step to an expert diagnosis: whose it is. It lies below all others, so the booking ends with it. */
export default function EDChoosePatient() {
  const dispatch = useDispatch();
  const chosen = useSelector(({ edChoose }: RootState) => edChoose.PatientId);
  const request = useApiRequest(readPatients);
  const forget = useKeptBooking();
  // Compares by identity, not by content. The state counts as untouched only while it is the very
  // object INITIAL_STATE, so an equal copy would already count as a started booking.
  const hasChosen = useSelector(({ edChoose }: RootState) => edChoose !== INITIAL_STATE);
  // Both copies have to go: the one that useKeptBooking looks after and the one in the store.
  // Clearing only the store would leave the kept one behind.
  const leave = useAskedLeave(hasChosen, () => {
    forget();
    dispatch(clearAllChoose());
  });

  const selectPatient = (patientId: string) => {
    // Uploads belong to the patient they were picked for, so they are dropped on a change of
    // patient. Pressing the chosen patient again leaves them alone.
    if (patientId !== chosen) forgetUploads();
    dispatch(updatePatient(patientId));
  };
  // A patient without a recorded gender is looked up under the empty string, as the lookup needs a
  // key.
  const renderRow = ({ PatientId, Name, Gender, AddedDate }: PatientRecord) => (
    <ChoiceRow
      role="radio"
      testID={`ed_patient_${PatientId}`}
      isChosen={PatientId === chosen}
      picture={<PatientAvatar gender={Gender} size={44} />}
      onPress={() => selectPatient(PatientId)}
    >
      <View style={choiceStyles.line}>
        <Text numberOfLines={1} style={choiceStyles.name}>
          {inEitherLanguage(Name, 'zh')}
        </Text>
        <Text style={choiceStyles.beside}>{getObjProperty(GENDER_TYPE, Gender ?? '')}</Text>
      </View>
      <Text style={choiceStyles.about}>{`初诊时间：${formatTime(AddedDate, 'yyyy/MM/dd')}`}</Text>
    </ChoiceRow>
  );
  // The left button of the bar gets leave in place of a plain way back, so that it too passes
  // through the question. Going on needs a chosen patient.
  return (
    <StepPage
      title="添加患者"
      step={1}
      isList
      onPressLeft={leave}
      buttons={
        <StepButton
          testID="ed_next_patient"
          text="下一步"
          active={Boolean(chosen)}
          onPress={() => openScene('edChooseExpert')}
        />
      }
    >
      <ChoiceList request={request} chosen={chosen} keyOf={({ PatientId }) => PatientId} renderRow={renderRow} />
    </StepPage>
  );
}
