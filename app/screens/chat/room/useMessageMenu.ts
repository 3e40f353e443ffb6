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
import { showRootToast } from '../../../utils/rootToast';
import { useIsOpen } from '../../../utils/useIsOpen';
import { useNewest } from '../../../utils/useNewest';
import { useUncoveredSending } from '../../../utils/useSending';
import type { RoomProps } from './roomProps';

interface Room extends Pick<RoomProps, 'userId' | 'actions'> {
  isCareChat: boolean;
  /** Puts a text back into the field. */
  edit: (text: string) => void;
  isFieldEmpty: () => boolean;
}

/**
 * The texts of messages that the doctor takes back to edit them, by the messages' ids. When no answer comes, a text
 * returns to the field once the chat shows that its message was taken back.
 */
const textsToEdit = new Map<string, string>();
onSignOut(() => textsToEdit.clear());

/**
 * The menu for a long press on an own message, and whether what was chosen there is still being done. A message that a
 * patient has just received can be taken back. One that has failed or hangs can be given up, unless it turns out to have
 * arrived.
 */
export function useMessageMenu(room: Room) {
  const { dispatch, getState } = useStore<RootState>();
  const scene = useScene();
  const newest = useNewest(room);
  const [act, isActing] = useUncoveredSending((choose: () => Promise<unknown>) => choose());
  const takenBack = useSelector(({ patientMessages }: RootState) => {
    if (!room.isCareChat) return undefined;
    const newestOwn = patientMessages.messages.find(({ user }) => user?._id === room.userId);
    // What was written since may say the same in other words, so that the patient would read both.
    return newestOwn?.Status === REVOKED && textsToEdit.has(newestOwn._id) ? newestOwn._id : undefined;
  });
  const editTakenBack = useEffectEvent((id: string) => {
    const text = textsToEdit.get(id);
    textsToEdit.delete(id);
    if (text && room.isFieldEmpty()) room.edit(text);
  });
  useEffect(() => {
    if (takenBack) editTakenBack(takenBack);
  }, [takenBack]);
  /** Whoever has left the chat may be back by now, and have written something else. */
  const isOpen = useIsOpen();
  const open = useCallback(
    (message: ChatMessageRecord) => {
      const { userId, actions, isCareChat, edit } = newest.current;
      const isRevocable = (sent: ChatMessageRecord) =>
        canRevoke({ currentMessage: sent, user: { _id: userId }, isCareChat });
      const revoke = async ({ SessionId = '', _id }: ChatMessageRecord, textToEdit = '') => {
        textsToEdit.set(_id, textToEdit);
        await api.revokeCareChatMessage({ SessionId, MessageId: _id });
        if (isOpen.current && textsToEdit.delete(_id) && textToEdit) edit(textToEdit);
        dispatch(patientChatActions.revokePatientSessions(_id));
      };

      if (canGiveUp(message)) {
        const { _id, text, voice } = message;
        const giveUp = async (textToEdit?: string) => {
          if ((await ask(dispatch, actions.findMessage(_id))) !== 'done') return;
          if (voice) deleteVoice(voice);
          const { unsent, messages } = getState()[isCareChat ? 'patientMessages' : 'messages'];
          const held = unsent.find((one) => one._id === _id);
          if (held) {
            if (message.failure && !held.failure) return showRootToast(strings('common.stillSending'));
            if (textToEdit && !isOpen.current) return;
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
          ...(text ? [[strings('common.edit'), () => act(() => giveUp(String(text)))] as const] : []),
          [strings('common.del'), () => act(giveUp)] as const,
        ];
        ActionSheet.show({
          itemTitles: choices.map(([title]) => title),
          selectionCallbacks: choices.map(([, choose]) => choose),
        });
      } else if (isRevocable(message)) {
        const itemTitles = ['撤回', '取消'];
        ActionSheet.show({ itemTitles, selectionCallbacks: [() => act(() => revoke(message))], hideCancel: true });
      }
    },
    [act, dispatch, getState, isOpen, newest, scene],
  );
  return [open, isActing] as const;
}
