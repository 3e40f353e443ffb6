/*
 * Returns a function that records the tap and shows the confirm dialog. Confirming dispatches the
 * plan message and waits for the outcome of the request. The scene returns to the chat after the
 * outcome 'done'; after another one the doctor stays where he is.
 */
import { useDispatch } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import { analytics } from '../../services/analytics';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { strings } from '../../services/translations';
import { MessageType } from '../../state/messages/messageTypes';
import { addManagementPlan } from '../../state/patientMessages/actions';
import { ask } from '../../state/requests';
import { useSending } from '../../utils/useSending';
import type { ValueOf } from '../../utils/valueOf';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

/** Sends a paid package into a chat, once the doctor has confirmed it. */
export function useSendPackage(
  SessionId: string | undefined,
  Page: ValueOf<typeof EVENT_DIALOG_DATA.Page>,
  /** Where it was sent from, for the usage statistics. */
  place: '列表' | '详情',
) {
  const dispatch = useDispatch();
  const scene = useScene();
  const [send] = useSending(async (EntityId: string) => {
    if (!SessionId) return;
    const plan = addManagementPlan({ SessionId, EntityId, Type: MessageType.PainManagement });
    if ((await ask(dispatch, plan)) === 'done') scene.returnTo('patientChatRoom');
  });
  // The title serves the statistics alone, as the question in the dialog does not name the
  // package.
  return (EntityId: string, title: string) => {
    // Recorded before the dialog opens, so it counts taps, including those that are then
    // cancelled.
    analytics.onEventWithAttributes('tap_chat_send_plan', { Title: title, Type: place });
    ShowConfirmDialog.show({
      message: strings('patient.confirm_send_service'),
      buttonRightName: strings('common.send'),
      eventData: { Type: EVENT_DIALOG_DATA.Type.PainManagement, Page },
      onRightPress: () => void send(EntityId),
    });
  };
}
