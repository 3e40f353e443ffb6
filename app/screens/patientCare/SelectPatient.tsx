/*
 * Lets the doctor tick patients in a filtered list and send them what the payload describes. Ticks
 * are kept in the store under a key made for this instance; the rows write to it, the bottom
 * button counts and sends from it, and the search scene gets the same key so that both work on one
 * selection. A button in the navigation bar leads to another scene, where whole groups are picked.
 */
import { useCallback, useEffect, useId } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../components/NavBar/NavBarText';
import { BaseFilterPatient } from '../../components/Patients/BaseFilterPatient';
import { BottomSelectButton } from '../../components/Patients/BottomSelectButton';
import { countedFor } from '../../components/Patients/countedFor';
import { SelectPatientItem } from '../../components/Patients/SelectPatientItem';
import { useSendToPicked } from '../../components/Patients/useSendToPicked';
import { StaticSearchInput } from '../../components/Search/StaticSearchInput';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { countMyPatientsByTags, countMyPatientsByTypes, selectPatient } from '../../state/patientCare/actions';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import type { SelectPatientParams } from '../../state/patientCare/sceneParams';
import { commonStyles } from '../../theme/commonStyles';

/** Picks the patients to whom an article, a video, a survey or a follow-up plan goes, and sends it. */
export default function SelectPatient(params: SelectPatientParams) {
  const dispatch = useDispatch();
  const { payload, from, dialogMessage, btnText, showRootToastText, getPatientRequest, extraPayload, requestApi } =
    params;
  // Unique to this mounted instance, so two pickers open at once, say one for an article and one
  // for a survey, don't mix their ticks.
  const picker = useId();
  const { number, onPressSend } = useSendToPicked({ ...params, picker });

  // The effect itself does nothing but return its cleanup. When the screen is unmounted,
  // selectPatient is dispatched with the key and no patient.
  useEffect(() => () => void dispatch(selectPatient(picker)), [dispatch, picker]);
  // The payload is a union in which not every form has a TemplateId, so the key is tested before
  // it is read; an article gives undefined here.
  const counted = countedFor(from, 'TemplateId' in payload ? payload.TemplateId : undefined);
  // Both filters are counted with the same restriction. If just one of them got it, the numbers of
  // the two filters would speak of different sets of patients.
  const loadNumbers = () => {
    dispatch(countMyPatientsByTypes(counted));
    dispatch(countMyPatientsByTags(counted));
  };
  const onPressRight = () => {
    analytics.onEvent('num_multiple_select_patient');
    // The payload's fields are spread flat into the parameters of the scene. The picker key isn't
    // among them, so ticks made here don't go along.
    openScene('multipleSelectPatient', { ...payload, from, dialogMessage, btnText, showRootToastText, requestApi });
  };
  // The key stays the same while the screen is mounted, and so does this renderer, even though
  // every tick changes the number and renders the screen again.
  const renderItem = useCallback(
    ({ item }: { item: PatientRecord }) => <SelectPatientItem item={item} picker={picker} />,
    [picker],
  );

  return (
    <View style={commonStyles.flex1}>
      <BaseFilterPatient
        getPatientRequest={getPatientRequest}
        extraPayload={extraPayload}
        counted={counted}
        loadNumbers={loadNumbers}
        renderItem={renderItem}
      >
        <CommonNavBar
          title={strings('patient.select_patient')}
          rightChild={<NavBarText>{strings('patient.multiple_choice')}</NavBarText>}
          onPressRight={onPressRight}
        />
        <StaticSearchInput
          testID="search_patients"
          placeholder={strings('patient.search_patient')}
          onPress={() => openScene('searchMyPatients', { ...params, fromSelect: true, picker })}
        />
      </BaseFilterPatient>
      <BottomSelectButton number={number} btnText={btnText} onSend={onPressSend} />
    </View>
  );
}
