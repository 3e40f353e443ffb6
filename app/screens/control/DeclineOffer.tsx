import { useDispatch } from 'react-redux';
import { api } from '../../services/api';
import { setApplicantStatus } from '../../state/opportunity/actions';
import { DeclineForm } from './DeclineForm';

/** The applicant declines an offer. */
export default function DeclineOffer({ applicantId }: { applicantId: string }) {
  const dispatch = useDispatch();
  return (
    <DeclineForm
      formKey={`declineOffer.${applicantId}`}
      loadReasons={() => api.getDeclineOfferReasons()}
      decline={async (reason, Note) => {
        const Status = await api.declineOffer({ ApplicationId: applicantId, DeclineOfferReason: reason.Name, Note });
        dispatch(
          setApplicantStatus({ kqvId: applicantId, Status, DeclineOfferReason: reason, DeclineOfferNote: Note }),
        );
      }}
    />
  );
}
