import { useSelector } from 'react-redux';
import { MessageType } from '../../state/messages/messageTypes';
import type { RootState } from '../../state/rootReducer';

/** Whether the pharmacist has judged a medication advice: the verdict itself does not say, but the chat holds its card. */
export const useIsAdvice = (entityId?: string) =>
  useSelector(({ patientMessages }: RootState) =>
    patientMessages.messages.some((held) => held.entityId === entityId && held.MessageType === MessageType.Pharmacy),
  );
