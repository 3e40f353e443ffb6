import { useDispatch } from 'react-redux';
import { useScene } from '../../../navigations/useScene';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { setApplicantStatus } from '../../../state/opportunity/actions';
import type { ApplicationComment } from '../../../state/opportunity/application';
import { useSending } from '../../../utils/useSending';

const LONGEST_OFFER = 1000;

interface Page {
  /** Puts the comment that tells of an answer into the thread. */
  updateStateComments: (comment: ApplicationComment) => void;
  closeModal: () => void;
}

/** The answers that the two sides of an application give each other, each for this application and once. */
export function useAnswers(applicantId: string, { updateStateComments, closeModal }: Page) {
  const dispatch = useDispatch();
  const { open } = useScene();

  /** When this fails, the page with the typed note stays open. */
  const sendInvitation = async (note: string) => {
    const reply = await api.makeOffer({ ApplicationId: applicantId, Note: note });
    updateStateComments(reply);
    const Status = { Name: reply.Name, DisplayText: reply.DisplayText };
    dispatch(setApplicantStatus({ kqvId: applicantId, Status, OfferNote: note }));
    closeModal();
  };
  const [acceptOffer] = useSending(async () => {
    const Status = await api.acceptOffer({ ApplicationId: applicantId });
    dispatch(setApplicantStatus({ kqvId: applicantId, Status }));
    closeModal();
  });

  return {
    makeOffer: () =>
      open('fillContent', {
        keptAs: `offer.${applicantId}`,
        title: strings('control.offer'),
        maxLength: LONGEST_OFFER,
        placeholder: strings('control.offer_placeholder'),
        rightNavText: strings('common.send'),
        umengPageKey: 'MakeOffer',
        getSelectData: sendInvitation,
      }),
    repDecline() {
      closeModal();
      open('repDecline', { applicantId, updateStateComments });
    },
    refuseOffer() {
      closeModal();
      open('declineOffer', { applicantId });
    },
    acceptOffer: () => void acceptOffer(),
  };
}
