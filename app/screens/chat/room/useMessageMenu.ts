import { useCallback, useEffect, useEffectEvent, useState } from 'react';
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
import { showError, showRootToast } from '../../../utils/rootToast';
import { useNewest } from '../../../utils/useNewest';
import type { RoomProps } from './roomProps';

interface Room extends Pick<RoomProps, 'userId' | 'actions'> {
  isCareChat: boolean;
  /** Puts a text back into the field. */
  edit: (text: string) => void;
}

/**
 * The menu for a long press on an own message. A message that a patient has just received can be taken back. One that
 * has failed or hangs can be given up, unless it turns out to have arrived.
 */
export function useMessageMenu(room: Room) {
  const { dispatch, getState } = useStore<RootState>();
  const scene = useScene();
  const newest = useNewest(room);
  /** A message that the doctor takes back to edit it. No answer may come, so its text returns once the chat shows it. */
  const [takenBack, takeBack] = useState<{ id: string; text: string }>();
  const isTakenBack = useSelector(
    ({ patientMessages }: RootState) =>
      takenBack !== undefined &&
      patientMessages.messages.some(({ _id, Status }) => _id === takenBack.id && Status === REVOKED),
  );
  const editTakenBack = useEffectEvent(() => room.edit(takenBack?.text ?? ''));
  useEffect(() => {
    if (isTakenBack) editTakenBack();
  }, [isTakenBack]);
  return useCallback(
    (message: ChatMessageRecord) => {
      const { userId, actions, isCareChat, edit } = newest.current;
      const isRevocable = (sent: ChatMessageRecord) =>
        canRevoke({ currentMessage: sent, user: { _id: userId }, isCareChat });
      const revoke = ({ SessionId = '', _id }: ChatMessageRecord) =>
        api
          .revokeCareChatMessage({ SessionId, MessageId: _id })
          .then(() => dispatch(patientChatActions.revokePatientSessions(_id)), showError);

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
          if (!(await askYesOrNo(strings('chat.take_back')))) return;
          if (textToEdit) takeBack({ id: sent._id, text: textToEdit });
          await revoke(sent);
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
