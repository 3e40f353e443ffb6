/*
 * Ties a stored consultation to its chat. The two are linked only by the session's
 * `consultationId`, which equals the record's `kqvId`. `chatOf` opens the chat on first use and
 * returns the same one afterwards; `concludeChat` goes through it, so a conclusion has a chat to
 * land in. `consultationRecord` reads the chat without ever creating one.
 */
import { patient as english } from '../../app/services/translations/en/patient';
import { patient as chinese } from '../../app/services/translations/zh/patient';
import { MessageType } from '../../app/state/messages/messageTypes';
import type { ConsultationRecord } from '../../app/state/patientCare/consultationRecord';
import { addCareMessage, type Answer } from '../chat/careChats';
import { chatSessions, createSession, messagesFor, unreadIn } from '../chat/sessions';
import { patients } from '../patients/patients';
import type { StoredConsultation } from './consultations';

const BEGUN = { en: 'Consultation Started', zh: '咨询已开始' };
const ENDED = { en: english.consultationEnd_text, zh: chinese.consultationEnd_text };
const FAREWELL = { en: english.finish_advice_text, zh: chinese.finish_advice_text };

const sessionOf = ({ record }: StoredConsultation) =>
  chatSessions.find(({ consultationId }) => consultationId === record.kqvId);

/** The chat of a text consultation, which begins with the patient's question. */
export function chatOf(consultation: StoredConsultation, at = Date.now()) {
  // Returning early keeps repeated calls from opening a second chat or repeating the two opening
  // messages.
  const known = sessionOf(consultation);
  if (known) return known;
  const { doctorId, patientId, record } = consultation;
  const { kqvId, Description, PictureFileNames, DateBucket } = record;
  const session = createSession({ kind: 'Consultation', at, memberIds: [doctorId], patientId, consultationId: kqvId });
  const content = { entityId: kqvId, text: Description, PictureFileNames, DateBucket };
  addCareMessage(session, { authorId: patientId, at, unreadBy: [], kind: MessageType.ConsultationPatient, content });
  // One millisecond later than the question, so that the notice sorts after it by time.
  addCareMessage(session, {
    authorId: 'system',
    at: at + 1,
    unreadBy: [],
    kind: MessageType.ConsultationStart,
    content: { text: BEGUN },
  });
  return session;
}

/** Adds the doctor's conclusion to the chat of an ended consultation, each time that the doctor writes one. */
export function concludeChat(consultation: StoredConsultation, at = Date.now(), answer?: Answer) {
  const session = chatOf(consultation);
  const { DoctorAdvice, Diagnosis, MedicineArray, kqvId } = consultation.record;
  const closing = [
    { kind: MessageType.DoctorAdvice, content: { entityId: kqvId, DoctorAdvice, Diagnosis, MedicineArray } },
    { kind: MessageType.Chat, content: { text: FAREWELL } },
    { kind: MessageType.ConsultationEnd, content: { text: ENDED } },
  ];
  // Each message gets its own time to keep the order: with `at` 1000 they are stamped 1000, 1001
  // and 1002.
  closing.forEach((message, index) => {
    // The answer accompanies the end notice alone; handing it over with each message would pass it
    // on three times.
    const isLast = index === closing.length - 1;
    addCareMessage(
      session,
      { authorId: consultation.doctorId, at: at + index, ...message },
      isLast ? answer : undefined,
    );
  });
}

/**
 * A message text may also be an object with one entry per language, like `BEGUN`; such a text
 * becomes an empty string here.
 */
const textOf = (text: unknown) => (typeof text === 'string' ? text : '');

/** The consultation as the doctor's application reads it, on request with the last message of its chat. */
export function consultationRecord(consultation: StoredConsultation, withMessages = false): ConsultationRecord {
  const { doctorId, patientId, at, record } = consultation;
  // For an unknown patient the name, birthdate and gender stay undefined, while the id is still
  // sent.
  const { Name, Birthdate, Gender } = patients.get(patientId) ?? {};
  const session = sessionOf(consultation);
  // The first element is taken as the latest message, which relies on `messagesFor` listing the
  // newest first. Without a chat, or when messages are not wanted, `last` is undefined and so is
  // `LastMessage`.
  const [last] = session && withMessages ? messagesFor(doctorId, session) : [];
  return {
    ...record,
    CreatedDate: at,
    Patient: { PatientId: patientId, Name, Birthdate, Gender, SecretNo: consultation.relayNumber },
    UnReadMessagCount: session ? unreadIn(doctorId, session) : 0,
    LastMessage: last && { Type: last.kind, Image: last.content.image, Content: textOf(last.content.text) },
  };
}
