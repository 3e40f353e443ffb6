/*
 * Loads one patient's detail, follow-up plan and number of consultations, and shows them as a head
 * above tabs. The request writes the detail to the store and keeps just the id, the plan and the
 * count itself, so edits made in the sheet or on a tab reach the screen through the store. Until
 * the request has answered, the patient's row from the doctor's list, if there is one, fills the
 * head without its edit actions, above a loading view or a retry footer.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { countMyPatientsByTypes, syncPatientDetail } from '../../../state/patientCare/actions';
import { REGISTRATION_STATUS } from '../../../state/patientCare/careEnums';
import type { PatientDetailRecord, PatientType } from '../../../state/patientCare/patientRecords';
import { quietly } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { showError } from '../../../utils/rootToast';
import { useSending } from '../../../utils/useSending';
import { CustomStatusButton } from './CustomStatusButton';
import { PatientInfo } from './PatientInfo';
import { PatientTabs } from './PatientTabs';
import { PatientTypeSelect } from './PatientTypeSelect';

interface Props {
  pId: string;
  /** No button that leads to the chat with the patient: as a rule the page was opened from there. */
  hideButton?: boolean;
}

/** All that the doctor knows of one patient. */
export default function PatientDetail(props: Props) {
  // The key remounts the page for another patient, so the remembered consultation count cannot
  // carry over from the previous one.
  return <PatientPage key={props.pId} {...props} />;
}

function PatientPage({ pId, hideButton }: Props) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  /** Asked for once, although the rest is read again whenever the doctor comes back. */
  const consultations = useRef<number>(undefined);
  // `??=` asks only while nothing is remembered. A count of 0 is kept too, as it is not nullish,
  // whereas a failed call stores nothing and the next run asks again.
  const countConsultations = async () =>
    (consultations.current ??= (await api.getConsultationsByPIdAndDId({ pId })).Total ?? 0);
  // The patient is not shown without the follow-up plan: a missing one would read as none.
  const { data, loading, run } = useApiRequest(
    async () => {
      // A failed detail or plan fails the whole request. A failed count is caught on its own, so
      // the page still opens and the consultation tab stays.
      const [record, plan, consultationCount] = await Promise.all([
        api.getPatientDetails({ pId }),
        api.getPlanByPatientId({ pId }),
        countConsultations().catch(showError),
      ]);
      // Dispatched before the result is returned, so the detail is in the store by the time `data`
      // lets it be shown. Without a record `data` stays empty and the retry footer appears.
      if (record) dispatch(syncPatientDetail(record, true));
      return record && { patientId: record.PatientId, plan, consultationCount };
    },
    pId,
    { staysCurrent: true },
  );
  // The store is keyed by the record's own id, which takes over from the one passed in once the
  // record is there.
  const patientId = data?.patientId ?? pId;
  const sync = (known: Partial<PatientDetailRecord>) =>
    void dispatch(syncPatientDetail({ ...known, PatientId: patientId }));
  const detail = useSelector(({ patientCare }: RootState) => patientCare.patientDetail[patientId]);
  const row = useSelector(({ patientCare }: RootState) =>
    patientCare.myPatients.find(({ PatientId }) => PatientId === patientId),
  );
  // A detail left in the store by an earlier visit does not count until this page's own request
  // has answered.
  const patient = data && detail;

  // The sheet closes whether or not the call succeeds. After a failure the lines below are
  // skipped, so the store keeps the old type and the counts are not read again.
  const [selectType] = useSending(async (type: PatientType, hideSheet: () => void) => {
    await api.setMyPatientType({ PatientId: patientId, PatientType: type }).finally(hideSheet);
    sync({ PatientType: type });
    dispatch(quietly(countMyPatientsByTypes()));
  });
  const onOpen = () => {
    analytics.onEvent('num_edit_patient_type');
    // `sheet` is read only when a type is tapped, by which time `show` has returned.
    const sheet = ActionSheet.show({
      renderItems: () => (
        <PatientTypeSelect selectedType={patient?.PatientType} onSelect={(type) => selectType(type, sheet.hide)} />
      ),
      onTouchSheet: () => undefined,
    });
  };
  const onChangeTag = () => {
    openScene('diseaseGroup', { pId: patientId });
    analytics.onEvent('num_edit_disease');
  };

  const shown = patient ?? row;
  const head = shown && (
    <PatientInfo
      data={shown}
      planDetail={data?.plan}
      onOpen={patient ? onOpen : undefined}
      onChangeTag={patient ? onChangeTag : undefined}
    />
  );
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('patient.myPatients')}
        titleLabel={inEitherLanguage(shown?.Name, language)}
        showShadowStyle={false}
      />
      {patient ? (
        <PatientTabs patient={patient} consultationCount={data.consultationCount} onChange={sync} head={head} />
      ) : (
        <ScrollView contentContainerStyle={styles.waiting}>
          {head}
          {loading ? (
            <LoadingView />
          ) : (
            <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => void run()} />
          )}
        </ScrollView>
      )}
      {patient?.RegistrationStatus === REGISTRATION_STATUS.Active && !hideButton && (
        <CustomStatusButton patientId={patientId} />
      )}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  waiting: { flexGrow: 1 },
});
