/*
 * Fills the stores with sample chats between members, follow-ups with patients, talks of text
 * consultations, and quick phrases. The lines of a chat get authors and content first and are then
 * stored three minutes apart, ending at a time reckoned from now or from the consultation's start.
 * Patients and consultations have to be stored before this runs, because doctors and talks are
 * looked up through them.
 */
import { MINUTE } from '../../app/utils/timeSpans';
import { chatOf, concludeChat } from '../consultations/consultationChats';
import { consultations, type StoredConsultation } from '../consultations/consultations';
import { patients } from '../patients/patients';
import { addPhrase } from './phrases';
import { type CareLine, consultationTalks, type FollowUp, followUps, samplePhrases } from './samples/careChats';
import { sampleChats, type SampleChat } from './samples/memberChats';
import { createSession, type NewMessage, storeMessage, type StoredSession } from './sessions';
import { type Shared, sharedProfile, sharedTag } from './sharedContent';

const DOCTOR = 'lin-yue';
const BETWEEN_MESSAGES = 3 * MINUTE;

/** Stores messages one after the other, the last at `end`. The last `unread` ones are new to `reader`. */
function addLines(session: StoredSession, lines: NewMessage[], end: number, reader: string, unread = 0) {
  lines.forEach((line, index) => {
    // The number of messages still to come. With five lines and `unread` 2, indexes 3 and 4 are
    // new to the reader, and the first line lies twelve minutes before `end`.
    const later = lines.length - 1 - index;
    const unreadBy = later < unread ? [reader] : [];
    // Giving `unreadBy`, even as an empty list, replaces the default of `storeMessage`, which
    // would mark the line as new to the other members.
    storeMessage(session, { id: `${session.id}-${index}`, unreadBy, ...line, at: end - later * BETWEEN_MESSAGES });
  });
}

type Said = SampleChat['lines'][number][1];

/**
 * A tag or a profile brings its own `kind`; a text or an image has none.
 */
function contentOf(said: Said): Partial<Shared> & Pick<Shared, 'content'> {
  if (typeof said === 'string') return { content: { text: said } };
  if ('tag' in said) return sharedTag(said.tag);
  if ('profile' in said) return sharedProfile(said.profile);
  return { content: { image: said.image } };
}

function addMemberChat({ members, ago, unread, isMuted, lines }: SampleChat) {
  const [reader] = members;
  // With four lines the first is written nine minutes before `end` and the session starts twelve
  // minutes before it, so the chat is older than its messages.
  const end = Date.now() - ago * MINUTE;
  const session = createSession({
    id: `chat-${members.join('-')}`,
    kind: 'Members',
    at: end - lines.length * BETWEEN_MESSAGES,
    memberIds: members,
    mutedBy: isMuted ? [reader] : [],
  });
  const said = lines.map(([authorId, line]) => ({ authorId, ...contentOf(line) }));
  addLines(session, said, end, reader, unread);
}

const writtenBy =
  (doctorId: string, patientId: string) =>
  ({ by, ...line }: CareLine) => ({
    ...line,
    authorId: { doctor: doctorId, patient: patientId, system: 'system' }[by],
  });

function addFollowUp({ patientId, ago, unread, isMuted, lines }: FollowUp) {
  // The patient's record decides whose chat this is.
  const { doctorId } = patients.get(patientId)!;
  // `ago` is in hours here, but in minutes for members' chats: 0.5 means thirty minutes.
  const end = Date.now() - ago * 60 * MINUTE;
  const session = createSession({
    id: `follow-up-${patientId}`,
    kind: 'FollowUp',
    at: end - lines.length * BETWEEN_MESSAGES,
    memberIds: [doctorId],
    patientId,
    mutedBy: isMuted ? [doctorId] : [],
  });
  addLines(session, lines.map(writtenBy(doctorId, patientId)), end, doctorId, unread);
}

/** A text consultation that has begun has a chat; a completed one ends with the doctor's conclusion. */
function addConsultationChat(consultation: StoredConsultation) {
  const { at, doctorId, patientId, record } = consultation;
  const hasBegun = record.Status === 'InProgress' || record.Status === 'Complete';
  if (record.Type !== 'PictureText' || !hasBegun) return;
  // A consultation without a sample talk still gets its chat, with no lines added.
  const { lines = [], unread } = consultationTalks[record.kqvId] ?? {};
  // Counts forward from the start: three lines fall 6, 9 and 12 minutes after `at`, and a
  // conclusion follows at 15.
  const end = at + (lines.length + 1) * BETWEEN_MESSAGES;
  addLines(chatOf(consultation, at), lines.map(writtenBy(doctorId, patientId)), end, doctorId, unread);
  if (record.Status === 'Complete') concludeChat(consultation, end + BETWEEN_MESSAGES);
}

export function addSampleChat() {
  sampleChats.forEach(addMemberChat);
  followUps().forEach(addFollowUp);
  consultations.all().forEach(addConsultationChat);
  samplePhrases.system.forEach((text) => addPhrase(text));
  samplePhrases.own.forEach((text) => addPhrase(text, DOCTOR));
}
