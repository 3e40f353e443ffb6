import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { deleteVoice } from '../../../platform/voiceFile';
import { api } from '../../../services/api';
import { serverTime } from '../../../services/api/http';
import { strings } from '../../../services/translations';
import type { ChatMessage } from '../../../state/chat/chatRecords';
import { patientChatActions } from '../../../state/patientMessages/actions';
import { showError } from '../../../utils/rootToast';
import { useNewest } from '../../../utils/useNewest';
import type { RoomProps } from './roomProps';

const REVOKE_TIME = 120_000;

interface Room extends Pick<RoomProps, 'userId' | 'actions'> {
  isCareChat: boolean;
  /** Puts a text back into the field. */
  edit: (text: string) => void;
}

/** What a long press on an own message offers: to take back what a patient has just got, to give up what failed. */
export function useMessageMenu(room: Room) {
  const dispatch = useDispatch();
  const newest = useNewest(room);
  return useCallback(
    (message: ChatMessage) => {
      const { userId, actions, isCareChat, edit } = newest.current;
      const { _id, SessionId, createdAt = 0, user, Status, text, voice, failure, preViewId } = message;
      const giveUp = () => {
        dispatch(actions.giveUpMessage(_id));
        if (voice) deleteVoice(voice);
      };
      if (failure) {
        const toEdit = () => {
          giveUp();
          edit(String(text));
        };
        const choices = [
          ...(text ? [[strings('common.edit'), toEdit] as const] : []),
          [strings('common.del'), giveUp] as const,
        ];
        ActionSheet.show({
          itemTitles: choices.map(([title]) => title),
          selectionCallbacks: choices.map(([, choose]) => choose),
        });
        return;
      }

      // The server does not know yet what goes by an id of the phone.
      if (!isCareChat || !SessionId || _id === preViewId || Status || user?._id !== userId) return;
      if (serverTime() - createdAt > REVOKE_TIME) return;
      const revoke = () =>
        api
          .revokeCareChatMessage({ SessionId, MessageId: _id })
          .then(() => dispatch(patientChatActions.revokePatientSessions(_id)), showError);
      ActionSheet.show({ itemTitles: ['撤回', '取消'], selectionCallbacks: [revoke], hideCancel: true });
    },
    [dispatch, newest],
  );
}
