import { strings } from '../services/translations';
import type { NameByLanguage } from '../services/translations/byLanguage';
import { REVOKED } from '../state/chat/chatConstants';
import { MessageType } from '../state/messages/messageTypes';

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

/** One line for a chat's last message. */
export function getMsg({ MessageType: kind, image, text, SurveyTitle, Status }: LastMessage, isOwn = false) {
  if (Status === REVOKED) return revokedText(isOwn);
  switch (kind) {
    case undefined:
    case null:
    case '':
    case MessageType.Chat:
    case MessageType.Default:
      return image ? bracketed(strings('common.picture')) : (text ?? '');
    case MessageType.DoctorAdvice:
      return bracketed(strings('patient.doctor_advice'));
    case MessageType.Rating:
      return bracketed(strings('patient.finish_comment'));
    case MessageType.Image:
      return bracketed(strings('common.picture'));
    case MessageType.Audio:
      return bracketed(strings('common.audio'));
    case MessageType.SurveyRequest:
      // Surveys are written for patients, and have their title in Chinese only.
      return SurveyTitle?.zh || bracketed(strings('chat.forms'));
    case MessageType.SurveyResult:
      return text || bracketed(strings('chat.forms'));
    case MessageType.Prescription:
    case MessageType.PrescriptionFailVerify:
    case MessageType.PrescriptionPassVerify:
      return bracketed(strings('prescription.electroPrescription'));
    case MessageType.ConsultationCouponGift:
      return bracketed(strings('chronicPain.coupon'));
    case MessageType.PainManagement:
      return bracketed(strings('common.link'));
    default:
      return image ? bracketed(strings('common.link')) : `${bracketed(strings('common.link'))} ${text ?? ''}`;
  }
}
