import { View } from 'react-native';
import { ConsultationChatToast } from '../../../app/components/CareChat/ConsultationChatToast';
import { ChatMessage } from '../../../app/components/Chat/ChatMessage';
import type { RoomOfRows } from '../../../app/components/Chat/rowProps';
import { getLanguage } from '../../../app/services/translations';
import type { ChatMessage as Message, ChatParticipant } from '../../../app/state/chat/chatRecords';
import { MessageType } from '../../../app/state/messages/messageTypes';
import { type CareLine, everyKind } from '../../../devserver/chat/samples/careChats';
import { Shown } from '../Shown';

const DAY = 86_400_000;
const doctor: ChatParticipant = {
  uid: 'doctor',
  id: 'doctor',
  displayName: { en: 'Lin Yue', zh: '林悦' },
  role: 'Doctor',
  UserType: 'Physician',
};
const patient: ChatParticipant = {
  uid: 'patient',
  id: 'patient',
  pid: 'p1',
  displayName: { zh: '王秀英' },
  role: 'Patient',
  gender: 'Female',
  birthdate: Date.parse('1958-03-02'),
};
const system: ChatParticipant = { uid: 'system' };
const people = { doctor, patient, system };

const long = 'The pain begins in the lower back, runs down the left leg to the ankle, and wakes the patient at night. ';
const further: CareLine[] = [
  {
    by: 'patient',
    kind: MessageType.ConsultationPatient,
    content: {
      entityId: 'c1',
      text: long.repeat(3),
      DateBucket: '2026-5-4',
      PictureFileNames: ['a.jpg', 'b.jpg', 'c.jpg', 'd.jpg'],
    },
  },
  { by: 'system', kind: MessageType.ConsultationStart, content: { text: 'The consultation has begun' } },
  {
    by: 'doctor',
    kind: MessageType.DoctorAdvice,
    content: {
      DoctorAdvice: long.repeat(3),
      Diagnosis: 'Sciatica',
      MedicineArray: [
        { MedicineId: 'a', MedicineName: { en: 'Pregabalin capsules', zh: '普瑞巴林胶囊' } },
        { MedicineId: 'b', MedicineName: { zh: '利多卡因凝胶贴膏' } },
      ],
    },
  },
  { by: 'doctor', kind: MessageType.SurveyRequest, content: { SurveyTitle: { en: long }, SurveyStatus: 'Pending' } },
  {
    by: 'doctor',
    kind: MessageType.Prescription,
    content: { Diagnosis: long, text: long, PrescriptionStatus: 'Verified' },
  },
  { by: 'system', kind: MessageType.PrescriptionFailVerify, content: { RejectReason: long } },
  { by: 'doctor', kind: MessageType.FollowUpPlan, content: { entityId: 'plan', FollowUpPlanTitle: { en: long } } },
  { by: 'patient', kind: MessageType.Rating, content: { Score: 2.5, text: long } },
  { by: 'doctor', kind: MessageType.CareCourse, content: { text: long } },
  // What is left when the server sends nothing about a message.
  ...Object.values(MessageType).map((kind) => ({ by: 'patient' as const, kind, content: {} })),
];

const toMessage = ({ by, kind, content, isRevoked }: CareLine, index: number): Message => ({
  ...content,
  _id: String(index),
  SessionId: 's1',
  createdAt: Date.parse('2026-05-04T09:00') + index * 60_000,
  MessageType: kind,
  Status: isRevoked ? 'Revoked' : undefined,
  user: { ...people[by], _id: people[by].uid },
});
const messages = [...everyKind(), ...further].map(toMessage);

export const state = {
  patientMessages: { messages, patientPlan: { kqvId: 'plan', Status: 'InProgress' } },
};

const log = (name: string) => (given?: unknown) => console.log(name, JSON.stringify(given));
const room: Omit<RoomOfRows, 'language'> = {
  user: { ...doctor, _id: doctor.uid },
  participants: [patient, doctor],
  currentSessionId: 's1',
  isCareChat: true,
  prescriptionEnabled: true,
  onBubbleLongPress: log('held'),
  reSendMessage: log('again'),
  setPreviewPic: log('picture'),
};
const now = Date.now();
const consultation = { ConsultationId: 'c1' };

/** Every kind of message in a chat with a patient, then long texts, then messages without content. */
export default function CareCards() {
  const language = getLanguage();
  const banner = { language, onPressBtn: log('conclude') };
  return (
    <>
      <Shown as="a consultation that lasts, one whose day is over, one that is concluded">
        <ConsultationChatToast {...banner} data={{ CreatedDate: now - DAY + 125_000, Consultation: consultation }} />
        <ConsultationChatToast {...banner} data={{ CreatedDate: now - 2 * DAY, Consultation: consultation }} />
        <ConsultationChatToast {...banner} data={{ Consultation: { ...consultation, DoctorAdvice: 'Rest' } }} />
      </Shown>
      <View>
        {messages.map((message, index) => (
          <ChatMessage
            key={message._id}
            {...room}
            language={language}
            currentMessage={message}
            previousMessage={messages[index - 1]}
            position={message.user?._id === doctor.uid ? 'right' : 'left'}
          />
        ))}
      </View>
    </>
  );
}
