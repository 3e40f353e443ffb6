import { call, delay, put, select, take } from 'typed-redux-saga';
// Only the response to what is sent tells that there is something to ask.
// oxlint-disable-next-line no-restricted-imports
import { askYesOrNo } from '../../components/ConfirmDialog/askYesOrNo';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { getLocalUser } from '../../utils/members';
import { showRootToast } from '../../utils/rootToast';
import { timeUUID } from '../../utils/uuid';
import type { NewMessage, SessionMessage } from '../chat/chatRecords';
import { MessageType } from '../messages/messageTypes';
import { syncFupTemplateUserCount } from '../patientCare/actions';
import { action, every } from '../requests';
import { getCurrentUserId } from '../accounts/selectors';
import * as chat from './actions';
import type { CareChatSessionEntry } from './careChat';
import { namingPatient } from './namingPatient';
import { moveToTop, readCareChat, refreshPatientPlan } from './openChat';
import { getPatientSessionInSight } from './selectors';

const BEFORE_TEXT = 200;

/** The doctor as the author of what is sent. */
function* readAuthor() {
  const { participants } = yield* select(readCareChat);
  return getLocalUser({ participants, user: { userId: (yield* select(getCurrentUserId)) ?? '' } });
}

/** Sends a text as if the doctor had written it, right `after` a message. */
function* sendCareChatText(SessionId: string, text: string, after?: string) {
  const id = timeUUID();
  const user = yield* readAuthor();
  const preview: SessionMessage = {
    _id: id,
    SessionId,
    text,
    user,
    preView: true,
    preViewId: id,
    ...(after && { after }),
  };
  const message = { SessionId, Type: MessageType.Default, Content: text, preViewId: id, resend: false };
  yield* put(chat.patientChatActions.preAddMessage(preview));
  yield* put(chat.patientChatActions.addMessage({ ...message, falureMsg: preview }));
}

type Reply = NewMessage<CareChatSessionEntry> | null;

/**
 * Shows a message in its chat while it is being sent. If that fails, the preview is removed and the doctor is told. If
 * the server confirms the message without returning it, it shows once the chat is read again.
 *
 * The server may return an earlier message that had arrived without a response. If the chat has shown that one, the
 * doctor may want a second. Returns false if not.
 */
function* sendShown(preview: SessionMessage, send: () => Promise<Reply>) {
  const { SessionId } = preview;
  const { preAddMessage, giveUpMessage } = chat.patientChatActions;
  const before = yield* select(readCareChat);
  yield* put(preAddMessage(preview));
  try {
    let newMsg = yield* call(namingPatient<Reply>, before, SessionId, send);
    if (before.messages.some(({ _id }) => _id === newMsg?.Message?._id)) {
      // Above the chat of another patient, the question would seem to be about that one.
      while ((yield* select(getPatientSessionInSight))?.SessionId !== SessionId) yield* take('*');
      if (!(yield* call(askYesOrNo, strings('chat.send_another')))) {
        yield* put(giveUpMessage(preview._id));
        return false;
      }
      newMsg = yield* call(namingPatient<Reply>, before, SessionId, send);
    }
    if (newMsg) {
      yield* put(action(chat.ADD_PATIENT_MESSAGE.SUCCESS, { newMsg, preViewId: preview._id }));
      yield* moveToTop(newMsg.Message);
      return newMsg.Message;
    }
    yield* put(giveUpMessage(preview._id));
    yield* put(chat.refreshPatientChat(preview.SessionId));
  } catch (error) {
    yield* put(giveUpMessage(preview._id));
    throw error;
  }
}

function* sendSurvey({ message }: { message: chat.SurveyToSend }) {
  const { SurveyTitle, SurveyDescription, SurveyStatus } = message.falureMsg;
  const sent = yield* sendShown(message.falureMsg, async () => {
    const reply = await api.createCareChatMessage(message);
    return reply && { ...reply, Message: { ...reply.Message, SurveyTitle, SurveyDescription, SurveyStatus } };
  });
  if (sent === false) return;
  yield* delay(BEFORE_TEXT);
  yield* sendCareChatText(message.SessionId, strings('chat.surveySendTip'), sent?._id);
  showRootToast(strings('common.sended'));
}

function* sendCoupon({ params }: { params: chat.CouponToSend }) {
  const id = timeUUID();
  const { SessionId, Value } = params;
  const content = { MessageType: MessageType.ConsultationCouponGift, Value: Number(Value), Count: 1 };
  const preview = { ...content, _id: id, preViewId: id, preView: true, SessionId, user: yield* readAuthor() };
  const data = yield* sendShown(preview, () => api.sendCouponByChat(params));
  if (data) return { data };
}

function* sendPlan({ payload: { SessionId, followUpPlan } }: { payload: chat.PlanToSend }) {
  const tId = followUpPlan.kqvId;
  const preViewId = timeUUID();
  const falureMsg = { _id: preViewId, user: yield* readAuthor(), preView: true, preViewId };
  const request = { SessionId, EntityId: tId, Type: MessageType.FollowUpPlan, falureMsg, preViewId };
  const newMsg = yield* call(namingPatient<Reply>, yield* select(readCareChat), SessionId, () =>
    api.createCareChatMessage(request),
  );
  yield* refreshPatientPlan();
  if (newMsg) {
    yield* put(action(chat.ADD_PATIENT_MESSAGE.SUCCESS, { newMsg, preViewId }));
    yield* moveToTop(newMsg.Message);
  } else yield* put(chat.refreshPatientChat(SessionId));
  yield* put(syncFupTemplateUserCount({ tId, count: 1 }));
  showRootToast(strings('common.sended'));
}

function* sendPackage({ payload }: { payload: chat.PackageToSend }) {
  const newMsg = yield* call(namingPatient<Reply>, yield* select(readCareChat), payload.SessionId, () =>
    api.createCareChatMessage(payload),
  );
  if (newMsg) {
    yield* put(action(chat.ADD_MANAGEMENT_PLAN.SUCCESS, { data: newMsg.Message }));
    yield* moveToTop(newMsg.Message);
  } else yield* put(chat.refreshPatientChat(payload.SessionId));
  showRootToast(strings('common.sended'));
}

/**
 * The workers for everything that doctors send to patients beside texts and pictures. Their code is loaded before the
 * first sending. If it were fetched only then, it would come once the connection is back, and send what the doctor has
 * given up by that time.
 */
export const sendingWorkers = [
  every(chat.ADD_SURVEY, sendSurvey),
  every(chat.ADD_FOLLOW_UP_PLAN_MESSAGE, sendPlan),
  every(chat.ADD_MANAGEMENT_PLAN, sendPackage),
  every(chat.ADD_COUPON_MESSAGE, sendCoupon),
  every(chat.ADD_PATIENT_EDU_RESOURCE_MESSAGE, ({ message }) => moveToTop(message)),
];
