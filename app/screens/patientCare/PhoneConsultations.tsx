/*
 * Configures the shared consultation screen for consultations by phone. The screen reads two
 * counts from the store and passes them on with its title, event names and list component; the
 * shared screen renders that list for a tab, and the list gets the tab's status through data.
 */
import { shallowEqual, useSelector } from 'react-redux';
import { CommonConsultationList } from '../../components/Consultation/CommonConsultationList';
import { CommonConsultations } from '../../components/Consultation/CommonConsultations';
import { PhoneConsultationCard } from '../../components/Consultation/PhoneConsultationCard';
import type { ConsultationTab } from '../../components/Consultation/consultationStatus';
import type { TabPageProps } from '../../components/ScrollableTabView/TabViewNavbar';
import { strings } from '../../services/translations';
import { getPhoneConsultations } from '../../state/patientCare/actions';
import type { ConsultationListParams } from '../../state/patientCare/sceneParams';
import type { RootState } from '../../state/rootReducer';

/**
 * Kept outside the screen so that its identity stays the same between renders; a component created
 * inside would be remounted whenever the counts change.
 */
const PhoneConsultationList = ({ data }: TabPageProps<ConsultationTab>) => (
  <CommonConsultationList
    currentStatus={data}
    field="phoneConsultations"
    fetchData={getPhoneConsultations}
    itemComponent={PhoneConsultationCard}
  />
);

export default function PhoneConsultations({ initialPage }: ConsultationListParams) {
  // The selector builds a new object on every run. Without shallowEqual each change anywhere in
  // the store would render this screen again, even with both numbers unchanged.
  const counts = useSelector(
    ({ chronicPain }: RootState) => ({
      waitingCount: chronicPain.phoneWaitingNumber,
      inProgressMsgCount: chronicPain.phoneInProgressNumber,
    }),
    shallowEqual,
  );
  // The counts are spread as props, so the keys in the selector have to be the prop names that
  // CommonConsultations expects.
  return (
    <CommonConsultations
      {...counts}
      title={strings('patient.telephone_consultation')}
      listComponent={PhoneConsultationList}
      consultationType="Phone"
      eventId="tap_myConsultations_tabbar"
      searchEventId="num_myConsultations_search"
      initialPage={initialPage}
    />
  );
}
