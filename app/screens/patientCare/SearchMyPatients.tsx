/*
 * Searches the doctor's patients in two modes. Opened plainly, it lists the matches as ordinary
 * patient rows; opened from a picker, it shows rows that can be ticked and a button that sends to
 * the ticked patients. Both modes share one search list and differ in the request, the payload and
 * the row they give it.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { BottomSelectButton } from '../../components/Patients/BottomSelectButton';
import { PatientsItem } from '../../components/Patients/PatientsItem';
import { SelectPatientItem } from '../../components/Patients/SelectPatientItem';
import { useSendToPicked } from '../../components/Patients/useSendToPicked';
import { SearchList } from '../../components/Search/SearchList';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { REGISTRATION_STATUS } from '../../state/patientCare/careEnums';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import type { ListedPatients, SearchMyPatientsParams, SelectPatientParams } from '../../state/patientCare/sceneParams';
import { commonStyles } from '../../theme/commonStyles';

type Row = { item: PatientRecord };
/**
 * Defined at module level, so the list gets the same function on every render.
 */
const renderRow = ({ item }: Row) => <PatientsItem item={item} showButton={false} />;

/**
 * Without a request of its own a caller searches all of the doctor's patients. The extra payload
 * is spread after the status, so a status in it would replace the active one.
 */
const Found = ({
  getPatientRequest = api.getMyPatients,
  extraPayload,
  renderItem,
}: ListedPatients & { renderItem: typeof renderRow }) => (
  <SearchList
    startsEmpty
    requestApi={getPatientRequest}
    params={{ status: REGISTRATION_STATUS.Active, ...extraPayload }}
    resultKey="Patients"
    follows="Patient"
    placeholderText={strings('patient.search_patient')}
    renderItem={renderItem}
  />
);

/** Finds patients for the picker below, and sends to all that are ticked there and here. */
function SearchToSelect(params: SelectPatientParams & { picker: string }) {
  const { picker } = params;
  // The picker key is part of params, so the number and the sending cover ticks made under the
  // same key on the screen below.
  const { number, onPressSend } = useSendToPicked(params);
  // Depends on the key alone, so a changed number of ticks doesn't give the list a new renderer.
  const renderCard = useCallback(({ item }: Row) => <SelectPatientItem item={item} picker={picker} />, [picker]);
  return (
    <View style={commonStyles.flex1}>
      <Found {...params} renderItem={renderCard} />
      <BottomSelectButton number={number} btnText={params.btnText} onSend={onPressSend} />
    </View>
  );
}

/** Finds the doctor's patients by their names. */
export default function SearchMyPatients(params: SearchMyPatientsParams) {
  // The choice is made between two components, not inside one, so the hooks for sending run in
  // picker mode only and are never called conditionally.
  return params.fromSelect ? <SearchToSelect {...params} /> : <Found renderItem={renderRow} />;
}
