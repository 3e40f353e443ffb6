import { patient } from '../../app/services/translations/zh/patient';
import { MessageType } from '../../app/state/messages/messageTypes';
import type { ConsultationRecord } from '../../app/state/patientCare/consultationRecord';
import { addCareMessage } from '../chat/careChats';
import { chatSessions, createSession, messagesFor, unreadIn } from '../chat/sessions';
import { patients } from '../patients/patients';
import type { StoredConsultation } from './consultations';

const sessionOf = ({ record }: StoredConsultation) =>
  chatSessions.find(({ consultationId }) => consultationId === record.kqvId);

/** The chat of a text consultation, which begins with the patient's question. */
export function chatOf(consultation: StoredConsultation, at = Date.now()) {
  const known = sessionOf(consultation);
  if (known) return known;
  const { doctorId, patientId, record } = consultation;
  const { kqvId, Description, PictureFileNames, DateBucket } = record;
  const session = createSession({ kind: 'Consultation', at, memberIds: [doctorId], patientId, consultationId: kqvId });
  const content = { entityId: kqvId, text: Description, PictureFileNames, DateBucket };
  addCareMessage(session, { authorId: patientId, at, unreadBy: [], kind: MessageType.ConsultationPatient, content });
  addCareMessage(session, {
    authorId: 'system',
    at: at + 1,
    unreadBy: [],
    kind: MessageType.ConsultationStart,
    content: {},
  });
  return session;
}

/** The chat of an ended consultation closes with what the doctor has written, the last time. */
export function concludeChat(consultation: StoredConsultation, at = Date.now()) {
  const session = chatOf(consultation);
  const { DoctorAdvice, Diagnosis, MedicineArray, kqvId } = consultation.record;
  const closing = [
    { kind: MessageType.DoctorAdvice, content: { entityId: kqvId, DoctorAdvice, Diagnosis, MedicineArray } },
    { kind: MessageType.Chat, content: { text: patient.finish_advice_text } },
    { kind: MessageType.ConsultationEnd, content: {} },
  ];
  closing.forEach((message, index) =>
    addCareMessage(session, {
      id: `${session.id}-closing-${index}`,
      authorId: consultation.doctorId,
      at: at + index,
      ...message,
    }),
  );
}

const textOf = (text: unknown) => (typeof text === 'string' ? text : '');

/** The consultation as the doctor's application reads it, on request with the last message of its chat. */
export function consultationRecord(consultation: StoredConsultation, withMessages = false): ConsultationRecord {
  const { doctorId, patientId, at, record } = consultation;
  const { Name, Birthdate, Gender } = patients.get(patientId) ?? {};
  const session = sessionOf(consultation);
  const [last] = session && withMessages ? messagesFor(doctorId, session) : [];
  return {
    ...record,
    CreatedDate: at,
    Patient: { PatientId: patientId, Name, Birthdate, Gender, SecretNo: consultation.relayNumber },
    UnReadMessagCount: session ? unreadIn(doctorId, session) : 0,
    LastMessage: last && { Type: last.kind, Image: last.content.image, Content: textOf(last.content.text) },
  };
}
