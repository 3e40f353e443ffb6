import { shallowEqual, useSelector } from 'react-redux';
import { CommonConsultations, consultationList } from '../../components/Consultation/CommonConsultations';
import { ConsultationCard } from '../../components/Consultation/ConsultationCard';
import { strings } from '../../services/translations';
import { getMyConsultations } from '../../state/patientCare/actions';
import type { ConsultationListParams } from '../../state/patientCare/sceneParams';
import type { RootState } from '../../state/rootReducer';

const ConsultationList = consultationList({
  field: 'consultations',
  fetchData: getMyConsultations,
  itemComponent: ConsultationCard,
});

/** The text consultations of the doctor. */
export default function MyConsultations({ initialPage }: ConsultationListParams) {
  const counts = useSelector(
    ({ patientCare }: RootState) => ({
      waitingCount: patientCare.waitingConsultationCount,
      inProgressMsgCount: patientCare.inProgressConsulMsgCount,
      completeMsgCount: patientCare.completeConsulMsgCount,
    }),
    shallowEqual,
  );
  return (
    <CommonConsultations
      {...counts}
      title={strings('patient.patient_consultations')}
      listComponent={ConsultationList}
      consultationType="PictureText"
      eventId="tap_myConsultations_tabbar"
      searchEventId="num_myConsultations_search"
      initialPage={initialPage}
    />
  );
}
