import { useCallback, useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { canGiveUp, canRevoke } from '../../../components/Chat/messageMenu';
import { askYesOrNo } from '../../../components/ConfirmDialog/askYesOrNo';
import { useScene } from '../../../navigations/useScene';
import { deleteVoice } from '../../../platform/voiceFile';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { REVOKED } from '../../../state/chat/chatConstants';
import type { ChatMessageRecord } from '../../../state/chat/chatRecords';
import { patientChatActions } from '../../../state/patientMessages/actions';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { onSignOut } from '../../../state/signOut';
import { showError, showRootToast } from '../../../utils/rootToast';
import { useNewest } from '../../../utils/useNewest';
import type { RoomProps } from './roomProps';

interface Room extends Pick<RoomProps, 'userId' | 'actions'> {
  isCareChat: boolean;
  /** Puts a text back into the field. */
  edit: (text: string) => void;
}

/**
 * What messages say that the doctor takes back to edit them, by their ids. No answer may come, or the doctor may leave
 * the chat. So a text returns to the field once the chat shows that its message was taken back.
 */
const textsToEdit = new Map<string, string>();
onSignOut(() => textsToEdit.clear());

/**
 * The menu for a long press on an own message. A message that a patient has just received can be taken back. One that
 * has failed or hangs can be given up, unless it turns out to have arrived.
 */
export function useMessageMenu(room: Room) {
  const { dispatch, getState } = useStore<RootState>();
  const scene = useScene();
  const newest = useNewest(room);
  const takenBack = useSelector(({ patientMessages }: RootState) =>
    room.isCareChat
      ? patientMessages.messages.find(({ _id, Status }) => Status === REVOKED && textsToEdit.has(_id))?._id
      : undefined,
  );
  const editTakenBack = useEffectEvent((id: string) => {
    const text = textsToEdit.get(id);
    textsToEdit.delete(id);
    if (text) room.edit(text);
  });
  useEffect(() => {
    if (takenBack) editTakenBack(takenBack);
  }, [takenBack]);
  return useCallback(
    (message: ChatMessageRecord) => {
      const { userId, actions, isCareChat, edit } = newest.current;
      const isRevocable = (sent: ChatMessageRecord) =>
        canRevoke({ currentMessage: sent, user: { _id: userId }, isCareChat });
      const revoke = ({ SessionId = '', _id }: ChatMessageRecord, textToEdit = '') => {
        textsToEdit.set(_id, textToEdit);
        return api
          .revokeCareChatMessage({ SessionId, MessageId: _id })
          .then(() => dispatch(patientChatActions.revokePatientSessions(_id)), showError);
      };

      if (canGiveUp(message)) {
        const { _id, text, voice } = message;
        const giveUp = async (textToEdit?: string) => {
          if ((await ask(dispatch, actions.findMessage(_id))) !== 'done') return;
          if (voice) deleteVoice(voice);
          const { unsent, messages } = getState()[isCareChat ? 'patientMessages' : 'messages'];
          if (unsent.some((held) => held._id === _id)) {
            dispatch(actions.giveUpMessage(_id));
            if (textToEdit) edit(textToEdit);
            return;
          }
          const sent = messages.find(({ preViewId }) => preViewId === _id);
          if (!sent || !scene.isShown()) return;
          if (!isRevocable(sent)) return showRootToast(strings('chat.has_arrived'));
          if (await askYesOrNo(strings('chat.take_back'))) await revoke(sent, textToEdit);
        };
        const choices = [
          ...(text ? [[strings('common.edit'), () => giveUp(String(text))] as const] : []),
          [strings('common.del'), () => giveUp()] as const,
        ];
        ActionSheet.show({
          itemTitles: choices.map(([title]) => title),
          selectionCallbacks: choices.map(([, choose]) => choose),
        });
      } else if (isRevocable(message)) {
        const itemTitles = ['撤回', '取消'];
        ActionSheet.show({ itemTitles, selectionCallbacks: [() => revoke(message)], hideCancel: true });
      }
    },
    [dispatch, getState, newest, scene],
  );
}
