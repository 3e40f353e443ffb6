import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { canGiveUp, canRevoke } from '../../../components/Chat/messageMenu';
import { deleteVoice } from '../../../platform/voiceFile';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import type { ChatMessageRecord } from '../../../state/chat/chatRecords';
import { patientChatActions } from '../../../state/patientMessages/actions';
import { showError } from '../../../utils/rootToast';
import { useNewest } from '../../../utils/useNewest';
import type { RoomProps } from './roomProps';

interface Room extends Pick<RoomProps, 'userId' | 'actions'> {
  isCareChat: boolean;
  /** Puts a text back into the field. */
  edit: (text: string) => void;
}

/**
 * The menu for a long press on an own message. A message that a patient has just received can be taken back. One that
 * has failed or hangs can be given up.
 */
export function useMessageMenu(room: Room) {
  const dispatch = useDispatch();
  const newest = useNewest(room);
  return useCallback(
    (message: ChatMessageRecord) => {
      const { userId, actions, isCareChat, edit } = newest.current;
      const { _id, SessionId, text, voice } = message;
      const giveUp = () => {
        dispatch(actions.giveUpMessage(_id));
        if (voice) deleteVoice(voice);
      };
      if (canGiveUp(message)) {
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

      if (!SessionId || !canRevoke({ currentMessage: message, user: { _id: userId }, isCareChat })) return;
      const revoke = () =>
        api
          .revokeCareChatMessage({ SessionId, MessageId: _id })
          .then(() => dispatch(patientChatActions.revokePatientSessions(_id)), showError);
      ActionSheet.show({ itemTitles: ['撤回', '取消'], selectionCallbacks: [revoke], hideCancel: true });
    },
    [dispatch, newest],
  );
}
