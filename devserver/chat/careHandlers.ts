/*
 * Answers a doctor's requests about chats with patients: listing and entering them, writing,
 * taking messages back, sending coupons and sharing feed items or courses. New messages are
 * written as the doctor whom `acting` or `practising` returns, and they all end in
 * `addCareMessage`. For a chat named in the request, `openCareSession` decides first whether
 * writing is allowed; sending to several patients goes through `followUpOf`, which starts a
 * missing chat.
 */
import { CONSULTATION_STATUS } from '../../app/state/patientCare/careEnums';
import { DefaultTakeMsg } from '../../app/state/chat/chatConstants';
import { MessageType } from '../../app/state/messages/messageTypes';
import type { NewCareMessage } from '../../app/state/patientMessages/serverRequests';
import type { Account } from '../accounts/accounts';
import { acting, practising } from '../accounts/acting';
import { chatOf } from '../consultations/consultationChats';
import { consultationFor } from '../consultations/consultations';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { allPatientsOf } from '../patients/patientLists';
import { patientFor, patients, presentPatientFor } from '../patients/patients';
import { couponIsDear, practices } from '../practice/practices';
import { cancelPrescription } from '../prescriptions/prescriptions';
import { matcher } from '../search/matching';
import {
  addCareMessage,
  careEntry,
  careMessage,
  careSession,
  enterCareChat,
  followUpOf,
  openCareSession,
} from './careChats';
import { clearHistory, setMuted, writtenText } from './chatRules';
import { patientAnswer } from './patientAnswers';
import { phraseHandlers } from './phrases';
import * as chat from './sessions';
import { type Shared, sharedCareCourse, sharedCareFeedItem } from './sharedContent';
import { makeFromTemplate } from './templates';

const { InProgress, Complete } = CONSULTATION_STATUS;
/**
 * Two minutes in milliseconds. A message of exactly this age can still be taken back, because the
 * check uses `>`.
 */
const REVOKE_TIME = 2 * 60_000;
/**
 * Thirty days in milliseconds, counted from the moment of sending.
 */
const COUPON_LIFE = 30 * 24 * 3_600_000;

/** The content of a new message, and the patient's reaction to it, if any. */
function made(asker: MemberAsker, patientId: string, sent: NewCareMessage) {
  switch (sent.Type) {
    case MessageType.Image:
      return { content: { image: sent.PictureFileName, original: Boolean(sent.Original) } };
    case MessageType.Audio:
      return { content: { voice: sent.AudioFileName, duration: Number(sent.Duration) } };
    case MessageType.SurveyRequest:
    case MessageType.FollowUpPlan:
    case MessageType.PainManagement:
      // Templates ask for a doctor whom `practising` accepts, while for pictures, voice and text
      // the handler's call of `acting` is enough.
      return makeFromTemplate(sent.Type, practising(asker), patientId, sent.EntityId);
    default:
      // Of the contents put together here, only text brings an answer from the patient; pictures
      // and voice messages get none.
      return { content: { text: writtenText(sent.Content) }, answer: patientAnswer(patientId) };
  }
}

/** Sends the same to a patient's chat, or to each patient in the follow-up chat. */
function sendToPatients(doctor: Account, patientIds: string[], { kind, content }: Shared) {
  // The patients are served one after the other. If `presentPatientFor` throws for one of them,
  // the loop ends and those after that one get nothing.
  for (const id of patientIds) {
    const session = followUpOf(doctor.id, presentPatientFor(doctor, id).PatientId);
    addCareMessage(session, { authorId: doctor.id, kind, content });
  }
}
const sendIntoChat = (doctor: Account, SessionId: string, { kind, content }: Shared) =>
  addCareMessage(openCareSession(doctor, SessionId), { authorId: doctor.id, kind, content });

/** Stores that the doctor has played a voice message or turned it into text. */
function changeVoice(doctor: Account, id: string, fields: { audioText?: string; doctorPlayedAudio: true }) {
  const message = chat.chatMessages.get(id);
  if (!message?.content.voice) throw new Refusal('This voice message does not exist.', '该语音消息不存在。');
  // Called for its refusals alone; the result is not needed. The request names just a message, so
  // its chat has to be checked by way of `sessionId`.
  careSession(doctor, message.sessionId);
  // The old content is spread in first, so that the voice file and its duration stay beside the
  // new fields.
  chat.chatMessages.change(id, { content: { ...message.content, ...fields } });
}

export const careHandlers: Handlers = {
  ...phraseHandlers,

  // A session id overrides the other filters: `sType` and `st` are then ignored. Without it, both
  // have to match if given. `Total` counts the matches before paging.
  getPatientSessions({ sId, st, sType, ...paging }, { account }) {
    const matches = matcher(st ?? '');
    const found = chat
      .sessionsOf(account.id, ['FollowUp', 'Consultation'])
      .filter(({ id, kind, patientId }) =>
        sId ? id === sId : (!sType || kind === sType) && (!st || matches(patients.get(patientId)?.Name)),
      );
    return { Sessions: pageOf(found, paging).map(careEntry), Total: found.length };
  },
  enterCareChatSessionById: ({ SessionId, Take }, { account }) =>
    enterCareChat(account, careSession(account, SessionId[0]), Take),
  enterSessionByConsultationId({ ConsultationId }, { account }) {
    const consultation = consultationFor(account, ConsultationId);
    const { Status, Type } = consultation.record;
    // Only a picture-and-text consultation that is in progress or complete can be entered; every
    // other type or status is refused before `chatOf` is called.
    if (Type !== 'PictureText' || (Status !== InProgress && Status !== Complete))
      throw new Refusal('This consultation has no chat.', '该问诊没有聊天。');
    return enterCareChat(account, chatOf(consultation), DefaultTakeMsg);
  },
  enterSessionByUserIds({ Participants, Take }, asker) {
    const doctor = acting(asker);
    // Participants without a `PatientId` are dropped, and the first id left is used. A doctor
    // followed by a patient p1 gives p1; without a patient it is undefined.
    const patientId = Participants.flatMap((one) => ('PatientId' in one ? one.PatientId : []))[0];
    // Entering can create the chat, since `followUpOf` starts one if the two have none yet.
    return enterCareChat(doctor, followUpOf(doctor.id, patientFor(doctor, patientId).PatientId), Take);
  },
  getCareChatMessages: ({ sId, ...paging }, { account }) => ({
    Messages: pageOf(chat.messagesFor(account.id, careSession(account, sId)), paging, DefaultTakeMsg).map(careMessage),
  }),

  createCareChatMessage(sent, asker) {
    const doctor = acting(asker);
    // This comes before `made`, so that a chat closed to writing is refused before anything is
    // made from a template.
    const session = openCareSession(doctor, sent.SessionId);
    const { content, answer } = made(asker, session.patientId, sent);
    // Messages of the default type are stored without a kind; the others keep the type that was
    // sent.
    const kind = sent.Type === MessageType.Default ? undefined : sent.Type;
    return addCareMessage(session, { authorId: doctor.id, kind, content }, answer);
  },
  revokeCareChatMessage({ SessionId, MessageId }, asker) {
    const doctor = acting(asker);
    careSession(doctor, SessionId);
    const message = chat.chatMessages.get(MessageId);
    // The message has to be in the chat that the request names, and by this doctor. A missing
    // message fails the first comparison, so `message` is known to exist from here on.
    if (message?.sessionId !== SessionId || message.authorId !== doctor.id)
      throw new Refusal('You can only take back your own messages.', '您只能撤回自己的消息。');
    if (Date.now() - message.at > REVOKE_TIME)
      throw new Refusal('It is too late to take this message back.', '消息发送已久，无法撤回。');
    // The message stays stored and is only marked, so its content can still be read for the next
    // call.
    chat.chatMessages.change(MessageId, { isRevoked: true });
    // Runs for every message taken back, and is handed undefined if the content has no `entityId`.
    cancelPrescription(message.content.entityId);
  },
  clearCareChatHistory: clearHistory,
  muteCareChatSession: setMuted(true),
  unmuteCareChatSession: setMuted(false),

  setAudioPlayed: ({ MessageId }, { account }) => changeVoice(account, MessageId, { doctorPlayedAudio: true }),
  updateAudioText: ({ MessageId, Text }, { account }) =>
    changeVoice(account, MessageId, { audioText: Text, doctorPlayedAudio: true }),

  sendCouponByChat({ SessionId, Value }, asker) {
    // One to three digits pass, so 0 to 999. Texts such as 12.5, -5 or 1000 are refused.
    if (!/^\d{1,3}$/.test(Value))
      throw new Refusal('A coupon needs a price in whole yuan.', '优惠券的价格须为整数元。');
    const doctor = practising(asker);
    // The coupon must be cheaper than the doctor's rate: at a rate of 30, 29 passes and 30 is
    // refused. Without a rate, the limit is infinite. A rate of 0 is kept by `??` and refuses
    // every coupon, even a free one.
    if (Number(Value) >= (practices.get(doctor.id)?.InquiryRate ?? Infinity)) throw couponIsDear();
    // A price of 0 picks the wording for a free card. For other prices the text starts after the
    // number, which is in `Value`.
    const content = {
      Value: Number(Value),
      text: Number(Value) ? '元图文咨询卡' : '免费图文咨询卡',
      Count: 1,
      EndDate: Date.now() + COUPON_LIFE,
    };
    return sendIntoChat(doctor, SessionId, { kind: MessageType.ConsultationCouponGift, content });
  },

  shareFeedItemWithPatient({ FeedItemId, SessionId }, asker) {
    const doctor = acting(asker);
    return sendIntoChat(doctor, SessionId, sharedCareFeedItem(doctor, FeedItemId));
  },
  shareFeedItemWithPatients({ FeedItemId, PatientIds }, asker) {
    const doctor = acting(asker);
    // The shared content is made once, before the loop, and the same content goes to each patient.
    sendToPatients(doctor, PatientIds, sharedCareFeedItem(doctor, FeedItemId));
  },
  shareFeedItemWithAllPatients({ FeedItemId, ...filter }, asker) {
    const doctor = acting(asker);
    // The request's fields other than the item id choose the patients. Each one still passes
    // `presentPatientFor` in `sendToPatients`.
    sendToPatients(doctor, allPatientsOf(doctor, filter), sharedCareFeedItem(doctor, FeedItemId));
  },
  shareCourseWithPatient: ({ CourseId, SessionId }, asker) =>
    sendIntoChat(acting(asker), SessionId, sharedCareCourse(CourseId)),
  shareCourseWithPatients: ({ CourseId, PatientIds }, asker) =>
    sendToPatients(acting(asker), PatientIds, sharedCareCourse(CourseId)),
  shareCourseWithAllPatients({ CourseId, ...filter }, asker) {
    const doctor = acting(asker);
    sendToPatients(doctor, allPatientsOf(doctor, filter), sharedCareCourse(CourseId));
  },
};
