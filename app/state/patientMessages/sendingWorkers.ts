import { call, delay, put } from 'typed-redux-saga';
import { currentScene, popToScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { timeUUID } from '../../utils/uuid';
import { present } from '../chat/chatWorkers';
import { MessageType } from '../messages/messageTypes';
import { syncFupTemplateUserCount } from '../patientCare/actions';
import { action, every } from '../requests';
import * as chat from './actions';
import { moveToTop, readAuthor, refreshPatientPlan, sendCareChatText } from './openChat';

const BEFORE_TEXT = 200;

/** Leaves out what is being sent already: a second press would charge the patient twice. */
function once<Request, Result>(
  nameOf: (request: Request) => string,
  worker: (request: Request) => Generator<unknown, Result>,
) {
  const running = new Set<string>();
  return function* (request: Request) {
    const name = nameOf(request);
    if (running.has(name)) return undefined;
    running.add(name);
    try {
      return yield* worker(request);
    } finally {
      running.delete(name);
    }
  };
}

/** Tells the doctor, who returns to the chat unless another screen has been opened since. */
function tellSent(from: string) {
  if (currentScene() === from) popToScene('patientChatRoom');
  showRootToast(strings('common.sended'));
}

/** What doctors send to patients beside texts and pictures. */
export const sendingWorkers = [
  every(chat.ADD_SURVEY, function* ({ message }) {
    const { SurveyTitle, SurveyDescription, SurveyStatus } = message.falureMsg;
    const reply = present(yield* call(api.createCareChatMessage, message));
    const Message = { ...reply.Message, SurveyTitle, SurveyDescription, SurveyStatus };
    yield* put(
      action(chat.ADD_PATIENT_MESSAGE.SUCCESS, { newMsg: { ...reply, Message }, preViewId: message.preViewId }),
    );
    yield* delay(BEFORE_TEXT);
    yield* sendCareChatText(message.SessionId, strings('chat.surveySendTip'));
    showRootToast(strings('common.sended'));
  }),

  every(
    chat.ADD_FOLLOW_UP_PLAN_MESSAGE,
    once(
      ({ payload: { SessionId, followUpPlan } }) => `${SessionId} ${followUpPlan.kqvId}`,
      function* ({ payload: { SessionId, followUpPlan } }) {
        const from = currentScene();
        const tId = followUpPlan.kqvId;
        const preViewId = timeUUID();
        const falureMsg = { _id: preViewId, user: yield* readAuthor(), preView: true, preViewId };
        const request = { SessionId, EntityId: tId, Type: MessageType.FollowUpPlan, falureMsg, preViewId };
        const newMsg = present(yield* call(api.createCareChatMessage, request));
        try {
          yield* refreshPatientPlan();
        } catch {
          // The plan has been sent all the same.
        }
        yield* put(action(chat.ADD_PATIENT_MESSAGE.SUCCESS, { newMsg, preViewId }));
        yield* put(syncFupTemplateUserCount({ tId, count: 1 }));
        tellSent(from);
      },
    ),
  ),

  every(
    chat.ADD_MANAGEMENT_PLAN,
    once(
      ({ payload: { SessionId, EntityId } }) => `${SessionId} ${EntityId}`,
      function* ({ payload }) {
        const from = currentScene();
        const { Message } = present(yield* call(api.createCareChatMessage, payload));
        yield* put(action(chat.ADD_MANAGEMENT_PLAN.SUCCESS, { data: Message }));
        yield* moveToTop(Message);
        tellSent(from);
      },
    ),
  ),

  every(chat.ADD_COUPON_MESSAGE, function* ({ params }) {
    return { data: present(yield* call(api.sendCouponByChat, params)).Message };
  }),

  every(chat.ADD_AUDIO_MESSAGE, function* ({ message: { sessionId, audioName, duration }, isReceived }) {
    const voice = { SessionId: sessionId, AudioFileName: audioName, Type: MessageType.Audio, Duration: duration };
    const { Message } = present(yield* call(api.createCareChatMessage, voice));
    yield* put(action(chat.ADD_AUDIO_MESSAGE.SUCCESS, { message: Message, isReceived }));
    yield* moveToTop(Message);
  }),
];
