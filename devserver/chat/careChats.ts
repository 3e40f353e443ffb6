/*
 * Builds what a doctor sees of chats with patients, and stores the messages written there. Stored
 * sessions and messages are joined with patient, member and consultation records into list
 * entries, entered chats and single messages. A doctor's message into an existing chat should pass
 * `openCareSession` first, because `addCareMessage` itself does not check whether writing is still
 * allowed. Views and pushes take the first id in `memberIds` as the doctor.
 */
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { PARTICIPANTS_ROLE } from '../../app/state/chat/chatConstants';
import type { ChatParticipant, SessionMessage } from '../../app/state/chat/chatRecords';
import type { CareChatMessage, CareChatSession, CareChatSessionEntry } from '../../app/state/patientMessages/careChat';
import { DAY } from '../../app/utils/timeSpans';
import { type Account, accounts } from '../accounts/accounts';
import { consultations } from '../consultations/consultations';
import { Refusal } from '../handlers';
import { patients, presentPatientFor } from '../patients/patients';
import { push } from '../realtime/connections';
import { inOneWrite } from '../records';
import { participantOf as memberParticipant } from './memberChats';
import * as chat from './sessions';

/** The chats between doctors and their patients, as the application reads them. */

function patientParticipant(id: string): ChatParticipant {
  // An unknown patient still gives a participant: `uid` falls back to the patient id, and the
  // personal details stay undefined.
  const { UserId, Name, Gender, Birthdate, PastHistory, Allergies } = patients.get(id) ?? {};
  return {
    uid: UserId ?? id,
    pid: id,
    PatientId: id,
    role: PARTICIPANTS_ROLE.Patient,
    displayName: Name,
    gender: Gender,
    birthdate: Birthdate,
    pastHistory: PastHistory,
    allergies: Allergies,
  };
}

const doctorParticipant = (id: string): ChatParticipant => ({
  ...memberParticipant(id),
  DoctorId: id,
  role: PARTICIPANTS_ROLE.Doctor,
});

/** Pharmacists and the system write, too, without taking part. */
const authorOf = (id: string) => {
  // Patients are looked up before accounts. An id found in neither gives an author with nothing
  // but a `uid`.
  if (patients.get(id)) return patientParticipant(id);
  return accounts.get(id) ? doctorParticipant(id) : { uid: id };
};

/**
 * The patient comes first and the doctor second; `careEntry` takes the pair apart in this order.
 */
const participantsOf = ({ patientId = '', memberIds: [doctorId] }: chat.StoredSession) => [
  patientParticipant(patientId),
  doctorParticipant(doctorId),
];

export const careMessage = (message: chat.StoredMessage): SessionMessage =>
  chat.messageRecord(message, authorOf(message.authorId));

/** A message on its own also tells whose chat it is from. */
export const careMessageAlone = (message: chat.StoredMessage): CareChatMessage & SessionMessage => {
  // The session is looked up again because a stored message holds only its id. If the session is
  // gone, `Participants` is undefined and the message is still returned.
  const session = chat.chatSessions.get(message.sessionId);
  return { ...careMessage(message), Participants: session && participantsOf(session) };
};

/**
 * The entry is worked out from the doctor's side: the last message and the unread count are those
 * of the first member, whoever caused the call.
 */
export function careEntry(session: chat.StoredSession): CareChatSessionEntry {
  const [doctorId] = session.memberIds;
  // `messagesFor` puts the newest message first, so the first element is the last one written. An
  // empty chat leaves it undefined.
  const [last] = chat.messagesFor(doctorId, session);
  const [patient, doctor] = participantsOf(session);
  return {
    SessionId: session.id,
    key: session.id,
    sessionType: session.kind === 'Consultation' ? 'Consultation' : 'FollowUp',
    direct: true,
    patient: { ...patient, pid: patient.pid ?? '' },
    doctor,
    users: [patient, doctor],
    last: last && careMessage(last),
    NewMessageCounts: chat.unreadIn(doctorId, session),
    MutedUsersById: Object.fromEntries(session.mutedBy.map((id) => [id, true])),
  };
}

/**
 * Gives undefined if no consultation is found, as for a follow-up chat, which `followUpOf` creates
 * without a consultation id.
 */
function consultationIn({ consultationId }: chat.StoredSession): CareChatSession['Consultation'] {
  const known = consultations.get(consultationId);
  if (!known) return undefined;
  const { kqvId, Status, Diagnosis, DoctorAdvice, MedicationRecommendation, MedicineArray } = known.record;
  return {
    ConsultationId: kqvId,
    ConsultationStatus: Status,
    Diagnosis,
    DoctorAdvice,
    MedicationRecommendation,
    MedicineArray,
  };
}

export function enterCareChat({ id }: Account, session: chat.StoredSession, take: number): CareChatSession {
  const messages = chat.messagesFor(id, session);
  // The count has to be taken before `markRead`, or entering a chat would report no new messages.
  // All messages are then marked as read, also those that `take` cuts off from the result.
  const unread = chat.unreadIn(id, session);
  chat.markRead(id, messages);
  return {
    SessionId: session.id,
    SessionType: session.kind === 'Consultation' ? 'Consultation' : 'FollowUp',
    CreatedDate: session.at,
    LatestMessages: messages.slice(0, take).map(careMessage),
    NewMessageNumberInSession: unread,
    Muted: session.mutedBy.includes(id),
    Participants: participantsOf(session),
    Consultation: consultationIn(session),
  };
}

/** The follow-up chat of a doctor with a patient, which begins when it is first needed. */
export function followUpOf(doctorId: string, patientId: string) {
  // A chat that exists is used again, so repeated calls for the same doctor and patient do not
  // start further chats.
  const known = chat.chatSessions.find(
    (session) => session.kind === 'FollowUp' && session.patientId === patientId && session.memberIds.includes(doctorId),
  );
  return known ?? chat.createSession({ kind: 'FollowUp', memberIds: [doctorId], patientId });
}

/** A chat with a patient, for its doctor. */
export function careSession(doctor: Account, id: string | undefined) {
  // The result is a shallow copy in which `patientId` is known to be set, so callers need no check
  // of their own. Assigning to its fields does not change the stored session; that takes
  // `chatSessions.change`.
  const session = chat.sessionFor(doctor, id);
  if (!session.patientId) throw new Refusal('This is no chat with a patient.', '这不是与患者的聊天。');
  return { ...session, patientId: session.patientId };
}

/**
 * A chat in which the doctor may still write. A follow-up patient must still be registered. A consultation that has run
 * out needs its conclusion first.
 */
export function openCareSession(doctor: Account, id: string | undefined) {
  const session = careSession(doctor, id);
  // A consultation chat is open for one day from `session.at`. Begun at 10:00, it refuses messages
  // from exactly 10:00 on the next day, unless the consultation has a `DoctorAdvice` by then. A
  // consultation that cannot be found counts as one without advice.
  if (session.kind === 'FollowUp') presentPatientFor(doctor, session.patientId);
  else if (session.at + DAY <= Date.now() && !consultations.get(session.consultationId)?.record.DoctorAdvice)
    throw new Refusal(
      'This consultation has run out. Please add your conclusion first.',
      '咨询已超时结束，请先补充结语。',
    );
  return session;
}

/** What comes back from the patient, a pharmacist or the system, if anything. */
export type Answer = () => chat.NewMessage | undefined;

const ANSWER_TIME = 4000;

/** Stores a message in a patient's chat, tells the doctor of it, and lets the answer follow a little later. */
export function addCareMessage(session: chat.StoredSession, message: chat.NewMessage, answer?: Answer) {
  const stored = chat.storeMessage(session, message);
  const [doctorId] = session.memberIds;
  const doctor = accounts.get(doctorId);
  // Only messages by somebody else are pushed to the doctor. The doctor's own come back as the
  // result of the request.
  if (doctor && message.authorId !== doctorId) {
    push(doctor, {
      Type: MESSAGE_TYPE.NEW_CARE_CHAT_MESSAGE,
      MessageId: stored.id,
      PatientId: session.patientId,
      DoctorId: doctorId,
      MessageType: stored.kind,
      SessionType: session.kind,
      SessionId: session.id,
      EntityId: session.consultationId,
    });
  }
  // The answer is worked out when the timer fires, four seconds later, so it can depend on what
  // has happened since; undefined sends nothing. The reply is added without an answer of its own,
  // which ends the exchange after one round. `unref` keeps a waiting timer from holding the
  // process open.
  if (answer) {
    setTimeout(() => {
      inOneWrite(() => {
        const reply = answer();
        if (reply) addCareMessage(session, reply);
      });
    }, ANSWER_TIME).unref();
  }
  return { Message: careMessageAlone(stored), Session: careEntry(session) };
}
