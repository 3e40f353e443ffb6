import { View } from 'react-native';
import { ConsultationChatToast } from '../../../app/components/CareChat/ConsultationChatToast';
import { ChatMessage } from '../../../app/components/Chat/ChatMessage';
import type { RoomOfRows } from '../../../app/components/Chat/rowProps';
import { getLanguage } from '../../../app/services/translations';
import { BubblePosition } from '../../../app/state/chat/chatConstants';
import type { ChatMessageRecord, ChatParticipant } from '../../../app/state/chat/chatRecords';
import { MessageType } from '../../../app/state/messages/messageTypes';
import type { MessageContent } from '../../../app/state/chat/messageContent';
import { PRESCRIPTION_STATUS } from '../../../app/state/patientCare/careEnums';
import { DAY } from '../../../app/utils/timeSpans';
import { Shown } from '../Shown';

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

interface Line {
  by: keyof typeof people;
  kind?: MessageType;
  content: MessageContent;
  isRevoked?: boolean;
}
const sleep = { en: 'Sleep over the last month', zh: '近一个月睡眠评估' };
const drug = { en: 'Paracetamol tablets 0.5g * 20片 * 1盒', zh: '对乙酰氨基酚片 0.5g * 20片 * 1盒' };
const diagnosis = { en: 'Osteoarthritis of the knee', zh: '膝关节骨关节炎' };
const coupon = { text: '元图文咨询卡', Value: 15, Count: 1, EndDate: Date.parse('2099-01-01') };

const usual: Line[] = [
  { by: 'patient', content: { text: '林医生好！昨天按您说的热敷了，膝盖松快一些。' } },
  { by: 'doctor', content: {}, isRevoked: true },
  { by: 'patient', kind: 'Audio', content: { voice: 'a.wav', duration: 4, audioText: '药是饭前吃还是饭后吃？' } },
  { by: 'doctor', kind: 'Audio', content: { voice: 'b.wav', duration: 60 } },
  { by: 'doctor', kind: 'SurveyRequest', content: { SurveyTitle: sleep, SurveyStatus: 'Submitted' } },
  { by: 'patient', kind: 'SurveyResult', content: { SurveyTitle: sleep } },
  { by: 'doctor', kind: 'FeedItem', content: { text: '一页纸：给自己写一张用药清单' } },
  { by: 'doctor', kind: 'CareCourse', content: { text: 'From bed to stairs', Length: 3725 } },
  {
    by: 'doctor',
    kind: 'PainManagement',
    content: { Title: { en: 'Headache under control' }, PromoNote: { zh: '医生陪伴' }, Price: 299, OriginalPrice: 399 },
  },
  { by: 'doctor', kind: 'FollowUpPlan', content: { entityId: 'ended', FollowUpPlanTitle: diagnosis } },
  { by: 'doctor', kind: 'ConsultationCouponGift', content: coupon },
  { by: 'doctor', kind: 'ConsultationCouponGift', content: { ...coupon, Count: 0 } },
  { by: 'system', kind: 'FollowUpReminder', content: { text: '您有一条图文咨询即将结束，请及时填写结语。' } },
  { by: 'patient', kind: 'Rating', content: { Score: 4, text: '林医生很耐心，讲得清楚。' } },
  ...Object.values(PRESCRIPTION_STATUS).map((PrescriptionStatus, index): Line => {
    const kind = index % 2 ? 'Pharmacy' : 'Prescription';
    return { by: 'doctor', kind, content: { entityId: kind, text: drug, Diagnosis: diagnosis, PrescriptionStatus } };
  }),
  { by: 'system', kind: 'PrescriptionFailVerify', content: { entityId: 'Pharmacy', RejectReason: '请核对用量。' } },
  { by: 'system', kind: 'PrescriptionPassVerify', content: { entityId: 'Prescription' } },
];

const long = 'The pain begins in the lower back, runs down the left leg to the ankle, and wakes the patient at night. ';
const further: Line[] = [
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

const toMessage = ({ by, kind, content, isRevoked }: Line, index: number): ChatMessageRecord => ({
  ...content,
  _id: String(index),
  SessionId: 's1',
  createdAt: Date.parse('2026-05-04T09:00') + index * 60_000,
  MessageType: kind,
  Status: isRevoked ? 'Revoked' : undefined,
  user: { ...people[by], _id: people[by].uid },
});
const messages = [...usual, ...further].map(toMessage);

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
            position={message.user?._id === doctor.uid ? BubblePosition.right : BubblePosition.left}
          />
        ))}
      </View>
    </>
  );
}
