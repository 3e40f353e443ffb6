/*
 * Fills the shared consultation page with what is particular to text consultations: three counts
 * from the store, the list for a tab, and the ids for usage statistics. The shared page receives
 * `ConsultationList` as a component and gives it a tab as `data`, which the list uses as its
 * status.
 */
import { shallowEqual, useSelector } from 'react-redux';
import { CommonConsultationList } from '../../components/Consultation/CommonConsultationList';
import { CommonConsultations } from '../../components/Consultation/CommonConsultations';
import { ConsultationCard } from '../../components/Consultation/ConsultationCard';
import type { ConsultationTab } from '../../components/Consultation/consultationStatus';
import type { TabPageProps } from '../../components/ScrollableTabView/TabViewNavbar';
import { strings } from '../../services/translations';
import { getMyConsultations } from '../../state/patientCare/actions';
import type { ConsultationListParams } from '../../state/patientCare/sceneParams';
import type { RootState } from '../../state/rootReducer';

/**
 * Defined outside the screen so that it stays the same component type between renders; otherwise
 * React would mount the lists again whenever a count changes.
 */
const ConsultationList = ({ data }: TabPageProps<ConsultationTab>) => (
  <CommonConsultationList
    currentStatus={data}
    field="consultations"
    fetchData={getMyConsultations}
    itemComponent={ConsultationCard}
  />
);

/** The text consultations of the doctor. */
export default function MyConsultations({ initialPage }: ConsultationListParams) {
  // The selector builds a new object on every call. `shallowEqual` compares the three numbers
  // instead of the object, so other changes in the store don't redraw the page.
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
