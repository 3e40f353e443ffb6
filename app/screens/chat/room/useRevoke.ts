/*
 * Builds a callback that offers to take back an own, recent message in a patient chat. The server
 * is asked first, and the store changes only after it has agreed.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { api } from '../../../services/api';
import { serverTime } from '../../../services/api/http';
import type { ChatMessage } from '../../../state/chat/chatRecords';
import { patientChatActions } from '../../../state/patientMessages/actions';
import { showError } from '../../../utils/rootToast';

const REVOKE_TIME = 120_000;

/** Lets doctors take back what they have just sent to a patient. */
export function useRevoke(userId: string, isCareChat: boolean) {
  const dispatch = useDispatch();
  return useCallback(
    ({ _id, SessionId, createdAt, user, Status }: ChatMessage) => {
      if (!isCareChat || !SessionId || !createdAt || Status || user?._id !== userId) return;
      // Exactly 120,000 still passes, and 120,001 opens no menu.
      if (serverTime() - createdAt > REVOKE_TIME) return;
      // As the second argument of then, showError hears of a failed request, but not of an error
      // thrown by the dispatch beside it.
      const revoke = () =>
        api
          .revokeCareChatMessage({ SessionId, MessageId: _id })
          .then(() => dispatch(patientChatActions.revokePatientSessions(_id)), showError);
      ActionSheet.show({ itemTitles: ['撤回', '取消'], selectionCallbacks: [revoke], hideCancel: true });
    },
    [dispatch, userId, isCareChat],
  );
}
