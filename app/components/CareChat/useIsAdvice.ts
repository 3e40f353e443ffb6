import { useSelector } from 'react-redux';
import { MessageType } from '../../state/messages/messageTypes';
import { getPatientMessages } from '../../state/patientMessages/selectors';
import type { RootState } from '../../state/rootReducer';

/**
 * Whether a pharmacist's verdict is about a medication advice. The verdict itself does not say so, but the chat holds
 * the advice's card.
 */
export const useIsAdvice = (entityId?: string) =>
  useSelector((state: RootState) =>
    getPatientMessages(state).some((held) => held.entityId === entityId && held.MessageType === MessageType.Pharmacy),
  );
