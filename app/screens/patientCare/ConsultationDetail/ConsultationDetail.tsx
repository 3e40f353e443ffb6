/*
 * Shows one consultation from the store, with the doctor's buttons below it. `load` dispatches the
 * request, and its result arrives through the two selectors and not through the call itself. The
 * refund history comes from a request of its own, and the notice made from it is placed above the
 * content unless the consultation is by phone.
 */
import { useDispatch, useSelector } from 'react-redux';
import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { useLanguage } from '../../../context/useLanguage';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { getConsultationDetail } from '../../../state/patientCare/actions';
import { CONSULTATION_STATUS } from '../../../state/patientCare/careEnums';
import { getKnownConsultation } from '../../../state/patientCare/selectors';
import type { RootState } from '../../../state/rootReducer';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useStaysCurrent } from '../../../utils/useReconnected';
import { ConsultationContent } from './ConsultationContent';
import { ConsultingDetailBtn } from './ConsultingDetailBtn';
import { RefundNotice } from './RefundNotice';

interface Props {
  id: string;
  /**
   * The value `ConsultationDetailLink` tells the buttons that a link opened the page, so they can
   * offer the chat.
   */
  routeName?: string;
}

/** One consultation, on which the doctor decides. */
export default function ConsultationDetail({ id, routeName }: Props) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const data = useSelector((state: RootState) => getKnownConsultation(state, id));
  // A missing entry counts as loading, which covers the first render, before `load` has dispatched
  // anything.
  const loading = useSelector(({ patientCare }: RootState) => patientCare.consultationDetail[id]?.isLoading ?? true);
  const payments = useApiRequest(() => api.getOrderPaymentHistory({ cId: id }), id);

  // The result of the dispatch is dropped, so this promise resolves at once and progress has to be
  // read from `loading`.
  const load = async () => void dispatch(getConsultationDetail(id));
  useBeforePaint(load, id);
  useStaysCurrent(load);
  const isDeclined = data?.Status === CONSULTATION_STATUS.Cancelled;
  // Tied to `isDeclined`, so a decision made on this page also runs it. The check of
  // `payments.loading` avoids a second request while one is under way.
  useBeforePaint(() => {
    // The patient gets the money back then.
    if (isDeclined && !payments.loading) void payments.run();
  }, isDeclined);

  return (
    <LoadedPage
      title={strings('patient.consulting_detail')}
      request={{ data, loading, error: null, run: load }}
      renderPage={(consultation) => (
        <>
          <ConsultationContent data={consultation} language={language}>
            {consultation.Type !== 'Phone' && (
              <RefundNotice
                paymentHistory={payments.data?.PaymentHistory}
                status={consultation.Status}
                language={language}
              />
            )}
          </ConsultationContent>
          <ConsultingDetailBtn data={consultation} isH5Link={routeName === 'ConsultationDetailLink'} />
        </>
      )}
    />
  );
}
