import { useDispatch } from 'react-redux';
import { api } from '../../services/api';
import { setApplicantStatus } from '../../state/opportunity/actions';
import type { ApplicationComment } from '../../state/opportunity/application';
import { DeclineForm } from './DeclineForm';

interface Props {
  applicantId: string;
  /** Puts the comment that tells of it into the thread below. */
  updateStateComments?: (comment: ApplicationComment) => void;
}

/** The institution's side declines an application. */
export default function RepDecline({ applicantId, updateStateComments }: Props) {
  const dispatch = useDispatch();
  return (
    <DeclineForm
      formKey={`repDecline.${applicantId}`}
      loadReasons={() => api.getDeclineReasons()}
      decline={async (reason, Note) => {
        const reply = await api.repDecline({ ApplicationId: applicantId, DeclineReason: reason.Name, Note });
        updateStateComments?.(reply);
        const Status = { Name: reply.Name, DisplayText: reply.DisplayText };
        dispatch(setApplicantStatus({ kqvId: applicantId, Status, RepDeclineReason: reason, RepDeclineNote: Note }));
      }}
    />
  );
}
