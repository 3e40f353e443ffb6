import { strings } from '../services/translations';
import type { NameByLanguage } from '../services/translations/byLanguage';
import { REVOKED } from '../state/chat/chatConstants';
import type { MessageType } from '../state/messages/messageTypes';

interface LastMessage {
  Status?: string | null;
  MessageType?: string | null;
  image?: string | null;
  text?: string | null;
  SurveyTitle?: NameByLanguage | null;
}

const bracketed = (kind: string) => `[${kind}]`;

/** In place of a message that was taken back. Both texts are the same in either language. */
export const revokedText = (isOwn: boolean) => (isOwn ? '你撤回了一条消息' : '对方撤回了一条消息');

type Preview = (message: LastMessage) => string;

const plain: Preview = ({ image, text }) => (image ? bracketed(strings('common.picture')) : (text ?? ''));
const link: Preview = ({ image, text }) =>
  image ? bracketed(strings('common.link')) : `${bracketed(strings('common.link'))} ${text ?? ''}`;
const prescription: Preview = () => bracketed(strings('prescription.electroPrescription'));

const previews: Record<MessageType, Preview> = {
  Chat: plain,
  Default: plain,
  Image: () => bracketed(strings('common.picture')),
  Audio: () => bracketed(strings('common.audio')),
  DoctorAdvice: () => bracketed(strings('patient.doctor_advice')),
  Rating: () => bracketed(strings('patient.finish_comment')),
  // Surveys are written for patients, and have their title in Chinese only.
  SurveyRequest: ({ SurveyTitle }) => SurveyTitle?.zh || bracketed(strings('chat.forms')),
  SurveyResult: ({ text }) => text || bracketed(strings('chat.forms')),
  Prescription: prescription,
  PrescriptionFailVerify: prescription,
  PrescriptionPassVerify: prescription,
  ConsultationCouponGift: () => bracketed(strings('chronicPain.coupon')),
  PainManagement: () => bracketed(strings('common.link')),
  Post: link,
  Article: link,
  Profile: link,
  Opportunity: link,
  Guide: link,
  Course: link,
  ExternalLink: link,
  UpToDateSummary: link,
  Medicine: link,
  Group: link,
  Meetup: link,
  MedWord: link,
  Academy: link,
  Tag: link,
  Consultation: link,
  ConsultationPatient: link,
  FollowUpReminder: link,
  PhoneFollowUpReminder: link,
  Pharmacy: link,
  FeedItem: link,
  CareCourse: link,
  FollowUpPlan: link,
  ConsultationStart: link,
  ConsultationEnd: link,
};

/** One line for a chat's last message. */
export function getMsg(last: LastMessage, isOwn = false) {
  if (last.Status === REVOKED) return revokedText(isOwn);
  const preview = last.MessageType ? previews[last.MessageType as MessageType] : plain;
  return (preview ?? link)(last);
}
